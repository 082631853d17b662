import { useEffect, useRef, useState, type ReactElement } from 'react';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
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
 * days themselves always come from the store. Pages are asked for when the store has no further day, and
 * a page that failed is asked for again.
 */
export const WithActivityLogListBase = withLogic(function useActivityLogList({
  navigation,
}: ActivityLogListProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const groups = useAppSelector(selectors.getGroupedActivityLogsExtended);
  const ids = useAppSelector(selectors.getActivityLogIdsExtended);
  const isLoading = useAppSelector(selectors.isLoadingActivityLogsExtended);
  const [wanted, setWanted] = useState(STEP);
  const [state, setState] = useState<'ready' | 'loading' | 'failed' | 'complete'>('ready');

  /** Where the next page starts in the platform's list, whose later logs move up when one is deleted. */
  const start = useRef(0);
  const formerIds = useRef(ids);
  useEffect(() => {
    start.current = Math.max(0, start.current - countMissing(formerIds.current, ids));
    formerIds.current = ids;
  }, [ids]);

  const isFirstPage = useRef(true);
  useEffect(() => {
    // What an earlier visit has loaded shows at once, and the first page brings it up to date.
    const isNeeded = isFirstPage.current || groups.length < wanted;
    if (state !== 'ready' || isLoading || !isNeeded) return;
    const loadPage = async () => {
      setState('loading');
      const load = actions.getActivityLogsExtended(undefined, today(), PAGE, start.current);
      const logs = await dispatch(load);
      if (!logs) {
        setState('failed');
        return;
      }
      isFirstPage.current = false;
      start.current += PAGE;
      setState(logs.length ? 'ready' : 'complete');
    };
    void loadPage();
  }, [dispatch, groups.length, isLoading, state, wanted]);

  return {
    activitiesToRender: groups.slice(0, wanted),
    isLoading: isLoading || state === 'loading',
    isFailed: state === 'failed',
    retry: () => setState('ready'),
    onEndReached: () => setWanted((count) => Math.min(count, groups.length) + STEP),
    noActivitiesTitle: i18n.t('no_tracked_activities'),
    trackButtonText: i18n.t('track_activity'),
    onTrackActivity() {
      tracker.logEvent('YourDay_TrackActivity');
      navigateFrom(navigation, ROUTES.trackActivityForm());
    },
  };
});
