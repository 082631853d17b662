import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import { GET_REACTION_EMOJIS } from './actionTypes';
import type { ReactionEmoji, SocialState } from './types';

export const initialState: SocialState = { comments: {}, likes: {}, reactions: { emojis: [] } };

export function reducer(
  state: SocialState | undefined = initialState,
  { type, payload }: PlainAction,
): SocialState {
  switch (type) {
    case GET_REACTION_EMOJIS.SUCCESS:
      return { ...state, reactions: { emojis: (payload as { data: ReactionEmoji[] }).data } };
    case RESET:
      return initialState;
    default:
      return state;
  }
}
