import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  UserProfile: notBuilt,
};
