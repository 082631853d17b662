import { BUILD, BUILDS } from '@/core/editions';
import { findEnvironment, type SystemEnvironment } from '@/core/environments';
import { readWebAddress } from '@/core/links/address';
import type { PlainAction, AppDispatch, AppThunk } from '@/core/state';
import { global } from '@/core/sessionRecord';
import { Storage } from '@/core/storage';
import { t } from '@/i18n';
import { hmacSha256 } from '@/platform/digests';
import { Platform } from '@/platform/os';
import { settings } from '@/platform/settings';
import type { RequestError } from '@/core/requests';

import * as types from '../actionTypes';
import { asHostLabel } from '../helper';
import * as service from '../service';
import type { LoginInfo } from '../types';

/** The Fernwise edition has one region; the others ask which one a member or a programme lives in. */
export const hasDirectory = BUILD !== BUILDS.myfernwise;

/** The key under which the directory files a member: a keyed hash, so that it never learns addresses. */
export const userKey = (email = ''): string =>
  hmacSha256(email.replace('+', '%2B').trim().toLowerCase(), settings.directoryHashKey);

export const programKey = (programName = ''): string => programName.toLowerCase().trim();

const LOOPBACK = /^(.+\.)?localhost$|^127(\.\d+){3}$|^\[::1\]$/;
/** Paths are put behind it as text, and who asks for the platform's address compares its beginning. */
const PLAIN = /^https?:\/\/[^/\\?#@]+\//;

function isSafeAddress(address: unknown, isLocal: boolean): address is string {
  if (typeof address !== 'string' || !PLAIN.test(address)) return false;
  const { protocol, hostname = '' } = readWebAddress(address.replace('{subdomain}', 'login')) ?? {};
  return protocol === 'https:' || (protocol === 'http:' && (isLocal || LOOPBACK.test(hostname)));
}

/** Passwords and tokens go to these addresses, so they count only when they are safe and complete. */
export function isSystemEnvironment(value: unknown): value is SystemEnvironment {
  const { environment, TAVLIN_LOGIN_URL, TAVLIN_BASE_URL } = (value ?? {}) as SystemEnvironment;
  const isLocal = environment === 'local' && Boolean(findEnvironment('local'));
  return (
    isSafeAddress(TAVLIN_LOGIN_URL, isLocal) &&
    isSafeAddress(TAVLIN_BASE_URL, isLocal) &&
    TAVLIN_BASE_URL.includes('{subdomain}')
  );
}

let lastLookup = 0;

/**
 * Points the app at the regional platform of a member or a programme. Answers the failure, or nothing
 * when the environment is set.
 */
export async function queryDirectoryInternal(
  dispatch: AppDispatch,
  kind: 'user' | 'program',
  key: string,
): Promise<RequestError | undefined> {
  const { environment } = global.systemEnvironment;
  const own = (lastLookup += 1);
  // Callers act on the failure, which the state doesn't keep.
  dispatch({ type: types.QUERY_GLOBAL_DIRECTORY.REQUEST });
  try {
    const { data } = await service.queryDirectory(kind, environment, key);
    const found = { environment, ...(data as object) };
    if (!isSystemEnvironment(found)) throw { message: '' };
    dispatch({ type: types.QUERY_GLOBAL_DIRECTORY.SUCCESS });
    // Of look-ups that overlap, the newest decides.
    if (own === lastLookup) {
      global.systemEnvironment = found;
      void dispatch(saveEnvironmentEndpoints(found));
    }
    return undefined;
  } catch (failure) {
    dispatch({ type: types.QUERY_GLOBAL_DIRECTORY.ERROR });
    return failure as RequestError;
  }
}

export const saveEnvironmentEndpoints =
  (environment: SystemEnvironment): AppThunk<Promise<void>> =>
  async () =>
    Storage.setItem('environmentEndpoints', environment).catch(() => {});

export const saveSystemEnvironment =
  (name: string): AppThunk<Promise<void>> =>
  async () => {
    await Storage.setItem('systemEnvironment', name).catch(() => {});
    await Storage.removeItem('environmentEndpoints').catch(() => {});
  };

export function loginError(error: unknown, showToast = false): PlainAction {
  const code = (error as RequestError | undefined)?.response?.data?.errorCode;
  const msg = code === 'account_not_found' ? t('signIn.accountMayNotExist') : undefined;
  return {
    type: types.LOGIN.ERROR,
    payload: {
      error,
      isErrorStore: true,
      toast: showToast ? { title: t('signin'), msg } : undefined,
    },
  };
}

/** Keeps a login for the next start. A key chain that refuses costs the member a sign-in then. */
export async function saveLogin(record: LoginInfo): Promise<void> {
  try {
    await Storage.setGenericSecureItem('loginUser', { login_info: record });
    // Only now, or the next start could take up a login that an earlier member left.
    await Storage.setItem('rememberMe', true);
  } catch (error) {
    console.log('The login was not kept:', (error as Error).message);
  }
}

/** Writes token, subdomain and programme name into the session record. */
export const _setGlobalsOnLoginLogout =
  (record: LoginInfo): AppThunk =>
  (_dispatch, _getState, { rewards }) => {
    global.token = record.token ?? '';
    // The token goes to this host.
    global.systemSubdomain = asHostLabel(record.subdomain || record.programName);
    global.programName = record.fullProgramName || record.programName || '';
    if (Platform.OS === 'ios') void rewards.appleWatchHelper.sendAuthTokenAndSubdomainToWatch();
  };
