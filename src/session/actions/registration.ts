import { actions as coreActions, selectors as core } from '@/core';
import { request } from '@/core/request';
import { addToast, isRefusal, removeError, TOAST_TYPES, type RequestError } from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppState, AppThunk, PlainAction } from '@/core/state';
import { i18n, t } from '@/i18n';

import * as types from '../actionTypes';
import {
  HRIS_ID_STATUS,
  MYTRELWICK_AGE_ERROR,
  QUARN_SSO_TYPE,
  USER_REGISTRATION_STATUS,
  USER_REGISTRATION_STEPS,
} from '../constants';
import { getCompany, getSsoDetails, isLoggedOut } from '../selectors';
import * as service from '../service';
import type { LoginInfo } from '../types';
import { openAgeAlert } from '../underAge';

import { hasDirectory, programKey, queryDirectoryInternal, userKey } from './directory';
import { getLocationsList } from './locations';
import { updateUser } from './profile';
import { setLoginInformationAfterVerification, updateRememberEmail } from './signIn';
import { logoutUserAgeError } from './signOut';
import { getCompanyConfiguration, getProgramConfigurations } from './tenant';

const checked = (registrationStatus: string, ssoLoginURL = ''): PlainAction => ({
  type: types.CHECK_EMAIL_REGISTRATION_STATUS.SUCCESS,
  payload: { registrationStatus, ssoLoginURL },
});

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

/** These sign in with a password or on the virtual care's own page. */
const NEED_NO_PROGRAM: string[] = [
  USER_REGISTRATION_STATUS.registered,
  USER_REGISTRATION_STATUS.registeredQMZK,
];

/** The address as it stands in a query. */
const normalise = (email: string): string => encodeURIComponent(email.trim().toLowerCase());

const checkFailed = (error: unknown): PlainAction => ({
  type: types.CHECK_EMAIL_REGISTRATION_STATUS.ERROR,
  payload: { error, toast: { title: t('signin') } },
});

const checkEmailRegistrationStatusInternal =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The look-up in the directory and this one are one request to the member.
    dispatch({ type: types.CHECK_EMAIL_REGISTRATION_STATUS.REQUEST });
    try {
      const { data } = await service.checkEmailRegistrationStatus(email);
      const ssoAddress = data.ssoLoginUrl || data.sso || '';
      const status = statusOf(data, ssoAddress);
      if (data.subdomain) {
        const programName = data.subdomain;
        // Every other way would lead into the programme loaded before.
        const isThrowing = !NEED_NO_PROGRAM.includes(status);
        await dispatch(
          getProgramConfigurations({ programName, skipSubdomainSave: false }, { isThrowing }),
        );
      }
      dispatch(checked(status, ssoAddress));
    } catch (error) {
      dispatch(checkFailed(error));
    }
  };

/** Finds out how an e-mail address signs in, or whether it can register. */
export const checkEmailRegistrationStatus =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (hasDirectory) {
      dispatch({ type: types.CHECK_EMAIL_REGISTRATION_STATUS.REQUEST });
      const failure = await queryDirectoryInternal(dispatch, 'user', userKey(email));
      if (failure) {
        // Only a directory that answers can say that it doesn't know an address.
        const { notFound } = USER_REGISTRATION_STATUS;
        dispatch(isRefusal(failure) ? checked(notFound) : checkFailed(failure));
        return;
      }
    }
    await dispatch(checkEmailRegistrationStatusInternal(normalise(email)));
  };

export const clearRegistrationStatus = (): PlainAction => ({
  type: types.CLEAR_EMAIL_REGISTRATION_STATUS,
  payload: { data: '' },
});

export interface AccountFields {
  email?: string;
  password?: string;
  ssotype?: string;
  token?: string;
  company_id?: number | string;
  validateOnly?: boolean;
  [field: string]: unknown;
}

