import { Platform } from '@/platform/os';
import type { WebViewHandle, WebViewState } from '@/platform/WebView';
import { statusBarTextColorSchemeDark } from '@/theme';

import { getTraceForm, readWebAddress } from '../links/address';
import { navigateFrom, type AppNavigation } from '../navigationRef';
import { ROUTES } from '../routes';
import { tracker } from '../tracker';

import { openUrl } from './links';
import { replacePDFUrl } from './parsers';

export interface WebPage {
  url: string;
  /** Decides in place of `url` whether the page is secure enough to open inside the app. */
  urlToCheck?: string;
  [parameter: string]: unknown;
}

export const webViewNavigatorProps = {
  modalPresentationStyle: 'overFullScreen',
  statusBarTextColorScheme: statusBarTextColorSchemeDark,
} as const;

const isAndroid = Platform.OS === 'android';

/**
 * Opens a page in the app's web view, or in the browser view when there is no navigation or the page is
 * not secure. Closing the web view leads to the route to return to, or one step back without one.
 */
export function webView(
  navigation: AppNavigation | null | undefined,
  page: WebPage,
  returnRoute?: string | object,
): void {
  const url = isAndroid ? replacePDFUrl(page.url) : page.url;
  if (navigation && (page.urlToCheck || url).startsWith('https://')) {
    tracker.logEvent('web_view', { url: getTraceForm(url) });
    navigateFrom(navigation, ROUTES.webView(), {
      ...page,
      url,
      ...(typeof returnRoute === 'string' && {
        close: () => navigateFrom(navigation, returnRoute),
      }),
    });
  } else {
    tracker.logEvent('web_view', { url: getTraceForm(url), navigation: Boolean(navigation) });
    openUrl(url);
  }
}

/** Opens the page that an embedded web view is leaving for on its own, and keeps the view where it was. */
export function openWebView(
  navigation: AppNavigation | null | undefined,
  view: WebViewHandle | null | undefined,
  url: string,
): void {
  view?.stopLoading();
  view?.goBack();
  webView(navigation, { url }, webViewNavigatorProps);
}

const REDIRECT = '?redirect_to=';

function getRedirectTarget(address: string): string {
  const at = address.indexOf(REDIRECT);
  if (at < 0) return address;
  try {
    return decodeURIComponent(address.slice(at + REDIRECT.length)) || address;
  } catch {
    return address;
  }
}

/** What two addresses of one page have in common: neither scheme nor "www." nor fragment. */
function getNormalForm(address: string): string {
  const target = isAndroid ? getRedirectTarget(address) : address;
  const page = readWebAddress(target);
  if (!page) return target.split('#')[0]!;
  return page.host.replace(/^www\.(?=.)/, '') + page.pathname + page.search;
}

/** Keeps an embedded web view on its first page: a followed link opens on its own. */
export function onChangeWebViewUrl(
  state: WebViewState,
  navigation: AppNavigation | null | undefined,
  view: WebViewHandle | null | undefined,
  firstUrl: string,
): void {
  const hasLeft = getNormalForm(state.url) !== getNormalForm(firstUrl);
  if (isAndroid && state.canGoBack) view?.goBack();
  else if (hasLeft && (isAndroid ? state.loading : state.navigationType === 'click')) {
    openWebView(navigation, view, state.url);
  }
}
