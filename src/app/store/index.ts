import { configureStore } from '@reduxjs/toolkit';

import { createCrashRecord, sendCrashRecord } from '@/core/crashRecord';
import { dropSaved, followChanges, restore } from '@/core/persistence';
import { attempt } from '@/core/reportError';
import { requestMiddleWare } from '@/core/requests';
import type { AppDispatch, AppState } from '@/core/state';
import { Storage } from '@/core/storage';
import { actions as session } from '@/session';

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
        immutableCheck: isChecked && { warnAfter: Infinity },
        serializableCheck: isChecked && { warnAfter: Infinity },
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

/** Reports what has stopped the start, and clears away what it most likely stumbled over. */
function clearWay(to: AppStore, error: unknown): void {
  console.error(error);
  void createCrashRecord(error, { userId: 0 })
    .then(sendCrashRecord)
    .catch(() => {});
  void attempt(() => to.dispatch(dropSaved()));
}

/**
 * Brings the saved state back, then decides who is signed in. The app does this once, as it starts. A
 * start that fails is tried once more without the saved state; the saved login stands elsewhere, so that
 * the member stays signed in. If that fails too, they sign in again.
 */
export async function start(to: AppStore = store): Promise<void> {
  const backing = Storage.storageType();
  await restore(to, backing).catch((error) => clearWay(to, error));
  followChanges(to, backing);
  try {
    await to.dispatch(initialize());
  } catch (error) {
    clearWay(to, error);
    await to.dispatch(initialize()).catch((again) => {
      clearWay(to, again);
      return to.dispatch(session.logoutInternal()).catch(() => to.dispatch(session.restartApp()));
    });
  }
}
