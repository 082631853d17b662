/*
 * Reads the communities slice for screens and hooks. The slice keeps community and member records
 * by id, while the lists hold ids alone, so the selectors join the two and leave out an id that
 * has no record. Those joins go through `createSelector`, which hands back the same array until an
 * input changes and so spares components a needless render. `COMMUNITIES_DATA_BY_TYPE` pairs a
 * list with its total for callers that know only the list's type. The request flags are made from
 * action types by shared helpers.
 */
import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { MAX_SLIDES_COUNT, PARTICIPANTS_NUMBER_AVATARS } from '@/core/constants';
import {
  busy,
  busyWith,
  errorWith,
  goneWith,
  unanswered,
  unansweredWith,
} from '@/core/requestFlags';
import type { AppState } from '@/core/state';
import { withPrivateSummary } from '@/core/utils/entitiesHelper';
import { intOrZero } from '@/core/utils/numbers';

import * as types from './actionTypes';
import { TYPES } from './constants';
import type {
  Community,
  CommunityList,
  CommunityMember,
  Id,
  PrivateSummary,
  Totals,
} from './types';

const getSlice = (state: AppState) => state.communities;

export const getCommunities = (state: AppState) => getSlice(state).items;
/**
 * The result may be undefined, because `items` has just the communities stored so far; the
 * selectors below therefore read its fields with `?.`.
 */
export const getSingleCommunity = (state: AppState, id: Id): Community | undefined =>
  getCommunities(state)[id];
export const getCommunityObject = getSingleCommunity;

/**
 * Totals are numbers stored beside the id lists, not the lists' lengths: with 20 ids held,
 * `numAll` may still say 57. Paging relies on that difference.
 */
const total = (field: Totals) => (state: AppState) => getSlice(state)[field];
export const numAttended = total('numAttended');
export const numInvites = total('numInvites');
export const numRecommended = total('numRecommended');
export const numRecent = total('numRecent');
export const numAll = total('numAll');

export const getNewCommunity = (state: AppState) => getSlice(state).newCommunity;
export const getCreateCommunityStep = (state: AppState) => getSlice(state).createCommunityStep;
export const getLastCreatedCommunityId = (state: AppState) => getSlice(state).lastCreatedId;
export const getLastCreatedCommunity = (state: AppState) =>
  getSingleCommunity(state, getLastCreatedCommunityId(state) ?? '');
export const isNotificationShown = (state: AppState, id: Id) =>
  getSingleCommunity(state, id)?.isNotificationShown;

/** A list's communities, or those that a carousel shows. */
const list = (name: CommunityList) =>
  createSelector(
    [
      getCommunities,
      (state: AppState) => getSlice(state)[name],
      (_state: AppState, isCarousel: boolean | undefined) => isCarousel === true,
    ],
    (items, ids, isCarousel) =>
      (isCarousel ? ids.slice(0, MAX_SLIDES_COUNT) : ids).flatMap((id) => items[id] ?? []),
  ) as (state: AppState, isCarousel?: boolean) => Community[];

/**
 * Each call of `list` makes a selector with a cache of its own, so reading one list does not push
 * out another's result. The type doubles as the slice's key, so a value in `TYPES` must name the
 * field that holds the ids.
 */
export const getMyCommunities = list(TYPES.ATTENDED);
export const getInvitedCommunities = list(TYPES.INVITATIONS);
export const getRecommendedCommunities = list(TYPES.RECOMMENDED);
export const getRecentCommunities = list(TYPES.RECENT);
export const getAllCommunities = list(TYPES.ALL);

/**
 * Gives the ids themselves, so an invitation whose community has no record still appears here,
 * while `getInvitedCommunities` drops it. Both cut the ids before any lookup: a missing record
 * means one slide fewer, not the next community in its place.
 */
export const getInvitedCommunitiesIds = createSelector(
  [
    (state: AppState) => getSlice(state).invites,
    (_state: AppState, isCarousel: boolean | undefined) => isCarousel === true,
  ],
  (ids, isCarousel) => (isCarousel ? ids.slice(0, MAX_SLIDES_COUNT) : ids),
) as (state: AppState, isCarousel?: boolean) => Id[];

