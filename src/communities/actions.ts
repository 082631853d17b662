import { actions as core, selectors as coreSelectors } from '@/core';
import { APP_RATING_DELAY } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { hasSucceeded, request } from '@/core/request';
import { getRequestId } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';

import * as types from './actionTypes';
import { MAX_COUNT, TYPES } from './constants';
import { isJoiningCommunity } from './selectors';
import * as service from './service';
import type {
  CommunitiesPage,
  Community,
  CommunityList,
  CommunityRequest,
  CommunityTip,
  CreateStep,
  Id,
  ListQuery,
  MembersQuery,
  ServedCommunity,
  Totals,
} from './types';

/** What posts call a community. */
const GROUP = 'group';

/** Its people come under the name that lists use. */
const toCommunity = ({ groupMembers, ...community }: ServedCommunity): Community => ({
  ...community,
  ...(groupMembers && { members: groupMembers }),
});

/** A list that doesn't know of invitations leaves what is held of them. */
const withoutInvitation = <T extends { isInvitation?: unknown }>(community: T) => {
  const { isInvitation: _unknown, ...rest } = community;
  return rest;
};

const COUNTS: Record<CommunityList, Totals> = {
  [TYPES.INVITATIONS]: 'numInvites',
  [TYPES.ATTENDED]: 'numAttended',
  [TYPES.RECOMMENDED]: 'numRecommended',
  [TYPES.RECENT]: 'numRecent',
  [TYPES.ALL]: 'numAll',
};

/** The newest question of each list. Another one's answer is kept, but changes no list. */
const newest = new Map<CommunityList, ListQuery>();

/** A page of a list. Without `isListed` its communities become known, and the list stays as it is. */
export const getCommunities = (
  params: ListQuery,
  isReplace = false,
  isListed = true,
): AppThunk<Promise<CommunitiesPage | undefined>> => {
  const { filter } = params;
  if (isListed) newest.set(filter, params);
  return request(types.GET_COMMUNITIES, () => service.getCommunities(params), {
    toPayload({ groups = [], numGroups = 0, numInvites = 0 }) {
      const isInvites = filter === TYPES.INVITATIONS;
      return {
        filter,
        data: normalizeArray<Partial<Community>>(
          isInvites ? groups : groups.map(withoutInvitation),
        ),
        isReplace,
        isListed: newest.get(filter) === params,
        countField: COUNTS[filter],
        count: isInvites ? numInvites : numGroups,
      };
    },
  });
};

/** What a list that comes whole puts into the state. */
const toWholeList = (
  filter: CommunityList,
  tips: CommunityTip[] = [],
  mark: Partial<Community>,
) => ({
  filter,
  data: normalizeArray(
    tips.map(({ num_members: numMembers, num_events: numEvents, ...community }) => ({
      ...withoutInvitation(community),
      ...mark,
      numMembers,
      numEvents,
    })),
  ),
  isReplace: true,
  isListed: true,
  countField: COUNTS[filter],
  count: tips.length,
});

export const getRecommendedCommunities = () =>
  request(types.GET_COMMUNITIES, service.getRecommendedCommunities, {
    toPayload: ({ recommended_communities: tips }) =>
      toWholeList(TYPES.RECOMMENDED, tips, { isRecommended: true }),
  });

export const getRecentCommunities = () =>
  request(types.GET_COMMUNITIES, service.getRecentCommunities, {
    toPayload: ({ recent_communities: tips }) =>
      toWholeList(TYPES.RECENT, tips, { isRecent: true }),
  });

export const getSingleCommunity = (id: Id) =>
  request(types.GET_SINGLE_COMMUNITY, () => service.getSingleCommunity(id), {
    requestId: getRequestId(types.GET_SINGLE_COMMUNITY.NAME, id),
    toPayload: (community) => ({ newItem: toCommunity(community), id }),
    ifGone: { type: types.DELETE_COMMUNITY.SUCCESS, payload: { id } },
  });

/** The own communities from the first page on; as long as the member searches them, those that match. */
const reloadOwn = () => {
  const search = newest.get(TYPES.ATTENDED)?.search;
  const query = { filter: TYPES.ATTENDED, limit: MAX_COUNT, start: 0, ...(search && { search }) };
  return getCommunities(query, true);
};

