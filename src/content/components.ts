import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Content: notBuilt,
  ContentItemDetails: notBuilt,
  ContentList: notBuilt,
  // Widgets
  BonusMark: lazy(() => import('./BonusMark'), 'BonusMark'),
  ContentOnExplore: notBuilt,
  FeaturedTag: notBuilt,
  ContentOnFeedsPromoted: notBuilt,
  ContentOnFeedsRecommended: notBuilt,
};
