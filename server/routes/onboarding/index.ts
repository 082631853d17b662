import type { Platform } from '../../platform';

import { registerAssistance } from './assistance';
import { registerTasks } from './tasks';
import { registerWishes } from './wishes';

/** What members are asked to do and to tell of themselves, and who helps them. */
export function registerOnboarding(platform: Platform): void {
  registerTasks(platform);
  registerWishes(platform);
  registerAssistance(platform);
}
