import { useEffect, useRef, useState, type ReactElement } from 'react';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, services } from '@/challenges/model';

const { today } = services.helper;

export interface ActivityLogListProps {
  navigation: AppNavigation;
  title?: string;
  /** Stands in the place of the invitation to track when there is no log. */
  emptyModalComponent?: ReactElement;
  /** Runs at the system's step back, in its place. */
  dismiss?: () => void;
}

/** Logs of one request. */
const PAGE = 100;
/** Days that each step adds to the list. */
const STEP = 10;

/** How many of the ids are gone. */
function countMissing(former: number[], present: number[]): number {
  const ids = new Set(present);
  return former.filter((id) => !ids.has(id)).length;
}

/**
 * The member's logs by day, a step of days at a time. How many days show is all that is kept here: the
 * days themselves always come from the store, so what an earlier visit has loaded shows at once. Pages are
 * asked for when the store has no further day.
 */
export const WithActivityLogListBase = withLogic(function useActivityLogList({
  navigation,
}: ActivityLogListProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const groups = useAppSelector(selectors.getGroupedActivityLogsExtended);
  const ids = useAppSelector(selectors.getActivityLogIdsExtended);
  const [wanted, setWanted] = useState(STEP);

  /** The logs behind a deleted one move up in the platform's list. */
  const deleted = useRef(0);
  const formerIds = useRef(ids);
  useEffect(() => {
    deleted.current += countMissing(formerIds.current, ids);
    formerIds.current = ids;
  }, [ids]);

  const { isLoading, isLoadingMore, hasFailed, loadMore, retry } = usePages((sent) => {
    const start = Math.max(0, sent - deleted.current);
    return dispatch(actions.getActivityLogsExtended(undefined, today(), PAGE, start));
  });
  useEffect(() => {
    if (groups.length < wanted && !hasFailed) loadMore();
  });

  return {
    activitiesToRender: groups.slice(0, wanted),
    isLoading: isLoading || isLoadingMore,
    isFailed: hasFailed,
    retry,
    onEndReached() {
      if (hasFailed) loadMore();
      else setWanted((count) => Math.min(count, groups.length) + STEP);
    },
    noActivitiesTitle: i18n.t('no_tracked_activities'),
    trackButtonText: i18n.t('track_activity'),
    onTrackActivity() {
      tracker.logEvent('YourDay_TrackActivity');
      navigateFrom(navigation, ROUTES.trackActivityForm());
    },
  };
});
