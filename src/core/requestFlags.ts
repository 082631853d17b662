import { getRequestId, type RequestTypes } from './requests';
import { getError, isLoading } from './selectors';
import type { AppState } from './state';
import type { Id } from './types';

// Selectors of a feature's requests, each by the key with which its action sends it: the request's own
// name, or that with the id of what it is about.

/** Whether one of them is under way. */
export const busy =
  (...requests: RequestTypes[]) =>
  (state: AppState): boolean =>
    requests.some(({ NAME }) => isLoading(state, NAME));
export const busyWith =
  ({ NAME }: RequestTypes) =>
  (state: AppState, id: Id): boolean =>
    Boolean(isLoading(state, getRequestId(NAME, id)));
/** Whether the newest try failed, for whatever reason: a screen that is nothing without it offers another. */
export const failed =
  ({ NAME }: RequestTypes) =>
  (state: AppState): boolean =>
    NAME in state.core.failure;
export const failedWith =
  ({ NAME }: RequestTypes) =>
  (state: AppState, id: Id): boolean =>
    getRequestId(NAME, id) in state.core.failure;
/** The same, but for the platform's word that there is nothing, which is an answer. */
export const unanswered =
  ({ NAME }: RequestTypes) =>
  (state: AppState): boolean =>
    state.core.failure[NAME] === 'unanswered';
export const unansweredWith =
  ({ NAME }: RequestTypes) =>
  (state: AppState, id: Id): boolean =>
    state.core.failure[getRequestId(NAME, id)] === 'unanswered';
/** Whether the platform has said that there is no such thing. */
export const goneWith =
  ({ NAME }: RequestTypes) =>
  (state: AppState, id: Id): boolean =>
    state.core.failure[getRequestId(NAME, id)] === 'gone';
export const errorOf =
  ({ NAME }: RequestTypes) =>
  (state: AppState) =>
    getError(state, NAME);
export const errorWith =
  ({ NAME }: RequestTypes) =>
  (state: AppState, id: Id) =>
    getError(state, getRequestId(NAME, id));
