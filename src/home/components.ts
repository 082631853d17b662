import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  Feeds: lazy(() => import('./Feeds'), 'Feeds'),
  Explore: lazy(() => import('./Explore'), 'Explore'),
  Me: lazy(() => import('./Me'), 'Me'),
  Score: lazy(() => import('./Score'), 'Score'),
  More: lazy(() => import('./More'), 'More'),
  PlusTabModal: lazy(() => import('./PlusTabModal'), 'PlusTabModal'),
  // Widgets
  Plus: lazy(() => import('./PlusTab'), 'Plus'),
  PlusTab: lazy(() => import('./PlusTab'), 'PlusTab'),
};
