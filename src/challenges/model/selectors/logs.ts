import { PLATFORMS } from '@/core/constants';
import type { AppState } from '@/core/state';

import { AUTOMATICALLY_TRACKED_ACTIVITY_INPUT_DEVICE } from '../constants';
import { getLogsOfDay } from '../logIndex';
import { toNumber } from '../numbers';
import * as rules from '../rules';
import {
  getActivityUnitName,
  groupActivityLogsByDay,
  type ActivityLogDayGroup,
} from '../rules/activities';
import type { ActivityLogEntry, ActivityUnit, DateText, Id, PreparedActivityLog } from '../types';

import {
  getUniqueActivitiesCategories,
  getUnitSingularById,
  getVisibleActivityUnits,
} from './catalogue';
import { remember } from './remember';

type Log = ActivityLogEntry;

const getState = (state: AppState) => state.challenges.activities.logs;
const toRecords = (ids: number[], items: Record<string, Log>): Log[] =>
  ids.flatMap((id) => items[id] ?? []);
const NO_IDS: number[] = [];
const byLatestDate = rules.byLatestDay('date');

export const getActivityLogItems = (state: AppState) => getState(state).items;
export const getActivityLogById = (state: AppState, id: Id): Log | undefined =>
  getActivityLogItems(state)[id];
/** The unit as it follows a log's quantity; the log itself has the plural only. */
export const getActivityLogUnit = (
  state: AppState,
  { quantity, unit, activityUnitId }: Pick<Log, 'quantity' | 'unit' | 'activityUnitId'>,
): string =>
  getActivityUnitName(
    { unitName: unit, unitSingular: getUnitSingularById(state, activityUnitId) },
    Number(quantity),
  );
export const getActivityLogIds = (state: AppState) => getState(state).ids;
export const getActivityLogIdsExtended = (state: AppState) =>
  getState(state).idsExtended ?? getActivityLogIds(state);
export const getActivityTimePeriods = (state: AppState) => getState(state).timePeriods;
export const getFilteredActivityLogIds = (state: AppState, filterId: Id): number[] =>
  getActivityTimePeriods(state)[filterId] ?? NO_IDS;
export const hasMoreActivityLogsExtended = (state: AppState) => getState(state).hasMore;

export const getActivityLogs = remember(
  (state: AppState) => [getActivityLogIds(state), getActivityLogItems(state)],
  toRecords,
);
/** Newest first; the ranges are loaded in any order. */
export const getActivityLogsExtended = remember(
  (state: AppState) => [getActivityLogIdsExtended(state), getActivityLogItems(state)],
  (ids, items) =>
    toRecords(ids, items).sort((a, b) => byLatestDate(a, b) || b.activityLogId - a.activityLogId),
);
/** Each log once: both lists take their records from one map. */
export const getAllActivityLogs = remember(
  (state: AppState) => [getActivityLogs(state), getActivityLogsExtended(state)],
  (main, extended) => [...new Set([...main, ...extended])],
);
export const getFilteredActivityLogs = remember(
  (state: AppState, filterId: Id) => [
    getFilteredActivityLogIds(state, filterId),
    getActivityLogItems(state),
  ],
  toRecords,
);
export const getActivityLogsByFilterId = getFilteredActivityLogs;
export const getActivityLogsCountByFilterId = (state: AppState, filterId: Id): number =>
  getFilteredActivityLogs(state, filterId).length;
export const getLastActivityIdByFilterId = (state: AppState, filterId: Id): number =>
  getFilteredActivityLogs(state, filterId).at(-1)?.activityLogId ?? 0;

export const getGroupedActivityLogsByFilterId = remember(
  (state: AppState, filterId: Id) => [getFilteredActivityLogs(state, filterId)],
  (logs) => groupActivityLogsByDay(logs).sort(byLatestDate),
);
export const getGroupedActivityLogsExtended = remember(
  (state: AppState) => [getActivityLogsExtended(state)],
  (logs) => groupActivityLogsByDay(logs).sort(byLatestDate),
);
export const getActivityLogsByDay = remember(
  (state: AppState, count: number) => [getActivityLogsExtended(state), count],
  (logs, count) => groupActivityLogsByDay(logs.slice(0, count)),
);
export const getActivityLogsByDayLength = (state: AppState): number =>
  getActivityLogsExtended(state).length;

const WEEK = 7;

/** The last seven days, today among them. */
export const getActivityLogsForWeek = remember(
  (state: AppState) => [getActivityLogs(state), rules.addDays(rules.today(), -WEEK)],
  (logs, weekAgo) => logs.filter(({ date }) => date > weekAgo),
);
export const getActivityLogsByDate = remember(
  (state: AppState, date: DateText) => [getAllActivityLogs(state), date],
  (logs, date) => getLogsOfDay(logs, date),
);

