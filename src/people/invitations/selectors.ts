import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { unanswered } from '@/core/requestFlags';
import { getRequestId } from '@/core/requests';
import type { AppState } from '@/core/state';

import * as types from './actionTypes';
import type { Id } from './types';

const getSlice = (state: AppState) => state.invitations;

/** The records of a list, without those that are not held. */
const listed = <T>(items: Record<string, T>, ids: Id[]): T[] =>
  ids.flatMap((id) => items[id] ?? []);

export const getAll = (state: AppState) => getSlice(state).items;
export const getUsers = createSelector([getAll, (state) => getSlice(state).ids], listed);
export const getUsersCount = (state: AppState) => getSlice(state).usersCount;

/** The suggested people; the member is none of them. */
export const getPlatformUsersIds = createSelector(
  [(state: AppState) => getSlice(state).platform.ids, core.getCurrentUserId],
  (ids, userId) => ids.filter((id) => Number(id) !== Number(userId)),
);
export const getPlatformUsersCount = (state: AppState) => getSlice(state).platform.count;
export const getPlatformUser = (state: AppState, id: Id) => getSlice(state).platform.items[id];

export const getPlatformInvitationsIds = (state: AppState) =>
  getSlice(state).platformInvitations.ids;
export const getPlatformInvitationsItems = (state: AppState) =>
  getSlice(state).platformInvitations.items;
export const getAllPlatformInvitations = createSelector(
  [getPlatformInvitationsItems, getPlatformInvitationsIds],
  listed,
);
export const getPlatformInvitationsWithEmail = createSelector(
  getAllPlatformInvitations,
  (invitations) => invitations.filter(({ inviteeEmail }) => inviteeEmail),
);
export const getAcceptedPlatformInvitations = createSelector(
  getAllPlatformInvitations,
  (invitations) => invitations.filter(({ accepted }) => accepted === 1),
);
export const getAcceptedPlatformUser = (state: AppState, invitationId: Id) =>
  getPlatformInvitationsItems(state)[invitationId];

export const getUserByEmail = (state: AppState) => getSlice(state).userByEmail;
export const isShownLearnFriendsAndFamilyModal = (state: AppState) =>
  getSlice(state).isShownLearnFriendsAndFamilyModal;

const busy = (key: string) => (state: AppState) => Boolean(core.isLoading(state, key));

export const usersLoading = (state: AppState, requestKey: string) =>
  busy(`${types.GET_USERS_TO_INVITATION.NAME}/${requestKey}`)(state);
export const invitationSending = busy(types.INVITE_TO_ENTITY.NAME);
export const isLoadingPlatformUsers = busy(types.GET_USERS_TO_PLATFORM_INVITATION.NAME);
export const isLoadingMorePlatformUsers = busy(types.GET_USERS_TO_PLATFORM_INVITATION_MORE.NAME);
export const isLoadingPlatformInvitations = busy(types.GET_PLATFORM_INVITATIONS.NAME);
export const isPlatformInvitationsUnanswered = unanswered(types.GET_PLATFORM_INVITATIONS);
export const isGettingUserByEmail = busy(types.GET_USER_BY_EMAIL.NAME);
export const isSendingPlatformInvitation = (state: AppState, userId: Id) =>
  busy(getRequestId(types.SEND_PLATFORM_INVITATIONS.NAME, userId))(state);
export const isDeletingPlatformInvitation = (state: AppState, invitationId: Id) =>
  busy(getRequestId(types.DELETE_PLATFORM_INVITATION.NAME, invitationId))(state);
