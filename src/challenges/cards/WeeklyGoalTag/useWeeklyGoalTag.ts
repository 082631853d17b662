/*
 * Reads from the store whether a goal restarts and whether it is in smart mode. withLogic joins
 * these flags and their translated subtitles to the view that it wraps.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, type Id } from '@/challenges/model';

export interface WeeklyGoalTagProps {
  challengeId?: Id;
  /** Of a goal that is not set yet. */
  goalName?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export const withWeeklyGoalTagBase = withLogic(function useWeeklyGoalTag({
  challengeId,
  goalName = '',
}: WeeklyGoalTagProps) {
  // An absent, empty or zero challengeId falls back to the name, so both selectors then look up
  // the goal by its name.
  const id = challengeId || goalName;
  const i18n = useTranslator();
  return {
    isRestartGoal: useAppSelector((state) => selectors.isRestartGoal(state, id)),
    isSmartModeGoal: useAppSelector((state) => selectors.isSmartModeGoal(state, id)),
    weeklyGoalSubtitle: i18n.t('restarts_every_week'),
    smartGoalSubtitle: i18n.t('goalSmartMode.title'),
  };
});
