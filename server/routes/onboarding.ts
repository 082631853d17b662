import type { Platform } from '../platform';

/** The tasks of new members and of their profiles. */
export function registerOnboarding({ route }: Platform): void {
  route('GET', 'tasks/user_tasks', () => ({}));
  route('GET', 'users/:userId/health_topics', () => []);
}
