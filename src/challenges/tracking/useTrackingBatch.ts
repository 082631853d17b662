import { useState } from 'react';

import { useAppDispatch } from '@/app/state';
import {
  actions,
  services,
  type ActivityToTrack,
  type PreparedActivityLog,
  type TrackingBatch,
} from '@/challenges/model';

import { EMPTY_BATCH } from './sendBatch';

const rules = services.activitiesHelper;

/** The changes that a tracking screen has not sent yet, and how they grow and shrink. */
export function useTrackingBatch(start?: Partial<TrackingBatch>) {
  const dispatch = useAppDispatch();
  const [batch, setBatch] = useState<TrackingBatch>({ ...EMPTY_BATCH, ...start });

  return {
    batch,
    setBatch,

    /** Takes an added or edited entry; a log that it replaces is one of the tracked ones. */
    updateActivityData: (entry: ActivityToTrack, tracked: PreparedActivityLog[]) =>
      setBatch((old) => {
        const { pendingActivities, changedActivities } = rules.updateActivityData(
          entry,
          tracked,
          old.pendingActivities,
          old.changedActivities,
          old.deletedActivities,
        );
        return { ...old, pendingActivities, ...(changedActivities && { changedActivities }) };
      }),

    removePendingActivity: (entry: Pick<ActivityToTrack, 'activityId'>) =>
      setBatch((old) => ({
        ...old,
        ...rules.removePendingActivity(entry, old.pendingActivities, old.changedActivities),
      })),

    /** Deletes a tracked log at once. */
    async deleteActivityData({ activityLogId }: Pick<ActivityToTrack, 'activityLogId'>) {
      if (!activityLogId) return;
      try {
        await dispatch(actions.deleteActivityLog(activityLogId));
      } catch {
        // The member has been told, and the log is still there.
        return;
      }
      setBatch((old) => ({
        ...old,
        changedActivities: old.changedActivities.filter(
          (log) => log.activityLogId !== activityLogId,
        ),
      }));
    },
  };
}
