import { useCallback, useEffect, useRef } from 'react';

import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { tracker } from '@/core/tracker';
import { useLatest } from '@/core/hooks/useLatest';
import { actions, type ActivityUnit, type PreparedActivityLog } from '@/challenges/model';
import type { Tab } from '@/ui';

import { withoutHighlights, type RowActivity } from '../ActivityTrackItem';

import { useActivityChoice } from './useActivityChoice';

/** A unit of the catalogue, or the log of a recent tracking, which reads like one. */
export type ChosenActivity = ActivityUnit | PreparedActivityLog;

export interface ChooseActivityListParams {
  title: string;
  onSelectActivity: (activity: ChosenActivity) => void;
  /** What the opener holds already. */
  selectedActivity: ChosenActivity | null;
  /** Shows an opener that waits unseen for its first activity. */
  showBackgroundModal: (() => void) | null;
}

const FILTER_EVENTS = [
  ['move', 'ActivityList_FilterMove_Click'],
  ['eat', 'ActivityList_FilterEat_Click'],
  ['feel', 'ActivityList_FilterFeel_Click'],
] as const;

export const withChooseActivityListBase = withLogic(function useChooseActivityList(
  props: ScreenProps & ChooseActivityListParams,
) {
  const { navigation, selectedActivity } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const choice = useActivityChoice();
  const { selectTab, searchText, selectedTab, tabs, isCatalogueMissing, isLoading } = choice;

  const loadActivities = useCallback(() => void dispatch(actions.getActivityUnits()), [dispatch]);
  const isAsked = useRef(false);
  useEffect(() => {
    // The catalogue comes with the sign-in; where that has failed, this is the time to ask again.
    if (isCatalogueMissing && !isLoading && !isAsked.current) loadActivities();
    isAsked.current = true;
  }, [isCatalogueMissing, isLoading, loadActivities]);

  const isChosen = useRef(false);
  const choose = (activity: RowActivity) => {
    // A second tap while the screen leaves would close the one below.
    if (isChosen.current) return;
    isChosen.current = true;
    props.showBackgroundModal?.();
    props.onSelectActivity(withoutHighlights(activity) as ChosenActivity);
    tracker.logEvent('ActivityList_Activity_Click', {
      searched: searchText !== '',
      filtered: selectedTab.id !== tabs[0]!.id,
      recent: Boolean(activity.quantity),
      activity_name: activity.activityName,
    });
    navigation.goBack();
  };
  const latestChoose = useLatest(choose);

  return {
    ...choice,
    loadActivities,
    onTabPress: (tab: Tab) => {
      selectTab(tab);
      const event = FILTER_EVENTS.find(([key]) => tab.label === i18n.t(key))?.[1];
      if (event) tracker.logEvent(event);
    },
    /** Stays the same, so that a keystroke draws again only the rows that it changes. */
    onSelectActivity: useCallback(
      (activity: RowActivity) => latestChoose.current(activity),
      [latestChoose],
    ),
    onCloseModal: () => {
      if (isChosen.current) return;
      isChosen.current = true;
      navigation.goBack();
      // The opener has nothing to show without an activity.
      if (!selectedActivity) navigation.goBack();
    },
  };
});
