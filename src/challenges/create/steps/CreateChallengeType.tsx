/*
 * Offers the two kinds of challenge as items of a page and passes the id of the pressed one to
 * onPress. The items come from the logic, whereas the title, the navigation and the handlers reach
 * the view straight from the step's props.
 */
import { useState } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/challenges/model';
import { baseColors, spacing } from '@/theme';
import { CreateEntities, Icon } from '@/ui';

import { useCloseButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';

/**
 * These ids are both the identity of the items and what onPress receives, so the wizard has to
 * know them.
 */
const { goal, competition } = constants.CREATE_CHALLENGE_ITEM_IDS;

export const WithCreateChallengeTypeBase = withLogic(function useCreateChallengeType(
  _step: StepProps,
) {
  const i18n = useTranslator();
  const customPoints = useAppSelector(core.getCustomPointsName);
  // Built in the first render and kept, so the page gets the same array each time. The texts, with
  // the customPoints in them, are those of that moment.
  const [items] = useState(() => [
    {
      id: goal,
      name: i18n.t('createChallenge.target.name'),
      description: i18n.t('createChallenge.target.description'),
      leftIcon: (
        <Icon name="bullseye" iconSet="FontAwesome" size={spacing.s8} color={baseColors.primary} />
      ),
    },
    {
      id: competition,
      name: i18n.t('createChallenge.highest.name', { customPoints }),
      description: i18n.t('createChallenge.highest.description', { customPoints }),
      leftIcon: 'chart-line',
    },
  ]);
  // Just the items: the step's props needn't be returned, as withLogic passes them to the view as
  // well.
  return { items };
});

/** A target to meet, or a competition for the most points. */
export const CreateChallengeType = WithCreateChallengeTypeBase(function CreateChallengeType(props) {
  useCloseButton(props.navigation, props.onClose);
  return (
    <CreateEntities.Page
      title={props.challengeTypeTitle}
      items={props.items}
      onPress={({ id }) => props.onPress({ id })}
    />
  );
});
