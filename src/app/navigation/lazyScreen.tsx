import { useLayoutEffect, useState, type ComponentType } from 'react';

import { LoadingFailed } from '@/ui';

import type { ScreenProps } from '@/core/navigationRef';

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
    const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>(
      Loaded ? 'shown' : 'loading',
    );
    const open = () =>
      load().then(
        (module) => {
          Loaded = module[name] as ComponentType<object>;
          setStage('shown');
        },
        (error: Error) =>
          setStage(() => {
            // The browser fetches the module, and may be offline. Other failures are the module's own.
            if (error.name !== 'AsyncRequireError') throw error;
            return 'failed';
          }),
      );
    // React's own lazy components stay blank for a third of a second, however fast they load.
    useLayoutEffect(() => {
      if (Loaded) setStage('shown');
      else void open();
    }, []);
    if (Loaded) return <Loaded {...{ navigation, route, ...route.params }} />;
    return stage === 'failed' ? <LoadingFailed onRetry={() => void open()} /> : null;
  }
  LazyScreen.displayName = name;
  return LazyScreen;
}
