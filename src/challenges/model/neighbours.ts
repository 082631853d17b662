import { createConnection } from '@/app/connection';
import type { AppThunk, PlainAction } from '@/app/state';

import type { Id } from './types';

/** What the challenges ask of the feed and of the rewards, whose own screens show challenges. */
export interface Neighbours {
  getUserLevels: (period?: string) => AppThunk<unknown>;
  getAchievements: () => AppThunk<unknown>;
  getStreamItem: (id: Id, entityType: string, entityId: Id, isFirst: boolean) => AppThunk<unknown>;
  setStreamViewerMember: (relatedToId: Id) => PlainAction;
  removeStreamViewerMember: (relatedToId: Id) => PlainAction;
}

export const [connectNeighbours, neighbours] = createConnection<Neighbours>();
