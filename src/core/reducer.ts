import { combineReducers } from '@reduxjs/toolkit';

import { isWiderScreen } from '@/theme';

import { BUILD, partnerSubdomain, pushNotificationsConfig, rememberMeEnabled } from './editions';
import { persisted } from './persistence';
import { errorReducer, loadingReducer, toastReducer } from './requests';
import type { PlainAction } from './state';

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

interface Payload {
  filters: Record<string, Filter[]>;
  data: CurrentUser;
  entityType: string;
  preview: unknown;
  isOnline: boolean;
  language: string;
  lastRatingRequestDate: string;
  time: number;
}

const withUser = (state: GeneralState, fields: CurrentUser): GeneralState => ({
  ...state,
  current_user: { ...state.current_user, ...fields },
});

export function generalReducer(
  state: GeneralState | undefined = generalInitialState,
  { type, payload }: PlainAction,
): GeneralState {
  const given = payload as Payload;
  switch (type) {
    case types.GET_FILTERS.SUCCESS:
      return { ...state, filters: given.filters };
    case types.GET_CURRENT_USER.SUCCESS:
      return withUser(state, given.data);
    case types.GET_URL_PREVIEW: {
      const { [given.entityType]: _old, ...others } = state.preview;
      const preview = given.preview ? { ...others, [given.entityType]: given.preview } : others;
      return { ...state, preview };
    }
    case types.UPDATE_CONNECTION_STATE:
      return { ...state, isOnline: given.isOnline };
    case types.CHANGE_LANGUAGE:
      return withUser(state, { language: given.language });
    case types.CHANGE_SCREEN_SIZE:
      return { ...state, isWiderScreen: isWiderScreen() };
    case types.REQUEST_RATING.SUCCESS:
      return { ...state, lastRatingRequestDate: given.lastRatingRequestDate };
    case types.SET_INIT_TIME:
      return { ...state, initTime: given.time };
    case types.SAVE_SMART_MODE_STATUS:
      return withUser(state, {
        isSmartModeEnabled: given.data as unknown as CurrentUser['isSmartModeEnabled'],
      });
    case types.RESET:
      return { ...generalInitialState, lastRatingRequestDate: state.lastRatingRequestDate };
    default:
      return state;
  }
}

export const reducer = combineReducers({
  loading: loadingReducer,
  error: errorReducer,
  toasts: toastReducer,
  general: persisted(
    {
      key: 'general',
      read: (state) => state.core.general,
      keep: ['current_user', 'filters'],
      message: 'Failed to serialize core data',
    },
    generalReducer,
  ),
});
