import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  NewFeatureModal: notBuilt,
  TourLayout: notBuilt,
  // Widgets
  DeviceToolTip: notBuilt,
  FriendsAndFamilyTour: notBuilt,
  ProductTour: notBuilt,
  ToolTipModal: notBuilt,
};
