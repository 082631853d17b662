import type { Platform } from '../platform';
import { hide } from '../shared/people';

/** Preferences, privacy and feedback. */
export function registerSettings({ control, route }: Platform): void {
  route('GET', 'users/:userId/privacy_settings', () => []);
  route('GET', 'feedback/:partnerId', () => ({ categories: [] }));

  control('POST', 'privacy/:slug', ({ world, userId }, { body, params }) => {
    hide(world, userId, params.slug!, body.isHidden !== false);
    return {};
  });
}
