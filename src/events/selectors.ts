/*
 * Reads the events part of the state for the screens. The lists hold ids, so the selectors look
 * each one up in the table of events or attendees and skip those not held. Results that are new
 * arrays are memoized, so that a screen does not render again while its inputs stay the same. The
 * attendees with their private summary also take the user's language as an input, only so that the
 * row is built anew after a switch. The request selectors at the end tell what is loading or has
 * failed.
 */
import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { MAX_SLIDES_COUNT, PARTICIPANTS_NUMBER_AVATARS } from '@/core/constants';
import { busy, busyWith, errorWith, unansweredWith } from '@/core/requestFlags';
import type { AppState } from '@/core/state';
import { withPrivateSummary } from '@/core/utils/entitiesHelper';
import { intOrZero } from '@/core/utils/numbers';

import * as types from './actionTypes';
import { EVENT_ENTITY_TYPES } from './constants';
import type { Event, EventAttendee, EventList, EventPerson, Id, PrivateSummary } from './types';

const { ALL_ITEMS, RECOMMENDED, INVITED, MY_ITEMS, PAST, USER } = EVENT_ENTITY_TYPES;
const getSlice = (state: AppState) => state.events;

export const getAllEvents = (state: AppState) => getSlice(state).items;
/**
 * Undefined for an event that is not held. The id works as a number or as text, since it is used
 * as an object key.
 */
export const getEvent = (state: AppState, id: Id): Event | undefined => getAllEvents(state)[id];
export const getFetchedEventsCount = (state: AppState) => getSlice(state).fetchedEventsCount;
/** Of the list's last page; a whole page may be followed by another one. */
export const getNewEventsCount = (state: AppState, type: EventList) =>
  getFetchedEventsCount(state)[type] ?? 0;
export const getLastCreatedEventId = (state: AppState) => getSlice(state).lastCreatedId;
/** Whose events the list "user" holds. */
export const getListedUserId = (state: AppState) => getSlice(state).listedUserId;
export const isNotificationShown = (state: AppState, id: Id) =>
  getEvent(state, id)?.isNotificationShown;

/**
 * A sum over three lists, so an event that is both recommended and in the full list counts twice.
 * The member's own, past and profile lists are left out.
 */
export const getAllEventsLength = (state: AppState) => {
  const slice = getSlice(state);
  return [ALL_ITEMS, RECOMMENDED, INVITED].reduce((sum, type) => sum + slice[type].length, 0);
};

/** A list's events, or those that a carousel shows. */
const list = (type: EventList) =>
  createSelector(
    [
      getAllEvents,
      (state: AppState) => getSlice(state)[type],
      (_state: AppState, isCarousel: boolean | undefined) => isCarousel === true,
    ],
    (items, ids, isCarousel) =>
      (isCarousel ? ids.slice(0, MAX_SLIDES_COUNT) : ids).flatMap((id) => items[id] ?? []),
  ) as (state: AppState, isCarousel?: boolean) => Event[];

/**
 * Each of these is a memoized selector of its own, so reading one list does not push out the
 * result of another. A missing carousel flag counts as false and shares that result. In a carousel
 * the ids are cut before the look-up, so an event not held leaves a gap that no later one fills.
 */
export const getAllEventsSelector = list(ALL_ITEMS);
export const getMyEventsSelector = list(MY_ITEMS);
export const getRecommendedEventsSelector = list(RECOMMENDED);
export const getInvitedEventsSelector = list(INVITED);
export const getPastEventsSelector = list(PAST);
export const getUserEventsSelector = list(USER);

/**
 * Lets a screen that gets its list type as a parameter pick the matching selector.
 */
export const eventListSelector = {
  [ALL_ITEMS]: getAllEventsSelector,
  [MY_ITEMS]: getMyEventsSelector,
  [INVITED]: getInvitedEventsSelector,
  [RECOMMENDED]: getRecommendedEventsSelector,
  [PAST]: getPastEventsSelector,
  [USER]: getUserEventsSelector,
};

