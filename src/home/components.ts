import { notBuilt } from '@/ui/lazy';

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
