import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/challenges/model';
import { CreateEntities } from '@/ui';

import type { StepProps } from '../nextScreens';

const { CREATE_CHALLENGE_ITEM_IDS, FREQUENCY } = constants;
const ICONS = [
  [FREQUENCY.daily, 'calendar-day'],
  [FREQUENCY.weekly, 'calendar-week'],
  [FREQUENCY.monthly, 'calendar'],
  [FREQUENCY.total, 'calendar-star'],
] as const;

export const WithCreateChallengeFrequencyBase = withLogic(function useCreateChallengeFrequency({
  onPress,
}: StepProps) {
  const i18n = useTranslator();
  const [items] = useState(() =>
    ICONS.map(([id, leftIcon]) => ({
      id,
      name: i18n.t(id),
      description: i18n.t(`createChallenge.${id}Description`),
      leftIcon,
    })),
  );
  return {
    i18n,
    items,
    choose: ({ id }: { id: string }) =>
      onPress({ id: CREATE_CHALLENGE_ITEM_IDS.frequency, data: { frequency: id } }),
  };
});

/** How often the target of a goal is to be met. */
export const CreateChallengeFrequency = WithCreateChallengeFrequencyBase(
  function CreateChallengeFrequency({ i18n, items, choose }) {
    return (
      <CreateEntities.Page
        title={i18n.t('createChallenge.frequency.title')}
        subtitle={i18n.t('createChallenge.frequency.subtitle')}
        items={items}
        onPress={choose}
      />
    );
  },
);
