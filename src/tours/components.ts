/*
 * Gathers what the rest of the app uses of the tours. Screens and widgets load lazily; the
 * definitions are imported at once, because other screens fill their places before any tour opens.
 */
import { lazy } from '@/ui/lazy';

import { FriendsAndFamilyTour } from './definitions/FriendsAndFamilyTour';
import { ProductTour } from './definitions/ProductTour';

export const components = {
  // Screens
  NewFeatureModal: lazy(() => import('./NewFeatureModal'), 'NewFeatureModal'),
  TourLayout: lazy(() => import('./TourLayout'), 'TourLayout'),
  // Widgets
  DeviceToolTip: lazy(() => import('./DeviceToolTip'), 'DeviceToolTip'),
  ToolTipModal: lazy(() => import('./ToolTipModal'), 'ToolTipModal'),
  // Definitions, whose places other screens fill: `<View ref={ProductTour.fill.dashboard}>`
  FriendsAndFamilyTour,
  ProductTour,
};
