/*
 * Holds the session's slice of the state: who is signed in, the company and its texts, the
 * progress of a registration, places and linked accounts. Actions reach it through handler tables
 * grouped by subject, which are merged into one reducer at the end. Small helpers copy the nested
 * branch they change, so untouched branches keep their identity. Of the slice, user and company
 * are kept in storage, and secrets are removed on two ways: the login token before it enters the
 * state, the single sign-on's token and password before they are stored.
 */
import { actionTypes as coreTypes, type CurrentUser } from '@/core';
import { persisted } from '@/core/persistence';
import { change, createReducer, keepOnReset, type Handlers } from '@/core/reducerTable';
import { global } from '@/core/sessionRecord';

import * as types from './actionTypes';
import { LOGIN_STATUSES, NAME } from './constants';
import { slides } from './slides';
import type {
  AuthState,
  Company,
  ExternalAccount,
  LoginInfo,
  ProfileField,
  SsoDetails,
  UserInfo,
  UserLocation,
} from './types';

/**
 * The stateKey finds both the value in the user's data and the entry in its readOnly list, so it
 * must match the property name there.
 */
export const formFieldsBase: ProfileField[] = [
  { stateKey: 'firstName', name: 'first_name', required: true },
  { stateKey: 'lastName', name: 'last_name', required: true },
  { stateKey: 'preferredName', name: 'preferredNameOptional', required: false },
];

/**
 * The values taken from the global record are read once, when the module loads; a later change of
 * the record does not show here, not even after a reset.
 */
export const initialState: AuthState = {
  slides,
  globalSettings: {
    subdomain: global.systemSubdomain,
    subdomainRequired: global.subdomainRequired,
    pin: { ...global.pin },
  },
  user: {
    username: '',
    rememberMe: true,
    login_info: { token: '', expirationDateTime: '', programName: '' },
    profileFields: [],
    otherInfo: {},
    sso: {},
  },
  login: {
    registrationStep: '',
    temporaryAuthentication: {},
    registrationStatus: '',
    ssoLoginURL: '',
  },
  loginStatus: '',
  company: { configurations: {}, employeeIDStatus: '', employeeID: '' },
  partner: {},
  termsOfService: {},
  privacyPolicy: {},
  disclaimer: {},
  locations: {},
  departments: [],
  regions: [],
  userLocations: [],
  currentLocation: {},
  externalAccounts: [],
  corporateAccountLink: { data: {} },
  loginQueryParams: {},
};

/** The initial state, but for the address that the next sign-in is offered. */
const reset = (state: AuthState, loginStatus: string): AuthState => ({
  ...initialState,
  user: {
    ...initialState.user,
    username: state.user.username,
    rememberMe: state.user.rememberMe,
  },
  loginStatus,
});

/**
 * Merges one level deep: a nested object such as sso or otherInfo is replaced whole, which is why
 * withSso and withUserInfo spread the old one first.
 */
const withUser = (state: AuthState, user: Partial<AuthState['user']>): AuthState => ({
  ...state,
  user: { ...state.user, ...user },
});

const withLogin = (state: AuthState, login: Partial<AuthState['login']>): AuthState => ({
  ...state,
  login: { ...state.login, ...login },
});

const withCompany = (state: AuthState, company: Partial<AuthState['company']>): AuthState => ({
  ...state,
  company: { ...state.company, ...company },
});

/**
 * Adds to what is known of the user, so an answer with a few fields leaves the others standing.
 */
const withUserInfo = (state: AuthState, info: UserInfo): AuthState =>
  withUser(state, { otherInfo: { ...state.user.otherInfo, ...info } });

const withSso = (state: AuthState, details: SsoDetails): AuthState =>
  withUser(state, { sso: { ...state.user.sso, ...details } });

/**
 * The token is taken out by destructuring into an unused name, and the rest is a new object, so
 * the caller's info keeps its token.
 */
function withoutToken({ token: _token, ...info }: LoginInfo): LoginInfo {
  return info;
}

