import { createUuid } from '@/platform/uuid';

import type { ActivityToTrack, Id } from '../types';

/** Entries that go in one request. */
interface Attempt {
  uuid: string;
  activities: ActivityToTrack[];
}

/** After so long the same entry is another one, not another try. */
const LIFETIME = 60 * 60 * 1000;

/** What the platform may have stored although the request failed: only the answer may have been lost. */
let failed: { uuid: string; entries: string[]; time: number }[] = [];

const describe = (userId: Id | null, entry: ActivityToTrack): string => {
  const { activityUnitId, date, quantity, activityLogId } = entry;
  return [userId, activityUnitId, date, quantity, activityLogId].join(' ');
};

/** Sorts entries into requests: those that failed together go again under their uuid, all others in one. */
export function takeAttempts(userId: Id | null, activities: ActivityToTrack[]): Attempt[] {
  failed = failed.filter(({ time }) => Date.now() - time < LIFETIME);
  const newUuid = createUuid();
  const attempts: Attempt[] = [];
  for (const entry of activities) {
    const text = describe(userId, entry);
    const uuid = failed.find(({ entries }) => entries.includes(text))?.uuid ?? newUuid;
    const attempt = attempts.find((one) => one.uuid === uuid);
    if (attempt) attempt.activities.push(entry);
    else attempts.push({ uuid, activities: [entry] });
  }
  // A uuid goes out once at a time: what else is tracked meanwhile would not be recorded under it.
  failed = failed.filter(({ uuid }) => !attempts.some((one) => one.uuid === uuid));
  return attempts;
}

/** Has the entries keep their uuids for the next try. */
export function keepAttempts(userId: Id | null, attempts: Attempt[]): void {
  const time = Date.now();
  for (const { uuid, activities } of attempts) {
    failed.push({ uuid, entries: activities.map((entry) => describe(userId, entry)), time });
  }
}
