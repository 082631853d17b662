import type { Platform } from '../platform';
import { requireFields } from '../http';

/** First answers of features whose own part of the platform is still to come. */
export function registerNeighbours({ api, world }: Platform): void {
  const properties = world.store('userProperties', () => new Map<string, string>());

  api('GET', 'activity_categories', () => []);
  api('GET', 'activity_logs', () => []);
  api('GET', 'challenges/recommendations', () => []);
  api('GET', 'emojis', () => [
    { id: 1, slug: 'clap', emoji: '👏' },
    { id: 2, slug: 'heart', emoji: '❤️' },
    { id: 3, slug: 'strong', emoji: '💪' },
  ]);
  api('GET', 'rewards', () => ({ balance: 0 }));
  api('GET', 'apps_devices', () => []);
  api('GET', 'notifications/unread_count', () => ({ count: 3 }));
  api('GET', 'notifications', () => []);
  api('POST', 'notifications/registrations', ({ body, member }) => {
    requireFields(body, 'deviceId', 'platform');
    return { id: `device-${member.userId}` };
  });
  api('DELETE', 'notifications/registrations/:id', () => ({}));
  api('GET', 'tasks/user_tasks', () => []);
  api('GET', 'health_survey/hra_questions_refactor', () => ({ pages: [] }));
  api('GET', 'users/:userId/privacy_settings', () => []);
  api('GET', 'users/user_properties', ({ query }) => {
    const { user_id, property_name } = requireFields(query, 'user_id', 'property_name');
    const value = properties.get(`${user_id}/${property_name}`);
    return value === undefined ? [] : [{ value }];
  });
  api('PUT', 'users/user_properties', ({ body }) => {
    const { user_id, property_name, value } = requireFields(body, 'user_id', 'property_name');
    properties.set(`${user_id}/${property_name}`, value === true || value === 1 ? '1' : '0');
    return { status: 'success' };
  });
}
