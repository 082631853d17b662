import type { Platform } from '../platform';

import { registerChallenges } from './challenges';
import { registerContent } from './content';
import { registerCommunities } from './communities';
import { registerControl } from './control';
import { registerCore } from './core';
import { registerDevices } from './devices';
import { registerFeed } from './feed';
import { registerEvents } from './events';
import { registerNotifications } from './notifications';
import { registerOnboarding } from './onboarding';
import { registerPeople } from './people';
import { registerPictures } from './pictures';
import { registerQuickLinks } from './quickLinks';
import { registerRewards } from './rewards';
import { registerSession } from './session';
import { registerSettings } from './settings';
import { registerSocial } from './social';
import { registerTours } from './tours';
import { registerWellbeing } from './wellbeing';

/** Every feature's part of the platform. */
export const routes: ((platform: Platform) => void)[] = [
  registerChallenges,
  registerContent,
  registerCommunities,
  registerControl,
  registerCore,
  registerDevices,
  registerFeed,
  registerEvents,
  registerNotifications,
  registerOnboarding,
  registerPeople,
  registerPictures,
  registerQuickLinks,
  registerRewards,
  registerSession,
  registerSettings,
  registerSocial,
  registerTours,
  registerWellbeing,
];
