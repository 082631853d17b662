import * as WebBrowser from 'expo-web-browser';

import { deliver } from './links';
import { Platform } from './os';

/** Android gives pages on the app's own domain back to the app, unless a browser is named. */
async function findBrowser(): Promise<string | undefined> {
  if (Platform.OS === 'ios') return undefined;
  const found = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return found.preferredBrowserPackage ?? found.defaultBrowserPackage ?? found.browserPackages[0];
}

async function show(url: string): Promise<void> {
  const browserPackage = await findBrowser().catch(() => undefined);
  await WebBrowser.openBrowserAsync(url, { browserPackage });
}

/** A browser view over the app. */
export const inAppBrowser = {
  open: (url: string): void => void show(url).catch(() => {}),
  /**
   * For a page that ends with a link on a scheme. Several editions may be installed that answer to it, and iOS
   * would pick any; of this view, the link comes to the app that has opened it.
   */
  signOn(url: string, scheme: string): void {
    if (Platform.OS !== 'ios') return inAppBrowser.open(url);
    void WebBrowser.openAuthSessionAsync(url, scheme)
      .then((end) => end.type === 'success' && deliver(end.url))
      .catch(() => {});
  },
  /** Closes the view; only iOS leaves that to the app. */
  close(): void {
    void WebBrowser.dismissBrowser().catch(() => {});
    WebBrowser.dismissAuthSession();
  },
};
