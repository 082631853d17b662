import type { Platform } from '../platform';

/** Connected apps and wearables. */
export function registerDevices({ route }: Platform): void {
  route('GET', 'users/apps_devices', () => []);
}
