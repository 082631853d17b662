/**
 * Activity logs by day, by unit and by category.
 *
 * A member gathers thousands of logs, and each card, calendar day and period asks for a few of them.
 * So a list of logs is sorted into its groups once, when the first reader asks, and the groups live
 * exactly as long as that list: state is never changed in place, so another list is another object
 * and an unchanged one keeps its groups. Hand these functions the list as the state or a memoised
 * selector gives it (`challenge.userActivityLogs`, the result of `getAllActivityLogs`), not a copy.
 *
 * - `getLogDays(logs)`: the distinct days, in the order in which they first occur
 * - `getLogsOfDay(logs, day)`: the logs of one day
 * - `getLogsOfUnit(logs, unitId)`: the logs of one activity unit
 * - `getLogsOfCategory(logs, categoryId)`: the logs of one activity category
 * - `getTotalsOfDay(logs, day)`: that day's {points, quantity}, neither rounded
 *
 * Every group keeps the order of the list and is the same object on each call, so it can be the input
 * of a memoised selector. Ids are compared as texts.
 */
import { toNumber } from './numbers';
import type { DateText, Id } from './types';

interface IndexedLog {
  date: DateText;
  points?: number | string;
  quantity?: number | string;
  activityUnitId?: Id;
  categoryId?: Id;
}

type Groups<L> = Map<string, L[]>;

export interface DayTotals {
  points: number;
  quantity: number;
}

const NONE: never[] = [];
const NOTHING: DayTotals = Object.freeze({ points: 0, quantity: 0 });

function group<L extends IndexedLog>(logs: readonly L[], keyOf: (log: L) => unknown): Groups<L> {
  const groups: Groups<L> = new Map();
  for (const log of logs) {
    const key = String(keyOf(log));
    const found = groups.get(key);
    if (found) found.push(log);
    else groups.set(key, [log]);
  }
  return groups;
}

/** One way to sort a list into groups, remembered for each list. */
function createIndex(keyOf: (log: IndexedLog) => unknown) {
  const known = new WeakMap<readonly IndexedLog[], Groups<IndexedLog>>();
  return <L extends IndexedLog>(logs: readonly L[]): Groups<L> => {
    let groups = known.get(logs);
    if (!groups) known.set(logs, (groups = group(logs, keyOf)));
    return groups as Groups<L>;
  };
}

const byDay = createIndex((log) => log.date);
const byUnit = createIndex((log) => log.activityUnitId);
const byCategory = createIndex((log) => log.categoryId);
const totals = new WeakMap<readonly IndexedLog[], DayTotals>();

export const getLogDays = (logs: readonly IndexedLog[]): DateText[] => [...byDay(logs).keys()];

export const getLogsOfDay = <L extends IndexedLog>(logs: readonly L[], day: DateText): L[] =>
  byDay(logs).get(day) ?? NONE;

export const getLogsOfUnit = <L extends IndexedLog>(logs: readonly L[], unitId: Id): L[] =>
  byUnit(logs).get(String(unitId)) ?? NONE;

export const getLogsOfCategory = <L extends IndexedLog>(logs: readonly L[], categoryId: Id): L[] =>
  byCategory(logs).get(String(categoryId)) ?? NONE;

export function getTotalsOfDay(logs: readonly IndexedLog[], day: DateText): DayTotals {
  const found = byDay(logs).get(day);
  if (!found) return NOTHING;
  let sum = totals.get(found);
  if (!sum) {
    sum = { points: 0, quantity: 0 };
    for (const log of found) {
      sum.points += toNumber(log.points);
      sum.quantity += toNumber(log.quantity);
    }
    totals.set(found, sum);
  }
  return sum;
}
