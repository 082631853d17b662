import type { Store } from '@reduxjs/toolkit';

export type HeldStore = ReturnType<typeof createHeldStore>;

/**
 * The store for a page that stays drawn under others. While it is held, the page sees nothing change: it
 * neither draws itself anew nor loads or moves on because of what happens above it.
 */
export function createHeldStore(store: Store) {
  const listeners = new Set<() => void>();
  let held: { state: unknown } | undefined;
  return {
    store: {
      ...store,
      getState: () => (held ? held.state : store.getState()),
      subscribe(listener: () => void) {
        const unsubscribe = store.subscribe(() => {
          if (!held) listener();
        });
        listeners.add(listener);
        return () => {
          listeners.delete(listener);
          unsubscribe();
        };
      },
    } as Store,
    hold() {
      held ??= { state: store.getState() };
    },
    release() {
      if (!held) return;
      held = undefined;
      listeners.forEach((listener) => listener());
    },
  };
}
