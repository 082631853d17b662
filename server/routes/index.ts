import type { Platform } from '../platform';

import { registerControl } from './control';
import { registerCore } from './core';
import { registerNeighbours } from './neighbours';
import { registerSession } from './session';

/** Every feature's part of the platform. */
export const routes: ((platform: Platform) => void)[] = [
  registerControl,
  registerCore,
  registerSession,
  registerNeighbours,
];
