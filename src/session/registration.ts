/*
 * Turns an e-mail address into one status that tells the sign-in screen how to go on. Except in
 * one edition, a directory lookup for the address comes first; then the service is asked, the
 * programme it names is loaded, and its answer is reduced to a status with an optional sign-on
 * address. The outcome travels as request, success and error actions, and the reducer keeps status
 * and address together.
 */
import { BUILD, BUILDS } from '@/app/editions';
import { global } from '@/app/session';
import type { AppThunk, PlainAction } from '@/app/state';
import { t } from '@/i18n';

import * as types from './actionTypes';
import { USER_REGISTRATION_STATUS } from './constants';
import { queryDirectoryInternal, userKey } from './directory';
import * as service from './service';
import { getProgramConfigurations } from './tenant';

/**
 * Without a second argument the address is empty, which also overwrites one that an earlier check
 * had stored.
 */
const success = (registrationStatus: string, ssoLoginURL = ''): PlainAction => ({
  type: types.CHECK_EMAIL_REGISTRATION_STATUS.SUCCESS,
  payload: { registrationStatus, ssoLoginURL },
});

/**
 * A registerStatus of 0 counts as able to register only with a subdomain; without one, as with any
 * value other than 0 and 1, the result is notFound. For 1 a sign-on address wins over the QMZK
 * setting, which must be exactly true.
 */
function statusOf(answer: service.RegistrationCheck, ssoAddress: string): string {
  const status = USER_REGISTRATION_STATUS;
  const { registerStatus, subdomain, configurations } = answer;
  if (registerStatus === 0 && subdomain) {
    return ssoAddress ? status.notRegisteredSSO : status.notRegistered;
  }
  if (registerStatus !== 1) return status.notFound;
  if (ssoAddress) return status.registeredSSO;
  return configurations?.isQMZKSSOEnabled === true ? status.registeredQMZK : status.registered;
}

/** The address as the platform's query expects it: its first "+" as "%2B", the rest encoded. */
export const emailInQuery = (email: string): string =>
  encodeURIComponent(email.trim().toLowerCase());

/** Finds out how an e-mail address signs in, or whether it can register. */
export const checkEmailRegistrationStatus =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.CHECK_EMAIL_REGISTRATION_STATUS.REQUEST });
    if (BUILD !== BUILDS.myfernwise) {
      const { environment } = global.systemEnvironment;
      const failure = await queryDirectoryInternal(dispatch, 'user', environment, userKey(email));
      if (failure) {
        dispatch(success(USER_REGISTRATION_STATUS.notFound));
        return;
      }
    }
    try {
      const { data } = await service.checkEmailRegistrationStatus(emailInQuery(email));
      const ssoAddress = data.ssoLoginUrl || data.sso || '';
      if (data.subdomain) {
        const programName = data.subdomain;
        // Awaited before the status is sent, so that a screen reacting to the status does not run
        // ahead of the lookup.
        await dispatch(getProgramConfigurations({ programName, skipSubdomainSave: false }));
      }
      dispatch(success(statusOf(data, ssoAddress), ssoAddress));
    } catch (error) {
      const toast = { title: t('signin') };
      dispatch({ type: types.CHECK_EMAIL_REGISTRATION_STATUS.ERROR, payload: { error, toast } });
    }
  };

export const clearRegistrationStatus = (): PlainAction => ({
  type: types.CLEAR_EMAIL_REGISTRATION_STATUS,
  payload: { data: '' },
});
