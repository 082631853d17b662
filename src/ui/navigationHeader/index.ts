export * from './headerButtons';
export * from '@/app/utils/modals';
export {
  onChangeWebViewUrl,
  openWebView,
  webView,
  webViewNavigatorProps,
} from '@/app/utils/webView';
