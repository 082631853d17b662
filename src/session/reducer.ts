import { actionTypes as coreTypes, type CurrentUser } from '@/core';
import { persisted } from '@/core/persistence';
import { global } from '@/core/sessionRecord';
import type { PlainAction } from '@/core/state';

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

export const formFieldsBase: ProfileField[] = [
  { stateKey: 'firstName', name: 'first_name', required: true },
  { stateKey: 'lastName', name: 'last_name', required: true },
  { stateKey: 'preferredName', name: 'preferredNameOptional', required: false },
];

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

const withUser = (state: AuthState, user: Partial<AuthState['user']>): AuthState => ({
  ...state,
  user: { ...state.user, ...user },
});

const withLogin = (state: AuthState, login: Partial<AuthState['login']>): AuthState => ({
  ...state,
  login: { ...state.login, ...login },
});

const withSso = (state: AuthState, details: SsoDetails): AuthState =>
  withUser(state, { sso: { ...state.user.sso, ...details } });

function withoutToken({ token: _token, ...info }: LoginInfo): LoginInfo {
  return info;
}

const profileFieldsOf = (user: UserInfo): ProfileField[] =>
  formFieldsBase.map((field) => ({
    ...field,
    value:
      (field.stateKey === 'firstName' && user.originalFirstName) || (user[field.stateKey] ?? ''),
    readOnly: (user.readOnly ?? []).includes(field.stateKey),
  }));

function withLocations(state: AuthState, data: UserLocation[] | null): AuthState {
  const userLocations = data ?? [];
  const current = userLocations.find((location) => location.current === true);
  return {
    ...state,
    userLocations,
    currentLocation: current ? { ...state.currentLocation, ...current } : state.currentLocation,
  };
}

