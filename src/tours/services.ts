import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import { TOURS } from './constants';
import { FriendsAndFamilyTour } from './definitions/FriendsAndFamilyTour';
import { ProductTour } from './definitions/ProductTour';
import type { TourDefinition, TourKey } from './types';

export { measureView } from './TourLayout/measure';

const DEFINITIONS: Partial<Record<TourKey, TourDefinition<never>>> = {
  [TOURS.PRODUCT_TOUR]: ProductTour,
  [TOURS.FRIENDS_AND_FAMILY_TOUR]: FriendsAndFamilyTour,
};

export const TourService = {
  /** Opens a tour over the screen that is shown. Whether it is due is the caller's to know. */
  showTour(type: TourKey, navigation: AppNavigation, data?: object): void {
    const tour = DEFINITIONS[type];
    if (tour) navigation.navigate(ROUTES.tourLayout(), { tour, type, data });
  },
};