/**
 * Shared empty arrays. A new [] at each call would be a different input each time, and the
 * memoized selectors below would compute again for nothing.
 */
const NOBODY: EventPerson[] = [];
const NO_IDS: Id[] = [];

/** The few whose pictures stand for all. */
export const getAttendees = createSelector(
  [(state: AppState, id: Id) => getEvent(state, id)?.eventAttendees ?? NOBODY],
  (attendees) => attendees.slice(0, PARTICIPANTS_NUMBER_AVATARS),
) as (state: AppState, id: Id) => EventPerson[];

/**
 * Empty when the event is not held or names no inviters.
 */
export const getEventInvitersIds = createSelector(
  [(state: AppState, id: Id) => getEvent(state, id)?.eventInviters ?? NOBODY],
  (inviters) => inviters.map(({ userId }) => userId),
) as (state: AppState, id: Id) => Id[];

/** 1 when the member is among somebody's fellow attendees. */
export const isUserAndCurrentUserAntendedTheSameEntity = (
  state: AppState,
  attendees: EventPerson[] = NOBODY,
): 0 | 1 => {
  // Both sides are compared as text, so an id held as a number still matches one held as text.
  const own = String(core.getCurrentUserId(state));
  return attendees.some(({ userId }) => String(userId) === own) ? 1 : 0;
};

/**
 * Keeps the order of the loaded pages. An id without a held attendee is skipped, so the result can
 * be shorter than the ids.
 */
export const getEventMembers = createSelector(
  [
    (state: AppState) => getSlice(state).members.items,
    (state: AppState, id: Id) => getSlice(state).members.ids[id] ?? NO_IDS,
  ],
  (items, ids): EventAttendee[] => ids.flatMap((id) => items[id] ?? []),
) as (state: AppState, id: Id) => EventAttendee[];

/**
 * The event may not be held, or may lack this field, so the value goes through intOrZero before it
 * is used as a number.
 */
export const getEventPrivateMembersCount = (state: AppState, id: Id) =>
  intOrZero(getEvent(state, id)?.numPrivateEventAttendees);

/** All who are listed, then a row for those who hide. */
export const getEventMembersAndPrivateSummary = createSelector(
  [
    (state: AppState, id: Id) => getEventMembers(state, id),
    getEventPrivateMembersCount,
    core.getCurrentUserLanguage,
  ],
  (members, n, _language): (EventAttendee | PrivateSummary)[] =>
    withPrivateSummary(members, n, 'Event'),
);

/**
 * The list's type is the second argument, so one list can be loading while another is not.
 */
export const isLoadingEventsByType = busyWith(types.GET_EVENTS) as (
  state: AppState,
  type: EventList,
) => boolean;
export const isEventsListUnanswered = unansweredWith(types.GET_EVENTS);
export const isEventUnanswered = unansweredWith(types.GET_EVENT_BY_ID);
/**
 * Fixes the type, so that the selectors below need only the state.
 */
const busyList = (type: EventList) => (state: AppState) => isLoadingEventsByType(state, type);
export const isLoadingAllEvents = busyList(ALL_ITEMS);
export const isLoadingMyEvents = busyList(MY_ITEMS);
export const isLoadingRecommendedEvents = busyList(RECOMMENDED);
export const isLoadingInvitedEvents = busyList(INVITED);
export const isLoadingPastEvents = busyList(PAST);

export const isLoadingEvent = busyWith(types.GET_EVENT_BY_ID);
export const isJoiningEvent = busyWith(types.JOIN_EVENT);
export const isDeleting = busy(types.DELETE_EVENT);
export const isLeaving = busy(types.LEAVE_EVENT);
export const isCreating = busy(types.CREATE_EVENT);
export const isEditing = busy(types.EDIT_EVENT);
export const isLoadingEventMembers = busy(types.GET_EVENT_MEMBERS);
export const getJoiningError = errorWith(types.JOIN_EVENT);
/**
 * Asked with the event's id in the very form the screen got it, even when that is text from a
 * link.
 */
export const getEventError = errorWith(types.GET_EVENT_BY_ID);
