import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import type { ContentState } from './types';

export const initialState: ContentState = { items: {}, ids: [] };

export function reducer(
  state: ContentState | undefined = initialState,
  { type }: PlainAction,
): ContentState {
  switch (type) {
    case RESET:
      return initialState;
    default:
      return state;
  }
}
