import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

export const GET_RESOURCE_LINKS = createActionTypes(`${NAME.toUpperCase()}/GET_RESOURCE_LINKS`);
