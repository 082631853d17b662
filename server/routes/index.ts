import type { Platform } from '../platform';

import { registerChallenges } from './challenges';
import { registerControl } from './control';
import { registerCore } from './core';
import { registerNeighbours } from './neighbours';
import { registerPictures } from './pictures';
import { registerSession } from './session';

/** Every feature's part of the platform. */
export const routes: ((platform: Platform) => void)[] = [
  registerControl,
  registerCore,
  registerPictures,
  registerSession,
  registerChallenges,
  registerNeighbours,
];
