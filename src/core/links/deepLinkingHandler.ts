/*
 * Takes a link that came from outside, traces it, and finds its owner. A link on the edition's own
 * scheme that the link table knows opens its screen at once. Other links are split into host, path
 * and query; one that has neither path nor query, or that repeats the link before it, is dropped.
 * `hand` then picks the first branch whose host or path marker fits, and `reopen` tries what is
 * left by its path. The last link and its time are module state, so callers share one repeat
 * window.
 */
import { inAppBrowser } from '@/platform/inAppBrowser';
import { systemLinks } from '@/platform/links';
import { Platform } from '@/platform/os';
import { settings } from '@/platform/settings';

import { DEEP_URLS, NAVIGATOR_EVENT_TYPES } from '../constants';
import { logMessage } from '../service';
import type { CurrentUser } from '../types';
import { APP_PREFIX, BUILD, BUILDS } from '../editions';
import { appEvents } from '../eventBus';
import type { AppNavigation } from '../navigationRef';
import { tracker } from '../tracker';
import { openUrl } from '../utils/links';

import { getTraceForm, isOwnAddress, splitLink, type LinkParts } from './address';
import { findScreen } from './linking';
import { findLinkedScreen, openScreen } from './screenLinks';
import type { LinkActions, SsoResult } from './types';

/** Phones deliver some links twice: as the one that launched the app, and as an event. */
const REPEAT_WINDOW = 10000;
let lastLink: string | undefined;
let lastSeen = 0;

/**
 * Compares before it stores, since the other order would make each link a repeat of itself. The
 * time is renewed for repeats too, so a link that arrives at 0, 6 and 12 seconds counts once. Only
 * the latest link is remembered: A, B, A in quick succession counts three times.
 */
function isRepeat(link: string): boolean {
  const now = Date.now();
  const isSeen = link === lastLink && now - lastSeen < REPEAT_WINDOW;
  lastLink = link;
  lastSeen = now;
  return isSeen;
}

function trace(link: string, currentUser?: CurrentUser): void {
  const entry = { linkurl: getTraceForm(link), userId: currentUser?.userId ?? 0 };
  tracker.logEvent('resetStackToProperRoute', entry);
  // A log entry that can't be sent must not stop the link from opening.
  logMessage(JSON.stringify(entry)).catch(() => {});
}

/** Only iOS leaves it to the app to close the browser view that a link comes back from. */
const closeBrowser = () => Platform.OS === 'ios' && inAppBrowser.close();

/**
 * Expects the marker to be in the path, which the callers check with `has` first. What follows
 * "confirm_user" in "auth/confirm_user/123/abc" comes out as "123/abc".
 */
