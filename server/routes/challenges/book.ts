import type { Day } from '../../days';
import type { World } from '../../world';

import { Habits, HISTORY, pointsFor } from './habits';
import {
  createRecord,
  GRACE,
  isCounted,
  STEP_COUNTER,
  sum,
  type ChallengeRecord,
  type Log,
  type NewChallenge,
} from './records';

type NewLog = Pick<Log, 'unit' | 'quantity' | 'day' | 'trackedOn'>;

interface Diary {
  logs: Log[];
  /** The last day that was filled from the person's habits. */
  until: Day;
  /** What was answered to each request, by its uuid. */
  answers: Map<string, object>;
}

/** Challenges, goals and what everybody has tracked. */
export class Book {
  readonly challenges = new Map<number, ChallengeRecord>();
  /** Milliseconds until the challenges count what a member tracks. */
  readonly delays = new Map<number, number>();
  private readonly diaries = new Map<number, Diary>();
  private readonly habits: Habits;

  /** The people who were here from the start have habits; members who join later have none. */
  constructor(
    readonly world: World,
    readonly isSettled: (userId: number) => boolean,
    lively: Set<number>,
  ) {
    this.habits = new Habits(lively);
  }

  add(fields: NewChallenge): ChallengeRecord {
    const challenge = createRecord(this.world.nextId(), fields);
    this.challenges.set(challenge.id, challenge);
    return challenge;
  }

  /** What the member has tracked, oldest first. */
  diaryOf(userId: number, today: Day): Diary {
    let diary = this.diaries.get(userId);
    if (!diary) {
      diary = { logs: [], until: today - HISTORY, answers: new Map() };
      this.diaries.set(userId, diary);
    }
    if (diary.until < today) {
      const days = [diary.until + 1, today] as const;
      diary.until = today;
      if (this.isSettled(userId)) {
        for (const { day, isAutomatic, ...done } of this.habits.between(userId, ...days, today)) {
          const vendorId = isAutomatic ? STEP_COUNTER : null;
          diary.logs.push(this.createLog({ ...done, day, trackedOn: day }, vendorId));
        }
      }
    }
    return diary;
  }

  private createLog({ unit, quantity, day, trackedOn }: NewLog, vendorId: string | null): Log {
    return {
      id: this.world.nextId(),
      unit,
      quantity,
      day,
      trackedOn,
      points: pointsFor(unit, quantity),
      inputDevice: vendorId ? 'OpenAPI' : 'web',
      vendorId,
      isDeleted: false,
      countedFrom: 0,
      countedUntil: Infinity,
    };
  }

  /** The device that has recorded it, if one has, is known by its `vendorId`. */
  track(userId: number, fields: NewLog, vendorId: string | null = null): Log {
    const log = this.createLog(fields, vendorId);
    log.countedFrom = this.recountOf(userId);
    this.diaries.get(userId)!.logs.push(log);
    this.touch(userId, log, log.countedFrom);
    return log;
  }

  erase(userId: number, log: Log): void {
    const now = Date.now();
    const diary = this.diaries.get(userId)!;
    diary.logs = diary.logs.filter(({ countedUntil }) => countedUntil > now);
    log.isDeleted = true;
    log.countedUntil = this.recountOf(userId);
    this.touch(userId, log, log.countedUntil);
  }

  private recountOf(userId: number): number {
    return Date.now() + (this.delays.get(userId) ?? 0);
  }

  /** Forgets the results of the challenges for which a log counts, and no others. */
  private touch(userId: number, log: Log, recount: number): void {
    for (const challenge of this.challenges.values()) {
      if (!challenge.people.has(userId) || !this.counts(challenge, log)) continue;
      challenge.results.clear();
      if (recount > Date.now()) challenge.recounts.push(recount);
    }
  }

  counts({ start, end, unitIds, isDeviceOnly }: ChallengeRecord, log: Log): boolean {
    return (
      unitIds.has(log.unit.id) &&
      start <= log.day &&
      log.day <= end &&
      log.trackedOn <= end + GRACE &&
      (!isDeviceOnly || log.inputDevice !== 'web')
    );
  }

  /** The points that somebody has earned with some units from one day to another. */
  points(
    userId: number,
    unitIds: Set<number>,
    [from, to, today]: [from: Day, to: Day, today: Day],
    isIn = ({ isDeleted }: Log): boolean => !isDeleted,
  ): number {
    const diary = this.diaries.get(userId);
    if (!diary) {
      return this.isSettled(userId) ? this.habits.points(userId, unitIds, from, to, today) : 0;
    }
    const logs = diary.logs.filter(
      (log) => from <= log.day && log.day <= to && unitIds.has(log.unit.id) && isIn(log),
    );
    return sum(logs.map((log) => log.points));
  }

  /** The points that a challenge has counted for somebody, in all or from one day to another. */
  pointsFor(
    challenge: ChallengeRecord,
    userId: number,
    today: Day,
    from = challenge.start,
    to = challenge.end,
  ): number {
    const now = Date.now();
    return this.points(
      userId,
      challenge.unitIds,
      [from, to, today],
      (log) => isCounted(log, now) && this.counts(challenge, log),
    );
  }

  /** A result of a challenge, worked out again only after something that touches it. */
  resultOf<T>(challenge: ChallengeRecord, key: string, work: () => T): T {
    const { recounts, results } = challenge;
    const now = Date.now();
    if (recounts.some((moment) => moment <= now)) {
      results.clear();
      challenge.recounts = recounts.filter((moment) => moment > now);
    }
    if (!results.has(key)) results.set(key, work());
    return results.get(key) as T;
  }

  /** Whether the member lets the platform choose the targets of their weekly goals. */
  isSmart(userId: number): boolean {
    const properties = this.world.store('userProperties', () => new Map<string, string>());
    return properties.get(`${userId}/SMART_MODE`) !== '0';
  }
}
