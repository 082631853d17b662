import type { Platform } from '../../platform';

import { registerCatalogue } from './catalogue';
import { registerChanges } from './changes';
import { registerControl } from './control';
import { registerLeaderboards } from './leaderboards';
import { registerLists } from './lists';
import { registerLogs } from './logs';
import { registerMemberships } from './memberships';
import { registerPictures } from './pictures';
import type { Question, Route } from './route';
import { viewerOf } from './viewer';

/** Challenges, goals and what members track. */
export function registerChallenges(platform: Platform): void {
  const { api, world } = platform;
  const route: Route = (method, path, answer) =>
    api(method, path, (request) => {
      const { params, query, body } = request as Partial<Question>;
      return answer(viewerOf(world, request.member, request), {
        params: params ?? {},
        query: query ?? {},
        body: body ?? {},
      });
    });
  registerCatalogue(platform);
  registerLogs(route);
  registerLists(route);
  registerChanges(route);
  registerMemberships(route);
  registerLeaderboards(route);
  registerPictures(platform);
  registerControl(platform);
}
