import { CommonActions, type NavigationAction } from '@react-navigation/native';

import { openScreen } from '@/core/links/screenLinks';
import { navigationRef, type RouteParams } from '@/core/navigationRef';
import { ROUTES, type RouteKey } from '@/core/routes';

import { TAB_ROUTES } from './routeTables';

/** What is read of a navigator's state; one that has not been shown yet has none. */
interface Navigator {
  key: string;
  index: number;
  routeNames: string[];
  routes: { name: string; state?: Navigator }[];
}

const OPENING = ['NAVIGATE', 'PUSH'];

const nameOf = (route: string) => ROUTES[route as RouteKey]();

/** The first tab whose stack has the screen. */
const findTab = (screen: string) =>
  Object.entries(TAB_ROUTES).find(([, rows]) =>
    rows.some(([route]) => nameOf(route) === screen),
  )?.[0];

/**
 * Opens a screen that only the tabs hold for one that lies elsewhere, and which is left for it: in the tab in view,
 * else in the first open one that has it, else in one that opens with it.
 */
export function openInTab(action: NavigationAction): void {
  const { name, params } = (action.payload ?? {}) as { name?: string; params?: RouteParams };
  if (!name || !OPENING.includes(action.type)) return;
  const root = navigationRef.getRootState() as Navigator | undefined;
  const tabs = root?.routes.find((one) => one.name === 'Main')?.state;
  if (!tabs) return;
  const open = [tabs.routes[tabs.index], ...tabs.routes].find((one) =>
    one?.state?.routeNames.includes(name),
  );
  if (open) {
    navigationRef.dispatch({ ...CommonActions.navigate(open.name), target: tabs.key });
    navigationRef.dispatch({ ...action, target: open.state!.key });
    return;
  }
  const tab = findTab(name);
  if (tab) openScreen({ tab: nameOf(tab), screen: name, params });
  else console.warn(`No stack has the screen ${name}`);
}
