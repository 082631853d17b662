import { request } from '@/core/request';
import type { PlainAction } from '@/core/state';
import { md5 } from '@/platform/digests';

import * as types from '../actionTypes';
import * as service from '../service';
import type { SsoDetails, UserInfo } from '../types';

/**
 * Keeps what a sign-on service told of the member. The password that a service's own registration asks
 * for comes from its token; without one there is none, since anybody could compute it.
 */
export const updateUserSSOInfo = (details: SsoDetails): PlainAction => ({
  type: types.SET_USER_SSO.SUCCESS,
  payload: { ...details, password: details.token ? md5(details.token) : '' },
});

export const setSSOError = (error: object = {}): PlainAction => ({
  type: types.SET_USER_SSO.ERROR,
  payload: { error, toast: { actionType: 'signUpPartnerSSO' } },
});

export const clearUserSSOInfo = (): PlainAction => ({ type: types.CLEAR_USER_SSO });

const namesOf = ({ email, firstName, lastName }: UserInfo) => ({
  data: { email, firstName, lastName },
});

export const getSSODetailsForCurrentUserSuccess = (user: UserInfo): PlainAction => ({
  type: types.SET_SSO_DETAILS_FROM_CURRENT_USER.SUCCESS,
  payload: namesOf(user),
});

/** Takes over the names and the address that the platform has of the member. */
export const getSSODetailsForCurrentUser = () =>
  request(types.SET_SSO_DETAILS_FROM_CURRENT_USER, service.getUser, { toPayload: namesOf });
