import type { Day } from '../../days';

import type { Book } from './book';
import { rounded } from './habits';
import { isCounted, sum, type ChallengeRecord, type Log } from './records';

/** The length of a period in days; one period for the whole challenge when there is none. */
const LENGTHS: Record<string, number | undefined> = { daily: 1, weekly: 7, monthly: 30 };

export interface Period {
  index: number;
  start: Day;
  end: Day;
  points: number;
  /** Of the goal; above 100 when more was done. */
  percent: number;
  /** By unit id. */
  quantities: Map<number, number>;
}

/** How far a member is in a challenge. */
export interface Account {
  /** Newest first, those that aren't counted yet among them. */
  logs: Log[];
  /** The newest log that has been counted; 0 without one. */
  countedId: number;
  periods: Period[];
  current: Period;
  points: number;
  /** Of the whole: more than enough on one day doesn't make up for another. */
  percent: number;
  completed: number;
  /** Completed periods in a row, up to the latest. */
  streak: number;
}

export function periodsOf({ start, end, frequency }: ChallengeRecord): { start: Day; end: Day }[] {
  const length = LENGTHS[frequency] ?? end - start + 1;
  return Array.from({ length: Math.ceil((end - start + 1) / length) }, (_, index) => ({
    start: start + index * length,
    end: Math.min(start + (index + 1) * length - 1, end),
  }));
}

export const percentOf = (points: number, goal: number): number =>
  goal ? rounded((points / goal) * 100) : 0;

const average = (numbers: number[]) => (numbers.length ? sum(numbers) / numbers.length : 0);

/** The share of a competition's days on which the member did something for it. */
const activity = (logs: Log[], { start, end }: ChallengeRecord) =>
  new Set(logs.map(({ day }) => day)).size / (end - start + 1);

export function accountOf(
  book: Book,
  challenge: ChallengeRecord,
  userId: number,
  today: Day,
): Account {
  return book.resultOf(challenge, `account ${userId} ${today}`, () => {
    const now = Date.now();
    const all = challenge.people.has(userId)
      ? book.diaryOf(userId, today).logs.filter((log) => book.counts(challenge, log))
      : [];
    const counted = all.filter((log) => isCounted(log, now));
    const periods = periodsOf(challenge).map(({ start, end }, index): Period => {
      const own = counted.filter(({ day }) => start <= day && day <= end);
      const quantities = new Map<number, number>();
      for (const { unit, quantity } of own) {
        quantities.set(unit.id, rounded((quantities.get(unit.id) ?? 0) + quantity));
      }
      const points = rounded(sum(own.map((log) => log.points)));
      return { index, start, end, points, percent: percentOf(points, challenge.goal), quantities };
    });
    const current = periods.find(({ end }) => today <= end) ?? periods.at(-1)!;
    const isDone = ({ percent }: Period) => percent >= 100;
    let last = current.index;
    // The running period may still be completed.
    if (!isDone(current)) last -= 1;
    let streak = 0;
    while (last >= 0 && isDone(periods[last]!)) {
      last -= 1;
      streak += 1;
    }
    return {
      logs: all
        .filter(({ isDeleted }) => !isDeleted)
        .sort((one, other) => other.day - one.day || other.id - one.id),
      countedId: Math.max(0, ...counted.map(({ id }) => id)),
      periods,
      current,
      points: rounded(sum(counted.map(({ points }) => points))),
      percent: rounded(
        challenge.goal
          ? average(periods.map(({ percent }) => Math.min(percent, 100)))
          : activity(counted, challenge) * 100,
      ),
      completed: periods.filter(isDone).length,
      streak,
    };
  });
}

/** Starts the goals anew whose week is over. */
export function renewGoals(book: Book, userId: number, today: Day): void {
  for (const goal of book.challenges.values()) {
    if (!goal.restart || goal.isSuperseded || goal.end >= today || !goal.people.has(userId)) {
      continue;
    }
    if (goal.restart.index === goal.restart.last) continue;
    const { id: _id, goal: _goal, unitIds: _units, recounts: _, results: _results, ...kept } = goal;
    const [target] = goal.targets;
    const done = accountOf(book, goal, userId, today).points;
    book.add({
      ...kept,
      start: goal.end + 1,
      end: goal.end + 7,
      // In smart mode the target follows what the member did, in small steps.
      targets:
        goal.smartMode && book.isSmart(userId)
          ? [{ ...target!, quantity: nextTarget(target!.quantity, done / goal.goal) }]
          : goal.targets,
      restart: { ...goal.restart, index: goal.restart.index + 1, previous: goal },
      dismissedBy: new Set(),
    });
    goal.isSuperseded = true;
  }
}

function nextTarget(quantity: number, share: number): number {
  const next = quantity * Math.min(1.3, Math.max(0.7, share * 1.1));
  return next < 20 ? Math.max(1, Math.round(next)) : Math.round(next / 5) * 5;
}
