import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  ResourceLinksList: notBuilt,
  // Widgets
  ResourceLinksOnFeeds: notBuilt,
};