/** What a list shows, and how many there are. */
export const COMMUNITIES_DATA_BY_TYPE = {
  [TYPES.ATTENDED]: { items: getMyCommunities, count: numAttended },
  [TYPES.INVITATIONS]: { items: getInvitedCommunities, count: numInvites },
  [TYPES.RECOMMENDED]: { items: getRecommendedCommunities, count: numRecommended },
  [TYPES.RECENT]: { items: getRecentCommunities, count: numRecent },
  [TYPES.ALL]: { items: getAllCommunities, count: numAll },
};

/**
 * One shared array for communities without a member list. A fresh `[]` in the input selector would
 * differ on each call and make the member list be computed again.
 */
const NOBODY: Id[] = [];

/** A community's people in their order, or the few whose pictures stand for all. */
export const getCommunityMembers = createSelector(
  [
    (state: AppState) => getSlice(state).members.items,
    (state: AppState, communityId: Id) => getSlice(state).members.ids[communityId] ?? NOBODY,
    (_state: AppState, _communityId: Id, isShort: boolean | undefined) => isShort === true,
  ],
  (items, ids, isShort): CommunityMember[] =>
    (isShort ? ids.slice(0, PARTICIPANTS_NUMBER_AVATARS) : ids).flatMap((id) => items[id] ?? []),
) as (state: AppState, communityId: Id, isShort?: boolean) => CommunityMember[];

/**
 * The count comes from the community's record, where it may be a number or text, and not from the
 * members held, which may be just a first page of them.
 */
export const getCommunityMembersCount = (state: AppState, communityId: Id) =>
  intOrZero(getSingleCommunity(state, communityId)?.numGroupMembers);
/**
 * Also an input of the combined list below. That list takes the user's language as a further input
 * without reading it, so that a change of language builds the summary row anew.
 */
export const getCommunityPrivateMembersCount = (state: AppState, communityId: Id) =>
  intOrZero(getSingleCommunity(state, communityId)?.numPrivateGroupMembers);

/** All who are listed, then a row for those who hide. */
export const getCommunityMembersAndPrivateSummary = createSelector(
  [
    (state: AppState, communityId: Id) => getCommunityMembers(state, communityId),
    getCommunityPrivateMembersCount,
    core.getCurrentUserLanguage,
  ],
  (members, n, _language): (CommunityMember | PrivateSummary)[] =>
    withPrivateSummary(members, n, 'Community'),
);

/** Any of the five lists. */
export const communitiesLoading = busy(types.GET_COMMUNITIES);
export const isCommunitiesUnanswered = unanswered(types.GET_COMMUNITIES);
export const isCommunityUnanswered = unansweredWith(types.GET_SINGLE_COMMUNITY);
export const isCommunityGone = goneWith(types.GET_SINGLE_COMMUNITY);
export const communityLoading = busyWith(types.GET_SINGLE_COMMUNITY);
export const communityJoining = busyWith(types.JOIN_COMMUNITY);
export const isJoiningCommunity = communityJoining;
export const getJoiningError = errorWith(types.JOIN_COMMUNITY);
export const communityEditing = busy(types.EDIT_COMMUNITY);
export const isCreatingCommunity = busy(types.CREATE_COMMUNITY);
export const isLoadingCommunityMembers = busy(types.GET_COMMUNITY_MEMBERS);

/** The communities whose names hold that of the one being made. */
export const getCommunitiesByName = createSelector(
  [getCommunities, (state: AppState) => getNewCommunity(state).name],
  (items, name): Community[] => {
    // An empty name has to stop here: every string includes the empty one, so all named
    // communities would match.
    if (!name) return [];
    // Both sides are lowered, so "run" finds "Morning Runners". A community without a name yields
    // undefined in the filter and drops out.
    const wanted = name.toLowerCase();
    // `Object.values` and `filter` make new arrays, so the in-place `sort` leaves the state alone.
    // Ids are compared as numbers: 9 comes before 10, where text order would turn them round.
    return Object.values(items)
      .filter((community) => community.name?.toLowerCase().includes(wanted))
      .sort((one, other) => Number(one.id) - Number(other.id));
  },
);
