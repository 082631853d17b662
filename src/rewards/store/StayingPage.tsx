import { useRef } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { onChangeWebViewUrl } from '@/core/utils/webView';
import { WebView, type WebViewHandle } from '@/platform/WebView';

interface Props {
  url: string;
  navigation: AppNavigation;
}

/** A web page inside a screen, which stays on it: a followed link opens over the screen. */
export function StayingPage({ url, navigation }: Props) {
  const page = useRef<WebViewHandle>(null);
  return (
    <WebView
      url={url}
      handle={page}
      androidLayerType="software"
      onStateChange={(state) => onChangeWebViewUrl(state, navigation, page.current, url)}
      style={{ flex: 1 }}
    />
  );
}
