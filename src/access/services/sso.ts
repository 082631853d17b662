import { RETURN_SCHEME } from '@/core/editions';
import { getSsoUrlParams, type SsoResult } from '@/core/links';
import { TOAST_TYPES } from '@/core/requests';
import { global } from '@/core/sessionRecord';
import { tracker } from '@/core/tracker';
import { openUrl } from '@/core/utils/links';
import { t } from '@/i18n';
import { asHostLabel, constants, type Company, type LoginInfo, type SsoDetails } from '@/session';

import type { BoundActions } from './boundActions';
import { rememberStart } from './starts';
import { createTimeUuid } from './timeUuid';

const { EXTERNAL_SERVICES, QUARN_SSO_TYPE, SAML_SSO_STATUSES, SSO_CONTEXT } = constants;

/** The query of a callback: texts by name. */
export type SsoCallbackParams = ReturnType<typeof getSsoUrlParams>;

/** What a callback can set off, and the end of a wizard. */
type CallbackActions = Pick<
  BoundActions,
  | 'addToast'
  | 'updateUserSSOInfo'
  | 'checkGUIDStatus'
  | 'setSSOError'
  | 'isAccountLinked'
  | 'ssoLinkUserSuccess'
  | 'linkExternalAccountError'
  | 'ssoLinkUser'
  | 'login'
  | 'createAccount'
>;
type SignInActions = Pick<BoundActions, 'login' | 'loginFromSSORegistration'>;

const SOCIAL: (string | undefined)[] = [
  EXTERNAL_SERVICES.google,
  EXTERNAL_SERVICES.facebook,
  EXTERNAL_SERVICES.apple,
];
/** Whether a service signs in on the phone itself, outside any browser. */
export const isSocial = (service?: string): boolean => SOCIAL.includes(service);

/** Tells the outside page on which scheme to come back. */
const ORIGIN = `&origin=${encodeURIComponent(RETURN_SCHEME)}`;

const getServiceHost = () =>
  global.systemEnvironment.TAVLIN_BASE_URL.replace('{subdomain}', 'externalservice').replace(
    '/v1/',
    '',
  );

/** Opens a partner's own sign-on, after its sign-out where it has one. */
function triggerSSO(
  { target, logout }: { target: string; logout?: string },
  context?: string,
): void {
  rememberStart({ kind: 'partner', context });
  const address = `${getServiceHost()}${target}${context ? `&context=${context}` : ''}&isMobileApp=1`;
  openUrl(logout ? logout + encodeURIComponent(address) + ORIGIN : address, true);
}

/** Opens an employer's SAML sign-on, whose address ends inside a query value. */
function triggerSamlSSOFromNewLoginFlow(ssoLoginURL: string): void {
  const guid = createTimeUuid();
  const context = EXTERNAL_SERVICES.saml;
  rememberStart({ kind: 'saml', context, guid });
  const parameters = `?ssoGuid=${guid}&mobile=true&context=${context}`;
  openUrl(ssoLoginURL + encodeURIComponent(parameters) + ORIGIN, true);
}

/** The same for the company at hand, on the host of the programme that the member has named. */
function triggerSamlSSO({ ssoLoginUrl = '', enteredProgramName, subdomain = '' }: Company): void {
  const host = asHostLabel(enteredProgramName) || subdomain;
  triggerSamlSSOFromNewLoginFlow(ssoLoginUrl.replaceAll('login', () => host));
}

function openQuarnLoginUrl(): void {
  const isLive = (global.systemEnvironment.environment || 'live') === 'live';
  rememberStart({ kind: 'quarn' });
  openUrl(isLive ? constants.QUARN_LOGIN_URL_MOBILE : constants.QUARN_TEST_LOGIN_URL_MOBILE);
}

function openQuarnHealthSignUpUrl(): void {
  rememberStart({ kind: 'quarn' });
  openUrl(constants.QUARN_TESKAL_URL);
}

function samlSSOHandler(callback: SsoCallbackParams, session: CallbackActions): SsoResult {
  const { ssotype, status, context, guid = '' } = callback;
  const result = { ssotype, status, context, guid };
  if (status === SAML_SSO_STATUSES.authentication_failed) {
    session.addToast(TOAST_TYPES.DANGER, undefined, t('registration.generalError'));
  } else {
    session.updateUserSSOInfo(result);
    void session.checkGUIDStatus(guid);
  }
  return result;
}

interface KnownUser {
  userId?: number;
  email?: string;
}

