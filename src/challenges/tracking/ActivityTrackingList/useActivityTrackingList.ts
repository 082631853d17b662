/*
 * Keeps the changes to one day until the member is done with it. Edits go into a batch that starts
 * with the entries from the props, while the stored logs are read from the store. At the end there
 * are two ways out: with a `callback` the screen closes and hands the batch to its opener, without
 * one it sends the batch and closes only if that works. After sending, a first success may be
 * followed by a congratulation.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { DATE_FORMATS } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { navigate, navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import {
  selectors,
  services,
  type ActivityToTrack,
  type ActivityUnit,
  type DateText,
  type Id,
  type PreparedActivityLog,
  type TrackingBatch,
} from '@/challenges/model';
import { useCloseOnce } from '@/ui/useCloseOnce';

import type { ActivityListSearchProps } from '../ActivityListSearch';
import type { ActivityTrackingModalProps } from '../ActivityTrackingModal';
import { useTrackingBatch } from '../useTrackingBatch';

/**
 * Each of the three lists of the batch may be left out and then counts as empty.
 */
export interface TrackActivitiesListProps extends Partial<TrackingBatch> {
  title: string;
  /** The challenge or goal whose day is tracked. */
  challengeId?: Id;
  /**
   * Every entry opened in the tracking modal from here gets this date.
   */
  selectedDate: DateText;
  /** The units that can be added. */
  activities: ActivityUnit[];
  searchKey: ActivityListSearchProps['searchKey'];
  /** Gets the changes of the day, in place of the platform. */
  callback?: (
    pending: ActivityToTrack[],
    changed: ActivityToTrack[],
    deleted: ActivityToTrack[],
  ) => void;
  /**
   * Is passed on when a unit is added, and is one of the conditions for the congratulation after
   * sending.
   */
  fromSingleActivityGoal?: boolean;
  /** Opens in the search. */
  isFocusedInput?: boolean;
  /**
   * Becomes the `light` option when the batch is sent.
   */
  isHomeCarousel?: boolean;
  customizePost?: boolean;
}

type Entry = ActivityToTrack | PreparedActivityLog;

const EXPLAINER_DELAY = 1000;
const { formatDay } = services.helper;

