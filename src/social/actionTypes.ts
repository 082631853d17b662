import { createActionTypes } from '@/core/requests';

export const GET_REACTION_EMOJIS = createActionTypes('COMMENTSLIKES/GET_REACTION_EMOJIS');
