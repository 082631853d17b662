/*
 * Gathers the state and the actions of the calendar around one batch of unsent changes, which may
 * span many days. A press on a day opens its list with that day's share of the batch, and the
 * list's callback merges the share back; single entries are edited through the tracking modal.
 * `submitActivities` sends the whole batch, and the calendar closes only after that succeeds. An
 * entry given in the props takes a path of its own and is sent without the batch.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { dismissAllModals } from '@/core/utils/modals';
import { useTimers } from '@/core/utils/timers';
import { useTranslator } from '@/core/hooks/useTranslator';
import {
  actions,
  selectors,
  type ActivityToTrack,
  type DateText,
  type PreparedActivityLog,
} from '@/challenges/model';

import type { ActivityTrackingModalProps } from '../ActivityTrackingModal';
import { EMPTY_BATCH } from '../sendBatch';
import { useTrackingBatch } from '../useTrackingBatch';

import { getTrackActivitiesListProps, showFirstActivityTrackModal } from './otherScreens';
import { useAutomaticTracking, type AutomaticEntry } from './useAutomaticTracking';
import { useMonths } from './useMonths';

export interface ActivityTrackingCalendarProps extends AutomaticEntry {
  /**
   * Goes along with the batch that the member sends; the automatic entry is sent with false
   * whatever this says.
   */
  customizePost?: boolean;
  /** Runs in place of the calendar's own closing. */
  onClose?: () => void;
}

type Entry = ActivityToTrack | PreparedActivityLog;

/**
 * Names the calendar's batch to `useTrackingBatch`; the list of a day passes its challenge's id in
 * the same place.
 */
const TRACK_KEY = 'calendar';

/** The entries of a day as it was handed back, before those of the other days. */
const mergeDay = (day: ActivityToTrack[], all: ActivityToTrack[], date: DateText) => [
  ...day,
  ...all.filter((entry) => entry.date !== date),
];

export const WithActivityTrackingCalendarBase = withLogic(function useActivityTrackingCalendar(
  props: ScreenProps & ActivityTrackingCalendarProps,
) {
  const { navigation, customizePost = false, onClose } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const timers = useTimers();
  // The week's logs are the ones returned as `activityLogs`. The wider set below marks the days
  // and is what an edited entry is held against.
  const weekLogs = useAppSelector(selectors.getPreparedActivityLogsForWeekForAllUnits);
  const allLogs = useAppSelector(selectors.getPreparedActivityLogsForAllUnits);
  const activities = useAppSelector(selectors.getVisibleActivityUnits);
  const isExplained = useAppSelector(selectors.isShownFirstActivityTrackModal);
  const isHiddenActivityInformationText = useAppSelector(selectors.isHiddenActivityInformationText);

  const months = useMonths();
  const edits = useTrackingBatch(TRACK_KEY, navigation);
  const { batch, setBatch } = edits;
  const { pendingActivities, deletedActivities } = batch;
  const [animatedListItems, setAnimatedListItems] = useState<ActivityToTrack[]>([]);

  // Without arguments this sends the current batch. When `edits.send` answers false, it stops
  // before closing, so the member can try again.
  const send = async (changes = batch, isPost = customizePost) => {
    const options = { customizePost: isPost, fromChallengeStart: false };
    if (!(await edits.send(changes, options))) return;
    if (onClose) onClose();
    else dismissAllModals(navigation);
  };
  // Builds on `EMPTY_BATCH`, so changes that the member has made in the meantime are not sent
  // along. Success closes the calendar here too.
  const isChecking = useAutomaticTracking(navigation, props, (entry) => {
    void send({ ...EMPTY_BATCH, pendingActivities: [entry] }, false);
  });

  // Deleting depends on where the entry lives: a pending one just leaves the batch, a stored log
  // goes through `deleteActivityData`.
  const getActivityTrackingModalProps = (
    entry: Entry,
    isPending: boolean,
  ): ActivityTrackingModalProps => ({
    activity: entry,
    callback: (edited) => edits.updateActivityData(edited, allLogs),
    deleteActivityData: isPending
      ? edits.removePendingActivity
      : (log) => void edits.deleteActivityData(log),
  });

  /** Takes a day back from its list. */
  const updateActivitiesCallback =
    (date: DateText) =>
    (pending: ActivityToTrack[], changed: ActivityToTrack[], deleted: ActivityToTrack[]) => {
      // The callback was made when the day was pressed, so it takes the batch as it is now from
      // `old`. The day's former entries are replaced, not added to: an empty list for March 2
      // removes what March 2 had and leaves March 3 alone.
      setBatch((old) => ({
        pendingActivities: mergeDay(pending, old.pendingActivities, date),
        changedActivities: mergeDay(changed, old.changedActivities, date),
        deletedActivities: mergeDay(deleted, old.deletedActivities, date),
      }));
      // Replaces the former list, so only the day handed back last is animated.
      setAnimatedListItems(pending);
      if (isExplained) return;
      // Recorded before the explainer opens, so a day handed back after the next render does not
      // plan a second one.
      dispatch(actions.showFirstActivityTrackModal());
      // The list steps back first, so that the explainer lies over the calendar.
      timers.setTimeout(() => showFirstActivityTrackModal(navigation, i18n));
    };

  return {
    ...months,
    allLogs,
    pendingActivities,
    activityLogs: weekLogs,
    isChangesPresent: pendingActivities.length > 0 || deletedActivities.length > 0,
    isHiddenActivityInformationText,
    isLoading: edits.isLoading || isChecking,
    title: `${i18n.t('track_activity')} - ${months.focusedMonth}`,
    // Drops its arguments; otherwise a press event could land in `changes` in place of the batch.
    submitActivities: () => void send(),
    removePendingActivity: edits.removePendingActivity,
    deleteActivityData: edits.deleteActivityData,

    // Compares the unit alone, so an entry of the same unit on another day matches as well.
    isAnimated: ({ activityUnitId }: Entry) =>
      animatedListItems.some((entry) => entry.activityUnitId === activityUnitId),
    onHideActivityInformationText: () => dispatch(actions.hideActivityInformationText()),

    onPressCalendarDate(date: DateText) {
      // The list gets the day's entries as they are at the press. What it changes comes back
      // through the callback alone.
      const params = getTrackActivitiesListProps(date, batch, activities, i18n);
      const callback = updateActivitiesCallback(date);
      navigateFrom(navigation, ROUTES.activityTrackingList(), { ...params, callback });
    },

    // Takes `isPending` first, so that each list of entries can be given a handler that already
    // knows its kind.
    showActivityTrackingModal: (isPending: boolean) => (entry: Entry) => {
      const params = getActivityTrackingModalProps(entry, isPending);
      navigateFrom(navigation, ROUTES.activityTrackingModal(), { ...params });
    },
  };
});