/** Creates the account, or only has its fields checked. A sign-on's callback calls without a form. */
export const createAccount =
  (fields: AccountFields, isFromCallback = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const account = { ...fields, language: i18n.acceptLanguage() };
    dispatch(clearCreateAccountError());
    // A refusal that says "too young" ends the registration right after it is stored.
    dispatch({ type: types.CREATE_ACCOUNT.REQUEST });
    try {
      if (fields.ssotype === QUARN_SSO_TYPE) {
        account.password = getSsoDetails(getState()).password ?? '';
        if (!account.password) throw { message: '' };
      }
      const { data } = await service.createAccount(account);
      if (!fields.validateOnly) {
        global.token = data.token ?? '';
        dispatch(updateRememberEmail(fields.email ?? '', true));
      }
      dispatch({ type: types.CREATE_ACCOUNT.SUCCESS, payload: { data } });
      const { company_id: companyId } = fields;
      if (isFromCallback && companyId && data.partnerId) {
        void dispatch(getCompanyConfiguration({ partnerId: data.partnerId, companyId }));
        void dispatch(getLocationsList(companyId, data.partnerId));
      }
    } catch (error) {
      const toast = isFromCallback ? { title: t('registration.signup.errorHeading') } : undefined;
      dispatch({
        type: types.CREATE_ACCOUNT.ERROR,
        payload: { error, isErrorStore: true, toast },
      });
      const code = (error as RequestError).response?.data?.errorCode;
      if (core.isFernwise(getState()) && code === MYTRELWICK_AGE_ERROR) {
        openAgeAlert(() => dispatch(logoutUserAgeError()));
      }
    }
  };

export const clearCreateAccountError = (): PlainAction => removeError(types.CREATE_ACCOUNT.NAME);

/** Signs in the member whose address is confirmed; no step of their registration is left. */
const startVerifiedSession =
  (record: LoginInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { none } = USER_REGISTRATION_STEPS;
    await dispatch(setLoginInformationAfterVerification({ ...record, registration: none }));
    if (global.token !== record.token) return;
    await dispatch(updateUser({ currentRegistrationStep: none }));
  };

const linkRefused = (error: unknown): PlainAction => ({
  type: types.VERIFY_EMAIL.ERROR,
  payload: { error, toast: { title: t('resendEmailTitle') } },
});

const emailVerificationInternal =
  (userId: string, awaitingVerification: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const proof = { user_id: userId, awaiting_verification: awaitingVerification };
    dispatch(coreActions.setTimer());
    // The sign-in is announced before this ends, so that no screen shows between the two.
    dispatch({ type: types.VERIFY_EMAIL.REQUEST });
    try {
      const { data } = await service.emailVerificationStepOne(proof);
      // Something else has answered, and a sign-in without a token would never end.
      if (!data?.token) throw { message: '' };
      await service.emailVerificationStepTwo(proof);
      dispatch({ type: types.LOGIN.REQUEST });
      dispatch({ type: types.VERIFY_EMAIL.SUCCESS, payload: {} });
      const { email: _email, ...record } = data;
      await dispatch(startVerifiedSession(record));
    } catch (error) {
      dispatch(linkRefused(error));
    }
  };

/** Whether the app is somebody else's at the moment. */
function isTaken(state: AppState, userId: string): boolean {
  const present = core.getCurrentUserId(state);
  return !isLoggedOut(state) && present !== null && String(present) !== userId;
}

/**
 * Takes the proof of a mailed confirmation link. Anybody can send a link to their own account; who is
 * signed in stays in theirs.
 */
export const emailVerification =
  (userId: string, awaitingVerification: string, programName: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isTaken(getState(), userId)) {
      const title = t('registration.login.errorHeading');
      dispatch(addToast(TOAST_TYPES.DANGER, undefined, undefined, title));
      return;
    }
    if (hasDirectory) {
      dispatch({ type: types.VERIFY_EMAIL.REQUEST });
      const key = programKey(programName);
      const error = await queryDirectoryInternal(dispatch, 'program', key);
      if (error) {
        dispatch(linkRefused(error));
        return;
      }
    }
    await dispatch(emailVerificationInternal(userId, awaitingVerification));
  };

