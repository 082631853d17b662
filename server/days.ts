import type { FastifyRequest } from 'fastify';

import { Refusal } from './http';

/** A calendar day as a whole number, so that days compare and add like numbers. */
export type Day = number;

const DAY = 86400000;

export const dayOf = (text: string): Day => Date.parse(`${text}T00:00:00Z`) / DAY;
/** "YYYY-MM-DD" */
export const dayText = (day: Day): string => new Date(day * DAY).toISOString().slice(0, 10);
export const WEEKDAYS = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
];
/** Monday is 0. */
export const weekdayOf = (day: Day): number => (((day + 3) % 7) + 7) % 7;
export const mondayOf = (day: Day): Day => day - weekdayOf(day);

const clocks = new Map<string, Intl.DateTimeFormat>();

function clockOf(zone: string): Intl.DateTimeFormat {
  let clock = clocks.get(zone);
  if (!clock) {
    try {
      clock = new Intl.DateTimeFormat('en-US', {
        timeZone: zone,
        hourCycle: 'h23',
        year: 'numeric',
        month: 'numeric',
        day: 'numeric',
        hour: 'numeric',
        minute: 'numeric',
        second: 'numeric',
      });
    } catch {
      throw new Refusal(400, 'invalid_timezone', '', `No such time zone: ${zone}`);
    }
    clocks.set(zone, clock);
  }
  return clock;
}

/** What a clock on the wall of the zone shows, as if it were universal time. */
function wallTime(zone: string, moment: number): number {
  const parts: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {};
  for (const { type, value } of clockOf(zone).formatToParts(moment)) parts[type] = Number(value);
  const { year, month, day, hour, minute, second } = parts;
  return Date.UTC(year!, month! - 1, day, hour, minute, second);
}

const HERE = new Intl.DateTimeFormat().resolvedOptions().timeZone;

/** The phone's time zone, as each of its requests names it. */
export const zoneOf = ({ headers }: Pick<FastifyRequest, 'headers'>): string =>
  String(headers['x-timezone'] || HERE);

/** The day that people in the zone have at a moment. */
export const dayIn = (zone: string, moment: number): Day =>
  Math.floor(wallTime(zone, moment) / DAY);
export const todayIn = (zone: string): Day => dayIn(zone, Date.now());

/** What a clock in the zone shows, as "YYYY-MM-DDTHH:mm:ss": such texts compare as the times do. */
export const clockIn = (zone: string): string =>
  new Date(wallTime(zone, Date.now())).toISOString().slice(0, 19);

/** When the day begins in the zone, in milliseconds. */
export function startOfDay(day: Day, zone: string): number {
  const wanted = day * DAY;
  const near = wanted - (wallTime(zone, wanted) - wanted);
  return near - (wallTime(zone, near) - wanted);
}

/** A day that a client names as "YYYY-MM-DD"; one that the calendar lacks is refused. */
export function readDay(value: unknown, name: string): Day {
  const text = String(value);
  const day = /^\d{4}-\d\d-\d\d$/.test(text) ? dayOf(text) : NaN;
  if (Number.isNaN(day) || dayText(day) !== text) {
    throw new Refusal(400, 'invalid_date', '', `${name} is no day: ${text}`);
  }
  return day;
}
