import { request } from '@/core/request';

import { GET_REACTION_EMOJIS } from './actionTypes';
import * as service from './service';

export const getReactionEmojis = () => request(GET_REACTION_EMOJIS, service.getReactionEmojis);
