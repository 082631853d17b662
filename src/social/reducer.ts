import { change, createReducer } from '@/core/reducerTable';

import { GET_REACTION_EMOJIS } from './actionTypes';
import type { ReactionEmoji, SocialState } from './types';

export const initialState: SocialState = { comments: {}, likes: {}, reactions: { emojis: [] } };

export const reducer = createReducer(initialState, {
  [GET_REACTION_EMOJIS.SUCCESS]: (state, { data: emojis }: { data: ReactionEmoji[] }) =>
    change(state, { reactions: { emojis } }),
});
