import { badgesFor } from '../../data/badges';
import { Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { grantPoints } from '../../shared/points';
import { viewerOf } from '../challenges/viewer';

import { presentBadge, presentLevels, presentUpcoming } from './badges';
import { registerPartners } from './partners';
import { registerStore } from './store';

/** Programmes that go without levels. */
const WITHOUT_LEVELS = ['birchwood'];

/** Levels, badges and balance, as they follow from the member's points, and all that credits buy. */
export function registerRewards(platform: Platform): void {
  const { control, route } = platform;
  route('GET', 'users/user_levels/:period', (caller, { params }) => {
    const { period } = params;
    if (period !== 'week') throw new Refusal(400, 'invalid_parameter', '', `period: ${period}`);
    if (WITHOUT_LEVELS.includes(caller.program)) return { companyLevels: [] };
    return presentLevels(viewerOf(caller));
  });
  route('GET', 'achievements', (caller, { query }) => {
    const viewer = viewerOf(caller);
    if (query.filter === 'upcoming') return presentUpcoming(viewer);
    return badgesFor(caller.program).map((badge) =>
      presentBadge(viewer, badge, query.getColourfulBadge === '1'),
    );
  });
  registerPartners(platform);
  registerStore(platform);

  control('POST', 'points', ({ world, member }, { body }) => {
    const { points, reason = 'control' } = requireFields(body, 'points');
    grantPoints(world, member, Number(points), String(reason));
    return {};
  });
}
