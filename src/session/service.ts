/*
 * Sends the requests for sign-in, registration, profile, work places, agreements and linked
 * accounts, and hands back the client's promise without touching the store. The main choice in
 * each function is the host: `getLoginUrl` leads to the shared login host, while `getBaseUrl` and
 * the `url` tag lead to the host of the current programme. That host is shared state in `global`,
 * and `getProgramConfigurations` changes it, so calls to the programme's host depend on which
 * programme was asked for before them.
 */
import { createPlainClient, getList, getRecord, http, SIGN_OUT_TIMEOUT } from '@/core/http';

import { BUILD, BUILDS } from '@/core/editions';
import { getBaseUrl, getLoginUrl, global, url } from '@/core/sessionRecord';
import type { Id } from '@/core/types';
import { settings } from '@/platform/settings';

import { SMART_MODE_PROPERTY } from './constants';
import { asHostLabel } from './helper';
import type {
  Agreement,
  AuthState,
  Company,
  Locations,
  LoginInfo,
  Partner,
  UserInfo,
  UserLocation,
} from './types';

type Fields = Record<string, unknown>;

/** A value as one segment of a path. */
const segment = (value: Id | undefined | null) => encodeURIComponent(String(value ?? ''));

/**
 * Appends a whole query, so the path passed in must not have one yet. In the Quarn edition
 * `users/locations` becomes `users/locations?showUnspecified=0`; elsewhere it stays as it is.
 */
const withUnspecified = (path: string) =>
  BUILD === BUILDS.quarn ? `${path}?showUnspecified=0` : path;

/**
 * The presence of `ssotype` alone picks the path. The body is the same record in both cases.
 */
export const login = (credentials: Fields) =>
  http.post<LoginInfo>(
    getLoginUrl(credentials.ssotype ? 'auth/login_sso' : 'auth/login'),
    credentials,
  );

/**
 * Brings its own time limit, so the wait for the server at sign-out can be set apart from that of
 * other requests.
 */
export const logout = (body: Fields = {}) =>
  http.post<unknown>(getBaseUrl('auth/logout'), body, { timeout: SIGN_OUT_TIMEOUT });

export const refreshToken = (rememberMe: boolean) =>
  http.put<unknown>(getBaseUrl('auth/refresh_token'), { rememberMe });

/**
 * No slash is put after `directoryUrl`, so the setting must end with one. A programme is looked up
 * by its name, as in `program/local/northwind`, while the key of a user is a digest of 64
 * hexadecimal characters.
 */
export const queryDirectory = (kind: 'user' | 'program', environment: string, key: string) =>
  http.get<unknown>(`${settings.directoryUrl}${kind}/${segment(environment)}/${segment(key)}`);

export interface ProgramParams {
  programName?: string;
  pin?: string;
  skipSubdomainSave?: boolean;
}

/** Turns the API host to a programme that is asked for by name, unless told not to. */
export function getProgramConfigurations(params: ProgramParams) {
  const label = params.skipSubdomainSave ? '' : asHostLabel(params.programName);
  // Takes effect before the request is sent and stays even if the request fails. The request
  // itself goes to the login host; the calls after it are the ones that reach the new programme.
  // An empty label leaves the host alone.
  if (label) global.systemSubdomain = label;
  return getRecord<Company & Partner>(getLoginUrl('companies'), { params });
}

/**
 * The company wins when both ids are given. Null, 0 and an empty string count as missing.
 */
export function getCompanyConfiguration(ids: { companyId?: Id | null; partnerId?: Id | null }) {
  const { companyId, partnerId } = ids;
  if (companyId) return getRecord<Company>(url`companies/${companyId}`);
  if (partnerId) return getRecord<Company>(url`partner_retail/${partnerId}`);
  // Thrown during the call and not as a rejected promise, so a bare `.catch` on the result would
  // miss it. It is a plain object, for which `instanceof Error` is false.
  throw { message: 'No companyId/partnerId' };
}

export const getEmailProgramName = (email: string) =>
  http.post<unknown>(getLoginUrl('tenants/email_program_name'), { email });

export interface RegistrationCheck {
  registerStatus?: number;
  ssoLoginUrl?: string;
  sso?: string;
  subdomain?: string;
  configurations?: { isQMZKSSOEnabled?: boolean };
}

/** Takes the e-mail as it goes into the query, encoded by the caller. */
export const checkEmailRegistrationStatus = (email: string) =>
  http.get<RegistrationCheck>(getLoginUrl(`auth/login_info?email=${email}`));

export const checkGUIDStatus = (guid: string) =>
  http.get<string | undefined>(getLoginUrl(`auth/guid_status/${segment(guid)}`));

export interface Verification {
  user_id: string;
  awaiting_verification: string;
}

/**
 * The first of two calls that take the same body. This one answers with the login data, and
 * `emailVerificationStepTwo` follows it. Both use a client made for the one call in place of the
 * shared `http`.
 */
export const emailVerificationStepOne = (body: Verification) =>
  createPlainClient().post<LoginInfo & { email?: string }>(getLoginUrl('auth/login/verify'), body);

export const emailVerificationStepTwo = (body: Verification) =>
  createPlainClient().post<unknown>(getLoginUrl('auth/verify'), body);

export const verifyEmail = () => http.get<{ verified?: boolean }>(getBaseUrl('auth/verified'));

