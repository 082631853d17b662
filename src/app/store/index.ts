import { configureStore } from '@reduxjs/toolkit';

import { followChanges, restore } from '@/core/persistence';
import { requestMiddleWare } from '@/core/requests';
import type { AppDispatch, AppState } from '@/core/state';
import { Storage } from '@/core/storage';

import { features } from './features';
import { initialize } from './initialize';
import { rootReducer } from './reducers';

// Checks of the whole state after every action; a release has none.
const isChecked = process.env.NODE_ENV !== 'production';

export function createStore() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) =>
      getDefault({
        thunk: { extraArgument: features },
        immutableCheck: isChecked && { warnAfter: 200 },
        serializableCheck: isChecked && { warnAfter: 200 },
      }).concat(requestMiddleWare),
  });
  const dispatch = store.dispatch as AppDispatch;
  const getState = store.getState as () => AppState;
  return {
    getState,
    dispatch,
    subscribe: store.subscribe,
    replaceReducer: store.replaceReducer,
    [Symbol.observable]: store[Symbol.observable as never],
  };
}

export type AppStore = ReturnType<typeof createStore>;

/** The store of the process. */
export const store = createStore();

/** Brings the saved state back, then decides who is signed in. The app does this once, as it starts. */
export async function start(): Promise<void> {
  const backing = Storage.storageType();
  await restore(store, backing);
  followChanges(store, backing);
  await store.dispatch(initialize());
}
