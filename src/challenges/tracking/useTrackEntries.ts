import { useSubmit } from '@/core/hooks/useSubmit';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch } from '@/core/state';
import type { ActivityToTrack, Id } from '@/challenges/model';

import { EMPTY_BATCH, isEmptyBatch, sendBatch, type SendOptions } from './sendBatch';
import { useTrackingUuid } from './useTrackingUuid';

/** Sends what a form holds, and tells it of the success alone: after a failure the next press sends it again. */
export function useTrackEntries(trackKey: Id, navigation: AppNavigation, onTracked: () => void) {
  const dispatch = useAppDispatch();
  const withUuid = useTrackingUuid();
  const { isSending, send } = useSubmit(onTracked, { navigation });
  const track = (entries: ActivityToTrack[], options: SendOptions) =>
    send(async () => {
      const batch = { ...EMPTY_BATCH, pendingActivities: entries };
      return isEmptyBatch(await dispatch(sendBatch(trackKey, batch, options, withUuid)));
    });
  return { isSending, track };
}
