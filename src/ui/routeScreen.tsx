import { useEffect, useState, type ComponentType } from 'react';

import { navigationRef, type AppNavigation } from '@/core/navigationRef';

/** What a modal screen gets: its route's parameters, or properties where another screen draws it. */
export interface RouteScreenProps {
  navigation: AppNavigation;
  route?: { key: string; params?: object };
}

export const isFunction = (value: unknown): boolean => typeof value === 'function';
export const isFunctionOrNone = (value: unknown): boolean => value == null || isFunction(value);

/** Counts the parameters that one route is given: each opening starts afresh, also on an open route. */
function useOpening(params?: object): number {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}

/**
 * A modal screen whose route parameters win over its properties. Functions among the parameters do not
 * survive a reload of the browser; a route that has lost them can answer nobody and goes away.
 */
export function routeScreen<Props extends object>(
  View: ComponentType<Props & RouteScreenProps>,
  isWhole: (props: Props) => boolean = () => true,
) {
  function RouteScreen(props: Props & RouteScreenProps) {
    const inputs = { ...props, ...props.route?.params };
    const isLost = !isWhole(inputs);
    const opening = useOpening(props.route?.params);
    const { navigation } = props;
    useEffect(() => {
      if (!isLost) return;
      if (navigation.canGoBack()) navigation.goBack();
      else navigationRef.resetRoot();
    }, [isLost, navigation]);
    return isLost ? null : <View key={opening} {...inputs} />;
  }
  RouteScreen.displayName = View.displayName ?? View.name;
  return RouteScreen;
}