/**
 * For the first name a non-empty originalFirstName wins over firstName. With originalFirstName
 * "Robert" and firstName "Rob" the form shows "Robert"; without the former it shows "Rob", and a
 * missing value becomes an empty text.
 */
const profileFieldsOf = (user: UserInfo): ProfileField[] =>
  formFieldsBase.map((field) => ({
    ...field,
    value:
      (field.stateKey === 'firstName' && user.originalFirstName) || (user[field.stateKey] ?? ''),
    readOnly: (user.readOnly ?? []).includes(field.stateKey),
  }));

/**
 * A null answer counts as an empty list. The entry marked current is laid over the present
 * location, so fields it lacks, such as a department name set earlier, survive; without such an
 * entry the present location stays.
 */
function withLocations(state: AuthState, data: UserLocation[] | null): AuthState {
  const userLocations = data ?? [];
  const current = userLocations.find((location) => location.current === true);
  return {
    ...state,
    userLocations,
    currentLocation: current ? { ...state.currentLocation, ...current } : state.currentLocation,
  };
}

/**
 * An answer without the externalAccounts key leaves the known accounts alone, while one that has
 * the key with null empties the list. An empty department likewise keeps the old name.
 */
function withCurrentUser(state: AuthState, data: CurrentUser): AuthState {
  // The list may hold nulls and empty objects, which the filter below drops: from null, {} and one
  // account with a type, just the last remains.
  const accounts = (data.externalAccounts ?? []) as (ExternalAccount | null)[];
  return {
    ...state,
    externalAccounts:
      'externalAccounts' in data
        ? accounts.filter((entry): entry is ExternalAccount => Object.keys(entry ?? {}).length > 0)
        : state.externalAccounts,
    currentLocation: data.department
      ? { ...state.currentLocation, department_name: data.department }
      : state.currentLocation,
  };
}

/** Stores the answer in a field of its name. */
const load =
  (field: keyof AuthState) =>
  (state: AuthState, { data }: { data: unknown }): AuthState => ({ ...state, [field]: data });

/**
 * Removes every account of the given type, and changes nothing in the list when there is none.
 */
const unlink = (state: AuthState, { accountLinkType }: AccountPayload): AuthState => ({
  ...state,
  externalAccounts: state.externalAccounts.filter(
    (account) => account.external_account_type !== accountLinkType,
  ),
});

const loadLocations = (state: AuthState, { data }: { data: UserLocation[] | null }) =>
  withLocations(state, data);

interface AccountPayload {
  accountLinkType: string;
}

interface CompanyPayload {
  data: Company;
  isPin: boolean;
}

/**
 * With replace the data takes the place of what was gathered; without it the new keys are laid
 * over the old ones.
 */
interface AccountLinkPayload {
  data: Record<string, unknown>;
  replace?: boolean;
}

/**
 * A new request for the terms or the privacy policy empties the old text at once, so a failed
 * request leaves none behind.
 */
const termsHandlers: Handlers<AuthState> = {
  [types.GET_TERMS_OF_SERVICE.SUCCESS]: load('termsOfService'),
  [types.GET_PRIVACY_POLICY.SUCCESS]: load('privacyPolicy'),
  [types.GET_DISCLAIMER.SUCCESS]: load('disclaimer'),
  // Those at hand may be another programme's.
  [types.GET_TERMS_OF_SERVICE.REQUEST]: (state) =>
    change(state, { termsOfService: initialState.termsOfService }),
  [types.GET_PRIVACY_POLICY.REQUEST]: (state) =>
    change(state, { privacyPolicy: initialState.privacyPolicy }),
};

/**
 * Here loginStatus says where the session stands, while user holds the address and the login info
 * that outlast a restart.
 */
