import axios, {
  AxiosError,
  isAxiosError,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';

import { Alert } from './alert';
import { reportError } from './reportError';
import type { RequestError } from './requests';
import { getBaseUrl, getLoginUrl, global } from './sessionRecord';
import { getTimezoneHeader } from './timezone';
import { getFullAppVersion } from './version';
import { i18n, t } from '@/i18n';
import { Platform } from '@/platform/os';
import { canSetUserAgent } from '@/platform/userAgent';

const DEFAULT_TIMEOUT = 45000;
/** For what a sign-out tells the platform: the member is not kept waiting for it. */
export const SIGN_OUT_TIMEOUT = 5000;
const SIGNED_OUT_ALERT_DELAY = 3000;

/** Paths on a programme's host that are sent without a session. */
const OPEN_PATHS = ['/auth/', '/password/reset', 'users/settings/email_unsubscription'];

function addCommonHeaders(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  config.headers.set('Accept-Language', i18n.acceptLanguage());
  if (canSetUserAgent) {
    config.headers.set('User-Agent', `Tavlin/${getFullAppVersion()} (${Platform.OS})`);
  }
  for (const [name, value] of Object.entries(getTimezoneHeader())) config.headers.set(name, value);
  return config;
}

const SCHEME = 'tavlin-token ';

/** The token of the session that a request was sent in; "" for requests that carry none. */
function tokenOf(config?: InternalAxiosRequestConfig): string {
  const header = String(config?.headers.get('Authorization') ?? '');
  return header.startsWith(SCHEME) ? header.slice(SCHEME.length) : '';
}

/** Whether the session of a token is over: since then the member has signed out, or in again. */
export const hasEnded = (token: string): boolean => token !== '' && token !== global.token;

const isApi = (url = '') => url.startsWith(getBaseUrl('')) || url.startsWith(getBaseUrl('', true));

/** Decides by a request's address who gets the token and the common headers. */
function prepareRequest(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  const url = config.url ?? '';
  if (url.startsWith(getLoginUrl(''))) return addCommonHeaders(config);
  if (!isApi(url)) return config;
  if (global.token) {
    if (!config.headers.has('Authorization')) {
      config.headers.set('Authorization', SCHEME + global.token);
    }
  } else if (!OPEN_PATHS.some((path) => url.includes(path))) {
    throw { message: `No token for: ${url}` };
  }
  return addCommonHeaders(config);
}

const isObject = (data: unknown): data is object => typeof data === 'object' && data !== null;

/**
 * A failure as the app keeps it. The client's own record also holds the request, password and token
 * included, which must reach neither the state nor a log.
 */
function toRequestError(error: unknown): RequestError {
  if (error instanceof Error && !isAxiosError(error)) {
    reportError(error);
    return { message: '' };
  }
  const { message, code } = error as AxiosError;
  const response = isAxiosError(error) ? error.response : undefined;
  // "Network Error" is English and says little: without a message the app has its own words.
  if (!response) return { message: code === AxiosError.ERR_NETWORK ? '' : message };
  // A proxy's page of HTML says nothing that a member could read.
  const data = isObject(response.data) ? response.data : null;
  return { message, response: { status: response.status, data } };
}

const PAGE = /^\s*<(!doctype|html)/i;

/** A network's sign-in page answers in the platform's place, and with success. */
function refusePage(response: AxiosResponse): AxiosResponse {
  const { url, responseType } = response.config;
  const isPage = typeof response.data === 'string' && PAGE.test(response.data);
  const isPlatform = url?.startsWith(getLoginUrl('')) || isApi(url);
  // Without a message the toast has the app's own words. Who asks for text expects a page.
  if (isPage && isPlatform && responseType !== 'text') throw { message: '' };
  return response;
}

/** An answer without the empty places in its lists, which no reader expects. */
function withoutHoles(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((one) => one !== null).map(withoutHoles);
  if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) record[name] = withoutHoles(record[name]);
  }
  return value;
}

function closeGaps(response: AxiosResponse): AxiosResponse {
  response.data = withoutHoles(response.data);
  return response;
}

/** The failure of whatever was asked for in a session that is over. */
export const LATE: RequestError = { message: 'The session has ended', isLate: true };

/** One member's data must not reach the state of the next. */
function refuseLate(response: AxiosResponse): AxiosResponse {
  if (hasEnded(tokenOf(response.config))) throw LATE;
  return response;
}

function takeFailure(error: unknown): Promise<never> {
  const token = tokenOf(isAxiosError(error) ? error.config : undefined);
  const failure = error === LATE || hasEnded(token) ? LATE : toRequestError(error);
  // Only who was sent the session's token can say that it has expired.
  if (token && failure.response?.status === 401) endSession();
  return Promise.reject(failure);
}

/** The client of every request to the platform. */
export const http = axios.create({ timeout: DEFAULT_TIMEOUT });
http.interceptors.request.use(prepareRequest);
http.interceptors.response.use(refusePage);
http.interceptors.response.use(refuseLate);
http.interceptors.response.use(closeGaps);
http.interceptors.response.use(undefined, takeFailure);

const getOf = async <T>(
  isOfKind: (data: unknown) => boolean,
  url: string,
  config?: AxiosRequestConfig,
) => {
  const answer = await http.get<T>(url, config);
  // Without a message the toast has the app's own words.
  if (!isOfKind(answer.data)) throw { message: '' };
  return answer;
};

/** Asks for what is stored as it comes: an answer that is no list is a failure. */
export const getList = <T>(url: string, config?: AxiosRequestConfig) =>
  getOf<T[]>(Array.isArray, url, config);

/** The same for a record. The platform may send one without fields as an empty list. */
export const getRecord = <T>(url: string, config?: AxiosRequestConfig) =>
  getOf<T>(isObject, url, config);

/** A client of its own for requests that need neither token nor guard. */
export const createPlainClient = () => {
  const client = axios.create({ timeout: DEFAULT_TIMEOUT });
  client.interceptors.response.use(undefined, (error) => Promise.reject(toRequestError(error)));
  return client;
};

let guard: { onSignedOut: () => void; getStatus: () => string } | null = null;

/** Whether the running session is guarded; its first 401 answer and its sign-out take the guard away. */
export const hasGuard = (): boolean => guard !== null;

/** Removes the 401 guard, if one is installed. */
export function eject(): void {
  guard = null;
}

/** Has the session end once, on the first answer that says its token has expired. */
export function setIntercept401Unauthorized(
  onSignedOut: () => void,
  getStatus: () => string,
): void {
  guard = { onSignedOut, getStatus };
}

function endSession(): void {
  // Requests that ran side by side fail side by side; the first failure has taken the guard away.
  if (!guard) return;
  const { onSignedOut, getStatus } = guard;
  eject();
  if (getStatus() && Alert.alert) askToSignInAgain(onSignedOut);
  else onSignedOut();
}

function askToSignInAgain(onSignedOut: () => void): void {
  const { token } = global;
  setTimeout(() => {
    // The member may have signed out meanwhile, or in again.
    if (hasEnded(token)) return;
    const onPress = () => {
      if (!hasEnded(token)) onSignedOut();
    };
    const buttons = [{ text: 'OK', onPress }];
    Alert.alert?.('', t('error_401_signed_out_message'), buttons, { cancelable: false });
  }, SIGNED_OUT_ALERT_DELAY);
}
