import { StackActions } from '@react-navigation/native';

import {
  navigationRef,
  type AppNavigation,
  type RouteParams,
  type ScreenProps,
} from './navigationRef';
import { ROUTES } from './routes';

type StackNavigation = AppNavigation & {
  getState(): { key: string; routes: { key: string }[] };
  dispatch(action: object): void;
};

/**
 * Takes one screen off its stack and leaves what lies over it. A request may end after the member has left
 * the screen that sent it, and a plain step back would then close another one.
 */
export function closeScreen({
  navigation,
  route,
}: Pick<ScreenProps, 'navigation' | 'route'>): void {
  const { getState, dispatch } = navigation as StackNavigation;
  const { key, routes } = getState();
  const isAboveAnother = routes.slice(1).some((one) => one.key === route.key);
  if (isAboveAnother) dispatch({ ...StackActions.pop(), target: key, source: route.key });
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
