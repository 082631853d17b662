import { useRef, useState } from 'react';

import { DATE_FORMATS } from '@/app/constants';
import { navigate, navigateFrom, type ScreenProps } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/app/state';
import { useTranslator } from '@/app/useTranslator';
import {
  actions,
  selectors,
  services,
  type ActivityToTrack,
  type ActivityUnit,
  type DateText,
  type Id,
  type PreparedActivityLog,
  type TrackingBatch,
} from '@/challenges/model';

import type { ActivityListSearchProps } from '../ActivityListSearch';
import type { ActivityTrackingModalProps } from '../ActivityTrackingModal';
import { sendBatch } from '../sendBatch';
import { useTrackingBatch } from '../useTrackingBatch';

export interface TrackActivitiesListProps extends Partial<TrackingBatch> {
  title: string;
  /** The challenge or goal whose day is tracked. */
  challengeId?: Id;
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
  fromSingleActivityGoal?: boolean;
  /** Opens in the search. */
  isFocusedInput?: boolean;
  isHomeCarousel?: boolean;
  customizePost?: boolean;
}

type Entry = ActivityToTrack | PreparedActivityLog;

const EXPLAINER_DELAY = 1000;
const { formatDay } = services.helper;

/** Sends the day's changes. The list has closed by then, so nothing here belongs to it. */
const submit =
  (props: TrackActivitiesListProps, batch: TrackingBatch): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { challengeId = '', customizePost, isHomeCarousel: light } = props;
    const left = await dispatch(sendBatch(challengeId, batch, { customizePost, light }));
    dispatch(actions.clearTrackError(challengeId));
    const isTracked = batch.pendingActivities.length > left.pendingActivities.length;
    const isKnown = selectors.hasTrackedChallenge(getState());
    if (!isTracked || isKnown || !props.fromSingleActivityGoal) return;
    const { pendingActivities, deletedActivities } = batch;
    const pointsEarned = services.activitiesHelper.getTotalPointsEarned(
      pendingActivities,
      deletedActivities,
    );
    const open = () => navigate(ROUTES.congratsFirstTrackChallenge(), { pointsEarned });
    setTimeout(open, EXPLAINER_DELAY);
  };

export function useActivityTrackingList(props: ScreenProps & TrackActivitiesListProps) {
  const { navigation, selectedDate, activities, challengeId, fromSingleActivityGoal } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const allLogs = useAppSelector((state) =>
    selectors.getPreparedActivityLogsByDate(state, selectedDate, activities),
  );
  const isLoading = useAppSelector(
    (state) =>
      selectors.isTracking(state, challengeId ?? '') ||
      selectors.isDeletingActivityLogs(state, challengeId ?? ''),
  );
  const { pendingActivities = [], changedActivities = [], deletedActivities = [] } = props;
  const start = { pendingActivities, changedActivities, deletedActivities };
  const edits = useTrackingBatch(start);
  const { batch } = edits;
  const [first] = useState(batch);
  const [isSearching, setSearching] = useState(Boolean(props.isFocusedInput));
  const [hasSearched, setHasSearched] = useState(false);
  const [lastAddedItem, setLastAddedItem] = useState<ActivityToTrack>();

  const stopSearching = () => {
    setSearching(false);
    setHasSearched(true);
  };
  const updateActivityData = (entry: ActivityToTrack) => {
    edits.updateActivityData(entry, allLogs);
    setLastAddedItem(entry);
    stopSearching();
  };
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

  const isFinished = useRef(false);
  const isDeleted = ({ activityLogId }: PreparedActivityLog) =>
    batch.deletedActivities.some((log) => log.activityLogId === activityLogId);
  const storedLogs = allLogs.filter((log) => !isDeleted(log));
  const hasEntries = batch.pendingActivities.length > 0 || storedLogs.length > 0;

  return {
    pendingActivities: batch.pendingActivities,
    storedLogs,
    isLoading,
    isSearching,
    isDoneVisible: !isSearching && (hasSearched || batch !== first),
    activityTrackingLabel: i18n.t(
      `activityTracking.${hasEntries ? 'addAnotherActivity' : 'addActivity'}`,
    ),
    listTitle: `${i18n.t('activityTracking.listTitle')} ${formatDay(selectedDate, DATE_FORMATS.monthFullDay)}`,
    notTrackedText: i18n.t('havent_tracked_in_a_while_date', {
      currentDate: formatDay(selectedDate, DATE_FORMATS.monthFullDayYearFull),
    }),
    isAnimated: ({ activityUnitId }: Pick<Entry, 'activityUnitId'>) =>
      activityUnitId === lastAddedItem?.activityUnitId,

    focusCallback: () => setSearching(true),
    stopSearching,
    removePendingActivity: edits.removePendingActivity,
    deleteActivityData: edits.deleteActivityData,

    addActivity: (unit: Pick<Entry, 'activityUnitId'>) =>
      openTrackingModal({
        ...getActivityTrackingModalProps(unit as ActivityUnit, false),
        fromSingleActivityGoal,
        challengeId,
      }),

    showActivityTrackingModal: (isPending: boolean) => (entry: Entry) =>
      openTrackingModal(getActivityTrackingModalProps(entry, isPending)),

    addAndFinishActivity() {
      if (isFinished.current) return;
      isFinished.current = true;
      const { pendingActivities: pending, changedActivities: changed } = batch;
      if (props.callback) props.callback(pending, changed, batch.deletedActivities);
      else void dispatch(submit(props, batch));
      if (props.isHomeCarousel) navigateFrom(navigation, ROUTES.feeds());
      else navigation.goBack();
    },
  };
}
