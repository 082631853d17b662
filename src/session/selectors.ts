import { getError, isLoading } from '@/app/core/selectors';
import type { RequestTypes } from '@/app/requests';
import type { AppState } from '@/app/state';

import * as types from './actionTypes';
import { LOGIN_STATUSES } from './constants';

const loading = (type: RequestTypes) => (state: AppState) => isLoading(state, type.NAME) === true;
const error = (type: RequestTypes) => (state: AppState) => getError(state, type.NAME);

export const getUser = (state: AppState) => state.auth.user;
export const getLoginStatus = (state: AppState) => state.auth.loginStatus;
export const isLoggedIn = (state: AppState) => getLoginStatus(state) === LOGIN_STATUSES.loggedIn;
export const getCompany = (state: AppState) => state.auth.company;
export const getCompanyBrand = (state: AppState) => getCompany(state).brand;
export const getCompanyProgramName = (state: AppState) =>
  getCompany(state).programName || getCompany(state).data?.programName || '';
export const getCompanySubdmain = (state: AppState) =>
  getCompany(state).subdomain || getCompany(state).data?.subdomain || '';
export const getRegistrationStatus = (state: AppState) => state.auth.login.registrationStatus;
export const getSSOLoginURLNewFlow = (state: AppState) => state.auth.login.ssoLoginURL;

export const isLogining = loading(types.LOGIN);
export const isCheckingRegistrationStatus = loading(types.CHECK_EMAIL_REGISTRATION_STATUS);
export const isSigningOut = loading(types.SIGNOUT);
export const getLoginError = error(types.LOGIN);