const after = (path: string, marker: string) =>
  path.slice(path.indexOf(marker) + marker.length).replace(/^\//, '');

const emit = (link: string | undefined, payload: unknown) =>
  appEvents.emit(NAVIGATOR_EVENT_TYPES.InAppDeepLink, { link, payload });

function getSsoLink({ context, registration_step: step }: SsoResult): string | undefined {
  const isLocationMissing = context === 'signInSSO' && step === 'location';
  return BUILD === BUILDS.quarn && isLocationMissing ? 'signUpSSO' : context;
}

/** Sends a link that is nobody else's through the link table, which knows it by its path alone. */
async function reopen(link: string, path: string): Promise<void> {
  console.log(
    `Deep link ${getTraceForm(link)} not handled by resetStackToProperRoute. Attempting to use deep links`,
  );
  if (!APP_PREFIX) {
    // An edition without a scheme has nothing to reopen the link on.
    const linked = findScreen(path);
    if (linked) openScreen(linked);
    return;
  }
  // The query is left behind here: "challenges/view/12?from=mail" is reopened as
  // "challenges/view/12" on the app's scheme.
  const appLink = APP_PREFIX + path;
  if (!(await systemLinks.canOpen(appLink).catch(() => false))) return;
  console.log(`resetStackToProperRoute opening deep link ${appLink}`);
  await systemLinks.open(appLink).catch(() => {});
}

const isMakersSite = (host: string) => host.replace(/^www\./, '') === settings.webHost;

/**
 * The order of the branches counts, as the first match wins. A marker on a foreign address ends in
 * its branch where `isOwnAddress` is asked, and does not fall through to `reopen`.
 */
async function hand(
  link: string,
  parts: LinkParts,
  actions: LinkActions,
  isConnecting: boolean,
  currentUser?: CurrentUser,
): Promise<void> {
  const { host, path, query } = parts;
  const has = (...markers: string[]) => markers.some((marker) => path.includes(marker));

  if (host === 'deviceadd') {
    closeBrowser();
    if (query.includes('message=safely_joined_user_external_service')) {
      actions.connectDevice();
    } else {
      console.log(`Error adding device ${getTraceForm(link)}`);
      if (isConnecting) actions.finishConnecting(false);
    }
  } else if (host === settings.mobileWebHost) {
    closeBrowser();
  } else if (isMakersSite(host)) {
    openUrl(link);
  } else if (has(DEEP_URLS.password_reset, DEEP_URLS.oauth, DEEP_URLS.unsubscribeEmails)) {
    if (isOwnAddress(parts)) openUrl(link);
  } else if (has(DEEP_URLS.confirm_user)) {
    if (!isOwnAddress(parts)) return;
    // "123/a/b" gives the user "123" and the proof "a/b", as only the first slash divides. Without
    // a slash `cut` is -1, so the user is empty and the whole text is the proof.
    const proof = after(path, DEEP_URLS.confirm_user);
    const cut = proof.indexOf('/');
    actions.emailVerification(
      proof.slice(0, Math.max(cut, 0)),
      proof.slice(cut + 1),
      host.split('.')[0]!,
    );
  } else if (has(DEEP_URLS.link_corporate_account)) {
    actions.linkCorporateAccount({ jwt: after(path, DEEP_URLS.link_corporate_account) });
  } else if (has(DEEP_URLS.integrate)) {
    if (isOwnAddress(parts)) actions.deviceConnectOauthReceiveCode(link);
  } else if (host === 'sso' && query.includes('ssotype=')) {
    closeBrowser();
    const result = await actions.checkSSOResult?.(query, currentUser);
    if (result) emit(getSsoLink(result), result);
  } else if (host === 'account_link' && query.includes('corporateAccountLink')) {
    emit(actions.handleCorporateAccountLink(query), '');
  } else {
    await reopen(link, path);
  }
}

/** Gives a link that reached the app from outside to whom it belongs. */
export async function resetStackToProperRoute(
  link: string,
  _navigation: AppNavigation | undefined,
  actions: LinkActions,
  isConnecting = false,
  currentUser?: CurrentUser,
): Promise<void> {
  trace(link, currentUser);
  // Comes before the repeat check, so links to known screens are never held back by the window.
  const linked = findLinkedScreen(link);
  if (linked) {
    openScreen(linked);
    return;
  }
  const parts = splitLink(link);
  // `isRepeat` stands last because it stores what it is asked about; a link without path and query
  // leaves the memory untouched.
  if ((!parts.path && !parts.query) || isRepeat(link)) return;
  try {
    // The `await` lets the catch below see rejections from the actions as well.
    await hand(link, parts, actions, isConnecting, currentUser);
  } catch (error) {
    console.log(`Link ${getTraceForm(link)} could not be read:`, (error as Error).message);
  }
}

/** The same for a link that the system delivers while the app runs. */
export const appWokeUp = (
  event: { url: string },
  navigation: AppNavigation | undefined,
  actions: LinkActions,
  isConnecting = false,
  currentUser?: CurrentUser,
): Promise<void> =>
  resetStackToProperRoute(event.url, navigation, actions, isConnecting, currentUser);
