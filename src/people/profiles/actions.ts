/*
 * Wraps the service call in a request action, whose success the reducer stores and whose progress
 * the selectors read.
 */
import { request } from '@/core/request';

import * as types from './actionTypes';
import * as api from './service';
import type { Id } from './types';

/** Another member's profile. */
export const getUserData = (userId: Id) =>
  request(types.GET_USER_DATA, () => api.getUserData(userId), {
    // Gives no text for a toast, as the profile screen shows a failure itself, with a retry.
    errorToast(error) {
      console.log('getUserData', error);
      return undefined;
    },
  });
