import { useEffect, useRef, useState } from 'react';

import { HOLD } from '@/core/hooks/useSubmit';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch } from '@/core/state';
import {
  actions,
  services,
  type ActivityToTrack,
  type Id,
  type PreparedActivityLog,
  type TrackingBatch,
} from '@/challenges/model';

import { EMPTY_BATCH, isEmptyBatch, sendBatch, type SendOptions } from './sendBatch';
import { useTrackingUuid } from './useTrackingUuid';

const rules = services.activitiesHelper;

/** The changes that a tracking screen has not sent yet, how they grow and shrink, and how they go out. */
export function useTrackingBatch(
  trackKey: Id,
  navigation: AppNavigation,
  start?: Partial<TrackingBatch>,
) {
  const dispatch = useAppDispatch();
  const [batch, setBatch] = useState<TrackingBatch>({ ...EMPTY_BATCH, ...start });
  const [isLoading, setLoading] = useState(false);
  const withUuid = useTrackingUuid();
  const isSending = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  // Whoever left now would enter everything once more.
  const release = useRef(0);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (Date.now() < release.current) event.preventDefault();
      }),
    [navigation],
  );

  return {
    batch,
    setBatch,
    isLoading,

    /**
     * Sends changes and keeps what is left of them for another try. Answers whether the screen can close:
     * all is stored, and the member has not gone on to another one meanwhile.
     */
    async send(changes: TrackingBatch, options: SendOptions): Promise<boolean> {
      if (isSending.current) return false;
      isSending.current = true;
      release.current = Date.now() + HOLD;
      setLoading(true);
      const left = await dispatch(sendBatch(trackKey, changes, options, withUuid));
      isSending.current = false;
      release.current = 0;
      setLoading(false);
      setBatch(left);
      return isEmptyBatch(left) && isOpen.current;
    },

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

    removePendingActivity: (entry: Pick<ActivityToTrack, 'activityId' | 'activityUnitId'>) =>
      setBatch((old) => ({
        ...old,
        ...rules.removePendingActivity(entry, old.pendingActivities, old.changedActivities),
      })),

    /** Deletes a tracked log at once. */
    async deleteActivityData({ activityLogId }: Pick<ActivityToTrack, 'activityLogId'>) {
      if (!activityLogId) return;
      setLoading(true);
      try {
        await dispatch(actions.deleteActivityLog(activityLogId));
      } catch {
        // The member has been told, and the log is still there.
        return;
      } finally {
        // The other changes may be on their way by now.
        setLoading(isSending.current);
      }
      const isLeft = (log: ActivityToTrack) => log.activityLogId !== activityLogId;
      setBatch((old) => ({
        ...old,
        changedActivities: old.changedActivities.filter(isLeft),
        deletedActivities: old.deletedActivities.filter(isLeft),
      }));
    },
  };
}
