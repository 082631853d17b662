import { getShowTourConfiguration } from '@/core/selectors';
import type { AppState } from '@/core/state';

import type { SavedTourKey } from './types';

export const isFinishedTour = (state: AppState, key: SavedTourKey): boolean =>
  state.tours[key].isFinished;

/** The platform says so with a text; a number 0 is no word about the tour. */
export const getIsFinishedProductTour = (state: AppState): boolean =>
  getShowTourConfiguration(state) === '0';
