import { request } from '@/core/request';
import { getRequestId, type RequestTypes } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';

import * as types from '../actionTypes';
import { byLatestDay } from '../rules';
import { getDefaultTimeFiltersId } from '../selectors';
import * as service from '../service';
import type {
  ActivityLogEntry,
  ActivityUnit,
  CatalogueActivity,
  DateText,
  Id,
  ServedActivityCategory,
} from '../types';

/** A page of the logs of one time filter. */
const PAGE = 10;

type CatalogueMaps = {
  activities: Record<string, CatalogueActivity>;
  activityUnits: Record<string, ActivityUnit>;
};

/** The served tree as three maps; a unit carries what readers need of its activity and category. */
function splitCatalogue(categories: ServedActivityCategory[]) {
  const tree = categories.map((category) => ({
    ...category,
    activities: category.activities.map((activity) => ({
      ...activity,
      activityCategorySlug: category.activityCategorySlug,
      activityUnits: activity.activityUnits.map((unit) => ({
        ...unit,
        activityUnitId: unit.unitId,
        activityId: activity.activityId,
        activityName: activity.activityName,
        visible: activity.visible,
        visible_in_challenge_creation: activity.visible_in_challenge_creation,
        visible_in_log: activity.visible_in_log,
        activityCategory: category.activityCategoryDisplayName,
        activityCategorySlug: category.activityCategorySlug,
      })),
    })),
  }));
  const maps = normalizeArray<(typeof tree)[number], CatalogueMaps>(
    tree,
    'activityCategoryId',
    { entities: 'activities', idAttribute: 'activityId' },
    { entities: 'activityUnits', idAttribute: 'unitId' },
  );
  return { ...maps, activities: maps.activities ?? {}, activityUnits: maps.activityUnits ?? {} };
}

export const getActivityUnits = () =>
  request(types.GET_ACTIVITY_UNITS, service.getActivityUnits, { toPayload: splitCatalogue });

const normalizeLogs = (logs: ActivityLogEntry[]) => normalizeArray(logs, 'activityLogId');

/** Newest day first; the logs of one day stay as served. */
const normalizeByDay = (logs: ActivityLogEntry[]) =>
  normalizeLogs([...logs].sort(byLatestDay('date')));

const dayOfLog = ({ date }: ActivityLogEntry) => date.slice(0, 'YYYY-MM-DD'.length);

/**
 * Loads logs, newest day first, and takes out those that they lack: a watch replaces its logs of a day with each
 * sync, and others were deleted on another phone. `isWhole` tells which days the answer covers to their last log;
 * what was tracked since the question is not missing from it.
 */
const loadLogs =
  (
    requestTypes: RequestTypes,
    call: () => Promise<{ data: ActivityLogEntry[] }>,
    isWhole: (day: DateText, sent: ActivityLogEntry[]) => boolean,
  ): AppThunk<Promise<ActivityLogEntry[] | undefined>> =>
  async (dispatch, getState) => {
    const held = Object.values(getState().challenges.activities.logs.items);
    const logs = await dispatch(request(requestTypes, call, { toPayload: normalizeByDay }));
    if (!logs) return undefined;
    const sent = [...logs].sort(byLatestDay('date'));
    const ids = new Set(sent.map(({ activityLogId }) => String(activityLogId)));
    for (const log of held) {
      if (ids.has(String(log.activityLogId)) || !isWhole(dayOfLog(log), sent)) continue;
      dispatch({ type: types.DELETE_ACTIVITY_LOG.SUCCESS, payload: { id: log.activityLogId } });
    }
    return logs;
  };

/** The main list of logs. The further action follows when the load has ended, well or not. */
export const getActivityLogs =
  (afterAction: PlainAction | null = null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const load = () => service.getActivityLogs(getDefaultTimeFiltersId(getState()));
    // Its period begins somewhere before the first log.
    await dispatch(
      loadLogs(types.GET_ACTIVITY_LOGS, load, (day, sent) =>
        Boolean(sent.length && day > dayOfLog(sent.at(-1)!)),
      ),
    );
    if (afterAction) dispatch(afterAction);
  };

export const getFilteredActivityLogs =
  (params?: service.Query): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const given = params?.timePeriodId as Id | undefined;
    const timePeriodId = given ?? getDefaultTimeFiltersId(getState());
    await dispatch(
      request(
        types.GET_FILTERED_ACTIVITY_LOGS,
        () => service.getFilteredActivityLogs(params ?? { timePeriodId }),
        {
          requestId: getRequestId(types.GET_FILTERED_ACTIVITY_LOGS.NAME, timePeriodId),
          toPayload: (logs) => ({ ...normalizeLogs(logs), timePeriodId, isReplace: true }),
        },
      ),
    );
  };

/** The next page of a time filter, below the last log held; 0 asks for the first page. */
export const getMoreFilteredActivityLogs = (timePeriodId: Id, idLessThan = 0) =>
  request(
    types.GET_MORE_FILTERED_ACTIVITY_LOGS,
    () => service.getFilteredActivityLogs({ timePeriodId, idLessThan, maxCount: PAGE }),
    {
      requestId: getRequestId(types.GET_MORE_FILTERED_ACTIVITY_LOGS.NAME, timePeriodId),
      toPayload: (logs) => ({
        ...normalizeLogs(logs),
        timePeriodId,
        isReplace: idLessThan === 0,
      }),
    },
  );

/** The logs of a range of days, added to those of the earlier ranges. Answers them once they have come. */
export const getActivityLogsExtended =
  (
    startDate?: DateText,
    endDate?: DateText,
    maxCount?: number,
    offset?: number,
  ): AppThunk<Promise<ActivityLogEntry[] | undefined>> =>
  async (dispatch) => {
    if (!startDate && !endDate) return undefined;
    const load = () => service.getActivityLogsFromTo(startDate, endDate, maxCount, offset);
    return dispatch(
      loadLogs(types.GET_ACTIVITY_LOGS_EXTENDED, load, (day, sent) => {
        if ((startDate && day < startDate) || (endDate && day > endDate)) return false;
        // A page may begin and end in the middle of a day.
        const isBehindStart = !offset || Boolean(sent.length && day < dayOfLog(sent[0]!));
        const isEnd = !maxCount || sent.length < maxCount;
        return isBehindStart && (isEnd || day > dayOfLog(sent.at(-1)!));
      }),
    );
  };

/** Says that no further page is known; the logs held stay. */
export const clearActivityLogsExtended = (): PlainAction => ({
  type: types.GET_ACTIVITY_LOGS_EXTENDED.SUCCESS,
  payload: { items: {}, ids: [] },
});
