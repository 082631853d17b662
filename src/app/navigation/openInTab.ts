import { CommonActions, type NavigationAction } from '@react-navigation/native';

import { navigationRef } from '@/core/navigationRef';

/** What is read of a navigator's state; one that has not been shown yet has none. */
interface Navigator {
  key: string;
  index: number;
  routeNames: string[];
  routes: { name: string; state?: Navigator }[];
}

const OPENING = ['NAVIGATE', 'PUSH'];

/**
 * Opens a screen that only the tabs hold for one that lies above them, which is left for it: in the tab in view,
 * else in the first one that has it.
 */
export function openInTab(action: NavigationAction): void {
  const name = (action.payload as { name?: string } | undefined)?.name;
  if (!name || !OPENING.includes(action.type)) return;
  const root = navigationRef.getRootState() as Navigator | undefined;
  const tabs = root?.routes.find((one) => one.name === 'Main')?.state;
  const tab =
    tabs &&
    [tabs.routes[tabs.index], ...tabs.routes].find((one) => one?.state?.routeNames.includes(name));
  if (!tab) {
    console.warn(`No open stack has the screen ${name}`);
    return;
  }
  navigationRef.dispatch({ ...CommonActions.navigate(tab.name), target: tabs.key });
  navigationRef.dispatch({ ...action, target: tab.state!.key });
}
