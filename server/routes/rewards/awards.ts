import { BADGES } from '../../data/badges';
import { tellsOfBadge } from '../../shared/notices';
import { notify } from '../../shared/notifications';
import type { Viewer } from '../challenges/viewer';

import { isWonNow } from './badges';

/** Tells the member of every badge that is won by what they do. */
export function tellAwards<T>(viewer: Viewer, act: () => T): T {
  const open = BADGES.filter((badge) => !isWonNow(viewer, badge));
  const answer = act();
  for (const badge of open) {
    if (isWonNow(viewer, badge)) notify(viewer.world, viewer.member, tellsOfBadge(badge));
  }
  return answer;
}
