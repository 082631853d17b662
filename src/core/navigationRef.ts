import { createNavigationContainerRef, StackActions } from '@react-navigation/native';

export type RouteParams = Record<string, unknown>;

export interface StackState {
  key: string;
  type: string;
  routes: { key: string; name: string; params?: object }[];
}

export interface NavigationEvent {
  preventDefault(): void;
  /** What is about to remove the screen. */
  data?: { action: object };
}

/** What screens and helpers use of a screen's navigation. */
export interface AppNavigation {
  navigate(name: string, params?: RouteParams, options?: { pop?: boolean }): void;
  push(name: string, params?: RouteParams): void;
  goBack(): void;
  canGoBack(): boolean;
  popToTop(): void;
  setOptions(options: object): void;
  isFocused(): boolean;
  getParent(): AppNavigation | undefined;
  getState(): StackState;
  dispatch(action: object): void;
  addListener(event: string, listener: (event: NavigationEvent) => void): () => void;
}

/** What the navigation gives to every screen that it shows. */
export interface ScreenProps<Params extends object = RouteParams> {
  navigation: AppNavigation;
  route: { key: string; name: string; params?: Params };
}

/** The app's one navigation container, for code outside screens. */
export const navigationRef =
  createNavigationContainerRef<Record<string, RouteParams | undefined>>();

const isReady = () => navigationRef.isReady();

/** Opens a screen, or returns to it when it is open in that stack; nothing before the first screen. */
export function navigate(name: string, params?: RouteParams): void {
  if (isReady()) (navigationRef as unknown as AppNavigation).navigate(name, params, { pop: true });
}

export function goBack(): void {
  if (isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Closes every screen above the first one. */
export function popToTop(): void {
  if (isReady() && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.popToTop());
}

/**
 * The same from a screen: an open screen of that name is returned to, not opened once more. A
 * page about one thing, such as a member or an event, opens above one about another.
 */
export const navigateFrom = (navigation: AppNavigation, name: string, params?: RouteParams): void =>
  navigation.navigate(name, params, { pop: true });
