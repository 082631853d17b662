import {
  CommonActions,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import {
  navigationRef,
  type AppNavigation,
  type RouteParams,
  type ScreenProps,
} from './navigationRef';
import { ROUTES } from './routes';

/**
 * Takes one screen off its stack and leaves what lies over it. A request may end after the member has left
 * the screen that sent it, and a plain step back would then close another one.
 */
export function closeScreen({
  navigation,
  route,
}: Pick<ScreenProps, 'navigation' | 'route'>): void {
  const { key, routes } = navigation.getState();
  const isAboveAnother = routes.slice(1).some((one) => one.key === route.key);
  if (isAboveAnother)
    navigation.dispatch({ ...StackActions.pop(), target: key, source: route.key });
}

/**
 * Takes all steps of a creation wizard away, what was opened over them, and the screens of the given names
 * right below them. Answers whether there was a step. The first one is a route of its own; the others
 * lie in stacks that were opened for them.
 */
export function closeWizard(stepRoute: string, openers: string[] = []): boolean {
  const root = navigationRef.getRootState();
  if (!root) return false;
  const { key: target, routes } = root;
  const isStep = ({ name, params }: { name: string; params?: RouteParams }) =>
    name === stepRoute || (name === ROUTES.createFlow() && params?.screen === stepRoute);
  let first = routes.findIndex((route) => isStep(route as Parameters<typeof isStep>[0]));
  if (first < 1) return false;
  while (first > 1 && openers.includes(routes[first - 1]!.name)) first -= 1;
  navigationRef.dispatch({ ...StackActions.pop(routes.length - first), target });
  return true;
}

/** Closes all screens of the given names that lie above the tabs, and nothing else. */
export function closeSteps(names: string[]): void {
  const root = navigationRef.getRootState();
  if (!root) return;
  const routes = root.routes.filter(({ name }) => !names.includes(name));
  if (!routes.length || routes.length === root.routes.length) return;
  const state = { ...root, routes, index: routes.length - 1 };
  navigationRef.dispatch({ ...CommonActions.reset(state as never), target: root.key });
}

/** Closes a screen with what led to it, from the one of that name on; without one, it and the one below. */
export function closeSearch(navigation: AppNavigation, opener: string): void {
  const { routes } = navigation.getState();
  const first = routes.findIndex(({ name }) => name === opener);
  navigation.dispatch(StackActions.pop(first > 0 ? routes.length - first : 2));
}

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
