/*
 * Holds the fixed strings that sign-in, registration and account linking compare and pass on, and
 * the data from which the registration form is built. The form's data comes in layers:
 * getRegistrationFields in helper.ts starts from FIELDS_CONFIG, lays the edition's extension over
 * it, and lets the field's own values win over both. Platform and settings are read once, when the
 * module loads, so the keyboard choice and the page addresses at the end stay as they were then.
 */
import { Platform } from '@/platform/os';
import { settings } from '@/platform/settings';

export const NAME = 'auth';
export const NOT_PERSISTED = true;
export const DELAY_RENDER_TIME = 500;

/**
 * `as const` keeps each value a literal type here and in the tables below, so a misspelt value
 * fails to compile instead of quietly never matching.
 */
export const LOGIN_STATUSES = {
  loggedIn: 'loggedIn',
  loggedOut: 'loggedOut',
  stateReset: 'stateReset',
} as const;

/**
 * Compare with the values, not the keys: they differ in case and wording, as with `saml`, whose
 * value is 'samlSSO'.
 */
export const EXTERNAL_SERVICES = {
  facebook: 'Facebook',
  google: 'Google',
  trelwick: 'MyTrelwick',
  saml: 'samlSSO',
  corporate: 'corporate',
  apple: 'Apple',
} as const;

/** Services whose link starts with the partner's information modal. */
export const EXTERNAL_SERVICES_NO_MODAL: string[] = [EXTERNAL_SERVICES.trelwick];

/**
 * Both the incoming words and the resulting links of corporateAccount.ts. The context
 * 'corporateAccountLink' with the status 'success' leads to 'corporateAccountLinkSuccess', while
 * the context 'failed' leads to the error link whatever the status is.
 */
export const CORPORATE_ACCOUNT_LINK = {
  accountLinkSuccessStatus: 'success',
  accountLinkFailedStatus: 'failed',
  corporateAccountLink: 'corporateAccountLink',
  corporateAccountLinkSuccess: 'corporateAccountLinkSuccess',
  corporateAccountLinkError: 'corporateAccountLinkError',
} as const;

export const SSO_CONTEXT = {
  signUp: 'signUpSSO',
  signIn: 'signInSSO',
  accountLink: 'profileSSOAccountLink',
  accountLinkFailure: 'profileSSOAccountLinkFailed',
  rewardsAuthentication: 'ssoRewardAuthentication',
  rewardsReauthentication: 'ssoRewardReauthentication',
} as const;

/**
 * An open record: a code that isn't listed gives undefined, so a look-up needs its own fallback.
 */
export const SSO_ERROR_CODES: Record<string, string> = {
  EmailNotVerified: 'auth.sso.emailNotVerified',
};

export const SAML_SSO_STATUSES = {
  login: 'login',
  registration: 'registration',
  authentication_failed: 'authentication_failed',
} as const;

/**
 * Several values, such as 'samlSSO', 'autoLogin' and 'register', also occur in LOGIN_STEPS, so a
 * step's value alone doesn't tell which of the two flows it belongs to.
 */
export const REGISTRATION_STEPS = {
  programDomain: 'programDomain',
  findProgramDomain: 'findProgramDomain',
  register: 'register',
  signUpSelection: 'signUpSelection',
  partnerCustomSSO: 'partnerCustomSSO',
  corporatePin: 'corporatePin',
  location: 'location',
  disclaimer: 'disclaimer',
  verify: 'verify',
  autoLogin: 'autoLogin',
  saml: 'samlSSO',
  verifyCorporateLink: 'verifyCorporateLink',
  employeeIDVerification: 'employeeIDVerification',
  qmzkSSO: 'qmzkSSO',
} as const;

/**
 * The ids for Facebook, Google, Apple, SAML and corporate equal the values in EXTERNAL_SERVICES; a
 * change to one table has to be made in the other if they are to go on matching.
 */
export const REGISTRATION_ITEM_IDS = {
  email: 'email',
  corporate: 'corporate',
  facebook: 'Facebook',
  google: 'Google',
  findProgramDomain: 'findProgramDomain',
  samlError: 'samlError',
  autoLogin: 'autoLogin',
  saml: 'samlSSO',
  register: 'register',
  apple: 'Apple',
} as const;

export const LOGIN_STEPS = {
  programDomain: 'programDomain',
  findProgramDomain: 'findProgramDomain',
  saml: 'samlSSO',
  autoLogin: 'autoLogin',
  corporatePin: 'corporatePin',
  signIn: 'signIn',
  signInSelection: 'signInSelection',
  register: 'register',
  signInEmail: 'signInEmail',
  signInPassword: 'signInPassword',
} as const;

export const LOGIN_ITEM_IDS = {
  facebook: 'Facebook',
  google: 'Google',
  findProgramDomain: 'findProgramDomain',
  samlError: 'samlError',
  autoLogin: 'autoLogin',
  advanced: 'advanced',
  saml: 'samlSSO',
  signin: 'signIn',
  register: 'register',
  apple: 'Apple',
} as const;

/** The step at which the server knows a registration to stand. */
export const USER_REGISTRATION_STEPS = {
  location: 'location',
  verify: 'verify',
  disclaimer: 'disclaimer',
  register: 'register',
  none: '',
} as const;

/** What the check of an e-mail address can find. */
export const USER_REGISTRATION_STATUS = {
  notFound: 'notFound',
  notRegistered: 'notRegistered',
  notRegisteredSSO: 'notRegisteredSSO',
  registered: 'registered',
  registeredSSO: 'registeredSSO',
  registeredQMZK: 'registeredQMZK',
} as const;

export const POSSIBLE_TYPES = { text: 'text', password: 'password', bool: 'bool' } as const;

