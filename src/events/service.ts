/*
 * Sends the requests about events and attendance. Reads of events hand upToDate a function, so it
 * decides when the request starts, while changes hand changing a request already under way. Both
 * share the same NAME.
 */
import { getList, http } from '@/core/http';

import { MEMBERS_MAX_COUNT } from '@/core/constants';
import { getBaseUrl, url } from '@/core/sessionRecord';
import { changing, upToDate } from '@/core/upToDate';

import { MAX_COUNT, NAME } from './constants';
import type { Event, EventAttendee, EventRequest, Id, ListQuery, MembersQuery } from './types';

/**
 * The caller's params come last, so their maxCount wins over the default.
 */
export const getAllEvents = (params: ListQuery) =>
  upToDate(NAME, () =>
    getList<Event>(getBaseUrl(NAME), { params: { maxCount: MAX_COUNT, ...params } }),
  );

export const getUserUpcomingEvents = (userId: Id) =>
  upToDate(NAME, () => http.get<{ upcomingEvents?: Event[] }>(url`users/${userId}`));

/**
 * The url tag escapes the id: "1/../2" is sent as "1%2F..%2F2".
 */
export const getEventById = (id: Id) => upToDate(NAME, () => http.get<Event>(url`events/${id}`));

export const createEvent = (request: EventRequest) =>
  changing(NAME, http.post<{ event: Event }>(getBaseUrl(NAME), request));

export const editEvent = ({ eventId, data }: { eventId: Id; data: EventRequest }) =>
  changing(NAME, http.put<{ event: Event }>(url`events/${eventId}`, data));

export const deleteEvent = (id: Id) => changing(NAME, http.delete<unknown>(url`events/${id}`));

export const joinEvent = (id: Id) =>
  changing(NAME, http.post<Event>(url`memberships/events/${id}`, {}));

export const leaveEvent = (id: Id) =>
  changing(NAME, http.delete<{ eventName?: string } | undefined>(url`memberships/events/${id}`));

/**
 * Without params this asks for the first page by first name; a further page passes its own start.
 */
export const getEventMembers = (id: Id, params: MembersQuery = {}) =>
  http.get<EventAttendee[]>(url`memberships/events/${id}`, {
    params: { start: 0, maxCount: MEMBERS_MAX_COUNT, order: 'firstname-asc', ...params },
  });
