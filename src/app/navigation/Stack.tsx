import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactElement } from 'react';

import { ROUTES } from '@/core/routes';

import { openOnce } from './openOnce';
import { combine, STACK_DEFAULTS, type Presentation } from './presentation';
import type { RouteRow } from './routeTables';
import { screens } from './screens';

export interface NestedRoute {
  name: string;
  component: ComponentType<never>;
  presentation: Presentation[];
}

/** A stack with the routes of a table; nested stacks and tabs come first. */
export function createStack(
  rows: RouteRow[],
  defaults: StackNavigationOptions = {},
  nested: NestedRoute[] = [],
): () => ReactElement {
  const Stack = createStackNavigator<Record<string, object | undefined>>();
  return function AppStack() {
    return (
      <Stack.Navigator
        screenOptions={() => ({ ...STACK_DEFAULTS(), ...defaults })}
        UNSTABLE_router={openOnce}
      >
        {nested.map(({ name, component, presentation }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component as ComponentType<object>}
            options={combine(presentation)}
          />
        ))}
        {rows.map(([route, screen, ...presentation]) => (
          <Stack.Screen
            key={route}
            name={ROUTES[route]()}
            component={screens[screen] as unknown as ComponentType<object>}
            options={combine(presentation)}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
