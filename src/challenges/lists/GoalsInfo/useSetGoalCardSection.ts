/*
 * Chooses the goals to list and handles opening and deleting them. Deletion takes two steps:
 * confirmDeletion only opens a modal with the question, and the delete button in it dispatches the
 * action.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, services, type Challenge } from '@/challenges/model';
import type { InfoModalParams } from '@/ui';

export interface SetGoalCardSectionProps {
  /** All that the member has set, when there are none. */
  goals?: Challenge[];
  navigation: AppNavigation;
  iconSize?: number;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Whether to load the member's goals; so it does unless told otherwise. */
  loadChallenges?: boolean;
}

export const WithSetGoalCardSectionBase = withLogic(function useSetGoalCardSection({
  goals = [],
  navigation,
  loadChallenges = true,
}: SetGoalCardSectionProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // Read on each drawing, even when goals are passed, since a hook cannot be called conditionally;
  // it is used only if goals is empty.
  const ownGoals = useAppSelector(selectors.getMyPersonalGoals);
  // An owner that already loads the goals passes false, which spares a second request.
  useEffect(() => {
    if (loadChallenges) void dispatch(actions.getOwnGoals());
  }, [dispatch, loadChallenges]);

  const confirmDeletion = (goal: Challenge) => {
    const { challengeId, challengeType } = goal;
    const kind = services.helper.getKindInSentence(challengeType);
    // The delete button starts disabled and stands next to the checkbox label, so the question
    // does not open with deletion ready to press. Cancel carries no handler of its own.
    const params: InfoModalParams = {
      isButtonVisible: false,
      title: i18n.t('areYouSure'),
      text: services.helper.getDeletionString(goal),
      checkboxLabel: i18n.t('deleteCommunityCheckbox'),
      buttons: [
        {
          text: i18n.t('button_delete_challenge', { challengeType: kind }),
          isDangerText: true,
          isDisabled: true,
          // Holds the id of the goal that was pressed, so a list that changes behind the modal
          // cannot redirect the deletion.
          onPress: () => void dispatch(actions.deleteChallenge(challengeId)),
        },
        { text: i18n.t('button_cancel') },
      ],
    };
    navigateFrom(navigation, ROUTES.infoModal(), { ...params });
  };
  // An empty array counts as no goals passed: with goals=[] and two in the store, those two are
  // listed.
  return {
    i18n,
    // More than the gallery sets may come from the first steps or another phone, and can be deleted here.
    goals: goals.length ? goals : ownGoals,
    confirmDeletion,
    openGoal: ({ challengeId }: Challenge) =>
      navigation.push(ROUTES.challengeDetails(), { challengeId }),
  };
});
