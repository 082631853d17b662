import type { HealthActivitySample, HealthSleepSample } from '../../../src/devices/healthKit/types';
import { unitNamed, type Unit } from '../../data/activities';
import type { DevicePlan } from '../../data/devices';
import { dayOf, type Day } from '../../days';
import { Refusal } from '../../http';
import { chance } from '../challenges/habits';
import type { Viewer } from '../challenges/viewer';
import { tellAwards } from '../rewards/awards';

/** What a device has recorded on a day, or a part of it. */
interface Recorded {
  unit: Unit;
  day: Day;
  quantity: number;
}

const round = (quantity: number) => Math.round(quantity * 100) / 100;

/**
 * Adds what a device has recorded to the member's activities. Devices send the same days time and again: a
 * day's sum replaces the one that came before, and what the member has deleted stays so.
 */
export function keepRecorded(viewer: Viewer, { id }: DevicePlan, recorded: Recorded[]): void {
  const { book, userId, today } = viewer;
  const sums = new Map<string, Recorded>();
  for (const entry of recorded) {
    const key = `${entry.unit.id}/${entry.day}`;
    sums.set(key, { ...entry, quantity: entry.quantity + (sums.get(key)?.quantity ?? 0) });
  }
  const vendorId = String(id);
  tellAwards(viewer, () => {
    for (const { unit, day, ...sum } of sums.values()) {
      const quantity = round(sum.quantity);
      const known = book
        .diaryOf(userId, today)
        .logs.filter((log) => log.vendorId === vendorId && log.unit === unit && log.day === day);
      if (!quantity || day > today || known.some((log) => log.quantity === quantity)) continue;
      known.filter(({ isDeleted }) => !isDeleted).forEach((log) => book.erase(userId, log));
      book.track(userId, { unit, quantity, day, trackedOn: today }, vendorId);
    }
  });
}

/** What an outside service has to tell of the days from one on. */
export const usualDays = ({ today, userId }: Viewer, device: DevicePlan, from: Day): Recorded[] =>
  Array.from({ length: today - from + 1 }, (_, index) => from + index).flatMap((day) =>
    device.records.map(({ unit, quantity }) => {
      const varied = quantity * (0.8 + 0.4 * chance(userId, day, device.id + unit.id));
      return {
        unit,
        day,
        quantity: quantity > 10 ? Math.round(varied) : Math.round(varied * 4) / 4,
      };
    }),
  );

const minutes = (activity: string, unit = 'min') => ({
  unit: unitNamed(activity, unit),
  metric: 'duration',
  per: 60,
});

/** Which activity a type of the health store is, by which of its metrics, and how many of these make one. */
const TYPES: Record<string, { unit: Unit; metric: string; per: number } | undefined> = {
  movement: { unit: unitNamed('Walking', 'steps'), metric: 'steps', per: 1 },
  cycling: { unit: unitNamed('Cycling', 'km'), metric: 'distance', per: 1000 },
  active_minutes: { unit: unitNamed('Active minutes'), metric: 'medIntensity', per: 1 },
  water: { unit: unitNamed('Water'), metric: 'water', per: 1 },
  meditate: minutes('Meditation'),
  running: minutes('Running'),
  yoga: minutes('Yoga'),
  pilates: minutes('Pilates'),
  hiking: minutes('Hiking'),
  swimming: minutes('Swimming'),
  tennis: minutes('Tennis'),
  rowing: minutes('Rowing'),
  strength_training: minutes('Weight training'),
  stair_climbing: minutes('Stair climbing'),
};
const SLEEP = unitNamed('Sleep');

const OFFSET = /^([+-])(\d\d):(\d\d)$/;

/** The day on which a sample counts, by the clock of the phone. */
function dayFor(time: unknown, offset: unknown): Day {
  const [, sign, hours, rest] = OFFSET.exec(String(offset)) ?? [];
  const moment = Date.parse(String(time));
  if (!sign || Number.isNaN(moment)) {
    throw new Refusal(400, 'invalid_field', '', `time: ${String(time)} ${String(offset)}`);
  }
  const ahead = (Number(hours) * 60 + Number(rest)) * (sign === '-' ? -60000 : 60000);
  return dayOf(new Date(moment + ahead).toISOString().slice(0, 10));
}

/** What a phone's health store tells of the last days. */
export function readHealthData(data: Record<string, unknown>): Recorded[] {
  const { activity, sleep, vitals } = data;
  if (!Array.isArray(activity) || !Array.isArray(vitals) || vitals.length !== 1) {
    throw new Refusal(400, 'invalid_field', '', 'data holds no activity or not one set of vitals');
  }
  const done = (activity as HealthActivitySample[]).flatMap((sample) => {
    const day = dayFor(sample.startTime, sample.offset);
    const kind = TYPES[sample.type];
    const quantity = kind && sample.metrics[kind.metric];
    return quantity ? { unit: kind.unit, day, quantity: quantity / kind.per } : [];
  });
  const slept = ((sleep ?? []) as HealthSleepSample[]).map(({ endTime, offset, timeAsleep }) => ({
    unit: SLEEP,
    day: dayFor(endTime, offset),
    quantity: timeAsleep / 60,
  }));
  return [...done, ...slept];
}
