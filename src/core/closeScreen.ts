import { StackActions } from '@react-navigation/native';

import type { AppNavigation, ScreenProps } from './navigationRef';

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
