import { useLayoutEffect, useState, type ComponentType } from 'react';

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
  let Loaded: ComponentType<object> | undefined;
  function LazyScreen({ navigation, route }: ScreenProps) {
    const [, setState] = useState(Boolean(Loaded));
    // React's own lazy components stay blank for a third of a second, however fast they load.
    useLayoutEffect(() => {
      const show = () => setState(true);
      const fail = (error: unknown) =>
        setState(() => {
          throw error;
        });
      if (Loaded) show();
      else {
        load().then((module) => {
          Loaded = module[name] as ComponentType<object>;
          show();
        }, fail);
      }
    }, []);
    return Loaded ? <Loaded {...{ navigation, route, ...route.params }} /> : null;
  }
  LazyScreen.displayName = name;
  return LazyScreen;
}
