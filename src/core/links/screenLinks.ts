import type { NavigationState, PartialState } from '@react-navigation/native';

import { APP_PREFIX } from '../editions';
import { navigationRef, type RouteParams } from '../navigationRef';

import { findScreen, type LinkedScreen } from './linking';

type Route = PartialState<NavigationState>['routes'][number];

/** The screen that a member wanted to see before signing in. */
let awaited: LinkedScreen | undefined;

/** The screen of a link on the edition's own scheme, when the link table has one. */
export const findLinkedScreen = (link: string): LinkedScreen | undefined =>
  APP_PREFIX && link.startsWith(APP_PREFIX) ? findScreen(link.slice(APP_PREFIX.length)) : undefined;

/** The signed-in tree, once it is drawn. */
function getSignedInTree(): NavigationState | undefined {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routeNames.includes('Main') ? root : undefined;
}

const areTabsOnTop = () => getSignedInTree()?.routes.at(-1)?.name === 'Main';

const shows = (route: Route, { screen, params = {} }: LinkedScreen) =>
  route.name === screen &&
  Object.entries(params).every(
    ([name, value]) => String((route.params as RouteParams | undefined)?.[name]) === value,
  );

/**
 * Opens a linked screen in its tab, right above the tab's first screen, and closes modals on top. A
 * screen that is open there stays as it is. While nobody is signed in the link waits.
 */
export function openScreen(linked: LinkedScreen): void {
  const tree = getSignedInTree();
  if (!tree) {
    awaited = linked;
    return;
  }
  const { tab, screen, params } = linked;
  const tabs = tree.routes.find(({ name }) => name === 'Main')?.state;
  const open = tabs?.routes.find(({ name }) => name === tab)?.state?.routes as Route[] | undefined;
  const first: Route = open?.[0] ?? { name: tab };
  const routes =
    screen === tab
      ? [{ ...first, params: { ...first.params, ...params } }]
      : [first, open?.find((route) => shows(route, linked)) ?? { name: screen, params }];
  navigationRef.dispatch({
    type: 'NAVIGATE',
    payload: {
      name: 'Main',
      params: {
        screen: tab,
        // The tab bar goes by the name as long as the tab has no state of its own.
        params: { screen, state: { index: routes.length - 1, routes } },
        pop: true,
      },
      pop: true,
    },
  });
  if (areTabsOnTop()) return;
  // A form that is being sent has stayed, and the link opens when it goes. If anything else comes next, such as the
  // question what is to become of a draft, the member has moved on.
  const stop = navigationRef.addListener('state', () => {
    stop();
    if (areTabsOnTop()) openScreen(linked);
  });
}

/** Opens the screen that a link named while nobody was signed in, as soon as the tabs are there and in sight. */
export function openAwaitedScreen(): void {
  if (!awaited || !areTabsOnTop()) return;
  const linked = awaited;
  awaited = undefined;
  openScreen(linked);
}
