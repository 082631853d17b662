import type { NavigationState, PartialState } from '@react-navigation/native';

import { openScreen } from '@/core/links/screenLinks';
import { navigate, navigationRef, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

type State = NavigationState | PartialState<NavigationState>;

/** Whether one of the stacks around the open screen has a screen of that name. */
function isWithinReach(name: string): boolean {
  let state: State | undefined = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    if (state.routeNames?.includes(name)) return true;
    state = state.routes[state.index ?? 0]?.state;
  }
  return false;
}

/** Opens a screen where the member is, or in the notifications tab, which has all that one can lead to. */
export const anyScreen: Pick<AppNavigation, 'navigate'> = {
  navigate(name, params) {
    if (isWithinReach(name)) navigate(name, params);
    else openScreen({ tab: ROUTES.notifications(), screen: name, params });
  },
};
