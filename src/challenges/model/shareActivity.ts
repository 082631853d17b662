/*
 * Opens the feed post editor with a callback that holds the whole batch. Nothing is tracked or
 * deleted here until the editor calls it.
 */
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import type { _trackActivities, DeleteLogs, Track } from './rules/activities';
import type { ActivityToTrack, Id } from './types';

/** Lets the member write a post about a batch first; the batch then goes with its audience and text. */
export function shareActivity(
  requestKey: Id,
  pending: ActivityToTrack[],
  changed: { activityLogId?: number }[],
  deleted: { activityLogId?: number }[],
  defaultFilterId: Id | undefined,
  fromChallengeStart: boolean | undefined,
  runBatch: typeof _trackActivities,
  deleteLogs: DeleteLogs,
  track: Track,
  navigation: AppNavigation,
): void {
  const callback = (filterId?: Id, text?: unknown, image?: unknown) => {
    // A missing or empty audience falls back to the default, which may itself be undefined.
    const batch = [requestKey, pending, changed, deleted, filterId || defaultFilterId] as const;
    // The callback does not wait for the batch, so the editor gets neither its result nor its
    // failure.
    void runBatch(...batch, text, image, fromChallengeStart, deleteLogs, track);
  };
  const params = { showVisibilityControl: true, isTracking: true, callback };
  navigateFrom(navigation, ROUTES.feedPostEditor(), params);
}
