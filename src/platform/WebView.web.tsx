import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { createUuid } from './uuid';
import type { WebViewProps } from './WebView';
import { guard } from './webViewGuard';

// What a page posts with `ReactNativeWebView.postMessage` on a phone travels as a window message here.
const BRIDGE =
  'window.ReactNativeWebView={postMessage:function(d){parent.postMessage({webView:d},"*")}}';

export function WebView(props: WebViewProps) {
  const { url, html, style, scrollEnabled = true, isTrusted = true, injectedJavaScript } = props;
  const { isGuarded = false } = props;
  const { handle, onMessage, onLoadEnd, onError } = props;
  const frame = useRef<HTMLIFrameElement>(null);

  useImperativeHandle(handle, () => ({ stopLoading() {}, goBack() {} }), []);

  useEffect(() => {
    const listener = (event: MessageEvent<{ webView?: unknown } | null>) => {
      if (event.source === frame.current?.contentWindow && typeof event.data?.webView === 'string')
        onMessage?.(event.data.webView);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [onMessage]);

  // Scripts run without the app's origin, so a page never reaches the stored session.
  // While its screen still slides in, a page has loaded and has no width yet.
  const script = injectedJavaScript
    ? `addEventListener('load', () => { let width = 0; new ResizeObserver(() => { if (width === innerWidth) return; width = innerWidth; ${injectedJavaScript} }).observe(document.body) })`
    : '';
  // Nobody outside knows the word by which our own scripts run.
  const [nonce] = useState(createUuid);
  const own = (code: string) => `<script nonce="${nonce}">${code}</script>`;
  const page =
    (isGuarded ? guard(`'nonce-${nonce}'`) : '') + own(BRIDGE) + (html ?? '') + own(script);
  return (
    <iframe
      ref={frame}
      src={url}
      srcDoc={url ? undefined : isTrusted ? page : html}
      sandbox={
        !isTrusted ? '' : isGuarded ? 'allow-scripts' : 'allow-scripts allow-forms allow-popups'
      }
      scrolling={scrollEnabled ? 'auto' : 'no'}
      title="Web page"
      onLoad={onLoadEnd}
      onError={onError}
      style={{ border: 0, flex: 1, width: '100%', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
