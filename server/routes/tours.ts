import { requireFields } from '../http';
import type { Platform } from '../platform';

/** The guided introductions to the app. */
export function registerTours({ api }: Platform): void {
  api('PUT', 'users/show_tour_done', ({ body, member }) => {
    requireFields(body, 'done');
    member.hasSeenTour = true;
    return {};
  });
}
