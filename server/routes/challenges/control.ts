import { unitNamed } from '../../data/activities';
import type { ChallengePlan } from '../../data/challenges';
import { notFound, requireFields } from '../../http';
import type { Platform } from '../../platform';

import { follow } from './plans';
import { presentLog } from './presentProgress';
import { viewerOf } from './viewer';

interface LogPlan {
  activity: string;
  /** The activity's first unit when none is named. */
  unit?: string;
  quantity: number;
  daysAgo?: number;
  isFromDevice?: boolean;
}

/** Challenges and logs that tests and developers give to a member, and how soon logs count. */
export function registerControl({ page, world }: Platform): void {
  const viewerNamed = (request: Parameters<typeof viewerOf>[2], params: unknown) => {
    const { userId } = params as { userId: string };
    const member = world.members.find((one) => String(one.userId) === userId);
    if (!member) throw notFound('member');
    return viewerOf(world, member, request);
  };
  page('POST', 'control/members/:userId/challenges', (request) => {
    const { book, program, member, today } = viewerNamed(request, request.params);
    requireFields(request.body, 'name', 'counts');
    const { id, teams } = follow(book, program, request.body as ChallengePlan, member, today);
    return { challengeId: id, teamIds: teams.map((team) => team.id) };
  });
  page('POST', 'control/members/:userId/activity_logs', (request) => {
    const { book, userId, today, language } = viewerNamed(request, request.params);
    const { logs } = request.body as { logs: LogPlan[] };
    return logs.map(({ activity, unit, quantity, daysAgo = 0, isFromDevice }) => {
      const day = today - daysAgo;
      const fields = { unit: unitNamed(activity, unit), quantity, day, trackedOn: day };
      return presentLog(book.track(userId, fields, isFromDevice), language);
    });
  });
  page('GET', 'control/members/:userId/activity_logs', (request) => {
    const { book, userId, today, language } = viewerNamed(request, request.params);
    const { logs } = book.diaryOf(userId, today);
    return logs.filter(({ isDeleted }) => !isDeleted).map((log) => presentLog(log, language));
  });
  page('POST', 'control/members/:userId/recount', (request) => {
    const { book, userId } = viewerNamed(request, request.params);
    const { delay } = request.body as { delay: number };
    book.delays.set(userId, delay);
    return { delay };
  });
}
