import { AppState as PhoneState } from 'react-native';

import { global } from './sessionRecord';
import type { AppThunk, PlainAction } from './state';

/**
 * Dispatches an action after a wait. No screen cancels it, so it sees for itself that the session in
 * which it was asked for goes on: another member's may have begun on this phone.
 */
export const dispatchLater =
  (delay: number, createAction: () => AppThunk<unknown> | PlainAction): AppThunk =>
  (dispatch) => {
    const { token } = global;
    setTimeout(() => {
      if (global.token === token) dispatch(createAction() as AppThunk<unknown>);
    }, delay);
  };

const FRAME = 30;

/** Lets the screens that are about to be drawn do so, and then reach the display. */
export const afterDrawing = (): Promise<void> =>
  new Promise((resolve) => setTimeout(() => setTimeout(resolve, FRAME), 0));

/** Waits until the app is in front of the member; the system may have started it without them. */
export const whenInUse = (): Promise<void> =>
  new Promise((resolve) => {
    if (PhoneState.currentState === 'active') return resolve();
    const subscription = PhoneState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
