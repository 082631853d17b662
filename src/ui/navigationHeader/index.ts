export * from './headerButtons';
export * from '@/core/utils/modals';
export {
  onChangeWebViewUrl,
  openWebView,
  webView,
  webViewNavigatorProps,
} from '@/core/utils/webView';
