import { getRequestId } from '@/core/requests';
import { getError, isLoading } from '@/core/selectors';
import type { AppState } from '@/core/state';

import { JOIN_EVENT } from './actionTypes';

type Id = string | number;

export const isNotificationShown = (state: AppState, id: string | number) =>
  state.events.items[id]?.isNotificationShown;

export const getEvent = (state: AppState, id: Id) => state.events.items[id];
export const isJoiningEvent = (state: AppState, id: Id) =>
  Boolean(isLoading(state, getRequestId(JOIN_EVENT.NAME, id)));
export const getJoiningError = (state: AppState, id: Id) =>
  getError(state, getRequestId(JOIN_EVENT.NAME, id));
