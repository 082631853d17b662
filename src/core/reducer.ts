/*
 * Joins the request slices with a general one that holds the user, filters, link previews and
 * facts about the device and edition. Each general handler gets the payload alone; those that use
 * `change` hand back the same object when nothing is new. Of this slice, only the user and the
 * filters are written to the phone, so the rest is built afresh at each start.
 */
import { combineReducers } from '@reduxjs/toolkit';

import { isWiderScreen } from '@/theme';

import { BUILD, partnerSubdomain, pushNotificationsConfig, rememberMeEnabled } from './editions';
import { persisted } from './persistence';
import { change, createReducer } from './reducerTable';
import { errorReducer, failureReducer, loadingReducer, toastReducer } from './requests';

import * as types from './actionTypes';
import type { CurrentUser, Filter, GeneralState } from './types';

export const generalInitialState: GeneralState = {
  filters: {},
  current_user: {},
  preview: {},
  build: BUILD,
  rememberMeEnabled,
  partnerSubdomain,
  pushNotificationsConfig,
  isWiderScreen: isWiderScreen(),
  lastRatingRequestDate: null,
  initTime: null,
};

/**
 * Merges shallowly: user fields that the payload doesn't name stay, and one named with `undefined`
 * is overwritten. The result is a new object even when the values are equal.
 */
const withUser = (state: GeneralState, fields: CurrentUser): GeneralState => ({
  ...state,
  current_user: { ...state.current_user, ...fields },
});

interface PreviewPayload {
  entityType: string;
  preview?: unknown;
}

export const generalReducer = createReducer(generalInitialState, {
  [types.GET_FILTERS.SUCCESS]: (state, { filters }: { filters: Record<string, Filter[]> }) =>
    change(state, { filters }),
  [types.GET_CURRENT_USER.SUCCESS]: (state, { data }: { data: CurrentUser }) =>
    withUser(state, data),
  // Without a preview the key is taken out, not set to undefined: `{ a: 1, b: 2 }` with
  // `entityType` "a" and no preview becomes `{ b: 2 }`. Other types keep theirs.
  [types.GET_URL_PREVIEW]: (state, { entityType, preview }: PreviewPayload) => {
    const { [entityType]: _old, ...others } = state.preview;
    return { ...state, preview: preview ? { ...others, [entityType]: preview } : others };
  },
  [types.UPDATE_CONNECTION_STATE]: (state, { isOnline }: { isOnline: boolean }) =>
    change(state, { isOnline }),
  [types.CHANGE_LANGUAGE]: (state, { language }: { language: string }) =>
    withUser(state, { language }),
  [types.CHANGE_SCREEN_SIZE]: (state) => change(state, { isWiderScreen: isWiderScreen() }),
  [types.REQUEST_RATING.SUCCESS]: (
    state,
    { lastRatingRequestDate }: { lastRatingRequestDate: string },
  ) => change(state, { lastRatingRequestDate }),
  [types.SET_INIT_TIME]: (state, { time: initTime }: { time: number }) =>
    change(state, { initTime }),
  [types.SAVE_SMART_MODE_STATUS]: (state, { data }: { data: CurrentUser['isSmartModeEnabled'] }) =>
    withUser(state, { isSmartModeEnabled: data }),
  // The date of the last rating request outlives a reset, but not a restart, as `keep` doesn't
  // name it.
  [types.RESET]: ({ lastRatingRequestDate }) => ({ ...generalInitialState, lastRatingRequestDate }),
});

export const reducer = combineReducers({
  loading: loadingReducer,
  error: errorReducer,
  failure: failureReducer,
  toasts: toastReducer,
  general: persisted(
    {
      key: 'general',
      // Ties this reducer to its place in the store: it must be mounted as `core`, or saving reads
      // the wrong branch.
      read: (state) => state.core.general,
      keep: ['current_user', 'filters'],
      message: 'Failed to serialize core data',
    },
    generalReducer,
  ),
});