/** Makes the member belong to a community, once however often it is pressed. Answers whether they do. */
export const joinCommunity =
  (
    id: Id,
    isInvitation: unknown,
    actionType = 'joiningCommunity',
    successMessage?: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState, { feed }) => {
    if (isJoiningCommunity(getState(), id)) return false;
    const answer = await dispatch(
      request(types.JOIN_COMMUNITY, () => service.joinCommunity(id), {
        requestId: getRequestId(types.JOIN_COMMUNITY.NAME, id),
        toPayload: (community) => ({
          data: { ...toCommunity(community), isMember: true, numEvents: 0 },
          isInvitation: Boolean(isInvitation),
        }),
        toast: { actionType, msg: successMessage },
        errorToast: { actionType },
        isErrorStore: true,
      }),
    );
    if (!hasSucceeded(answer)) {
      // The member may have joined on another phone, or it is gone.
      void dispatch(getSingleCommunity(id));
      return false;
    }
    void dispatch(reloadOwn());
    dispatch(feed.actions.setStreamViewerMember(Number(id), GROUP));
    dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    return true;
  };

export const leaveCommunity =
  (id: Id, actionType = 'leavingCommunity'): AppThunk<Promise<boolean>> =>
  async (dispatch, getState, { feed }) => {
    const userId = coreSelectors.getCurrentUserId(getState());
    const answer = await dispatch(
      request(types.LEAVE_COMMUNITY, () => service.leaveCommunity(id), {
        toPayload: () => ({ id, userId }),
        errorToast: { actionType },
      }),
    );
    if (!hasSucceeded(answer)) {
      // The member may have left on another phone.
      void dispatch(getSingleCommunity(id));
      return false;
    }
    dispatch(feed.actions.removeStreamViewerMember(Number(id), GROUP));
    dispatch(feed.actions.deleteStreamsForId(id, GROUP));
    void dispatch(reloadOwn());
    return true;
  };

export const deleteCommunity =
  (id: Id, actionType = 'deletingCommunity', title?: string): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    const answer = await dispatch(
      request(types.DELETE_COMMUNITY, () => service.deleteCommunity(id), {
        toPayload: () => ({ id }),
        toast: { actionType, title },
        errorToast: { actionType },
      }),
    );
    if (!hasSucceeded(answer)) return false;
    dispatch(feed.actions.deleteStreamsRelatedItemsDetails(id, GROUP));
    return true;
  };

/** Answers the new community. */
export const createCommunity = (body: CommunityRequest) => {
  const toast = { actionType: 'creatingCommunity' };
  return request(types.CREATE_COMMUNITY, () => service.createCommunity(body), {
    toPayload: (community) => ({
      data: { ...toCommunity(community), isMember: true, numMembers: 1, numEvents: 0 },
    }),
    toast,
    errorToast: toast,
  });
};

export const editCommunity = (body: CommunityRequest, id: Id) => {
  const toast = { actionType: 'editingCommunity' };
  return request(types.EDIT_COMMUNITY, () => service.editCommunity(body, id), {
    toPayload: (community) => ({ data: toCommunity(community) }),
    toast,
    errorToast: toast,
  });
};

/** A page of a community's people; the first one replaces the list. */
export const getCommunityMembers = (communityId: Id, params?: MembersQuery) =>
  request(types.GET_COMMUNITY_MEMBERS, () => service.getCommunityMembers(communityId, params), {
    toPayload: ({ groupMembers = [] }) => ({
      communityId,
      data: normalizeArray(groupMembers, 'userId'),
      isReplace: !params?.start,
    }),
  });

/** The member has seen that only people of the programme can be invited. */
export const hideCommunityNotification = (id: Id): PlainAction => ({
  type: types.EDIT_COMMUNITY.SUCCESS,
  payload: { data: { id, isNotificationShown: false }, isReplace: false },
});

/** Adds to what the wizard has gathered, or empties it. */
export const updateNewCommunity = (fields?: CommunityRequest): PlainAction => ({
  type: types.UPDATE_NEW_COMMUNITY,
  payload: fields,
});

export const updateCreateCommunityStep = (step: CreateStep): PlainAction => ({
  type: types.UPDATE_CREATE_COMMUNITY_STEP,
  payload: { step },
});
