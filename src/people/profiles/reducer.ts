import type { PlainAction } from '@/core/state';

import type { ProfilesState } from './types';

export const initialState: ProfilesState = { userDetails: { items: {} } };

export function reducer(
  state: ProfilesState | undefined = initialState,
  { type }: PlainAction,
): ProfilesState {
  switch (type) {
    default:
      return state;
  }
}
