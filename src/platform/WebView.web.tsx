import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { WebViewProps } from './WebView';

// What a page posts with `ReactNativeWebView.postMessage` on a phone travels as a window message here.
const BRIDGE =
  '<script>window.ReactNativeWebView={postMessage:function(d){parent.postMessage({webView:d},"*")}}</script>';

export function WebView(props: WebViewProps) {
  const { url, html, style, scrollEnabled = true, isTrusted = true, injectedJavaScript } = props;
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
    ? `<script>addEventListener('load', () => { let width = 0; new ResizeObserver(() => { if (width === innerWidth) return; width = innerWidth; ${injectedJavaScript} }).observe(document.body) })</script>`
    : '';
  return (
    <iframe
      ref={frame}
      src={url}
      srcDoc={url ? undefined : isTrusted ? BRIDGE + (html ?? '') + script : html}
      sandbox={isTrusted ? 'allow-scripts allow-forms allow-popups' : ''}
      scrolling={scrollEnabled ? 'auto' : 'no'}
      title="Web page"
      onLoad={onLoadEnd}
      onError={onError}
      style={{ border: 0, flex: 1, width: '100%', ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
