import { actions as session, selectors, type Brand } from '@/session';
import { actions as settings, type PrivacyNotice } from '@/settings';
import { i18n, loadTexts } from '@/i18n';
import { DeviceInfo } from '@/platform/device';
import { migrateOldDatabase } from '@/platform/oldDatabase';

import { actions as core } from '@/core';
import { findEnvironment, type SystemEnvironment } from '@/core/environments';
import { whenInUse } from '@/core/later';
import { attempt } from '@/core/reportError';
import { global, type SavedLogin } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { Storage } from '@/core/storage';
import { tracker } from '@/core/tracker';

const KEYS = [
  'lastExecVersion',
  'seenNotificationPermissions',
  'loginUser',
  'lastCrash',
  'systemEnvironment',
  'rememberMe',
  'mobile2MigrationCheck',
  'isHiddenPrivacyInformationText',
  'isHiddenPrivacyInformation',
  'lastRatingRequestDate',
  'environmentEndpoints',
  'userSelectedLanguage',
] as const;

type Stored = Partial<Record<(typeof KEYS)[number], unknown>>;

const CRASH_WINDOW = 30000;

const logDecision = (method: string) => tracker.logEvent('login', { method });

/** The saved login of the key chain; a text that makes no sense counts as none. Fails when the key chain does. */
async function readSavedLogin(): Promise<SavedLogin | null> {
  const read = () => Storage.getGenericSecureItem('loginUser');
  // iOS may start the app behind the lock, where the key chain is closed.
  const item = await read().catch(() => whenInUse().then(read));
  const record = parseOlder(item?.password) as SavedLogin | null | undefined;
  return typeof record?.login_info === 'object' ? record : null;
}

/**
 * The start-up routine: brings back what the app keeps outside its store, resets the state after a
 * crash or an update, and hands the saved login to the session. It ends when a session runs or nobody is
 * signed in, and fails when neither came about.
 */
export const initialize = (): AppThunk<Promise<void>> => async (dispatch) => {
  const saved = await readSavedLogin().catch(() => undefined);
  const entries = await Storage.multiGet([...KEYS]).catch(() => undefined);
  const stored = Object.fromEntries((entries ?? []).filter(([, value]) => value)) as Stored;
  await loadTexts(String(stored.userSelectedLanguage ?? i18n.locale));
  // A saved login draws the member's screens, so nothing may be waited for between it and its token.
  global.savedLoginUser = saved ?? null;
  const version = DeviceInfo.readableVersion;

  void Storage.setItem('lastExecVersion', { lastExecVersion: version }).catch(() => {});
  void Storage.setItem('mobile2MigrationCheck', true).catch(() => {});
  // An earlier version left texts there that a member had not sent.
  void Storage.removeItem('state/unfinished').catch(() => {});

  if (stored.loginUser) {
    global.savedLoginUser = stored.loginUser as SavedLogin;
    void Storage.setGenericSecureItem('loginUser', stored.loginUser as object)
      .then(() => Storage.removeItem('loginUser'))
      .catch(() => {});
  }
  if (stored.rememberMe) global.savedRememberMe = stored.rememberMe;
  if (stored.seenNotificationPermissions) {
    global.seenNotificationPermissions = stored.seenNotificationPermissions;
  }

  // The first dispatch draws the first screen.
  dispatch(resetWhenNeeded(stored, version));
  restoreEnvironment(stored);
  void attempt(() => dispatch(restoreChoices(stored)));
  await dispatch(decideLogin(stored, saved !== undefined && entries !== undefined));
};

const resetWhenNeeded =
  ({ lastCrash, lastExecVersion }: Stored, version: string): AppThunk =>
  (dispatch) => {
    const crash = lastCrash as { readableVersion?: string; date?: string } | undefined;
    if (
      crash?.readableVersion === version &&
      Date.now() - Date.parse(crash.date ?? '') < CRASH_WINDOW
    ) {
      logDecision('resetCrash');
      dispatch(session.internalStateReset());
    }
    const last = lastExecVersion as { lastExecVersion?: string } | undefined;
    if (last?.lastExecVersion !== version) {
      logDecision('resetNewVersion');
      dispatch(session.internalStateReset());
    }
  };

