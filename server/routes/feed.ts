import { readDay } from '../days';
import { Refusal, requireFields } from '../http';
import type { Platform } from '../platform';
import { logsBetween, pointsBetween } from '../shared/points';

import { sum } from './challenges/records';
import { viewerOf } from './challenges/viewer';

/** Posts, and what a member has done on one day. */
export function registerFeed({ route }: Platform): void {
  route('GET', 'users/:userId/daily_metrics', (caller, { params, query }) => {
    if (params.userId !== String(caller.userId)) throw new Refusal(403, 'forbidden');
    const day = readDay(requireFields(query, 'date').date, 'date');
    const viewer = viewerOf(caller);
    const logs = logsBetween(viewer, day, day);
    const steps = logs.filter(({ unit }) => unit.names.en[0] === 'steps');
    return {
      activities: { count: logs.length, detail: [] },
      metrics: [{ unit: 'steps', value: sum(steps.map(({ quantity }) => quantity)) }],
      points: { day: pointsBetween(viewer, day, day) },
    };
  });
}
