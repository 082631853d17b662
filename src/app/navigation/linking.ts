import type { LinkingOptions } from '@react-navigation/native';

import { APP_PREFIX, webDomain } from '../editions';
import { ROUTES, type RouteKey } from '../routes';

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

export const linkingConfig: LinkingOptions<Record<string, object | undefined>> = {
  prefixes: [`*.${webDomain}`, APP_PREFIX].filter(Boolean),
  config: {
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
  } as never,
};
