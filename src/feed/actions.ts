import { request } from '@/app/request';
import type { PlainAction } from '@/app/state';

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