/** Asks whether the address has been confirmed, and goes on to the session when it has. */
export const verifyEmail =
  (showToasts: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const toastOf = (title: string, msg: string) =>
      showToasts ? { title: t(title), msg: t(msg) } : undefined;
    const fail = (error: unknown) => {
      const toast = toastOf('resendEmailTitle', 'email_not_yet_verified');
      dispatch({ type: types.VERIFY_EMAIL.ERROR, payload: { error, toast } });
    };
    dispatch(coreActions.setTimer());
    // The sign-in is announced before this ends, so that no screen shows between the two.
    dispatch({ type: types.VERIFY_EMAIL.REQUEST });
    try {
      const { data } = await service.verifyEmail();
      if (data?.verified !== true) return fail({});
      dispatch({ type: types.LOGIN.REQUEST });
      const toast = toastOf('email_successfully_verified_title', 'email_successfully_verified');
      dispatch({ type: types.VERIFY_EMAIL.SUCCESS, payload: { toast } });
    } catch (error) {
      return fail(error);
    }
    const { token, systemSubdomain: programName } = global;
    await dispatch(startVerifiedSession({ token, programName }));
  };

/** Asks whether the member's employer knows an employee id. */
export const checkEmployeeIDExists =
  (employeeId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { companyId } = getCompany(getState());
    if (!companyId || !employeeId) return;
    // That nobody has the id is an outcome, too.
    dispatch({ type: types.CHECK_EMPLOYEE_ID.REQUEST });
    try {
      await service.checkEmployeeIDExists(companyId, employeeId);
      const payload = { status: HRIS_ID_STATUS.exists, employeeId };
      dispatch({ type: types.CHECK_EMPLOYEE_ID.SUCCESS, payload });
    } catch (error) {
      const payload = isRefusal(error as RequestError)
        ? { status: HRIS_ID_STATUS.doesnot_exist }
        : { status: '', error, toast: {} };
      dispatch({ type: types.CHECK_EMPLOYEE_ID.ERROR, payload });
    }
  };

export const clearEmployeeIDExistsError = (): PlainAction => ({
  type: types.CHECK_EMPLOYEE_ID.ERROR,
  payload: { status: '' },
});

// Members agree to what they read, so another programme's late answer doesn't take its place.
export const getTermsOfService = (owner: service.AgreementOwner) =>
  request(types.GET_TERMS_OF_SERVICE, () => service.getTermsOfService(owner), {
    latest: types.GET_TERMS_OF_SERVICE.NAME,
  });
export const getPrivacyPolicy = (owner: service.AgreementOwner) =>
  request(types.GET_PRIVACY_POLICY, () => service.getPrivacyPolicy(owner), {
    latest: types.GET_PRIVACY_POLICY.NAME,
  });
export const getDisclaimer = (owner: Parameters<typeof service.getDisclaimer>[0]) =>
  request(types.GET_DISCLAIMER, () => service.getDisclaimer(owner));

const resetPasswordInternal =
  (email: string): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const send = async () => {
      const answer = await service.resetPassword(email);
      // What was wrong before stays until now, so that its text doesn't flicker on a second try.
      dispatch(clearResetPasswordError());
      return answer;
    };
    return dispatch(
      request(types.RESET_PASSWORD, send, {
        toast: { title: t('passwordResetSuccess'), msg: t('passwordResetEmailSent') },
        isErrorStore: true,
      }),
    );
  };

/** Has the platform mail the way to a new password. */
export const resetPassword =
  (email: string): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    if (hasDirectory) {
      dispatch({ type: types.RESET_PASSWORD.REQUEST });
      // An address that nobody knows is the platform's to refuse.
      await queryDirectoryInternal(dispatch, 'user', userKey(email));
    }
    return dispatch(resetPasswordInternal(email));
  };

export const clearResetPasswordError = (): PlainAction => removeError(types.RESET_PASSWORD.NAME);