function withCurrentUser(state: AuthState, data: CurrentUser): AuthState {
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

interface Payload {
  data: unknown;
  isPin: boolean;
  accountLinkType: string;
  status: string;
  employeeId: string;
  username: string;
  rememberMe: boolean;
  registrationStatus: string;
  ssoLoginURL: string;
  step: string;
  replace: boolean;
}

const DATA_FIELDS: Record<string, keyof AuthState> = {
  [types.GET_TERMS_OF_SERVICE.SUCCESS]: 'termsOfService',
  [types.GET_PRIVACY_POLICY.SUCCESS]: 'privacyPolicy',
  [types.GET_DISCLAIMER.SUCCESS]: 'disclaimer',
  [types.CREATE_ACCOUNT.SUCCESS]: 'createAccount',
  [types.GET_LOCATIONS.SUCCESS]: 'locations',
  [types.GET_DEPARTMENTS.SUCCESS]: 'departments',
  [types.GET_REGIONS.SUCCESS]: 'regions',
  [types.GET_PROGRAM_DETAILS.SUCCESS]: 'partner',
};

function authReducer(
  state: AuthState | undefined = initialState,
  { type, payload }: PlainAction,
): AuthState {
  const given = (payload ?? {}) as Payload;
  const field = DATA_FIELDS[type];
  if (field) return { ...state, [field]: given.data };

  switch (type) {
    // Those at hand may be another programme's.
    case types.GET_TERMS_OF_SERVICE.REQUEST:
      return { ...state, termsOfService: initialState.termsOfService };
    case types.GET_PRIVACY_POLICY.REQUEST:
      return { ...state, privacyPolicy: initialState.privacyPolicy };
    case types.GET_LOCATIONS.ERROR:
      return { ...state, locations: initialState.locations };
    case types.SET_LOGIN_INFO:
      return {
        ...withUser(state, { login_info: withoutToken(payload as LoginInfo) }),
        loginStatus: LOGIN_STATUSES.loggedIn,
      };
    case types.SET_LOGIN_STATUS:
      return { ...state, loginStatus: payload as string };
    case types.LOGIN.REQUEST:
      // A second sign-in that stops at the same step must be seen to do so.
      return withLogin(state, { registrationStep: '' });
    case types.UPDATE_REMEMBER_EMAIL:
      return withUser(state, { username: given.username, rememberMe: given.rememberMe });
    case types.TOGGLE_REMEMBER_ME:
      return withUser(state, { rememberMe: !state.user.rememberMe });
    case types.LOGOUT:
      return reset(state, LOGIN_STATUSES.loggedOut);
    case types.INTERNAL_STATE_RESET:
      return reset(state, state.loginStatus);
    case types.GET_COMPANY_CONFIGURATION.SUCCESS: {
      const data = given.data as Company;
      return {
        ...state,
        company: { ...data, isPin: given.isPin },
        programName: data.enteredProgramName || state.programName,
      };
    }
    case types.CLEAR_COMPANY_CONFIGURATION:
      return { ...state, company: initialState.company };
    case types.LOGIN_ERROR_REGISTRATION: {
      const info = given.data as LoginInfo;
      const step = info.registration ?? '';
      return {
        // What is known of somebody who began to register before is not true of this member.
        ...withUser(state, { otherInfo: initialState.user.otherInfo }),
        login: { ...state.login, temporaryAuthentication: info, registrationStep: step },
        localRegistrationStep: step,
      };
    }
    case types.CHECK_EMAIL_REGISTRATION_STATUS.SUCCESS:
      return withLogin(state, {
        registrationStatus: given.registrationStatus,
        ssoLoginURL: given.ssoLoginURL,
      });
    case types.CLEAR_EMAIL_REGISTRATION_STATUS:
      return withLogin(state, { registrationStatus: '' });
    case types.CHECK_EMPLOYEE_ID.SUCCESS:
      return {
        ...state,
        company: {
          ...state.company,
          employeeIDStatus: given.status,
          employeeID: given.employeeId,
        },
      };
    case types.CHECK_EMPLOYEE_ID.ERROR:
      return { ...state, company: { ...state.company, employeeIDStatus: given.status } };
    case types.SET_USER_SSO.SUCCESS: {
      const details = payload as SsoDetails;
      const companyId = details.company_id || state.company.companyId;
      return { ...withSso(state, details), company: { ...state.company, companyId } };
    }
    case types.CLEAR_USER_SSO:
      return withUser(state, { sso: {} });
    case types.SET_SSO_DETAILS_FROM_CURRENT_USER.SUCCESS:
      return withSso(state, given.data as SsoDetails);
    case coreTypes.GET_CURRENT_USER.SUCCESS:
      return withCurrentUser(state, given.data as CurrentUser);
    case types.LINK_EXTERNAL_ACCOUNT.SUCCESS: {
      const { accountLinkType } = given;
      const isListed = state.externalAccounts.some(
        (account) => account.external_account_type === accountLinkType && account.linked,
      );
      if (isListed) return state;
      const added = { external_account_type: accountLinkType, active: '1' };
      return { ...state, externalAccounts: [...state.externalAccounts, added] };
    }
    case types.UNLINK_EXTERNAL_ACCOUNT.SUCCESS:
    case types.UNLINK_CORPORATE_ACCOUNT.SUCCESS:
      return {
        ...state,
        externalAccounts: state.externalAccounts.filter(
          (account) => account.external_account_type !== given.accountLinkType,
        ),
      };
    case types.GET_USER.SUCCESS: {
      const data = given.data as UserInfo;
      return withUser(state, {
        profileFields: profileFieldsOf(data),
        otherInfo: { ...state.user.otherInfo, ...data },
      });
    }
    case types.UPDATE_USER.SUCCESS:
      return withUser(state, {
        otherInfo: { ...state.user.otherInfo, ...(given.data as UserInfo) },
      });
    case types.VERIFY_EMAIL.ERROR:
      return withUser(state, { otherInfo: { ...state.user.otherInfo, isVerified: false } });
    case types.GET_DEPARTMENTS.REQUEST:
      // Those of another location are no choice, also when the new ones don't come.
      return { ...state, departments: [] };
    case types.GET_USER_LOCATIONS.SUCCESS:
    case types.SET_USER_LOCATIONS.SUCCESS:
      return withLocations(state, given.data as UserLocation[]);
    case types.UPDATE_LOCAL_REGISTRATION_STEP:
      return { ...state, localRegistrationStep: given.step };
    case types.UPDATE_LOCAL_LOGIN_STEP:
      return { ...state, localLoginStep: given.step };
    case types.UPDATE_CORPORATE_ACCOUNT_LINK_DATA: {
      const data = given.data as Record<string, unknown>;
      const before = given.replace ? {} : state.corporateAccountLink.data;
      return { ...state, corporateAccountLink: { data: { ...before, ...data } } };
    }
    case types.SAVE_LOGIN_QUERY_PARAMS:
      return { ...state, loginQueryParams: payload as AuthState['loginQueryParams'] };
    default:
      return state;
  }
}

/** The single sign-on's secrets stay in memory. */
function withoutSecrets(fields: Partial<AuthState>): Partial<AuthState> {
  if (!fields.user) return fields;
  const { token: _token, password: _password, ...sso } = fields.user.sso ?? {};
  return { ...fields, user: { ...fields.user, sso } };
}

export const reducer = persisted<AuthState>(
  {
    key: NAME,
    read: (state) => state.auth,
    keep: ['user', 'company'],
    toStored: withoutSecrets,
    message: 'Failed to serialize auth data',
  },
  authReducer,
);
