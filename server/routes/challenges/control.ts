import { unitNamed } from '../../data/activities';
import type { ChallengePlan } from '../../data/challenges';
import { requireFields } from '../../http';
import type { Platform } from '../../platform';
import { connectionOf, findDevice } from '../../shared/devices';

import { follow } from './plans';
import { presentLog } from './presentProgress';
import { STEP_COUNTER } from './records';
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
export function registerControl({ control }: Platform): void {
  control('POST', 'challenges', (caller, { body }) => {
    const { book, program, member, today } = viewerOf(caller);
    requireFields(body, 'name', 'counts');
    const plan = body as unknown as ChallengePlan;
    const { id, teams } = follow(book, program, plan, member, today);
    return { challengeId: id, teamIds: teams.map((team) => team.id) };
  });
  control('POST', 'activity_logs', (caller, { body }) => {
    const { world, member, book, userId, today, language } = viewerOf(caller);
    return (body.logs as LogPlan[]).map(
      ({ activity, unit, quantity, daysAgo = 0, isFromDevice }) => {
        const day = today - daysAgo;
        const fields = { unit: unitNamed(activity, unit), quantity, day, trackedOn: day };
        if (!isFromDevice) return presentLog(book.track(userId, fields), language);
        connectionOf(world, member, findDevice(STEP_COUNTER)).isConnected = true;
        // A sync replaces what an earlier one has told of the same day.
        const known = book
          .diaryOf(userId, today)
          .logs.filter((log) => log.vendorId === STEP_COUNTER && log.day === day && !log.isDeleted);
        known.forEach((log) => log.unit === fields.unit && book.erase(userId, log));
        return presentLog(book.track(userId, fields, STEP_COUNTER), language);
      },
    );
  });
  control('GET', 'activity_logs', (caller) => {
    const { book, userId, today, language } = viewerOf(caller);
    const { logs } = book.diaryOf(userId, today);
    return logs.filter(({ isDeleted }) => !isDeleted).map((log) => presentLog(log, language));
  });
  control('POST', 'recount', (caller, { body }) => {
    viewerOf(caller).book.delays.set(caller.userId, Number(body.delay));
    return { delay: body.delay };
  });
}