/** Links the outside account to the member, unless it is somebody's already. */
async function linkAccount(
  details: SsoCallbackParams,
  session: CallbackActions,
  user?: KnownUser,
): Promise<string> {
  const { ssotype = '', token, user_id: ownerId, email } = details;
  const refuse = (message: string) => {
    const data = { accountLinkType: ssotype, message };
    session.linkExternalAccountError({ response: { data } });
    return SSO_CONTEXT.accountLinkFailure;
  };
  if (ownerId && user?.userId === parseInt(ownerId, 10)) {
    // The callback only claims it.
    if (!(await session.isAccountLinked(ssotype))) return refuse('');
    const updatedUserInfo = email === user.email ? [] : ['email'];
    void session.ssoLinkUserSuccess({ updatedUserInfo }, ssotype);
  } else if (!token || ownerId) {
    return refuse(t('auth.linkAccount.alreadyLinkedToUser'));
  } else {
    void session.ssoLinkUser({ ssotype, token });
  }
  return SSO_CONTEXT.accountLink;
}

/** The virtual care registers its members itself, so that only their place of work is left to ask. */
const createQuarnAccount = (details: SsoCallbackParams, session: CallbackActions) => {
  const { firstName = '', lastName = '', email = '', company_id = '', user_agent } = details;
  const { ssotype = '', token = '' } = details;
  const account = { firstName, lastName, email, company_id, ssotype, token, validateOnly: false };
  return session.createAccount(user_agent ? { ...account, user_agent } : account, true);
};

async function partnerOauthSSOHandler(
  callback: SsoCallbackParams,
  session: CallbackActions,
  user?: KnownUser,
): Promise<SsoResult | undefined> {
  const { errorCode, context, ssotype } = callback;
  if (errorCode) {
    // Whoever writes the link could write any message; only the table's texts are shown.
    const key = new Map(Object.entries(constants.SSO_ERROR_CODES)).get(errorCode);
    session.setSSOError({ errorCode, message: key && t(key) });
    return undefined;
  }
  const details = { ...callback, oauth: { id: callback.id } };
  if (context === SSO_CONTEXT.accountLink) {
    return { ...details, context: await linkAccount(callback, session, user) };
  }
  if (context !== SSO_CONTEXT.signUp && context !== SSO_CONTEXT.signIn) {
    session.updateUserSSOInfo(details);
    return details;
  }
  if (ssotype === QUARN_SSO_TYPE) tracker.logEvent('Login_Successful_KVR');
  if (callback.user_id) {
    const credentials = { ...details, rememberMe: true };
    // No screen watches this sign-in, so a refusal is told in a toast.
    void session.login(credentials, true);
    return { ...credentials, context: SSO_CONTEXT.signIn };
  }
  session.updateUserSSOInfo(details);
  if (ssotype === QUARN_SSO_TYPE) await createQuarnAccount(callback, session);
  return { ...details, context: SSO_CONTEXT.signUp };
}

/** Reads a sign-on's callback and does what it asks for; nothing comes back of a failed one. */
async function checkSSOResult(
  query: string,
  session: CallbackActions,
  user?: KnownUser,
): Promise<SsoResult | undefined> {
  const callback = getSsoUrlParams(query);
  return callback.ssotype === EXTERNAL_SERVICES.saml
    ? samlSSOHandler(callback, session)
    : partnerOauthSSOHandler(callback, session, user);
}

/** Signs in with what a sign-on service has told, at the end of a wizard. */
function autoLogin(
  details: SsoDetails,
  session: SignInActions,
  company: Company = {},
  isSignIn = false,
): void {
  const { ssotype } = details;
  if (isSignIn && isSocial(ssotype)) {
    void session.login(details, true);
  } else if (ssotype === EXTERNAL_SERVICES.saml) {
    const { partnerId, companyId } = company;
    const { token, systemSubdomain: subdomain, programName } = global;
    void session.loginFromSSORegistration({
      ssotype,
      partnerId,
      companyId,
      token,
      subdomain,
      programName,
    });
  } else if (ssotype) {
    void session.loginFromSSORegistration(details as SsoDetails & LoginInfo);
  }
}

/** Sign-ons that happen in a browser outside the app, and what they bring back. */
export const sso = {
  triggerSSO,
  triggerSamlSSO,
  triggerSamlSSOFromNewLoginFlow,
  openQuarnLoginUrl,
  openQuarnHealthSignUpUrl,
  getSsoUrlParams,
  checkSSOResult,
  samlSSOHandler,
  autoLogin,
};
