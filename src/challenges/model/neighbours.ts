import type { AppThunk, PlainAction } from '@/app/state';

import type { Id } from './types';

/**
 * What the challenges ask of the feed and of the rewards, whose own screens show challenges. The store
 * hands these in when it is built, so that the features don't need each other while they load.
 */
export interface Neighbours {
  getUserLevels: (period?: string) => AppThunk<unknown>;
  getAchievements: () => AppThunk<unknown>;
  getStreamItem: (id: Id, entityType: string, entityId: Id, isFirst: boolean) => AppThunk<unknown>;
  setStreamViewerMember: (relatedToId: Id) => PlainAction;
  removeStreamViewerMember: (relatedToId: Id) => PlainAction;
}

let connected: Neighbours | undefined;

export function connectNeighbours(neighbours: Neighbours): void {
  connected = neighbours;
}

export function neighbours(): Neighbours {
  if (!connected) throw new Error('The store has not been built yet');
  return connected;
}