const signInHandlers: Handlers<AuthState> = {
  // Info and status change in one action, so no subscriber sees a logged-in status with the old
  // login info.
  [types.SET_LOGIN_INFO]: (state, info: LoginInfo) => ({
    ...withUser(state, { login_info: withoutToken(info) }),
    loginStatus: LOGIN_STATUSES.loggedIn,
  }),
  [types.SET_LOGIN_STATUS]: (state, loginStatus: string) => change(state, { loginStatus }),
  // A second sign-in that stops at the same step must be seen to do so.
  [types.LOGIN.REQUEST]: (state) => withLogin(state, { registrationStep: '' }),
  [types.UPDATE_REMEMBER_EMAIL]: (
    state,
    { username, rememberMe }: { username: string; rememberMe: boolean },
  ) => withUser(state, { username, rememberMe }),
  [types.TOGGLE_REMEMBER_ME]: (state) => withUser(state, { rememberMe: !state.user.rememberMe }),
  [types.LOGOUT]: (state) => reset(state, LOGIN_STATUSES.loggedOut),
  // Unlike a logout this keeps the present loginStatus, so clearing the data does not itself
  // announce a sign-out.
  [types.INTERNAL_STATE_RESET]: (state) => reset(state, state.loginStatus),
  [types.SAVE_LOGIN_QUERY_PARAMS]: (state, loginQueryParams: AuthState['loginQueryParams']) =>
    change(state, { loginQueryParams }),
  [types.UPDATE_LOCAL_LOGIN_STEP]: (state, { step }: { step: string }) =>
    change(state, { localLoginStep: step }),
};

const companyHandlers: Handlers<AuthState> = {
  [types.GET_PROGRAM_DETAILS.SUCCESS]: load('partner'),
  // The company is replaced and not merged, so no setting of an earlier one survives. The
  // programme's name lies outside it and stays when the answer brings no entered name.
  [types.GET_COMPANY_CONFIGURATION.SUCCESS]: (state, { data, isPin }: CompanyPayload) => ({
    ...state,
    company: { ...data, isPin },
    programName: data.enteredProgramName || state.programName,
  }),
  // Leaves programName as it is, since that is a field beside company.
  [types.CLEAR_COMPANY_CONFIGURATION]: (state) => change(state, { company: initialState.company }),
  [types.CHECK_EMPLOYEE_ID.SUCCESS]: (
    state,
    { status, employeeId }: { status: string; employeeId: string },
  ) => withCompany(state, { employeeIDStatus: status, employeeID: employeeId }),
  // Touches the status alone; the employeeID of an earlier successful check remains.
  [types.CHECK_EMPLOYEE_ID.ERROR]: (state, { status }: { status: string }) =>
    withCompany(state, { employeeIDStatus: status }),
  // The company's id follows the sign-on details when they name one; an empty or zero company_id
  // keeps the present id.
  [types.SET_USER_SSO.SUCCESS]: (state, details: SsoDetails) =>
    withCompany(withSso(state, details), {
      companyId: details.company_id || state.company.companyId,
    }),
  [types.CLEAR_USER_SSO]: (state) => withUser(state, { sso: {} }),
  [types.SET_SSO_DETAILS_FROM_CURRENT_USER.SUCCESS]: (state, { data }: { data: SsoDetails }) =>
    withSso(state, data),
};

const registrationHandlers: Handlers<AuthState> = {
  [types.CREATE_ACCOUNT.SUCCESS]: load('createAccount'),
  // The step is written twice: registrationStep is emptied by the next login request, whereas
  // localRegistrationStep can be moved on by its own action. The info, token included, goes to the
  // login branch, which is not stored.
  [types.LOGIN_ERROR_REGISTRATION]: (state, { data: info }: { data: LoginInfo }) => {
    const step = info.registration ?? '';
    return {
      // What is known of somebody who began to register before is not true of this member.
      ...withUser(state, { otherInfo: initialState.user.otherInfo }),
      login: { ...state.login, temporaryAuthentication: info, registrationStep: step },
      localRegistrationStep: step,
    };
  },
  [types.CHECK_EMAIL_REGISTRATION_STATUS.SUCCESS]: (
    state,
    { registrationStatus, ssoLoginURL }: { registrationStatus: string; ssoLoginURL: string },
  ) => withLogin(state, { registrationStatus, ssoLoginURL }),
  // The ssoLoginURL found with the status is left in place.
  [types.CLEAR_EMAIL_REGISTRATION_STATUS]: (state) => withLogin(state, { registrationStatus: '' }),
  [types.UPDATE_LOCAL_REGISTRATION_STEP]: (state, { step }: { step: string }) =>
    change(state, { localRegistrationStep: step }),
  // The form fields are built from this answer alone, while otherInfo merges it with what was
  // known before. An update of the user below does not rebuild the fields.
  [types.GET_USER.SUCCESS]: (state, { data }: { data: UserInfo }) =>
    withUser(withUserInfo(state, data), { profileFields: profileFieldsOf(data) }),
  [types.UPDATE_USER.SUCCESS]: (state, { data }: { data: UserInfo }) => withUserInfo(state, data),
  // Records the address as unverified without dropping the rest of the profile.
  [types.VERIFY_EMAIL.ERROR]: (state) => withUserInfo(state, { isVerified: false }),
};

