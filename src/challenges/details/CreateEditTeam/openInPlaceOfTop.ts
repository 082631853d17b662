import { StackActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef, type RouteParams } from '@/core/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** The stack of the screen that is shown. */
function findStack(state: State): State {
  const inner = state.routes[state.index ?? 0]?.state;
  return inner ? findStack(inner) : state;
}

/** Opens a screen in the place of the one that is shown. */
export function openInPlaceOfTop(name: string, params: RouteParams): void {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return;
  const { key: target } = findStack(root);
  navigationRef.dispatch({ ...StackActions.replace(name, params), target });
}
