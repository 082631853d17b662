import { lazy } from './lazy';

export const components = {
  ActionSheetModal: lazy(() => import('./ActionSheetModal'), 'ActionSheetModal'),
  AppRatingAlerts: lazy(() => import('./AppRatingAlerts'), 'AppRatingAlerts'),
  DeletionWarning: lazy(() => import('./DeletionWarning'), 'DeletionWarning'),
  HelperModal: lazy(() => import('./HelperModal'), 'HelperModal'),
  InfoModal: lazy(() => import('./InfoModal'), 'InfoModal'),
  NoConnection: lazy(() => import('./NoConnection'), 'NoConnection'),
  SelectModal: lazy(() => import('./SelectModal'), 'SelectModal'),
  VideoPlayer: lazy(() => import('./VideoPlayer'), 'VideoPlayer'),
  WebView: lazy(() => import('./WebView'), 'WebView'),
};
