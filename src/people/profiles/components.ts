/*
 * Exposes the screen through a dynamic import, with the second argument naming the export to take.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  UserProfile: lazy(() => import('./UserProfile'), 'UserProfile'),
};