function restoreEnvironment({ systemEnvironment, environmentEndpoints }: Stored): void {
  const named = findEnvironment(String(systemEnvironment ?? ''));
  if (named) global.systemEnvironment = named;
  if (session.isSystemEnvironment(environmentEndpoints)) {
    global.systemEnvironment = environmentEndpoints as SystemEnvironment;
  }
}

/** A stored list of hidden notices; what can't be read as one counts as none. */
const asNotices = (value: unknown): PrivacyNotice[] | undefined =>
  Array.isArray(value) ? value.filter((one: PrivacyNotice | null) => one?.slug) : undefined;

function parseOlder(value: unknown): unknown {
  try {
    return typeof value === 'string' ? JSON.parse(value) : value;
  } catch {
    return undefined;
  }
}

const restoreChoices =
  (stored: Stored): AppThunk =>
  (dispatch) => {
    const older = asNotices(parseOlder(stored.isHiddenPrivacyInformationText));
    if (older) {
      global.isHiddenPrivacyInformationText = older;
      void Storage.setItem('isHiddenPrivacyInformation', older).catch(() => {});
      void Storage.removeItem('isHiddenPrivacyInformationText').catch(() => {});
      dispatch(settings.updatePrivacyInformationText(older));
    }
    const notices = asNotices(stored.isHiddenPrivacyInformation);
    if (notices) {
      global.isHiddenPrivacyInformationText = notices;
      dispatch(settings.updatePrivacyInformationText(notices));
    }
    if (stored.lastRatingRequestDate) {
      global.lastRatingRequestDate = String(stored.lastRatingRequestDate);
      dispatch(core.updateLastRatingRequestDate(global.lastRatingRequestDate));
    }
    const language = stored.userSelectedLanguage;
    if (typeof language === 'string' && language.includes('-')) {
      global.userSelectedLanguage = language;
      // As the member's record writes it: any other form would count as a change and load the feed anew.
      dispatch(core.changeLanguage(language.replace('-', '_')));
    }
  };

const decideLogin =
  (stored: Stored, isReadable: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const info = global.savedLoginUser?.login_info;
    if (info?.registration === '' && global.savedRememberMe) {
      const brand = selectors.getCompanyBrand(getState()) as Brand | undefined;
      dispatch(session.updateWhiteLabelConfiguration(brand));
      logDecision('relogin');
      await dispatch(session.relogin(info));
      return;
    }
    global.savedLoginUser = null;
    global.savedRememberMe = true;
    logDecision('noSavedUser');
    // What the phone keeps back now may be there at the next start.
    if (isReadable) await dispatch(session.logoutInternal());
    else dispatch(session.logoutAndResetState());
    if (!stored.mobile2MigrationCheck) await attempt(() => dispatch(migrateOldToken()));
  };

const OLD_DATABASE = 'tavlin.db';
const MARKER = 'mobile3-migration';

/** Takes over, once, the token that the previous generation of the app left on the phone. */
const migrateOldToken = (): AppThunk<Promise<void>> => async (dispatch) => {
  let found: { token: string; expiry: Date } | undefined;
  try {
    await migrateOldDatabase(OLD_DATABASE, (rows) => {
      const valueOf = (key: string) => rows.find((row) => row.key === key)?.value;
      if (valueOf(MARKER) !== undefined) return [];
      const token = valueOf('auth-token');
      const expiry = valueOf('token-expiration-date');
      if (token && expiry) {
        found = {
          token: JSON.parse(token) as string,
          expiry: new Date(JSON.parse(expiry) as string),
        };
      }
      return [{ key: MARKER, value: 'true' }];
    });
  } catch (error) {
    console.log('Open Mobile 2.0 database error: ', (error as Error).message);
    return;
  }
  if (!found) return;
  if (found.expiry.getTime() > Date.now()) {
    logDecision('mobile3Migration');
    await dispatch(session.restoreLoginWithToken(found.token, found.expiry));
  } else {
    tracker.logEvent('login', { event: 'mobile3MigrationFail' });
  }
};
