import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Content: notBuilt,
  ContentItemDetails: notBuilt,
  ContentList: notBuilt,
  // Widgets
  ContentOnExplore: notBuilt,
  FeaturedTag: notBuilt,
  ContentOnFeedsPromoted: notBuilt,
  ContentOnFeedsRecommended: notBuilt,
};
