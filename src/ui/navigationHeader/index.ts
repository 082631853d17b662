export * from './headerButtons';
export { LEFT_TITLE } from './leftTitle';
export { usePictureBar } from './usePictureBar';
export * from '@/core/utils/modals';
export {
  onChangeWebViewUrl,
  openWebView,
  webView,
  webViewNavigatorProps,
} from '@/core/utils/webView';
