import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { selectors as core } from '@/core';
import { request } from '@/core/request';
import type { AppThunk, PlainAction } from '@/core/state';

import * as types from './actionTypes';
import * as service from './service';

type Id = string | number;

export const getStreamItem = (
  streamItemId: Id,
  entityType = 'individuals',
  entityId: Id = '0',
  isFirst?: boolean,
) =>
  request(types.GET_STREAM, () => service.getStream(streamItemId), {
    toPayload: (item) => ({ item, entityType, entityId, isFirst }),
  });

export const setStreamViewerMember = (relatedToId: Id): PlainAction => ({
  type: types.SET_STREAM_VIEWER_MEMBER,
  payload: { relatedToId },
});

export const removeStreamViewerMember = (relatedToId: Id): PlainAction => ({
  type: types.REMOVE_STREAM_VIEWER_MEMBER,
  payload: { relatedToId },
});

/** What the member has done today. */
export const getDailyMetrics = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  const userId = core.getCurrentUserId(getState()) ?? '';
  const today = dayjs().format(DATE_FORMATS.full);
  return dispatch(request(types.GET_DAILY_METRICS, () => service.getDailyMetrics(userId, today)));
};
