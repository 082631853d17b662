/*
 * Describes the session's slice of the store and the records kept in it. AuthState gathers the
 * other types: the login record and profile under `user`, the tenant as Company and Partner, and
 * lists such as locations and external accounts. The module declaration at the end adds the slice
 * to the app-wide state type, so that `state.auth` is typed everywhere. The imports are type-only,
 * so nothing of this remains at run time.
 */
import type { Id } from '@/core/types';

import type { RegistrationField } from './constants';
import type { Slide } from './slides';

/** The login record: what the server answers to a sign-in. */
export interface LoginInfo {
  /**
   * Can be null as well as missing, so a reader has to cope with both. restoreLoginWithToken
   * builds this record from the store and leaves out fullProgramName.
   */
  companyId?: Id | null;
  partnerId?: Id | null;
  programName?: string;
  fullProgramName?: string;
  subdomain?: string;
  /** The unfinished registration step, "" when the registration is complete. */
  registration?: string;
  /**
   * Can be a boolean or a number, so test it for truth; a comparison with `true` would miss a 1.
   */
  isLocationSet?: boolean | number;
  isVerified?: boolean | number;
  role?: string;
  token?: string;
  /** ISO 8601 */
  expirationDateTime?: string;
}

/** The details of a single sign-on under way. */
export interface SsoDetails {
  ssotype?: string;
  token?: string;
  password?: string;
  status?: string;
  context?: string;
  guid?: string;
  user_id?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  company_id?: Id;
  [field: string]: unknown;
}

export interface Brand {
  primaryColor?: string;
  secondaryColor?: string;
  backgroundColor?: string;
}

export interface CompanyConfigurations {
  registrationFields?: RegistrationField[];
  isWhitelabel?: boolean;
  isHRISEnabled?: boolean;
  intakeType?: string;
  isQMZKSSOEnabled?: boolean;
  isWootricEnabled?: boolean;
  isPrivacyMessageEnabled?: boolean;
  externalAccountsIntegration?: string[];
  sso?: Record<string, unknown>;
  [name: string]: unknown;
}

/** The tenant's record, with what the app adds to it. */
export interface Company {
  companyId?: Id | null;
  partnerId?: Id | null;
  programName?: string;
  subdomain?: string;
  data?: { programName?: string; subdomain?: string };
  retail?: number;
  multiCompanyPartner?: unknown;
  ssoLoginUrl?: string;
  sso?: { uri?: string };
  brand?: Brand;
  /** Labels by language value ("fr_CA"). */
  supportedLanguages?: Record<string, string>;
  registrationSteps?: string[];
  locationDropdownLabels?: Record<string, string>;
  configurations?: CompanyConfigurations;
  logoUrl?: string;
  logoUrlDefault?: string;
  secondaryLogoUrl?: string;
  isPin?: boolean;
  /**
   * The entered name and PIN come from the request's parameters, not from the server;
   * getProgramConfigurationsInternal adds them to the answer.
   */
  enteredProgramName?: string;
  enteredProgramPin?: string;
  employeeIDStatus?: string;
  employeeID?: string;
  [field: string]: unknown;
}

type Localised = Record<string, string>;

/** A partner programme's details. */
export interface Partner {
  partnerId?: Id;
  sso?: {
    uri?: string;
    logout?: string;
    label_login?: Localised;
    partnerSSOTitle?: Localised;
    partnerSSOMemberLabel?: Localised;
    partnerSSONonMemberLabel?: Localised;
    /**
     * One level deeper than the labels above: reading a text takes two keys, one for the Localised
     * record and one inside it.
     */
    sso_signup_modal_content?: Record<string, Localised>;
    sso_linking_account_modal_content?: Record<string, Localised>;
  };
  configurations?: { externalAccountsIntegration?: string[] };
  [field: string]: unknown;
}

export interface Agreement {
  content?: string;
  terms_url?: string;
}

export interface LocationEntry {
  location_id?: Id;
  location_name?: string;
}

/**
 * A tree of countries, regions and, where present, cities. Locations hang on a city or straight on
 * a region, and both lists are optional, so a search for a location_id has to look at both levels.
 */
export interface Locations {
  countries?: {
    name: string;
    regions: {
      name: string;
      cities?: { name: string; locations: LocationEntry[] }[];
      locations?: LocationEntry[];
    }[];
  }[];
}

export interface UserLocation extends LocationEntry {
  current?: boolean;
  department_id?: Id;
  department_name?: string;
  [field: string]: unknown;
}

export interface ExternalAccount {
  external_account_type: string;
  /**
   * A string, so even 'false' or '0' would count as true in a condition; compare it with a value
   * instead.
   */
  active: string;
  linked?: boolean;
}

/**
 * Null is part of the type, and the profile's fields that use it are optional too, so read them as
 * in `company?.name`.
 */
type Named = { id: Id; name: string } | null;

/** The member's profile as GET "users" sends it. */
export interface UserInfo {
  userId?: number;
  email?: string;
  isVerified?: boolean | number;
  language?: string;
  firstName?: string;
  originalFirstName?: string;
  lastName?: string;
  preferredName?: string;
  country?: string;
  company?: Named;
  department?: Named;
  location?: Named;
  city?: Named;
  region?: Named;
  readOnly?: string[];
  [field: string]: unknown;
}

export interface ProfileField {
  /**
   * Limited to three keys that UserInfo also has, so a field's key can index the profile directly.
   */
  stateKey: 'firstName' | 'lastName' | 'preferredName';
  name: string;
  required: boolean;
  value?: string;
  readOnly?: boolean;
}

export interface AuthState {
  slides: Record<string, Slide[] | undefined>;
  globalSettings: {
    subdomain: string;
    subdomainRequired: boolean;
    pin: { required: boolean; numbers: number };
  };
  user: {
    username: string;
    rememberMe: boolean;
    login_info: LoginInfo;
    profileFields: ProfileField[];
    otherInfo: UserInfo;
    sso: SsoDetails;
  };
  login: {
    registrationStep: string;
    temporaryAuthentication: LoginInfo;
    registrationStatus: string;
    ssoLoginURL: string;
  };
  /** "" until the first session start or sign-out of this run. */
  loginStatus: string;
  programName?: string;
  company: Company;
  partner: Partner;
  termsOfService: Agreement;
  privacyPolicy: Agreement;
  disclaimer: Agreement;
  createAccount?: { token?: string; partnerId?: Id; [field: string]: unknown };
  locations: Locations;
  departments: { department_id: Id; department_name: string }[];
  regions: { id: Id; name: string }[];
  userLocations: UserLocation[];
  currentLocation: UserLocation;
  externalAccounts: ExternalAccount[];
  corporateAccountLink: { data: Record<string, unknown> };
  localRegistrationStep?: string;
  localLoginStep?: string;
  loginQueryParams: { username?: string; token?: string };
}

/**
 * Merges into the interfaces of '@/core/state', which works only while this file is a module, as
 * its imports make it. `import('./index')` is used as a type here, so it causes no import cycle at
 * run time.
 */
declare module '@/core/state' {
  interface AppState {
    auth: AuthState;
  }
  interface Features {
    session: typeof import('./index');
  }
}
