/*
 * Loads the member's goals for the gallery head and picks its texts. The request goes out on mount
 * and again through useReturn; its result lands in the store, not in this hook's return value. The
 * goals prop is therefore not read here, only passed on to the view.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, type Challenge } from '@/challenges/model';

export interface GoalsInfoProps {
  /** The member's goals. */
  goals?: Challenge[];
  navigation: AppNavigation;
  containerStyle?: StyleProp<ViewStyle>;
  /** Callers pass it; the title always shows. */
  isTitleVisible?: boolean;
}

export const WithGoalsInfoBase = withLogic(function useGoalsInfo({ navigation }: GoalsInfoProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isAllPossibleGoalsSet = useAppSelector(selectors.isAllPossibleGoalsSet);
  // Also where none are held: after a start without an answer the member may have three already.
  useEffect(() => void dispatch(actions.getOwnGoals()), [dispatch]);
  // Handled apart from the mount effect, whose dependency does not change when the member comes
  // back to a screen that stayed mounted.
  useReturn(navigation, LIST_AGE, () => void dispatch(actions.getOwnGoals()));

  // Translation keys in reading order. Each text is trimmed before the join, so 'One. ' and 'Two.'
  // become 'One. Two.' with a single space between them.
  const invitation = [
    'wellbeing.recommendedDescription.desc1',
    'wellbeing.recommendedDescription.desc2',
    'goalsInfo.desc1',
  ];
  // The invitation gives way to another description once all possible goals are set.
  return {
    title: i18n.t('myGoals'),
    descriptionOne: isAllPossibleGoalsSet
      ? i18n.t('goalsInfo.desc2')
      : invitation.map((key) => i18n.t(key).trim()).join(' '),
    previousGoalsText: i18n.t('previousGoalsTitle'),
    openPreviousGoals: () => navigation.push(ROUTES.previousGoals()),
  };
});
