import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

import { keepEqual } from '@/core/keepEqual';

type State = StackNavigationState<ParamListBase>;

/**
 * A second press can come before the screen that the first one opened covers the button. A screen that
 * lies below therefore never opens what lies on top already.
 */
export const openOnce = <Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { type, source, payload } = action as NavigationAction;
    const top = state.routes[state.index]!;
    if (type === 'PUSH' && source && source !== top.key) {
      const { name, params } = payload as { name: string; params?: object };
      if (name === top.name && keepEqual(top.params, params) === top.params) return state;
    }
    return getStateForAction(state, action, options);
  },
});
