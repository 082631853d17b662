import { inAppBrowser } from '@/platform/inAppBrowser';
import { systemLinks } from '@/platform/links';

/** Opens an address over the app; what no browser shows, such as "mailto:", goes to the system. */
export function openUrl(address: string): void {
  if (/^https?:/i.test(address)) inAppBrowser.open(address);
  else void systemLinks.open(address).catch(() => {});
}

/** The address that a link written by hand means. */
export const getLinkURL = (text: string): string =>
  /^(mailto:|tel:|http)/.test(text) ? text : `http://${text}`;
