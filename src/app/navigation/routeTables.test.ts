import type { RouteKey } from '@/core/routes';

import {
  EXPLORE_ROUTES,
  FEEDS_ROUTES,
  ME_ROUTES,
  MORE_ROUTES,
  NOTIFICATIONS_ROUTES,
  ROOT_ROUTES,
} from './routeTables';

const TABS = { EXPLORE_ROUTES, FEEDS_ROUTES, ME_ROUTES, MORE_ROUTES, NOTIFICATIONS_ROUTES };

/** Without them in its stack, the step back from there would not lead to where the member was. */
const LEADS_TO: Partial<Record<RouteKey, RouteKey[]>> = {
  challengeDetails: ['challengeMembers', 'joinTeam', 'teamDetails', 'feedDetails'],
  communityDetails: ['communityMembers', 'feedDetails'],
  eventDetails: ['eventMembers', 'feedDetails'],
};

test.each(Object.entries(TABS))('%s holds what its pages lead to', (_, rows) => {
  const held = rows.map(([route]) => route);
  const missing = held.flatMap((route) => LEADS_TO[route] ?? []).filter((to) => !held.includes(to));
  expect(missing).toEqual([]);
});

test.each(Object.entries({ ...TABS, ROOT_ROUTES }))('%s names each route once', (_, rows) => {
  const held = rows.map(([route]) => route);
  expect(held).toEqual([...new Set(held)]);
});
