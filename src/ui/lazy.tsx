import { useLayoutEffect, useState, type ComponentType, type FunctionComponent } from 'react';

import { LoadingFailed } from './LoadingFailed';

type PropsOf<Component> =
  Component extends ComponentType<infer Props extends object> ? Props : never;

/**
 * A component whose module is evaluated when it is first drawn: the start doesn't wait for it, and
 * features that show each other's components load in any order.
 */
export function lazy<Module, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  name: Name,
): FunctionComponent<PropsOf<Module[Name]>> {
  let Loaded: ComponentType<object> | undefined;
  function Lazy(props: object) {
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
    if (Loaded) return <Loaded {...props} />;
    return stage === 'failed' ? <LoadingFailed onRetry={() => void open()} /> : null;
  }
  Lazy.displayName = name;
  return Lazy;
}
