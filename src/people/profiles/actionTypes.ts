/*
 * Derives the action types of the profile request, with OTHER/GET_USER_DATA as their base; the
 * reducer and the selectors key on them.
 */
import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

export const GET_USER_DATA = createActionTypes(`${NAME.toUpperCase()}/GET_USER_DATA`);
