import type { Route } from '../../caller';
import type { Platform } from '../../platform';

import { registerCatalogue } from './catalogue';
import { registerChanges } from './changes';
import { registerControl } from './control';
import { registerLeaderboards } from './leaderboards';
import { registerLists } from './lists';
import { registerLogs } from './logs';
import { registerMemberships } from './memberships';
import { viewerOf, type Viewer } from './viewer';

/** Challenges, goals and what members track. */
export function registerChallenges(platform: Platform): void {
  const route: Route<Viewer> = (method, path, answer) =>
    platform.route(method, path, (caller, question) => answer(viewerOf(caller), question));
  registerCatalogue(platform);
  registerLogs(route);
  registerLists(route);
  registerChanges(route);
  registerMemberships(route);
  registerLeaderboards(route);
  registerControl(platform);
}
