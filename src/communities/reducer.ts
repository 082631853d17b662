import { keepEqual } from '@/core/keepEqual';
import { change, createReducer, within, type Handlers } from '@/core/reducerTable';

import * as types from './actionTypes';
import { TYPES } from './constants';
import type {
  CommunitiesState,
  Community,
  CommunityList,
  CommunityMember,
  CommunityRequest,
  CreateStep,
  Id,
  Totals,
} from './types';

export const initialState: CommunitiesState = {
  items: {},
  invites: [],
  attending: [],
  recommended: [],
  recent: [],
  all: [],
  numInvites: 0,
  numAttended: 0,
  numRecommended: 0,
  numRecent: 0,
  numAll: 0,
  members: { items: {}, ids: {} },
  newCommunity: {},
};

interface ListPayload {
  filter: CommunityList;
  data: { items: Record<string, Community>; ids: Id[] };
  isReplace: boolean;
  /** False for an answer that comes too late for its list. */
  isListed: boolean;
  countField: Totals;
  count: number;
}

interface MembersPayload {
  communityId: Id;
  data: { items: Record<string, CommunityMember>; ids: Id[] };
  isReplace: boolean;
}

const isSame = (one: unknown, other: unknown) => String(one) === String(other);
const without = (ids: Id[], id: Id) => ids.filter((one) => !isSame(one, id));

/** Ids that are already listed keep their place. */
function join(ids: Id[], more: Id[]): Id[] {
  const held = new Set(ids.map(String));
  return [...ids, ...more.filter((id) => !held.has(String(id)))];
}

/** The records over those that are held; what they don't tell stays. */
function merge(items: Record<string, Community>, next: Record<string, Community>) {
  const merged = Object.entries(next).map(([id, community]) => [
    id,
    keepEqual(items[id], { ...items[id], ...community }),
  ]);
  return { ...items, ...Object.fromEntries(merged) } as Record<string, Community>;
}

const withCommunity = (
  state: CommunitiesState,
  id: Id,
  community: Partial<Community>,
): CommunitiesState => ({
  ...state,
  items: merge(state.items, { [id]: community as Community }),
});

const memberHandlers: Handlers<CommunitiesState['members']> = {
  [types.GET_COMMUNITY_MEMBERS.SUCCESS]: (
    { items, ids },
    { communityId, data, isReplace }: MembersPayload,
  ) => ({
    items: { ...items, ...data.items },
    ids: {
      ...ids,
      [communityId]: isReplace ? data.ids : [...(ids[communityId] ?? []), ...data.ids],
    },
  }),
};

const membershipHandlers: Handlers<CommunitiesState> = {
  [types.JOIN_COMMUNITY.SUCCESS]: (
    state,
    { data, isInvitation }: { data: Community; isInvitation: boolean },
  ) => ({
    ...withCommunity(state, data.id, data),
    numAttended: state.numAttended + 1,
    numInvites: state.numInvites - (isInvitation ? 1 : 0),
    invites: without(state.invites, data.id),
  }),
  [types.LEAVE_COMMUNITY.SUCCESS]: (state, { id, userId }: { id: Id; userId: Id | null }) => {
    const community = state.items[id];
    if (!community) return state;
    const { members = [], numMembers = 1 } = community;
    return {
      ...withCommunity(state, id, {
        isInvitation: false,
        isMember: false,
        members: members.filter((member) => !isSame(member.userId, userId)),
        numMembers: numMembers - 1,
      }),
      numAttended: state.numAttended - 1,
      attending: without(state.attending, id),
    };
  },
};

export const reducer = createReducer(initialState, {
  ...membershipHandlers,
  ...within('members', memberHandlers),
  [types.GET_COMMUNITIES.SUCCESS]: (state, payload: ListPayload) => {
    const { filter, data, isReplace, isListed, countField, count } = payload;
    const items = merge(state.items, data.items);
    if (!isListed) return { ...state, items };
    const ids = isReplace ? data.ids : join(state[filter], data.ids);
    return { ...state, items, [filter]: keepEqual(state[filter], ids), [countField]: count };
  },
  [types.GET_SINGLE_COMMUNITY.SUCCESS]: (state, { newItem, id }: { newItem: Community; id: Id }) =>
    withCommunity(state, id, newItem),
  [types.EDIT_COMMUNITY.SUCCESS]: (state, { data }: { data: Community }) =>
    withCommunity(state, data.id, data),
  [types.CREATE_COMMUNITY.SUCCESS]: (state, { data }: { data: Community }) => ({
    ...state,
    items: { ...state.items, [data.id]: data },
    attending: [data.id, ...state.attending],
    recent: [data.id, ...state.recent],
    numAttended: state.numAttended + 1,
    lastCreatedId: data.id,
  }),
  [types.DELETE_COMMUNITY.SUCCESS]: (state, { id }: { id: Id }) => {
    const { [id]: _deleted, ...items } = state.items;
    const lists = Object.values(TYPES).map((list) => [list, without(state[list], id)]);
    return { ...state, items, ...Object.fromEntries(lists) };
  },
  [types.UPDATE_NEW_COMMUNITY]: (state, fields?: CommunityRequest) => ({
    ...state,
    newCommunity: fields ? { ...state.newCommunity, ...fields } : {},
  }),
  [types.UPDATE_CREATE_COMMUNITY_STEP]: (state, { step }: { step: CreateStep }) =>
    change(state, { createCommunityStep: step }),
});
