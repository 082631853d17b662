import * as WebBrowser from 'expo-web-browser';

/** A browser view over the app. */
export const inAppBrowser = {
  open: (url: string): void => void WebBrowser.openBrowserAsync(url).catch(() => {}),
  /** Closes the view; only iOS leaves that to the app. */
  close: (): void => void WebBrowser.dismissBrowser().catch(() => {}),
};
