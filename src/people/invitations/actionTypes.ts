/*
 * Names the actions that the thunks dispatch and the reducer answers. Those from createActionTypes
 * belong to requests: the reducer listens to their SUCCESS, and request ids are built from their
 * NAME. The two plain strings are dispatched directly.
 */
import { createActionTypes } from '@/core/requests';

import { NAME } from './constants';

const PREFIX = NAME.toUpperCase();

export const GET_USERS_TO_INVITATION = createActionTypes(`${PREFIX}/GET_USERS_TO_INVITATION`);
export const INVITE_TO_ENTITY = createActionTypes(`${PREFIX}/INVITE_TO_ENTITY`);
export const GET_USERS_TO_PLATFORM_INVITATION = createActionTypes(
  `${PREFIX}/GET_USERS_TO_PLATFORM_INVITATION`,
);
/**
 * Further pages have a type of their own, so their busy flag is separate from the first page's.
 */
export const GET_USERS_TO_PLATFORM_INVITATION_MORE = createActionTypes(
  `${PREFIX}/GET_USERS_TO_PLATFORM_INVITATION_MORE`,
);
export const GET_PLATFORM_INVITATIONS = createActionTypes(`${PREFIX}/GET_PLATFORM_INVITATIONS`);
export const SEND_PLATFORM_INVITATIONS = createActionTypes(`${PREFIX}/SEND_PLATFORM_INVITATIONS`);
export const DELETE_PLATFORM_INVITATION = createActionTypes(`${PREFIX}/DELETE_PLATFORM_INVITATION`);
export const GET_USER_BY_EMAIL = createActionTypes(`${PREFIX}/GET_USER_BY_EMAIL`);
export const CLEAR_USER_BY_EMAIL = `${PREFIX}/CLEAR_USER_BY_EMAIL`;
export const SHOW_LEARN_FRIENDS_AND_FAMILY_MODAL = `${PREFIX}/SHOW_LEARN_FRIENDS_AND_FAMILY_MODAL`;
