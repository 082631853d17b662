/*
 * Keeps each event once, by id, in items, while the lists hold only ids in their order. A
 * successful answer is first merged into items and then its ids are put into the lists that
 * change. Attendees are held the same way under members, whose handlers see only that part of the
 * state. Before the state is stored, toStored cuts it down to what the first pages need.
 */
import { addPage, keepEqual, mergeRecords } from '@/core/keepEqual';
import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { withSavedForm } from '@/core/persistence';
import { change, createReducer, within, type Handlers } from '@/core/reducerTable';
import type { Normalized } from '@/core/utils/normalize';

import * as types from './actionTypes';
import { EVENT_ENTITY_TYPES, MAX_COUNT } from './constants';
import type { Event, EventAttendee, EventsState, Id, ListPayload } from './types';

export const initialState: EventsState = {
  items: {},
  allItems: [],
  recommended: [],
  invited: [],
  myItems: [],
  pastAttended: [],
  user: [],
  fetchedEventsCount: {},
  members: { items: {}, ids: {} },
  lastCreatedId: undefined,
  listedUserId: undefined,
};

/**
 * These values are also field names of the state, so a list added to the constants needs its field
 * in initialState.
 */
const LISTS = Object.values(EVENT_ENTITY_TYPES);

/**
 * An id can be a number from the platform or text from a link, so 7 and "7" count as the same.
 */
const isSame = (one: unknown, other: unknown) => String(one) === String(other);
/**
 * Gives back the same array when the id is not in it, so that selectors built on the list need not
 * compute again.
 */
const without = (ids: Id[], id: Id) =>
  ids.some((one) => isSame(one, id)) ? ids.filter((one) => !isSame(one, id)) : ids;
/**
 * Also keeps the array when the id is there already, so an id is never added twice.
 */
const add = (ids: Id[], id: Id) => (ids.some((one) => isSame(one, id)) ? ids : [...ids, id]);

/** The fields over those that are held; what they don't tell stays. */
const withEvent = (state: EventsState, event: Event): EventsState =>
  change(state, {
    items: mergeRecords(state.items, {
      [event.eventId]: { ...state.items[event.eventId], ...event },
    }),
  });

const memberHandlers: Handlers<EventsState['members']> = {
  // Attendees go into one shared table, and the event keeps only their ids. An event without a
  // page so far starts from an empty one.
  [types.GET_EVENT_MEMBERS.SUCCESS]: (
    { items, ids },
    payload: { eventId: Id; data: Normalized<EventAttendee>; isReplace: boolean },
  ) => {
    const { eventId, data, isReplace } = payload;
    return {
      items: mergeRecords(items, data.items),
      ids: { ...ids, [eventId]: addPage(ids[eventId] ?? [], data.ids, isReplace) },
    };
  },
};

/** The first pages of the lists, with their events and the first of those who attend them. */
function toStored({
  items = {},
  members = initialState.members,
  ...others
}: Partial<EventsState>): Partial<EventsState> {
  // The items start empty and are filled from the lists below, so an event that no list names is
  // not stored.
  const stored: Partial<EventsState> = { ...others, items: {} };
  const attendees: EventsState['members'] = { items: {}, ids: {} };
  for (const list of LISTS) {
    // Cuts first and filters second: an event missing from the page makes it shorter and is not
    // made up for from the next page. With events 1 and 2 held, [1, 3] becomes [1].
    const ids = (others[list] ?? []).slice(0, MAX_COUNT).filter((id) => items[id]);
    stored[list] = ids;
    for (const id of ids) {
      stored.items![id] = items[id]!;
      const people = members.ids[id]
        ?.slice(0, MEMBERS_MAX_COUNT)
        .filter((one) => members.items[one]);
      // An event whose attendees were never loaded gets no entry, which keeps it apart from one
      // with an empty list.
      if (people) attendees.ids[id] = people;
      for (const one of people ?? []) attendees.items[one] = members.items[one]!;
    }
  }
  return { ...stored, members: attendees };
}

export const reducer = withSavedForm<EventsState>(
  { toStored },
  createReducer(initialState, {
    ...within('members', memberHandlers),
    // The count is the length of this page, not of the list, and so tells whether another page may
    // follow. The "user" list also notes whose events it holds, as it is shared by all profiles.
    [types.GET_EVENTS.SUCCESS]: (state, { data, type, isReplace, userId }: ListPayload) =>
      change(state, {
        items: mergeRecords(state.items, data.items),
        [type]: addPage(state[type], data.ids, isReplace),
        fetchedEventsCount: keepEqual(state.fetchedEventsCount, {
          ...state.fetchedEventsCount,
          [type]: data.ids.length,
        }),
        ...(type === EVENT_ENTITY_TYPES.USER && { listedUserId: userId }),
      }),
    [types.GET_EVENT_BY_ID.SUCCESS]: (state, { data }: { data: Event }) => {
      // The flag is taken from the held event and written after the answer's fields; for an event
      // not held yet it is false.
      const { isNotificationShown = false } = state.items[data.eventId] ?? {};
      const items = { [data.eventId]: { ...data, isNotificationShown } };
      return change(state, { items: mergeRecords(state.items, items) });
    },
    // isMember is set after the answer's own fields, so it is 1 whatever they say.
    [types.JOIN_EVENT.SUCCESS]: (state, { data }: { data: Event }) =>
      change(withEvent(state, { ...data, isMember: 1 }), {
        myItems: add(state.myItems, data.eventId),
      }),
    [types.EDIT_EVENT.SUCCESS]: (state, { data }: { data: Event }) => withEvent(state, data),
    // The new event goes to the end of both lists, and its id is kept as the last created one.
    [types.CREATE_EVENT.SUCCESS]: (state, { data }: { data: Event }) => ({
      ...withEvent(state, data),
      myItems: add(state.myItems, data.eventId),
      allItems: add(state.allItems, data.eventId),
      lastCreatedId: data.eventId,
    }),
    [types.DELETE_EVENT.SUCCESS]: (state, { eventId }: { eventId: Id }) => {
      // Object keys are text, so this removes the event for a number and for text alike.
      const { [eventId]: _deleted, ...items } = state.items;
      const lists = LISTS.map((list) => [list, without(state[list], eventId)]);
      return { ...state, items, ...Object.fromEntries(lists) };
    },
    [types.LEAVE_EVENT.SUCCESS]: (
      state,
      { data: { eventId, userId } }: { data: { eventId: Id; userId: Id | null } },
    ) => {
      const event = state.items[eventId];
      // An event that is not held leaves the whole state as it is.
      if (!event) return state;
      // A missing count is taken as 1, the member who leaves, and gives 0. A count of 2 gives 1,
      // and it never falls below 0.
      const { numEventAttendees = 1, eventAttendees = [] } = event;
      return {
        ...withEvent(state, {
          ...event,
          isMember: 0,
          isInvitation: 0,
          eventInviters: [],
          numEventAttendees: Math.max(0, numEventAttendees - 1),
          eventAttendees: eventAttendees.filter((one) => !isSame(one.userId, userId)),
        }),
        myItems: without(state.myItems, eventId),
      };
    },
  }),
);
