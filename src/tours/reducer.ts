import type { PlainAction } from '@/core/state';

import type { ToursState } from './types';

export const initialState: ToursState = {};

export function reducer(
  state: ToursState | undefined = initialState,
  { type }: PlainAction,
): ToursState {
  switch (type) {
    default:
      return state;
  }
}
