import {
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { APP_PREFIX, webDomain } from '../editions';
import { ROUTES, type RouteKey } from '../routes';

type Params = Record<string, unknown>;
type State = NavigationState | PartialState<NavigationState>;

/** Paths by tab; a linked screen stands above its tab's first one. */
const PATHS: Partial<Record<RouteKey, Partial<Record<RouteKey, string>>>> = {
  feeds: {
    feeds: 'streams',
    feedDetails: 'stream/view/:streamItemId',
    rewards: 'rewards',
    rewardsDetails: 'rewards/:activeTab',
  },
  explore: {
    explore: 'explore',
    challenges: 'challenges',
    challengeDetails: 'challenges/view/:challengeId',
    communities: 'groups',
    communityDetails: 'groups/view/:id',
    eventsAll: 'events',
    eventDetails: 'events/view/:itemId',
    content: 'library',
    contentDetails: 'library/view/:id',
  },
  notifications: { notifications: 'notifications', healthSurvey: 'user/wellbeingsurvey' },
  me: {
    appsDevices: 'user/devices',
    linkAccounts: 'user/accounts',
    objectives: 'user/objectives',
    achievementDetails: 'user_reward/view/:achievementId',
    me: 'user/:selectedTab',
    earnPartnersList: 'earn-partners',
    earnPartnersDetails: 'partners/view/:partnerId',
  },
};

const nameOf = (route: string) => ROUTES[route as RouteKey]();

const screensOf = (paths: Partial<Record<RouteKey, string>>) =>
  Object.fromEntries(
    Object.entries(paths).map(([route, path]) => [
      nameOf(route),
      // Whatever a link to the rewards names, it opens the balance history.
      route === 'rewardsDetails' ? { path, parse: { activeTab: () => 'TRANSACTION_LOG' } } : path,
    ]),
  );

const config = {
  screens: {
    Main: {
      screens: Object.fromEntries(
        Object.entries(PATHS).map(([tab, paths]) => [
          nameOf(tab),
          { initialRouteName: nameOf(tab), screens: screensOf(paths) },
        ]),
      ),
    },
  },
} as never;

/** The screens that a path names; a query could hand a screen parameters that it takes on trust. */
const toState: typeof getStateFromPath = (path) =>
  getStateFromPath(`/${path.split(/[?#]/)[0]!.replace(/^\/+/, '')}`, config);

const focusedOf = (state?: State) => state?.routes[state.index ?? state.routes.length - 1];

const PATH_BY_SCREEN = new Map(
  Object.values(PATHS).flatMap((paths) =>
    Object.entries(paths).map(([route, path]) => [nameOf(route), path] as const),
  ),
);

/**
 * The address that the browser preview shows: the nearest screen of the open tab that a link can
 * reach. Modal routes and parameters beyond the path stay out, so a reload never meets half a screen.
 */
function getAddress(state: State): string {
  const tab = focusedOf(state.routes.find(({ name }) => name === 'Main')?.state);
  const stack = tab?.state as State | undefined;
  const open = stack?.routes.slice(0, (stack.index ?? stack.routes.length - 1) + 1) ?? [];
  for (const { name, params } of [...open].reverse()) {
    const segments = PATH_BY_SCREEN.get(name)?.split('/');
    const filled = segments?.map((segment) =>
      segment.startsWith(':') ? (params as Params | undefined)?.[segment.slice(1)] : segment,
    );
    if (filled?.every((part) => typeof part === 'string' || typeof part === 'number')) {
      return `/${filled.map((part) => encodeURIComponent(part)).join('/')}`;
    }
  }
  return '/';
}

/**
 * What the navigation container knows of links. The system's links reach it through the link router
 * alone, since some of them belong to no screen; so the container itself listens to none.
 */
export const linkingConfig: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [`*.${webDomain}`, APP_PREFIX].filter(Boolean),
  config,
  getInitialURL: () => null,
  subscribe: () => () => {},
  getStateFromPath: toState,
  getPathFromState: getAddress,
};

export interface LinkedScreen {
  tab: string;
  screen: string;
  params?: Params;
}

/** The screen of a path of the link table, and the tab that it belongs to. */
export function findScreen(path: string): LinkedScreen | undefined {
  try {
    const tab = focusedOf(focusedOf(toState(path))?.state);
    const screen = focusedOf(tab?.state);
    const params = screen?.params as Params | undefined;
    // Records are found by these ids, and "__proto__" would find one where there is none.
    if (!tab || !screen || Object.values(params ?? {}).some((id) => String(id) in {}))
      return undefined;
    return { tab: tab.name, screen: screen.name, params };
  } catch {
    // Malformed percent signs name no screen.
    return undefined;
  }
}
