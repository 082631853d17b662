import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  ResourceLinksList: lazy(() => import('./ResourceLinksList'), 'ResourceLinksList'),
  // Widgets
  ResourceLinksOnFeeds: lazy(() => import('./ResourceLinksOnFeeds'), 'ResourceLinksOnFeeds'),
};
