/*
 * Tells the platform that the member has finished the product tour.
 */
import { http } from '@/core/http';

import { getBaseUrl } from '@/core/sessionRecord';

export const completeProductTour = (body: object) =>
  http.put<unknown>(getBaseUrl('users/show_tour_done'), body);
