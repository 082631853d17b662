/*
 * Reads the held profiles and the state of the profile request for the screen and its hook.
 */
import { selectors as core } from '@/core';
import { failed } from '@/core/requestFlags';
import type { AppState } from '@/core/state';

import * as types from './actionTypes';
import type { Id, UserDetails } from './types';

/**
 * Object keys are strings, so 12 and "12" find the same member. The answer is undefined until that
 * profile has been loaded.
 */
export const getUserDetails = (state: AppState, id: Id): UserDetails | undefined =>
  state.other.userDetails.items[id];
export const getUserFirstName = (state: AppState, id: Id) => getUserDetails(state, id)?.firstName;
export const hasUserProfileFailed = failed(types.GET_USER_DATA);
/** One flag for every member's profile. */
export const isLoadingUserProfile = (state: AppState) =>
  core.isLoading(state, types.GET_USER_DATA.NAME);
