/*
 * Keeps the activity catalogue and the logs as records by id, with separate lists of ids for
 * order. Answers are merged into one shared record of logs, while the main list, the extended list
 * and each period hold just ids. A deletion therefore has to clear an id from the record and from
 * every list.
 */
import { addPage, keepEqual, mergeRecords } from '@/core/keepEqual';
import { change, within, type Handlers } from '@/core/reducerTable';

import * as types from '../actionTypes';
import type {
  ActivitiesState,
  ActivityCategory,
  ActivityLogEntry,
  ActivityLogsState,
  ActivityUnit,
  CatalogueActivity,
  Id,
} from '../types';

type Logs = ActivityLogsState;

interface CataloguePayload {
  items: Record<string, ActivityCategory>;
  ids: number[];
  activities: Record<string, CatalogueActivity>;
  activityUnits: Record<string, ActivityUnit>;
}

interface LogsPayload {
  items: Record<string, ActivityLogEntry>;
  ids: number[];
}

interface PeriodPayload extends LogsPayload {
  timePeriodId: Id;
  isReplace: boolean;
}

/**
 * A period not seen before starts empty. With [1, 2] held and [3] coming in, the result is [1, 2,
 * 3], or [3] when isReplace is set; repeated ids are not filtered out here.
 */
const loadPeriod = (logs: Logs, { items, ids, timePeriodId, isReplace }: PeriodPayload): Logs => {
  const old = logs.timePeriods[timePeriodId] ?? [];
  const next = isReplace ? ids : [...old, ...ids];
  return change(logs, {
    items: mergeRecords(logs.items, items),
    timePeriods: mergeRecords(logs.timePeriods, { [timePeriodId]: next }),
  });
};

function removeLog(logs: Logs, id: Id): Logs {
  const { [id]: _deleted, ...items } = logs.items;
  const without = (ids: number[]) => {
    // Ids may come as text or number, so both sides are compared as texts. A list without the id
    // is returned as the same array.
    const others = ids.filter((one) => String(one) !== String(id));
    return others.length === ids.length ? ids : others;
  };
  const periods = Object.entries(logs.timePeriods).map(([key, ids]) => [key, without(ids)]);
  return {
    ...logs,
    items,
    ids: without(logs.ids),
    idsExtended: without(logs.idsExtended),
    timePeriods: keepEqual(logs.timePeriods, Object.fromEntries(periods) as Logs['timePeriods']),
  };
}

const logHandlers: Handlers<Logs> = {
  [types.GET_ACTIVITY_LOGS.SUCCESS]: (logs, { items, ids }: LogsPayload) =>
    change(logs, { items: mergeRecords(logs.items, items), ids: keepEqual(logs.ids, ids) }),
  [types.GET_FILTERED_ACTIVITY_LOGS.SUCCESS]: loadPeriod,
  [types.GET_MORE_FILTERED_ACTIVITY_LOGS.SUCCESS]: loadPeriod,
  // An answer without ids adds none, and one without items sets hasMore to false, which marks the
  // end of the pages.
  [types.GET_ACTIVITY_LOGS_EXTENDED.SUCCESS]: (logs, { items, ids = [] }: LogsPayload) =>
    change(logs, {
      items: mergeRecords(logs.items, items),
      idsExtended: addPage(logs.idsExtended, ids),
      hasMore: Object.keys(items).length > 0,
    }),
  [types.DELETE_ACTIVITY_LOG.SUCCESS]: (logs, { id }: { id: Id }) => removeLog(logs, id),
};

/** The activity catalogue and the member's logs. */
export const activityHandlers: Handlers<ActivitiesState> = {
  [types.GET_ACTIVITY_UNITS.SUCCESS]: (state, payload: CataloguePayload) =>
    change(state, {
      categories: keepEqual(state.categories, payload.items),
      categoryIds: keepEqual(state.categoryIds, payload.ids),
      activities: keepEqual(state.activities, payload.activities),
      activityUnits: keepEqual(state.activityUnits, payload.activityUnits),
    }),
  ...within('logs', logHandlers),
};
