import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { navigationRef, type RouteParams, type ScreenProps } from '@/core/navigationRef';
import { createStore, type AppStore } from '@/app/store';
import { Text } from '@/ui';

const Stack = createStackNavigator<Record<string, object | undefined>>();

interface Options {
  store?: AppStore;
  params?: RouteParams;
  /** Other routes that the screen opens; each shows its own name. */
  routes?: string[];
  /** Real screens that it opens, by their routes. */
  screens?: Record<string, unknown>;
}

/** The app hands a screen its route's parameters as properties, too. */
function asRoute(component: unknown): ComponentType<object> {
  const Screen = component as ComponentType<object>;
  const Route = ({ navigation, route }: ScreenProps) => (
    <Screen {...{ navigation, route, ...route.params }} />
  );
  return Route as ComponentType<never> as ComponentType<object>;
}

/** Draws a screen with the real store and a navigation that knows the named routes. */
export function renderScreen<P extends object>(Screen: ComponentType<P>, options: Options = {}) {
  const { store = createStore(), params, routes = [], screens = {} } = options;
  const result = render(
    <Provider store={store as never}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="screen" component={asRoute(Screen)} initialParams={params} />
          {routes.map((route) => (
            <Stack.Screen key={route} name={route}>
              {() => <Text>{route}</Text>}
            </Stack.Screen>
          ))}
          {Object.entries(screens).map(([route, component]) => (
            <Stack.Screen key={route} name={route} component={asRoute(component)} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { store, ...result };
}
