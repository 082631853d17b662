import { openUrl } from '../utils/links';

import { isOwnAddress, splitLink } from './address';
import { APP_PREFIX } from './constants';
import { handlePotentialDeepLink } from './deepLinking';
import { findScreen } from './linking';
import { openScreen } from './screenLinks';

const HAS_SCHEME = /^(?:[a-z][a-z\d+.-]*:\/\/|mailto:|tel:)/i;
const APP_SCHEMES = Object.values(APP_PREFIX).map((prefix) => prefix.replace('://', ''));

/**
 * Opens a link that a member has written for others. Some of the app's own links act for whoever opens them:
 * they confirm an address, or link an account. So what leads to the app or to the platform opens a screen of
 * the link table or a page in the browser view, and never reaches the link router.
 */
export function openSharedLink(text: string): void {
  const written = text.trim();
  const link = HAS_SCHEME.test(written) ? written : `https://${written}`;
  const parts = splitLink(link);
  const isAppLink = APP_SCHEMES.includes(parts.scheme);
  if (!isAppLink && !isOwnAddress(parts)) {
    void handlePotentialDeepLink(link);
    return;
  }
  const linked = findScreen(isAppLink ? link.slice(link.indexOf('://') + 3) : parts.path);
  if (linked) openScreen(linked);
  else if (!isAppLink) openUrl(link);
}
