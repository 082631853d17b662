import { RESET } from '@/core/requests';
import { persisted } from '@/core/persistence';
import type { PlainAction } from '@/core/state';

import * as types from './actionTypes';
import { NAME } from './constants';
import type { DailyMetrics, StreamItem, StreamsState } from './types';

export const initialState: StreamsState = { items: {}, ids: [], dailyMetrics: undefined };

function addItem(state: StreamsState, item: StreamItem, isFirst?: boolean): StreamsState {
  const id = item.streamItemId;
  const others = state.ids.filter((one) => one !== id);
  return {
    items: { ...state.items, [id]: item },
    ids: isFirst ? [id, ...others] : [...others, id],
  };
}

/** Marks the posts about something that the member has joined or left. */
function setMember(state: StreamsState, relatedToId: unknown, isMember: 0 | 1): StreamsState {
  const changed = Object.entries(state.items)
    .filter(([, item]) => String(item.relatedToId) === String(relatedToId))
    .map(([id, item]) => [id, { ...item, viewer: { ...item.viewer, isMember } }]);
  if (!changed.length) return state;
  return { ...state, items: { ...state.items, ...Object.fromEntries(changed) } };
}

export function sliceReducer(
  state: StreamsState | undefined = initialState,
  { type, payload }: PlainAction,
): StreamsState {
  const given = payload as {
    item: StreamItem;
    isFirst?: boolean;
    relatedToId: unknown;
    data: DailyMetrics;
  };
  switch (type) {
    case types.GET_STREAM.SUCCESS:
      return addItem(state, given.item, given.isFirst);
    case types.GET_DAILY_METRICS.SUCCESS:
      return { ...state, dailyMetrics: given.data };
    case types.SET_STREAM_VIEWER_MEMBER:
      return setMember(state, given.relatedToId, 1);
    case types.REMOVE_STREAM_VIEWER_MEMBER:
      return setMember(state, given.relatedToId, 0);
    case RESET:
      return initialState;
    default:
      return state;
  }
}

export const reducer = persisted<StreamsState>(
  {
    key: NAME,
    read: (state) => state.streams,
    message: 'Failed to serialize feeds data',
  },
  sliceReducer,
);
