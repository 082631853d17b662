import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactElement } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { RouteParams } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import { combine, STACK_DEFAULTS, type Presentation } from './presentation';
import { createRoute } from './Route';
import { SUBJECTS, type RouteRow } from './routeTables';
import { TouchRest } from './TouchRest';

export interface NestedRoute {
  name: string;
  component: ComponentType<never>;
  presentation: Presentation[];
  getId?: (route: { params?: object }) => string | undefined;
}

/** By what a stack knows a page about something again. */
const identifiedBy = (subject?: string): NestedRoute['getId'] =>
  subject
    ? ({ params }) => {
        const id = (params as RouteParams | undefined)?.[subject];
        return id === undefined ? undefined : String(id);
      }
    : undefined;

/** A stack with the routes of a table; nested stacks and tabs come first. */
export function createStack(
  rows: RouteRow[],
  defaults: StackNavigationOptions = {},
  nested: NestedRoute[] = [],
): () => ReactElement {
  const Stack = createStackNavigator<Record<string, object | undefined>>();
  const routes = rows.map(([route, screen, ...presentation]) => ({
    name: ROUTES[route](),
    component: createRoute(screen) as unknown as ComponentType<never>,
    presentation,
    getId: identifiedBy(SUBJECTS[route]),
  }));
  return function AppStack() {
    // The headers of open screens go with the language.
    useTranslator();
    return (
      <Stack.Navigator
        screenOptions={() => ({ ...STACK_DEFAULTS(), ...defaults })}
        layout={({ state, children }) => <TouchRest state={state}>{children}</TouchRest>}
      >
        {[...nested, ...routes].map(({ name, component, presentation, getId }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component as ComponentType<object>}
            options={combine(presentation)}
            getId={getId}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
