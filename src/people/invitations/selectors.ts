/*
 * Reads the invitations slice for hooks and components. Lists are put together from ids and items,
 * and those that build a new array go through createSelector, so they return the same array until
 * their inputs change. The busy flags come from the core's record of requests instead of this
 * slice, and therefore have to be asked for with the ids that the actions use.
 */
import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { busy, busyWith, unanswered } from '@/core/requestFlags';
import type { AppState } from '@/core/state';

import * as types from './actionTypes';
import type { Id } from './types';

const getSlice = (state: AppState) => state.invitations;

/** The records of a list, without those that are not held. */
const listed = <T>(items: Record<string, T>, ids: Id[]): T[] =>
  ids.flatMap((id) => items[id] ?? []);

export const getAll = (state: AppState) => getSlice(state).items;
/**
 * Follows the order of ids, so records left in items by earlier searches stay out.
 */
export const getUsers = createSelector([getAll, (state) => getSlice(state).ids], listed);
export const getUsersCount = (state: AppState) => getSlice(state).usersCount;

/** The suggested people; the member is none of them. */
export const getPlatformUsersIds = createSelector(
  [(state: AppState) => getSlice(state).platform.ids, core.getCurrentUserId],
  (ids, userId) => ids.filter((id) => Number(id) !== Number(userId)),
);
/**
 * The total that came with the latest page, not the number of ids held, and the member isn't
 * subtracted from it.
 */
export const getPlatformUsersCount = (state: AppState) => getSlice(state).platform.count;
/**
 * Finds a person looked up by address too, since that record lies in the same items without being
 * in ids.
 */
export const getPlatformUser = (state: AppState, id: Id) => getSlice(state).platform.items[id];

export const getPlatformInvitationsIds = (state: AppState) =>
  getSlice(state).platformInvitations.ids;
export const getPlatformInvitationsItems = (state: AppState) =>
  getSlice(state).platformInvitations.items;
export const getAllPlatformInvitations = createSelector(
  [getPlatformInvitationsItems, getPlatformInvitationsIds],
  listed,
);
/**
 * Leaves out invitations whose address is null, missing or empty, such as those that name just a
 * user.
 */
export const getPlatformInvitationsWithEmail = createSelector(
  getAllPlatformInvitations,
  (invitations) => invitations.filter(({ inviteeEmail }) => inviteeEmail),
);
/**
 * The comparison is strict, so the string "1" or a value of true doesn't count as accepted.
 */
export const getAcceptedPlatformInvitations = createSelector(
  getAllPlatformInvitations,
  (invitations) => invitations.filter(({ accepted }) => accepted === 1),
);
/**
 * Takes the id of the invitation, not of the person, and doesn't look at accepted itself. The
 * result is undefined once the invitation has been deleted.
 */
export const getAcceptedPlatformUser = (state: AppState, invitationId: Id) =>
  getPlatformInvitationsItems(state)[invitationId];

export const getUserByEmail = (state: AppState) => getSlice(state).userByEmail;
export const isShownLearnFriendsAndFamilyModal = (state: AppState) =>
  getSlice(state).isShownLearnFriendsAndFamilyModal;

/**
 * The key has to be built just as getUsersToInvite builds its requestId; with another requestKey
 * the flag belongs to another search.
 */
export const usersLoading = (state: AppState, requestKey: string) =>
  Boolean(core.isLoading(state, `${types.GET_USERS_TO_INVITATION.NAME}/${requestKey}`));
export const invitationSending = busy(types.INVITE_TO_ENTITY);
export const isLoadingPlatformUsers = busy(types.GET_USERS_TO_PLATFORM_INVITATION);
export const isLoadingMorePlatformUsers = busy(types.GET_USERS_TO_PLATFORM_INVITATION_MORE);
export const isLoadingPlatformInvitations = busy(types.GET_PLATFORM_INVITATIONS);
export const isPlatformInvitationsUnanswered = unanswered(types.GET_PLATFORM_INVITATIONS);
export const isGettingUserByEmail = busy(types.GET_USER_BY_EMAIL);
/**
 * Asked with the person's id, as the request is sent with it; the flag for deleting below goes by
 * the invitation's id.
 */
export const isSendingPlatformInvitation = busyWith(types.SEND_PLATFORM_INVITATIONS);
export const isDeletingPlatformInvitation = busyWith(types.DELETE_PLATFORM_INVITATION);
