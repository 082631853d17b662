import { Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { grantPoints } from '../../shared/points';
import { sum } from '../challenges/records';
import { viewerOf } from '../challenges/viewer';

import {
  BADGES,
  currencyOf,
  presentBadge,
  presentLevels,
  presentUpcoming,
  standingOf,
} from './badges';
import { registerPartners } from './partners';

/** Programmes that go without. */
const WITHOUT_REWARDS = ['solstice'];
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
    return BADGES.map((badge) => presentBadge(viewer, badge, query.getColourfulBadge === '1'));
  });
  route('GET', 'rewards', (caller) => {
    if (WITHOUT_REWARDS.includes(caller.program)) return {};
    const viewer = viewerOf(caller);
    const earned = sum(
      BADGES.map((badge) => standingOf(viewer, badge).awards.length * badge.reward),
    );
    return { numEarned: earned, numRedeemable: earned, externalRewardName: currencyOf(caller) };
  });
  registerPartners(platform);

  control('POST', 'points', ({ world, member }, { body }) => {
    const { points, reason = 'control' } = requireFields(body, 'points');
    grantPoints(world, member, Number(points), String(reason));
    return {};
  });
}
