import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  FeedDetails: notBuilt,
  FeedPostEditor: notBuilt,
  // Widgets
  FeedList: notBuilt,
  MyDay: notBuilt,
  ShareNews: notBuilt,
  StreamFilter: notBuilt,
  StreamFiltersWrapper: notBuilt,
};
