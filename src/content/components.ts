import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Content: notBuilt,
  ContentItemDetails: notBuilt,
  ContentList: notBuilt,
  // Widgets
  BonusMark: lazy(() => import('./marks'), 'BonusMark'),
  ContentOnExplore: lazy(() => import('./ContentOnExplore'), 'ContentOnExplore'),
  ContentOnFeedsPromoted: lazy(() => import('./home'), 'ContentOnFeedsPromoted'),
  ContentOnFeedsRecommended: lazy(() => import('./home'), 'ContentOnFeedsRecommended'),
  FeaturedTag: lazy(() => import('@/ui/FeaturedTag'), 'FeaturedTag'),
};
