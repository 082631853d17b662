import { closeScreen } from '@/core/closeScreen';
import {
  navigateFrom,
  navigationRef,
  type AppNavigation,
  type RouteParams,
  type ScreenProps,
} from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useBackKey } from '@/core/hooks/useBackKey';

import type { Id } from './types';

interface OpenStack {
  routeNames?: string[];
  index?: number;
  routes: { name: string; state?: OpenStack }[];
}

/** Whether the screen's own stack, or one that it lies in, has the route. */
function canReach(navigation: AppNavigation, route: string): boolean {
  for (let stack: AppNavigation | undefined = navigation; stack; stack = stack.getParent()) {
    const { routeNames } = (stack as unknown as { getState(): OpenStack }).getState();
    if (routeNames?.includes(route)) return true;
  }
  return false;
}

/**
 * Opens a screen of the tabs. Forms and profiles lie above the tabs, where their own navigation doesn't know
 * it: it then opens in the tab under them, or in the explore tab, and they close.
 */
export function openInTabs(navigation: AppNavigation, route: string, params: RouteParams): void {
  if (canReach(navigation, route)) {
    navigateFrom(navigation, route, params);
    return;
  }
  const root = navigationRef.getRootState() as OpenStack | undefined;
  const tabs = root?.routes.find(({ name }) => name === 'Main')?.state;
  const open = tabs?.routes[tabs.index ?? 0];
  const tab = open?.state?.routeNames?.includes(route) ? open.name : ROUTES.explore();
  (navigationRef as unknown as AppNavigation).navigate(
    'Main',
    { screen: tab, params: { screen: route, params, initial: false } },
    { pop: true },
  );
}

export interface FromProfile {
  /** Whose profile the screen was opened from. */
  userId?: Id;
  areProfileEvents?: boolean;
}

/** The way back from a screen, which may have been opened from a member's profile. */
export function useWayBack(
  { navigation, route }: Pick<ScreenProps, 'navigation' | 'route'>,
  { userId, areProfileEvents = false }: FromProfile,
): () => void {
  const back = () => {
    if (!areProfileEvents) {
      navigation.goBack();
      return;
    }
    // The profile comes first, so that nothing else is seen between the two.
    navigateFrom(navigation, ROUTES.userProfile(), { id: userId });
    closeScreen({ navigation, route });
  };
  useBackKey(navigation, () => {
    if (areProfileEvents) back();
    return areProfileEvents;
  });
  return back;
}
