import type { RouteKey } from '@/core/routes';

import { ROOT_ROUTES, TAB_ROUTES } from './routeTables';

/** Without them in its stack, the step back from there would not lead to where the member was. */
const LEADS_TO: Partial<Record<RouteKey, RouteKey[]>> = {
  challengeDetails: ['challengeMembers', 'joinTeam', 'teamDetails', 'feedDetails'],
  communityDetails: ['communityMembers', 'feedDetails'],
  eventDetails: ['eventMembers', 'feedDetails'],
};

test.each(Object.entries(TAB_ROUTES))('the tab %s holds what its pages lead to', (_, rows) => {
  const held = rows.map(([route]) => route);
  const missing = held.flatMap((route) => LEADS_TO[route] ?? []).filter((to) => !held.includes(to));
  expect(missing).toEqual([]);
});

test.each(Object.entries({ ...TAB_ROUTES, root: ROOT_ROUTES }))(
  'the stack %s names each route once',
  (_, rows) => {
    const held = rows.map(([route]) => route);
    expect(held).toEqual([...new Set(held)]);
  },
);
