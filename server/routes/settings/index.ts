import type { Platform } from '../../platform';

import { registerCompany } from './company';
import { registerFeedback } from './feedback';
import { registerMeasurements } from './measurements';
import { registerPreferences } from './preferences';
import { registerPrivacy } from './privacy';

/** Preferences, privacy, the profile's measurements and picture, and feedback. */
export function registerSettings(platform: Platform): void {
  registerCompany(platform);
  registerFeedback(platform);
  registerMeasurements(platform);
  registerPreferences(platform);
  registerPrivacy(platform);
}
