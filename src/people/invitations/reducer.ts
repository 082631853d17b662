/*
 * Keeps the state of invitations: colleagues found by search, suggested friends and family, sent
 * invitations, and the person found by address. Records lie in items by id, and ids gives the
 * order, so a record can be held without being listed. The person found by address relies on this,
 * as the record joins the suggestions' items but not their ids. Sending an invitation touches two
 * lists at once, the suggestions and the invitations. Handlers copy what they change and leave the
 * old state as it was.
 */
import { addPage } from '@/core/keepEqual';
import { persisted } from '@/core/persistence';
import { change, createReducer, within, type Handlers } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import * as types from './actionTypes';
import { NAME } from './constants';
import type {
  Id,
  InvitableUser,
  InvitationsState,
  Listed,
  PlatformInvitation,
  PlatformUser,
} from './types';

/**
 * Both lists start from this one object, which works because handlers build new lists instead of
 * changing it.
 */
const NOBODY = { items: {}, ids: [], count: 0 };

export const initialState: InvitationsState = {
  items: {},
  ids: [],
  usersCount: undefined,
  platform: NOBODY,
  platformInvitations: NOBODY,
  userByEmail: null,
  isShownLearnFriendsAndFamilyModal: false,
};

interface UsersPayload {
  users: { items: Record<string, InvitableUser>; ids: Id[] };
  count?: number;
  isReplace: boolean;
}

type SuggestionsPayload = Listed<PlatformUser> & { isReplace: boolean };

interface SentPayload {
  item: PlatformInvitation;
  userId: Id;
}

/**
 * Copies the records except the one under id; the original stays untouched, and an id that isn't
 * there gives a plain copy.
 */
const without = <T>(records: Record<string, T>, id: Id): Record<string, T> => {
  const { [id]: _removed, ...others } = records;
  return others;
};

/**
 * Compares as text, so 12 and "12" are the same id, just as they are the same key in items.
 */
const isId = (id: Id) => (other: Id) => String(other) === String(id);

/**
 * A first page replaces records and ids, a later one is added behind them. A replacing page also
 * drops a record that was found by address, so userByEmail is set back to null and doesn't point
 * at nothing.
 */
const addSuggestions = (
  state: InvitationsState,
  { items, ids, count, isReplace }: SuggestionsPayload,
): InvitationsState => {
  const { platform } = state;
  return {
    ...state,
    platform: {
      items: isReplace ? items : { ...platform.items, ...items },
      ids: isReplace ? ids : [...platform.ids, ...ids],
      count,
    },
    userByEmail: null,
  };
};

const markInvited = (
  platform: Listed<PlatformUser>,
  { userId }: SentPayload,
): Listed<PlatformUser> => {
  const user = platform.items[userId];
  // Somebody can be invited without being held among the suggestions; the list then stays the same
  // object.
  if (!user) return platform;
  return { ...platform, items: { ...platform.items, [userId]: { ...user, is_invited: true } } };
};

const suggestionHandlers: Handlers<InvitationsState> = {
  [types.GET_USERS_TO_PLATFORM_INVITATION.SUCCESS]: addSuggestions,
  [types.GET_USERS_TO_PLATFORM_INVITATION_MORE.SUCCESS]: addSuggestions,
  // An answer without a user changes nothing here; the thunk that asked dispatches the clearing
  // action afterwards. A found record overwrites the one under the same id.
  [types.GET_USER_BY_EMAIL.SUCCESS]: (state, { user }: { user?: PlatformUser }) => {
    if (!user) return state;
    const items = { ...state.platform.items, [user.id]: user };
    return { ...state, userByEmail: user.id, platform: { ...state.platform, items } };
  },
  [types.CLEAR_USER_BY_EMAIL]: (state) => {
    const { userByEmail: id, platform } = state;
    // With nobody found there is nothing to take away, and returning the same state spares the
    // selectors any work.
    if (id === null) return state;
    // Somebody who is suggested too still has a row to fill.
    const isListed = platform.ids.some(isId(id));
    return {
      ...state,
      userByEmail: null,
      platform: isListed ? platform : { ...platform, items: without(platform.items, id) },
    };
  },
};

/**
 * These handlers see just the platformInvitations part of the state, which within hands to them.
 */
const invitationHandlers: Handlers<Listed<PlatformInvitation>> = {
  [types.GET_PLATFORM_INVITATIONS.SUCCESS]: (
    _,
    { items, ids, count }: Listed<PlatformInvitation>,
  ) => ({ items, ids, count }),
  [types.DELETE_PLATFORM_INVITATION.SUCCESS]: (state, { invitationId }: { invitationId: Id }) => {
    // An unknown id must not lower the count: deleting one of 5 leaves 4, and a second success for
    // the same id still leaves 4.
    if (!state.items[invitationId]) return state;
    return {
      items: without(state.items, invitationId),
      ids: state.ids.filter((id) => !isId(invitationId)(id)),
      count: state.count - 1,
    };
  },
};

export const reducer = persisted<InvitationsState>(
  {
    key: NAME,
    // Tells persisted where its part lies in the whole state; of that part only the fields under
    // keep are named for saving.
    read: (state) => state.invitations,
    keep: ['isShownLearnFriendsAndFamilyModal'],
    message: 'Failed to serialize invitations data',
  },
  createReducer(initialState, {
    // Records from earlier searches stay in items, while ids follows the current search; lists are
    // read through ids, so old records don't show up.
    [types.GET_USERS_TO_INVITATION.SUCCESS]: (
      state,
      { users, count, isReplace }: UsersPayload,
    ) => ({
      ...state,
      items: { ...state.items, ...users.items },
      ids: addPage(state.ids, users.ids, isReplace),
      usersCount: count,
    }),
    ...suggestionHandlers,
    ...within('platformInvitations', invitationHandlers),
    // Puts the invitation first and removes an earlier mention of its id, so none is listed twice:
    // ids 3, 5, 8 and a new answer for 5 give 5, 3, 8.
    [types.SEND_PLATFORM_INVITATIONS.SUCCESS]: (state, payload: SentPayload) => {
      const { item } = payload;
      const { items, ids, count } = state.platformInvitations;
      return {
        ...state,
        platform: markInvited(state.platform, payload),
        platformInvitations: {
          items: { ...items, [item.id]: item },
          ids: [item.id, ...ids.filter((id) => !isId(item.id)(id))],
          count,
        },
      };
    },
    [types.SHOW_LEARN_FRIENDS_AND_FAMILY_MODAL]: (state) =>
      change(state, { isShownLearnFriendsAndFamilyModal: true }),
    // Whoever signs in next on this phone has had it explained.
    [RESET]: ({ isShownLearnFriendsAndFamilyModal }) => ({
      ...initialState,
      isShownLearnFriendsAndFamilyModal,
    }),
  }),
);
