import { lazy, Suspense, type ComponentType } from 'react';

import type { ScreenProps } from '../navigationRef';

export type Screen = ComponentType<ScreenProps>;

const unbuilt = new WeakSet<Screen>();

export const markUnbuilt = (screen: Screen): Screen => {
  unbuilt.add(screen);
  return screen;
};

export const isBuilt = (screen: Screen): boolean => !unbuilt.has(screen);

/**
 * A screen whose module is evaluated when it is first opened. It gets its route parameters as
 * properties too, so that it can be drawn inside another screen as well.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<{ [K in Name]: unknown }>,
  name: Name,
): Screen {
  const Loaded = lazy(async () => ({
    default: (await load())[name] as ComponentType<object>,
  }));
  function LazyScreen({ navigation, route }: ScreenProps) {
    return (
      <Suspense fallback={null}>
        <Loaded {...{ navigation, route, ...route.params }} />
      </Suspense>
    );
  }
  LazyScreen.displayName = name;
  return LazyScreen;
}
