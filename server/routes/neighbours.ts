import { dayText, mondayOf, readDay, type Day } from '../days';
import type { Platform } from '../platform';
import { notFound, Refusal, requireFields } from '../http';
import type { World } from '../world';

import { sum } from './challenges/records';
import { viewerOf, type Viewer } from './challenges/viewer';

/** The levels of a week, each with the points that it takes and the reward that it pays. */
const LEVELS = [
  { level: 1, name: 'Bronze', score: 500, reward: 2 },
  { level: 2, name: 'Silver', score: 1200, reward: 3 },
  { level: 3, name: 'Gold', score: 2000, reward: 5 },
];
const WEEKS = 17;

const logsOf = ({ book, userId, today }: Viewer, from: Day, to: Day) =>
  book
    .diaryOf(userId, today)
    .logs.filter(({ isDeleted, day }) => !isDeleted && from <= day && day <= to);

const scoreOfWeek = (viewer: Viewer, monday: Day) =>
  Math.round(sum(logsOf(viewer, monday, monday + 6).map(({ points }) => points)));

/** Levels, badges and balance as far as they follow from what the member has tracked. */
function registerPoints(api: Platform['api'], world: World): void {
  const awardsOf = (viewer: Viewer) => {
    const monday = mondayOf(viewer.today);
    const weeks = Array.from({ length: WEEKS }, (_, ago) => {
      const start = monday - ago * 7;
      return { end: start + 6, score: scoreOfWeek(viewer, start) };
    });
    return LEVELS.map((level) => ({
      ...level,
      now: Math.min(1, weeks[0]!.score / level.score),
      earned: weeks.filter(({ score }) => score >= level.score),
    }));
  };
  api('GET', 'users/user_levels/:period', (request) => {
    const { period } = request.params as { period: string };
    if (period !== 'week') throw new Refusal(400, 'invalid_parameter', '', `period: ${period}`);
    const viewer = viewerOf(world, request.member, request);
    const monday = mondayOf(viewer.today);
    const score = scoreOfWeek(viewer, monday);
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
  api('GET', 'achievements', (request) => {
    const { filter } = request.query as { filter?: string };
    if (filter === 'upcoming') return [];
    const viewer = viewerOf(world, request.member, request);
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
  api('GET', 'rewards', (request) => {
    const awards = awardsOf(viewerOf(world, request.member, request));
    const earned = sum(awards.map((award) => award.earned.length * award.reward));
    return { numEarned: earned, numRedeemable: earned, externalRewardName: 'credits' };
  });
  api('GET', 'users/:userId/daily_metrics', (request) => {
    const { userId } = request.params as { userId: string };
    if (userId !== String(request.member.userId)) throw new Refusal(403, 'forbidden');
    const { date } = requireFields(request.query, 'date');
    const day = readDay(date, 'date');
    const logs = logsOf(viewerOf(world, request.member, request), day, day);
    const steps = logs.filter(({ unit }) => unit.names.en[0] === 'steps');
    return {
      activities: { count: logs.length, detail: [] },
      metrics: [{ unit: 'steps', value: sum(steps.map(({ quantity }) => quantity)) }],
      points: { day: Math.round(sum(logs.map(({ points }) => points))) },
    };
  });
}

/** First answers of features whose own part of the platform is still to come. */
export function registerNeighbours({ api, world }: Platform): void {
  const registrations = world.store('pushRegistrations', () => new Map<string, number>());

  api('GET', 'emojis', () => [
    { id: 1, slug: 'clap', emoji: '👏' },
    { id: 2, slug: 'heart', emoji: '❤️' },
    { id: 3, slug: 'strong', emoji: '💪' },
  ]);
  registerPoints(api, world);
  api('GET', 'users/apps_devices', () => []);
  api('GET', 'notifications/unread_count', () => ({ count: 3 }));
  api('GET', 'notifications_clicked', () => []);
  api('POST', 'notifications/registrations', ({ body, member }) => {
    registrations.set(requireFields(body, 'deviceId', 'platform').deviceId, member.userId);
    return {};
  });
  api('DELETE', 'notifications/registrations/:deviceId', ({ params }) => {
    const { deviceId } = params as { deviceId: string };
    if (!registrations.delete(deviceId)) throw notFound('registration');
    return {};
  });
  api('GET', 'tasks/user_tasks', () => ({}));
  api('GET', 'health_survey/hra_questions_refactor', () => ({ pages: [] }));
  api('GET', 'users/:userId/privacy_settings', () => []);
  api('GET', 'feedback/:partnerId', () => ({ categories: [] }));
}
