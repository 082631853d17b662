import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

const PREFIX = NAME.toUpperCase();

/** Of all five lists. */
export const GET_COMMUNITIES = createActionTypes(`${PREFIX}/GET_COMMUNITIES`);
export const GET_SINGLE_COMMUNITY = createActionTypes(`${PREFIX}/GET_SINGLE_COMMUNITY`);
export const JOIN_COMMUNITY = createActionTypes(`${PREFIX}/JOIN_COMMUNITY`);
export const LEAVE_COMMUNITY = createActionTypes(`${PREFIX}/LEAVE_COMMUNITY`);
export const DELETE_COMMUNITY = createActionTypes(`${PREFIX}/DELETE_COMMUNITY`);
export const CREATE_COMMUNITY = createActionTypes(`${PREFIX}/CREATE_COMMUNITY`);
export const EDIT_COMMUNITY = createActionTypes(`${PREFIX}/EDIT_COMMUNITY`);
export const GET_COMMUNITY_MEMBERS = createActionTypes(`${PREFIX}/GET_COMMUNITY_MEMBERS`);
export const UPDATE_NEW_COMMUNITY = `${PREFIX}/UPDATE_NEW_COMMUNITY`;
export const UPDATE_CREATE_COMMUNITY_STEP = `${PREFIX}/UPDATE_CREATE_COMMUNITY_STEP`;