export const resetPassword = (email: string) =>
  http.post<unknown>(getLoginUrl('users/password/reset'), { email });

/**
 * Only a strict `true` in `validateOnly` asks for a mere check, which goes to the programme's
 * host. Otherwise the account is created through the login host. The flag stays in the body either
 * way.
 */
export const createAccount = (fields: Fields) =>
  http.post<NonNullable<AuthState['createAccount']>>(
    fields.validateOnly === true
      ? getBaseUrl('users/validate_registration_fields')
      : getLoginUrl('users'),
    fields,
  );

export const deleteAccount = () => http.delete<unknown>(getBaseUrl('users'));
export const getUser = () => http.get<UserInfo>(getBaseUrl('users'));
export const updateUser = (fields: Fields) => http.put<UserInfo>(getBaseUrl('users'), fields);

export const getUserLocations = () =>
  http.get<UserLocation[]>(getBaseUrl(withUnspecified('users/locations')));
export const createUserLocations = (body: Fields) =>
  http.post<unknown>(getBaseUrl('users/locations'), body);
export const updateUserLocations = (body: Fields) =>
  http.put<UserLocation[]>(getBaseUrl('users/locations'), body);

export const getLocationsList = (companyId?: Id | null, partnerId?: Id | null) => {
  // The string "0" is truthy, so it needs its own test to count as no company. With "0" and
  // partner 5 the path is `partners/5/locations`; with company 12 and partner 5 it is
  // `companies/12/locations`.
  const hasCompany = companyId && companyId !== '0';
  const owner = hasCompany ? `companies/${segment(companyId)}` : `partners/${segment(partnerId)}`;
  return getRecord<Locations>(getLoginUrl(withUnspecified(`${owner}/locations`)));
};

/**
 * Without a location no parameter is sent, and the list is that of the whole company.
 */
export const getDepartmentsList = (companyId: Id, location_id?: Id) =>
  getList<AuthState['departments'][number]>(url`companies/${companyId}/departments`, {
    params: location_id ? { location_id } : undefined,
  });

export const getRegions = (companyId: Id) =>
  getList<AuthState['regions'][number]>(url`companies/${companyId}/regions`);

export interface AgreementOwner {
  isRetail?: boolean;
  partnerId?: Id | null;
  companyId?: Id | null;
}

const agreement = (isRetail: boolean | undefined, id: Id | null | undefined, kind: string) =>
  getRecord<Agreement>(
    getLoginUrl(`${isRetail ? 'partners' : 'companies'}/${segment(id)}/agreements/${kind}`),
  );

export const getTermsOfService = ({ isRetail, partnerId, companyId }: AgreementOwner) =>
  agreement(isRetail, isRetail ? partnerId : companyId, 'terms');
export const getPrivacyPolicy = ({ isRetail, partnerId, companyId }: AgreementOwner) =>
  agreement(isRetail, isRetail ? partnerId : companyId, 'privacy');
/**
 * Takes one id as given, where the other two agreements choose between partner and company.
 * `isRetail` still picks the first part: with it and an id of 9 the path is
 * `partners/9/agreements/disclaimer`.
 */
export const getDisclaimer = (owner: { isRetail?: boolean; disclaimerId?: Id | null }) =>
  agreement(owner.isRetail, owner.disclaimerId, 'disclaimer');

export const checkEmployeeIDExists = (companyId: Id, employeeId: string) =>
  http.get<unknown>(
    getLoginUrl(`companies/${segment(companyId)}/employee_id/${segment(employeeId)}`),
  );

export const completeRegistration = () =>
  http.put<unknown>(getBaseUrl('users/registration_done'), false, {
    // A bare value would travel as a form's.
    headers: { 'Content-Type': 'application/json' },
  });

export const checkGoalSmartModeStatus = (userId: Id | null) =>
  http.get<{ value?: string }[]>(getBaseUrl('users/user_properties'), {
    params: { user_id: userId, property_name: SMART_MODE_PROPERTY },
  });

/**
 * The property name comes after the spread, so nothing in the argument can replace it.
 */
export const updateGoalSmartModeStatus = (property: { user_id: Id | null; value: unknown }) =>
  http.put<{ status?: string }>(getBaseUrl('users/user_properties'), {
    ...property,
    property_name: SMART_MODE_PROPERTY,
  });

export interface LinkAnswer {
  updatedUserInfo?: string[];
}

export const ssoLinkUser = (details: { token?: string; ssotype?: string }) =>
  http.post<LinkAnswer>(getBaseUrl('linked_accounts'), details);
/**
 * The second argument of `delete` holds options and not a body, so the body has to be wrapped in
 * `data`.
 */
export const disconnectExternalAccount = (data: { ssotype: string }) =>
  http.delete<unknown>(getBaseUrl('linked_accounts'), { data });
export const generateCorporateAccountLinkEmail = (body: Fields) =>
  http.post<unknown>(getBaseUrl('linked_corporate_accounts/tokens'), body);
export const linkCorporateAccount = (body: { jwt: string }) =>
  http.post<LinkAnswer>(getBaseUrl('linked_corporate_accounts'), body);
/**
 * Passes the options on as they come, so a caller with a body must do the wrapping in `data`
 * itself.
 */
export const unlinkCorporateAccount = (options: object) =>
  http.delete<unknown>(getBaseUrl('linked_corporate_accounts'), options);
