import { dayText, mondayOf } from '../days';
import { Refusal, requireFields } from '../http';
import type { Platform } from '../platform';
import { grantPoints, pointsBetween } from '../shared/points';

import { sum } from './challenges/records';
import { viewerOf, type Viewer } from './challenges/viewer';

/** The levels of a week, each with the points that it takes and the reward that it pays. */
const LEVELS = [
  { level: 1, name: 'Bronze', score: 500, reward: 2 },
  { level: 2, name: 'Silver', score: 1200, reward: 3 },
  { level: 3, name: 'Gold', score: 2000, reward: 5 },
];
const WEEKS = 17;

/** How far the member is with each level this week, and the weeks in which they reached it. */
function awardsOf(viewer: Viewer) {
  const monday = mondayOf(viewer.today);
  const weeks = Array.from({ length: WEEKS }, (_, ago) => {
    const start = monday - ago * 7;
    return { end: start + 6, score: pointsBetween(viewer, start, start + 6) };
  });
  return LEVELS.map((level) => ({
    ...level,
    now: Math.min(1, weeks[0]!.score / level.score),
    earned: weeks.filter(({ score }) => score >= level.score),
  }));
}

/** Levels, badges and balance, as far as they follow from the member's points. */
export function registerRewards({ control, route }: Platform): void {
  route('GET', 'users/user_levels/:period', (caller, { params }) => {
    const { period } = params;
    if (period !== 'week') throw new Refusal(400, 'invalid_parameter', '', `period: ${period}`);
    const viewer = viewerOf(caller);
    const monday = mondayOf(viewer.today);
    const score = pointsBetween(viewer, monday, monday + 6);
    const next = LEVELS.find((level) => level.score > score);
    return {
      companyLevels: LEVELS.map(({ level, name, score: needed }) => {
        return { id: level, level, name, score: needed, image_url: '', reward_id: level };
      }),
      companyLevelsTotal: LEVELS.length,
      scoreForPeriod: score,
      nextLevel: next?.level ?? 0,
      nextLevelName: next?.name ?? '',
      currentLevelName: LEVELS.findLast((level) => level.score <= score)?.name ?? '',
      frequency: 'Week',
      remainingDays: monday + 6 - viewer.today,
      startDate: dayText(monday),
      endDate: dayText(monday + 6),
    };
  });
  route('GET', 'achievements', (caller, { query }) => {
    if (query.filter === 'upcoming') return [];
    const viewer = viewerOf(caller);
    const monday = mondayOf(viewer.today);
    return awardsOf(viewer).map(({ level, name, score, reward, now, earned }) => ({
      id: level,
      slug: `tavlin-${name.toLowerCase()}levelunlocked`,
      name,
      iconUrl: '',
      badgeStatus: now === 1 ? 'earned' : 'in_progress',
      badgeInstruction: `Earn ${score} points in a week`,
      externalRewardPoints: reward,
      percentageCompletion: now,
      frequency: 'week',
      achievementStartDate: dayText(monday),
      achievementEndDate: dayText(monday + 6),
      dateEarned: earned[0] ? dayText(earned[0].end) : '0000-00-00',
      numAwardsEarned: earned.length,
      rewardPointsEarned: earned.length * reward,
      datesAwarded: earned.map(({ end }) => {
        return { awarded: true, end_date: dayText(end), percentage_completion: 1 };
      }),
    }));
  });
  route('GET', 'rewards', (caller) => {
    const awards = awardsOf(viewerOf(caller));
    const earned = sum(awards.map((award) => award.earned.length * award.reward));
    return { numEarned: earned, numRedeemable: earned, externalRewardName: 'credits' };
  });

  control('POST', 'points', ({ world, member }, { body }) => {
    const { points, reason = 'control' } = requireFields(body, 'points');
    grantPoints(world, member, Number(points), String(reason));
    return {};
  });
}
