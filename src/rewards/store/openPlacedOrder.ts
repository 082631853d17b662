import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import type { Id } from '../types';

/** Opens an order right above the store: the screens that have led to it would only order once more. */
export function openPlacedOrder(navigation: AppNavigation, orderId: Id): void {
  navigateFrom(navigation, ROUTES.rewards());
  navigateFrom(navigation, ROUTES.orderDetails(), { fromRedemption: true, orderId });
}
