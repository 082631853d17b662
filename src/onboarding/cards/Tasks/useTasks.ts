/*
 * Selects the groups for the card, logs how it is viewed and toggled, and keeps the tasks fresh by
 * loading them again whenever the number of unfinished ones changes.
 */
import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useFirstLoaded } from '@/core/utils/firstLoading';
import { tracker } from '@/core/tracker';

import { getUserTasks, toggleSOTs } from '../../actions';
import { HEALTH_SURVEY } from '../../constants';
import {
  areTasksShown,
  getPercentageCompleted,
  getUnfinishedTasks,
  isHealthSurveyEnabled,
  isLoadingTasks,
  isShowingOnboarding,
} from '../../selectors';

interface Props {
  navigation: AppNavigation;
}

export const WithTasksBase = withLogic(function useTasks(_props: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const unfinishedTasks = useAppSelector(getUnfinishedTasks);
  const isCollapsed = !useAppSelector(areTasksShown);
  const isSurveyShown = useAppSelector(isHealthSurveyEnabled);
  const isOnboarding = useAppSelector(isShowingOnboarding);
  const isFirstLoaded = useFirstLoaded(useAppSelector(isLoadingTasks));

  const logView = useEffectEvent(() => {
    const name = `CompleteProfile_View${isCollapsed ? '_Collapsed' : ''}`;
    const titles = unfinishedTasks.map(({ title }) => title);
    tracker.logEvent(name, { unfinishedTasks: titles.join(', ') });
  });
  // Logs on mount only; later changes to the list or to the collapsed state don't count as new
  // views.
  useEffect(() => void logView(), []);

  // The first walk loads the tasks as it ends.
  const count = unfinishedTasks.length;
  // Undefined until the first run of the effect, which tells opening apart from a change even when
  // the count is 0.
  const shownCount = useRef<number>(undefined);
  const reload = useEffectEvent((isOpening: boolean) => {
    if (!isOpening || !isOnboarding) void dispatch(getUserTasks());
  });
  useEffect(() => {
    const isOpening = shownCount.current === undefined;
    // Matters when React runs the effect again for an unchanged count, as Strict Mode does in
    // development. Going from 3 to 2 passes and loads, even during the first walk.
    if (shownCount.current === count) return;
    shownCount.current = count;
    reload(isOpening);
  }, [count]);

  // Only the list loses the survey; the count and the logged titles keep it. If the survey is all
  // that is left and it is disabled, hasTasks is false and the card disappears.
  const data = isSurveyShown
    ? unfinishedTasks
    : unfinishedTasks.filter(({ group_slug: slug }) => slug !== HEALTH_SURVEY);
  return {
    title: i18n.t('complete_my_profile'),
    hideButtonTitle: i18n.t('hide'),
    percentageCompleted: useAppSelector(getPercentageCompleted),
    isCollapsed,
    isFirstLoaded,
    hasTasks: data.length > 0,
    data,
    toggleSOT() {
      tracker.logEvent(`CompleteProfile_Click_${isCollapsed ? 'Open' : 'Close'}`);
      dispatch(toggleSOTs());
    },
  };
});
