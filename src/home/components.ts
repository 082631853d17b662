import { notBuilt } from '@/ui/lazy';

/**
 * The tab screens in this folder wait for their routes: Feeds, Explore, Me and More are drawn, but some of
 * what they lead to isn't there yet.
 */
export const components = {
  // Screens
  Feeds: notBuilt,
  Explore: notBuilt,
  Me: notBuilt,
  Score: notBuilt,
  More: notBuilt,
  PlusTabModal: notBuilt,
  // Widgets
  Plus: notBuilt,
  PlusTab: notBuilt,
};