/** The logs of the given units and all from devices, as copies that read like catalogue units. */
export function prepareActivityLogs(
  logs: Log[],
  units: Pick<ActivityUnit, 'activityUnitId'>[],
): PreparedActivityLog[] {
  const ids = new Set(units.map(({ activityUnitId }) => String(activityUnitId)));
  return logs
    .filter((log) => log.inputDevice !== PLATFORMS.web || ids.has(String(log.activityUnitId)))
    .map((log) => ({
      ...log,
      quantity: String(log.quantity ?? ''),
      unitPoints: log.pointsPerUnit,
      unitName: log.unit,
      activityCategory: log.categoryName,
    }));
}

export const getPreparedActivityLogsForAllUnits = remember(
  (state: AppState) => [getActivityLogsExtended(state), getVisibleActivityUnits(state)],
  prepareActivityLogs,
);
export const getPreparedActivityLogsByDate = remember(
  (state: AppState, date: DateText, units: ActivityUnit[]) => [
    getActivityLogsByDate(state, date),
    units,
  ],
  prepareActivityLogs,
);
export const getPreparedActivityLogsForWeekForAllUnits = remember(
  (state: AppState) => [getActivityLogsForWeek(state), getVisibleActivityUnits(state)],
  prepareActivityLogs,
);
/** The newest log of each activity, where the member tracked it by hand. */
export const getPreparedRecentActivities = remember(
  (state: AppState) => [getPreparedActivityLogsForWeekForAllUnits(state)],
  (logs) => {
    const newest = new Map<Id, PreparedActivityLog>();
    for (const log of logs) if (!newest.has(log.activityId)) newest.set(log.activityId, log);
    return [...newest.values()].filter(
      ({ inputDevice }) => inputDevice !== AUTOMATICALLY_TRACKED_ACTIVITY_INPUT_DEVICE,
    );
  },
);

export const getDeviceActivityLogs = remember(
  (state: AppState, vendorId: string) => [getActivityLogs(state), vendorId],
  (logs, vendorId) => logs.filter((log) => log.vendorId && log.vendorId === vendorId),
);
export const getDeviceActivityLogsByDay = remember(
  (state: AppState, vendorId: string) => [getDeviceActivityLogs(state, vendorId)],
  (logs) => groupActivityLogsByDay(logs),
);
export const getDeviceMostRecentActivity = (state: AppState, vendorId: string): Log | null =>
  getDeviceActivityLogs(state, vendorId)[0] ?? null;

/** Logs with a value of the caller's, which comes back as it is. */
const paired = <R>(read: (logs: Log[]) => R) =>
  remember(
    <T>(state: AppState, value?: T) => [getActivityLogs(state), rules.today(), value] as const,
    (logs, _today, value): [R, typeof value] => [read(logs), value],
  );

export const getActivitiesToday = paired((logs) => getLogsOfDay(logs, rules.today()));
export const getActivitiesYesterday = paired((logs) =>
  getLogsOfDay(logs, rules.addDays(rules.today(), -1)),
);
export const getActivitiesThisWeek = paired((logs): ActivityLogDayGroup<Log>[] => {
  const start = rules.startOfWeek(rules.today(), false);
  return groupActivityLogsByDay(logs.filter(({ date }) => date >= start));
});
export const getActivitiesThisMonth = paired((logs) => groupActivityLogsByDay(logs));

/** The points of one time filter by the names of the categories. */
export const getLoggedCategoriesArray = remember(
  (state: AppState, filterId: Id) => [getFilteredActivityLogs(state, filterId)],
  (logs) => {
    const sums: Record<string, number> = {};
    for (const { categoryName, points } of logs) {
      sums[categoryName] = (sums[categoryName] ?? 0) + toNumber(points);
    }
    return sums;
  },
);
export const getCategoriesWithValues = remember(
  (state: AppState, filterId: Id) => [
    getLoggedCategoriesArray(state, filterId),
    getUniqueActivitiesCategories(state),
  ],
  (sums, categories) =>
    categories
      .map(({ activityCategorySlug: slug, activityCategoryDisplayName: name }) => {
        const logged = Object.keys(sums).find((one) => one.toLowerCase() === slug);
        return { slug, name, result: logged === undefined ? 0 : sums[logged]! };
      })
      .filter(({ result }) => result)
      .sort((a, b) => b.result - a.result),
);
export const getMaxLoggedValue = (state: AppState, filterId: Id): number | undefined =>
  getCategoriesWithValues(state, filterId)[0]?.result;
