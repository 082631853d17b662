import { lazy, notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Feeds: lazy(() => import('./Feeds'), 'Feeds'),
  Explore: lazy(() => import('./Explore'), 'Explore'),
  Me: lazy(() => import('./Me'), 'Me'),
  Score: notBuilt,
  More: lazy(() => import('./More'), 'More'),
  PlusTabModal: notBuilt,
  // Widgets
  Plus: notBuilt,
  PlusTab: notBuilt,
};
