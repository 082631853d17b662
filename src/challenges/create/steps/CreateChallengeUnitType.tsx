/*
 * Offers two ways to choose what counts in a challenge and passes the id of the pressed item to
 * onPress. A small table of ids and icons is turned into the page's items, with the texts looked
 * up by id.
 */
import { useState } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/challenges/model';
import { CreateEntities } from '@/ui';

import type { StepProps } from '../nextScreens';

const { category, activities } = constants.CREATE_CHALLENGE_ITEM_IDS;
/**
 * The order here is the order on the page. Each id is also part of the text keys, so a further
 * pair needs a name and a description under createChallenge and its id.
 */
const ICONS = [
  [category, 'walking'],
  [activities, 'ballot-check'],
] as const;

export const WithCreateChallengeUnitTypeBase = withLogic(function useCreateChallengeUnitType(
  _step: StepProps,
) {
  const i18n = useTranslator();
  const customPoints = useAppSelector(core.getCustomPointsName);
  // Mapped once, in the first render; later renders reuse the same items.
  const [items] = useState(() =>
    ICONS.map(([id, leftIcon]) => ({
      id,
      name: i18n.t(`createChallenge.${id}.name`, { customPoints }),
      description: i18n.t(`createChallenge.${id}.description`, { customPoints }),
      leftIcon,
    })),
  );
  return { items };
});

/** Whether all activities of a category count, or some chosen ones. */
export const CreateChallengeUnitType = WithCreateChallengeUnitTypeBase(
  function CreateChallengeUnitType({ challengeTypeTitle, items, onPress }) {
    return (
      <CreateEntities.Page
        title={challengeTypeTitle}
        items={items}
        onPress={({ id }) => onPress({ id })}
      />
    );
  },
);
