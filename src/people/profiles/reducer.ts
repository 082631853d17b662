/*
 * Holds the profiles that the current viewer has opened, as a record by id plus a list of ids with
 * the latest first. A loaded profile enters both, and invitation results from another module only
 * patch a profile already held. Sign-in by a different member discards everything, while a reset
 * keeps it. The saved form is cut to the newest entries; the state in memory is not.
 */
import { actionTypes as core, type CurrentUser } from '@/core';
import { withSavedForm } from '@/core/persistence';
import { createReducer, keepOnReset } from '@/core/reducerTable';
import { actionTypes as invitations, type PlatformInvitation } from '@/people/invitations';

import * as types from './actionTypes';
import type { Id, ProfilesState, UserDetails } from './types';

/** Only so many stay on the phone. */
const MOST_SAVED = 50;

export const initialState: ProfilesState = {
  userDetails: { items: {}, ids: [] },
  viewerId: undefined,
};

/** Marks a held member as one of the viewer's friends and family, or as none any more. */
function setInvitation(state: ProfilesState, userId: Id, invitationId: Id | null): ProfilesState {
  const { items, ids } = state.userDetails;
  const user = items[userId];
  // An invitation can concern somebody whose profile was never opened. Returning the same object
  // then tells subscribers that nothing changed.
  if (!user) return state;
  const changed = { ...user, friendsAndFamilyInviteId: invitationId };
  return { ...state, userDetails: { items: { ...items, [userId]: changed }, ids } };
}

/**
 * The same id can come as a number or as a string, for instance from a route.
 */
const isSame = (one: unknown, other: unknown) => String(one) === String(other);

export const reducer = withSavedForm<ProfilesState>(
  {
    toStored({ userDetails = initialState.userDetails, ...others }) {
      // The latest stand first, so with 60 held the 10 opened longest ago are not saved.
      const ids = userDetails.ids.slice(0, MOST_SAVED);
      const items = Object.fromEntries(
        ids.flatMap((id) => {
          const user = userDetails.items[id];
          // An empty list makes `flatMap` skip an id without a profile, so no undefined entry is
          // saved.
          return user ? [[id, user]] : [];
        }),
      );
      return { ...others, userDetails: { items, ids } };
    },
  },
  createReducer(initialState, {
    // The same member finds them again after signing in anew.
    ...keepOnReset,
    [core.GET_CURRENT_USER.SUCCESS]: (state, { data }: { data: CurrentUser }) => {
      const { userId } = data;
      // The viewer's own data may load many times, and a repeat must not empty the list. With
      // `viewerId` still undefined the comparison fails, so the first viewer starts from an empty
      // state too.
      if (!userId || isSame(userId, state.viewerId)) return state;
      return { ...initialState, viewerId: userId };
    },
    // Replaces the held copy completely and moves its id to the front without a duplicate: with
    // [3, 5, 8], loading 5 gives [5, 3, 8].
    [types.GET_USER_DATA.SUCCESS]: (state, { data }: { data: UserDetails }) => {
      const { items, ids } = state.userDetails;
      const { userId } = data;
      return {
        ...state,
        userDetails: {
          items: { ...items, [userId]: data },
          ids: [userId, ...ids.filter((id) => !isSame(id, userId))],
        },
      };
    },
    [invitations.SEND_PLATFORM_INVITATIONS.SUCCESS]: (
      state,
      { item, userId }: { item: PlatformInvitation; userId: Id },
    ) => setInvitation(state, userId, item.id),
    // A deletion that names no member changes nothing here.
    [invitations.DELETE_PLATFORM_INVITATION.SUCCESS]: (
      state,
      { userId }: { userId?: Id | null },
    ) => (userId ? setInvitation(state, userId, null) : state),
  }),
);
