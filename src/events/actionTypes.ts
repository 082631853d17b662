import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

const PREFIX = NAME.toUpperCase();

/** Of all six lists. */
export const GET_EVENTS = createActionTypes(`${PREFIX}/GET_EVENTS`);
export const JOIN_EVENT = createActionTypes(`${PREFIX}/JOIN_EVENT`);
export const GET_EVENT_BY_ID = createActionTypes(`${PREFIX}/GET_EVENT_BY_ID`);
export const CREATE_EVENT = createActionTypes(`${PREFIX}/CREATE_EVENT`);
export const EDIT_EVENT = createActionTypes(`${PREFIX}/EDIT_EVENT`);
export const DELETE_EVENT = createActionTypes(`${PREFIX}/DELETE_EVENT`);
export const LEAVE_EVENT = createActionTypes(`${PREFIX}/LEAVE_EVENT`);
export const GET_EVENT_MEMBERS = createActionTypes(`${PREFIX}/GET_EVENT_MEMBERS`);
