/*
 * Holds for each tour remembered on this phone whether it is finished.
 */
import { change, createReducer, keepOnReset } from '@/core/reducerTable';

import { FINISH_TOUR } from './actionTypes';
import { TOURS } from './constants';
import type { SavedTourKey, ToursState } from './types';

/**
 * The product tour is left out, since its end is recorded on the platform.
 */
const { PRODUCT_TOUR: _onPlatform, ...SAVED } = TOURS;

export const initialState = Object.fromEntries(
  Object.values(SAVED).map((key) => [key, { isFinished: false }]),
) as ToursState;

export const reducer = createReducer(initialState, {
  ...keepOnReset,
  // A finished tour gives back the same state object.
  [FINISH_TOUR.SUCCESS]: (state, { type }: { type: SavedTourKey }) =>
    state[type]?.isFinished
      ? state
      : change(state, { [type]: { ...state[type], isFinished: true } }),
});
