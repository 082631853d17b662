import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

export const EDIT_COMMUNITY = createActionTypes(`${NAME.toUpperCase()}/EDIT_COMMUNITY`);
