import { persisted } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';

import * as types from './actionTypes';
import { NAME } from './constants';
import type { DailyMetrics, StreamItem, StreamsState } from './types';

export const initialState: StreamsState = { items: {}, ids: [], dailyMetrics: undefined };

function addItem(
  state: StreamsState,
  { item, isFirst }: { item: StreamItem; isFirst?: boolean },
): StreamsState {
  const id = item.streamItemId;
  const others = state.ids.filter((one) => one !== id);
  return {
    ...state,
    items: { ...state.items, [id]: item },
    ids: isFirst ? [id, ...others] : [...others, id],
  };
}

/** Marks the posts about something that the member has joined or left. */
const setMember =
  (isMember: 0 | 1) =>
  (state: StreamsState, { relatedToId }: { relatedToId: unknown }): StreamsState => {
    const changed = Object.entries(state.items)
      .filter(([, item]) => String(item.relatedToId) === String(relatedToId))
      .map(([id, item]) => [id, { ...item, viewer: { ...item.viewer, isMember } }]);
    if (!changed.length) return state;
    return { ...state, items: { ...state.items, ...Object.fromEntries(changed) } };
  };

export const reducer = persisted<StreamsState>(
  {
    key: NAME,
    read: (state) => state.streams,
    message: 'Failed to serialize feeds data',
  },
  createReducer(initialState, {
    [types.GET_STREAM.SUCCESS]: addItem,
    [types.GET_DAILY_METRICS.SUCCESS]: (state, { data: dailyMetrics }: { data: DailyMetrics }) =>
      change(state, { dailyMetrics }),
    [types.SET_STREAM_VIEWER_MEMBER]: setMember(1),
    [types.REMOVE_STREAM_VIEWER_MEMBER]: setMember(0),
  }),
);
