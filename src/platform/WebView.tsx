import { createElement, type Ref } from 'react';
import { Linking, type StyleProp, type ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import { guard } from './webViewGuard';

export interface WebViewState {
  url: string;
  loading: boolean;
  canGoBack: boolean;
  /** iOS: "click" for a followed link. */
  navigationType?: string;
}

export interface WebViewHandle {
  stopLoading(): void;
  goBack(): void;
}

export interface WebViewProps {
  /** An address, or an HTML text of our own. */
  url?: string;
  html?: string;
  style?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  /** Android only. */
  scalesPageToFit?: boolean;
  androidLayerType?: 'none' | 'software' | 'hardware';
  /** Android only: scrolls although a page around it scrolls too. */
  nestedScrollEnabled?: boolean;
  /** Off for content from outside: neither scripts nor files, and no way to leave the page. */
  isTrusted?: boolean;
  /**
   * For an HTML text from outside that must tell its height or its pressed links: `injectedJavaScript` runs,
   * and no script of the text's own. Neither frames nor redirects lead anywhere.
   */
  isGuarded?: boolean;
  injectedJavaScript?: string;
  handle?: Ref<WebViewHandle>;
  onMessage?: (data: string) => void;
  onStateChange?: (state: WebViewState) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
}

const SHOWN_INSIDE = /^(https?|about|blob|data):/i;

/** A page of the web, or an HTML text, inside a screen. */
export function WebView({
  url,
  html,
  isTrusted = true,
  isGuarded = false,
  handle,
  onMessage,
  onStateChange,
  ...rest
}: WebViewProps) {
  const mayLoad = (address: string): boolean => {
    if (!isTrusted || isGuarded) return address === 'about:blank' || address === url;
    if (SHOWN_INSIDE.test(address)) return true;
    // Mail, calls and other apps.
    void Linking.openURL(address).catch(() => {});
    return false;
  };
  return createElement(NativeWebView, {
    ...rest,
    ref: handle as Ref<NativeWebView>,
    // The system runs the injected script whatever the text's own rules say.
    source: url ? { uri: url } : { html: (isGuarded ? guard() : '') + (html ?? '') },
    javaScriptEnabled: isTrusted,
    allowFileAccess: false,
    // Whatever this list left out would open outside the app by itself.
    originWhitelist: ['*'],
    onShouldStartLoadWithRequest: (request) => mayLoad(request.url),
    onMessage: onMessage && ((event) => onMessage(event.nativeEvent.data)),
    onNavigationStateChange: onStateChange,
  });
}
