import { useRef } from 'react';

import type { ActivityToTrack } from '@/challenges/model';
import { createUuid } from '@/platform/uuid';

export type TrackWithUuid = (
  entries: ActivityToTrack[],
  track: (uuid: string) => Promise<boolean>,
) => Promise<boolean>;

/**
 * Gives what an open form or list sends its uuid, by which the platform knows another try of the same. Once the
 * entries are stored, or the screen is gone, equal ones are others.
 */
export function useTrackingUuid(): TrackWithUuid {
  const failed = useRef<{ uuid: string; text: string }>(undefined);
  return async (entries, track) => {
    const text = JSON.stringify(entries);
    const uuid = failed.current?.text === text ? failed.current.uuid : createUuid();
    const isStored = await track(uuid);
    failed.current = isStored ? undefined : { uuid, text };
    return isStored;
  };
}
