import { useEffect, useState, type ComponentType } from 'react';

import { withLogic } from '../logic';

export interface Timers {
  setTimeout(action: () => void, delay?: number): number;
  clearTimeout(id: number): void;
}

function createTimers() {
  const running = new Map<number, ReturnType<typeof setTimeout>>();
  let last = 0;
  const clear = (id: number) => {
    clearTimeout(running.get(id));
    running.delete(id);
  };
  return {
    timers: {
      setTimeout(action, delay = 0) {
        const id = ++last;
        const run = () => {
          running.delete(id);
          action();
        };
        running.set(id, setTimeout(run, delay));
        return id;
      },
      clearTimeout: clear,
    } satisfies Timers,
    clearAll: () => [...running.keys()].forEach(clear),
  };
}

/** Timers that end with the screen; the answer stays the same from drawing to drawing. */
export function useTimers(): Timers {
  const [{ timers, clearAll }] = useState(createTimers);
  useEffect(() => clearAll, [clearAll]);
  return timers;
}

/** Gives a view such timers as properties. */
export const timeout = <P extends object>(View: ComponentType<P & Timers>) =>
  withLogic((_properties: P) => useTimers())(View);