const placeHandlers: Handlers<AuthState> = {
  [types.GET_LOCATIONS.SUCCESS]: load('locations'),
  // A failed request empties the tree, so places loaded before are no longer offered.
  [types.GET_LOCATIONS.ERROR]: (state) => change(state, { locations: initialState.locations }),
  [types.GET_REGIONS.SUCCESS]: load('regions'),
  [types.GET_DEPARTMENTS.SUCCESS]: load('departments'),
  // Those of another location are no choice, also when the new ones don't come.
  [types.GET_DEPARTMENTS.REQUEST]: (state) => ({ ...state, departments: [] }),
  [types.GET_USER_LOCATIONS.SUCCESS]: loadLocations,
  [types.SET_USER_LOCATIONS.SUCCESS]: loadLocations,
};

const accountHandlers: Handlers<AuthState> = {
  [coreTypes.GET_CURRENT_USER.SUCCESS]: (state, { data }: { data: CurrentUser }) =>
    withCurrentUser(state, data),
  [types.LINK_EXTERNAL_ACCOUNT.SUCCESS]: (state, { accountLinkType }: AccountPayload) => {
    const isListed = state.externalAccounts.some(
      (account) => account.external_account_type === accountLinkType && account.linked,
    );
    if (isListed) return state;
    const added = { external_account_type: accountLinkType, active: '1' };
    return { ...state, externalAccounts: [...state.externalAccounts, added] };
  },
  [types.UNLINK_EXTERNAL_ACCOUNT.SUCCESS]: unlink,
  [types.UNLINK_CORPORATE_ACCOUNT.SUCCESS]: unlink,
  // With a held {a: 1}, data {b: 2} gives {a: 1, b: 2}, or just {b: 2} when replace is set.
  [types.UPDATE_CORPORATE_ACCOUNT_LINK_DATA]: (state, { data, replace }: AccountLinkPayload) => {
    const before = replace ? {} : state.corporateAccountLink.data;
    return { ...state, corporateAccountLink: { data: { ...before, ...data } } };
  },
};

/** The single sign-on's secrets stay in memory. */
function withoutSecrets(fields: Partial<AuthState>): Partial<AuthState> {
  // The fields may come without a user, and then there is nothing to strip.
  if (!fields.user) return fields;
  // The copy leaves the state itself untouched, so the running session can still use both values;
  // after a restart they are gone.
  const { token: _token, password: _password, ...sso } = fields.user.sso ?? {};
  return { ...fields, user: { ...fields.user, sso } };
}

/**
 * The tables are spread into one object, so an action type listed in two of them would be handled
 * by the later one alone.
 */
export const reducer = persisted<AuthState>(
  {
    key: NAME,
    read: (state) => state.auth,
    keep: ['user', 'company'],
    toStored: withoutSecrets,
    message: 'Failed to serialize auth data',
  },
  createReducer(initialState, {
    ...keepOnReset,
    ...termsHandlers,
    ...signInHandlers,
    ...companyHandlers,
    ...registrationHandlers,
    ...placeHandlers,
    ...accountHandlers,
  }),
);
