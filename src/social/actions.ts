import { request } from '@/core/request';
import { removeError } from '@/core/requests';

import * as types from './actionTypes';
import * as service from './service';

export const getReactionEmojis = () =>
  request(types.GET_REACTION_EMOJIS, service.getReactionEmojis);

export const clearPostError = () => removeError(types.POST_COMMENT.NAME);
export const clearEditError = () => removeError(types.EDIT_COMMENT.NAME);
