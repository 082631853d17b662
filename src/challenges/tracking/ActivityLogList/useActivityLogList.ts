import { useEffect, useRef, type ReactElement } from 'react';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { usePages } from '@/core/hooks/usePages';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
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

/** How many of the ids are gone. */
function countMissing(former: number[], present: number[]): number {
  const ids = new Set(present);
  return former.filter((id) => !ids.has(id)).length;
}

/** The member's logs by day; what an earlier visit has loaded shows at once. */
export const WithActivityLogListBase = withLogic(function useActivityLogList({
  navigation,
}: ActivityLogListProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const groups = useAppSelector(selectors.getGroupedActivityLogsExtended);
  const ids = useAppSelector(selectors.getActivityLogIdsExtended);

  /** The logs behind a deleted one move up in the platform's list. */
  const deleted = useRef(0);
  const formerIds = useRef(ids);
  useEffect(() => {
    deleted.current += countMissing(formerIds.current, ids);
    formerIds.current = ids;
  }, [ids]);

  const { isLoading, isLoadingMore, hasFailed, loadMore, retry } = usePages(
    (sent) => {
      const start = Math.max(0, sent - deleted.current);
      return dispatch(actions.getActivityLogsExtended(undefined, today(), PAGE, start));
    },
    { shown: ids.length },
  );

  useReturn(navigation, LIST_AGE, () => {
    if (hasFailed) retry();
    else void dispatch(actions.getActivityLogsExtended(undefined, today(), PAGE, 0));
  });

  return {
    activitiesToRender: groups,
    isLoading: isLoading || isLoadingMore,
    isFailed: hasFailed,
    retry,
    onEndReached: loadMore,
    noActivitiesTitle: i18n.t('no_tracked_activities'),
    trackButtonText: i18n.t('track_activity'),
    onTrackActivity() {
      tracker.logEvent('YourDay_TrackActivity');
      navigateFrom(navigation, ROUTES.trackActivityForm());
    },
  };
});
