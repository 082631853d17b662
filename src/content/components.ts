import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  Content: lazy(() => import('./Content'), 'Content'),
  ContentItemDetails: lazy(() => import('./ContentItemDetails'), 'ContentItemDetails'),
  ContentList: lazy(() => import('./ContentList'), 'ContentList'),
  // Widgets
  BonusMark: lazy(() => import('./marks'), 'BonusMark'),
  ContentOnExplore: lazy(() => import('./ContentOnExplore'), 'ContentOnExplore'),
  ContentOnFeedsPromoted: lazy(() => import('./home'), 'ContentOnFeedsPromoted'),
  ContentOnFeedsRecommended: lazy(() => import('./home'), 'ContentOnFeedsRecommended'),
};
