import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  FeedDetails: lazy(() => import('./FeedDetails'), 'FeedDetails'),
  FeedPostEditor: lazy(() => import('./FeedPostEditor'), 'FeedPostEditor'),
  // Widgets
  FeedList: lazy(() => import('./FeedList'), 'FeedList'),
  MyDay: lazy(() => import('./MyDay'), 'MyDay'),
  ShareNews: lazy(() => import('./ShareNews'), 'ShareNews'),
  StreamFilter: lazy(() => import('./StreamFilter'), 'StreamFilter'),
  StreamFiltersWrapper: lazy(() => import('./StreamFilter'), 'StreamFiltersWrapper'),
};
