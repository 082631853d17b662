import { Keyboard } from 'react-native';

import { Platform } from '@/platform/os';

import { NAVIGATOR_EVENT_IDS } from '../constants';
import type { AppNavigation, RouteParams } from '../navigationRef';

/**
 * Closes every screen above the first one of the stack and, unless told otherwise, the whole stack when it
 * lies over another one.
 */
export function dismissAllModals(navigation: AppNavigation, goBackToo = true): void {
  const below = navigation.getParent();
  // Below a tab's stack are the tabs, where a step back would lead to another tab.
  if (goBackToo && below?.getState().type === 'stack') below.goBack();
  else navigation.popToTop();
}

/** Closes a modal: on iOS with all that opened above it. */
export function dismissModal(navigation: AppNavigation): void {
  if (Platform.OS === 'ios') dismissAllModals(navigation);
  else navigation.goBack();
}

/** Android leaves it to the app to go to a tab's first screen when the tab is pressed again. */
export function androidNavigatorReselect(
  event: { id?: string },
  navigator: Pick<AppNavigation, 'popToTop'>,
): void {
  if (event.id === NAVIGATOR_EVENT_IDS.bottomTabReselected && Platform.OS === 'android') {
    navigator.popToTop();
  }
}

/** Opens a screen once the keyboard is on its way out, or it would cover the new screen's foot. */
export function hideKeyboardBeforePush(
  route: string,
  params: RouteParams | undefined,
  navigation: AppNavigation,
): void {
  Keyboard.dismiss();
  setTimeout(() => {
    // A second press may come before the new screen does, and would open it twice.
    if (navigation.isFocused()) navigation.push(route, params);
  }, 0);
}

export const back = ({ navigation }: { navigation: AppNavigation }): void => navigation.goBack();

/** A route parameter by name; a dotted name reaches into nested records. */
export const getRouteParam = (screen: { route?: { params?: object } }, name: string): unknown =>
  name
    .split('.')
    .reduce<unknown>(
      (record, key) => (record as RouteParams | null | undefined)?.[key],
      screen.route?.params,
    );
