/*
 * Passes each connectivity change to the store as an action; a second add keeps the first
 * subscription and its `dispatch` until a remove clears `stop`.
 */
import { isConnected, onConnectionChange } from '@/platform/connectivity';

import { updateConnectionState } from './actions';
import type { AppDispatch } from './state';

let stop: (() => void) | undefined;

/** The app's connectivity listener; there is one at most. */
export const NetInfo = {
  addEventListener(dispatch: AppDispatch): void {
    stop ??= onConnectionChange((isOnline) => void dispatch(updateConnectionState(isOnline)));
  },
  removeEventListener(): void {
    stop?.();
    stop = undefined;
  },
  isConnected,
};