export const WithActivityTrackingListBase = withLogic(function useActivityTrackingList(
  props: ScreenProps & TrackActivitiesListProps,
) {
  const { navigation, selectedDate, activities, challengeId, fromSingleActivityGoal } = props;
  const { callback, isHomeCarousel } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // Limited to the day and to the units in `activities`, so the list shows no logs beyond these.
  const storedLogs = useAppSelector((state) =>
    selectors.getPreparedActivityLogsByDate(state, selectedDate, activities),
  );
  const hasTrackedChallenge = useAppSelector(selectors.hasTrackedChallenge);
  const { pendingActivities = [], changedActivities = [], deletedActivities = [] } = props;
  const start = { pendingActivities, changedActivities, deletedActivities };
  const edits = useTrackingBatch(challengeId ?? '', navigation, start);
  const { batch } = edits;
  // State keeps its first value, so this stays the batch of the first render. It is compared by
  // reference: a batch that was replaced counts as changed, even if its content is the same again.
  const [first] = useState(batch);
  const [isSearching, setSearching] = useState(Boolean(props.isFocusedInput));
  const [hasSearched, setHasSearched] = useState(false);
  const [lastAddedItem, setLastAddedItem] = useState<ActivityToTrack>();

  // Runs after a cancelled search too. From then on "Done" can be pressed although nothing was
  // added, which matters when the list was opened with entries already waiting.
  const stopSearching = () => {
    setSearching(false);
    setHasSearched(true);
  };
  // Runs when the modal hands an entry back. Leaving the search brings the day's entries into
  // view, where the entry just kept is the one animated.
  const updateActivityData = (entry: ActivityToTrack) => {
    edits.updateActivityData(entry, storedLogs);
    setLastAddedItem(entry);
    stopSearching();
  };
  // `selectedDate` comes after the spread, so it gives a bare unit its date and wins over a date
  // that an entry already has.
  const getActivityTrackingModalProps = (
    entry: Entry | ActivityUnit,
    isPending: boolean,
  ): ActivityTrackingModalProps => ({
    activity: { ...entry, date: selectedDate },
    callback: updateActivityData,
    deleteActivityData: isPending
      ? edits.removePendingActivity
      : (log) => void edits.deleteActivityData(log),
  });
  const openTrackingModal = (params: ActivityTrackingModalProps) =>
    navigateFrom(navigation, ROUTES.activityTrackingModal(), { ...params });

  const close = useCloseOnce(navigation);
  /** What is not stored stays in the list for another try. */
  const submit = async () => {
    const options = { customizePost: props.customizePost, light: isHomeCarousel };
    // On failure nothing below runs: the screen stays open and no congratulation is planned.
    if (!(await edits.send(batch, options))) return;
    close();
    // These are the lists from the render in which "Done" was pressed, so they still show what was
    // sent, whatever has become of the batch since.
    const { pendingActivities: tracked, deletedActivities: deleted } = batch;
    // Three conditions must hold: something was pending, no challenge had been tracked when "Done"
    // was pressed, and the list was opened with `fromSingleActivityGoal`. A batch of deletions
    // alone ends here.
    if (!tracked.length || hasTrackedChallenge || !fromSingleActivityGoal) return;
    const pointsEarned = services.activitiesHelper.getTotalPointsEarned(tracked, deleted);
    // Runs once this screen has been closed, so it goes through the general `navigate` and not
    // through the screen's own navigation.
    const explain = () => navigate(ROUTES.congratsFirstTrackChallenge(), { pointsEarned });
    dispatch(dispatchLater(EXPLAINER_DELAY, () => explain));
  };

  // One stored log is enough for the button to speak of another activity, even with nothing
  // pending.
  const hasEntries = batch.pendingActivities.length > 0 || storedLogs.length > 0;

  return {
    pendingActivities: batch.pendingActivities,
    storedLogs,
    isLoading: edits.isLoading,
    isSearching,
    isDoneVisible: !isSearching && (hasSearched || batch !== first),
    activityTrackingLabel: i18n.t(
      `activityTracking.${hasEntries ? 'addAnotherActivity' : 'addActivity'}`,
    ),
    listTitle: `${i18n.t('activityTracking.listTitle')} ${formatDay(selectedDate, DATE_FORMATS.monthFullDay)}`,
    notTrackedText: i18n.t('havent_tracked_in_a_while_date', {
      currentDate: formatDay(selectedDate, DATE_FORMATS.monthFullDayYearFull),
    }),
    // Before anything is added `lastAddedItem` is undefined, and no entry that has a unit id
    // matches.
    isAnimated: ({ activityUnitId }: Pick<Entry, 'activityUnitId'>) =>
      activityUnitId === lastAddedItem?.activityUnitId,

    focusCallback: () => setSearching(true),
    stopSearching,
    removePendingActivity: edits.removePendingActivity,
    deleteActivityData: edits.deleteActivityData,

    // A new unit is not in the batch yet, so it is not opened as pending. The cast relies on the
    // search handing back a unit from `activities`, though its type promises only the id.
    addActivity: (unit: Pick<Entry, 'activityUnitId'>) =>
      openTrackingModal({
        ...getActivityTrackingModalProps(unit as ActivityUnit, false),
        fromSingleActivityGoal,
        challengeId,
      }),

    showActivityTrackingModal: (isPending: boolean) => (entry: Entry) =>
      openTrackingModal(getActivityTrackingModalProps(entry, isPending)),

    addAndFinishActivity() {
      // `close` answers whether it has closed the screen, and the batch is handed over only then,
      // so a second press does not deliver it twice. Closing comes before the callback because the
      // opener may show a screen of its own in reply, as the calendar does with its explainer.
      if (!callback) void submit();
      else if (close()) {
        callback(batch.pendingActivities, batch.changedActivities, batch.deletedActivities);
      }
    },
  };
});