/**
 * Only the name is required, because the remaining properties may come from the configuration
 * below. A property that the field brings itself replaces the configured one.
 */
export interface RegistrationField {
  name: string;
  /**
   * Looked at for the server's fields only: one without it is dropped just like one that has
   * false.
   */
  enabled?: boolean;
  readonly?: boolean;
  /**
   * Lower comes first. A missing order or 0 counts as 9999 and goes to the end.
   */
  order?: number;
  type?: string;
  defaultValue?: string | boolean;
  autoCapitalize?: string;
  forcedEditable?: boolean;
  keyboardType?: string;
}

export const POLICY_FIELD_NAME = 'policyAgree';
/**
 * Added after the server's enabled fields, so the form asks for consent even when the server's
 * list doesn't mention it.
 */
export const POLICY_FIELD: RegistrationField = {
  name: POLICY_FIELD_NAME,
  enabled: true,
  readonly: false,
};

/**
 * Used when the server sends no list or an empty one. A list whose fields are all disabled doesn't
 * lead here; it leaves the policy field alone. With the orders below, these come out as 1, 2, 4, 5
 * and then the policy.
 */
export const DEFAULT_FIELDS: RegistrationField[] = [
  ...['firstName', 'lastName', 'email', 'password'].map((name) => ({
    name,
    enabled: true,
    readonly: false,
  })),
  POLICY_FIELD,
];

/**
 * The key is the field's name, hence the type leaves `name` out.
 */
type FieldsConfig = Record<string, Omit<RegistrationField, 'name'>>;

const asciiOnIos = Platform.OS === 'ios' ? 'ascii-capable' : 'default';

/** How each known registration field is shown. */
export function FIELDS_CONFIG(isFernwise: boolean): FieldsConfig {
  const { text, password, bool } = POSSIBLE_TYPES;
  const name = {
    type: text,
    defaultValue: '',
    autoCapitalize: 'words',
    forcedEditable: true,
    keyboardType: isFernwise ? asciiOnIos : 'default',
  };
  // The switches have no order, so they follow the numbered fields and keep their incoming
  // sequence, as the sort is stable. Enabled server fields email, allowMarketingComms and
  // firstName become firstName (1), email (4), allowMarketingComms and policyAgree.
  return {
    firstName: { order: 1, ...name },
    lastName: { order: 2, ...name },
    employeeId: { order: 3, type: text, defaultValue: '' },
    email: { order: 4, type: text, defaultValue: '', keyboardType: 'email-address' },
    password: { order: 5, type: password, defaultValue: '' },
    allowMarketingComms: { type: bool, defaultValue: isFernwise },
    allowPartnerMarketingComms: { type: bool, defaultValue: isFernwise },
    policyAgree: { type: bool, defaultValue: false },
  };
}

/** Per edition, what differs from the configuration above. */
export const BUILD_EXTENSION_FIELDS: Record<string, FieldsConfig | undefined> = {
  myfernwise: {
    firstName: { keyboardType: asciiOnIos },
    lastName: { keyboardType: asciiOnIos },
    allowMarketingComms: { defaultValue: true },
    allowPartnerMarketingComms: { defaultValue: true },
  },
};

export const APPLE_SIGN_IN_TYPES = {
  signIn: 'signIn',
  continue: 'continue',
  signUp: 'signUp',
} as const;
export const CORPORATE_LINK_CONTEXT = 'CorporateAccountLinkFlow';
/** The server refuses a member for their age. */
export const MYTRELWICK_AGE_ERROR = 'invalid_date_value';
export const USER_PROGRAM_NAME = 'userProgramName';
export const HAS_SSO_URL = 'has_sso_url';
export const SMART_MODE_PROPERTY = 'SMART_MODE';
export const QUARN_SSO_TYPE = 'qmzk';
export const PRIVACY_POLICY = 'privacyPolicy';
export const TERMS_OF_SERVICE = 'termsOfService';
export const HRIS_INTAKE_NO_EMAIL = 'no_email';
export const HRIS_ID_STATUS = { exists: 'exists', doesnot_exist: 'doesnot_exist' } as const;
/**
 * Helper.ts compares a subdomain with these three exactly, so case matters, and a further one
 * counts only once it is in the list there, too.
 */
export const VOSK_SUBDOMAIN = 'vosk';
export const VOSK_SUBDOMAIN_DEMO = 'voskdemo';
export const VOSK_SUBDOMAIN_BETA = 'voskbeta';

export const LOCATION_LABELS = {
  country: 'countries_label',
  city: 'cities_label',
  department: 'departments_label',
  location: 'locations_label',
  region: 'regions_label',
} as const;

// The client's virtual-care pages.
const { environment, quarnCareUrl, quarnTestCareUrl } = settings;
// Sign-up and password have one page each, except where the outside world is played.
const care = environment === 'local' ? quarnTestCareUrl : quarnCareUrl;
/**
 * The path is appended as it stands, so both base addresses in the settings must end with a slash.
 */
export const QUARN_TESKAL_URL = `${care}sign-up`;
/**
 * Unlike sign-up and password, the sign-in pages don't follow the environment: each base has its
 * own constant, and the caller picks.
 */
export const QUARN_LOGIN_URL_MOBILE = `${quarnCareUrl}sign-in?mobile=1`;
export const QUARN_TEST_LOGIN_URL_MOBILE = `${quarnTestCareUrl}sign-in?mobile=1`;
export const QUARN_LOGIN_URL_WEB = `${quarnCareUrl}sign-in`;
export const QUARN_TEST_LOGIN_URL_WEB = `${quarnTestCareUrl}sign-in`;
/**
 * Encoding turns the colon and slashes of the base into escapes, so it travels as one query value.
 */
export const QUARN_CHANGE_PASSWORD_URL = `${care}forgot-password?origin=${encodeURIComponent(care)}`;
