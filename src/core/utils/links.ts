import { RETURN_SCHEME } from '@/core/editions';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { systemLinks } from '@/platform/links';

/**
 * Opens an address over the app; what no browser shows, such as "mailto:", goes to the system. A page that
 * signs the member on somewhere comes back with a link.
 */
export function openUrl(address: string, isSignOn = false): void {
  if (!/^https?:/i.test(address)) void systemLinks.open(address).catch(() => {});
  else if (isSignOn) inAppBrowser.signOn(address, RETURN_SCHEME);
  else inAppBrowser.open(address);
}

/** The address that a link written by hand means. */
export const getLinkURL = (text: string): string =>
  /^(mailto:|tel:|http)/.test(text) ? text : `http://${text}`;
