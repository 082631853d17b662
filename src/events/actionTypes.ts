import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

export const EDIT_EVENT = createActionTypes(`${NAME.toUpperCase()}/EDIT_EVENT`);
export const JOIN_EVENT = createActionTypes(`${NAME.toUpperCase()}/JOIN_EVENT`);
