import type { Id } from '@/core/types';
import type { Normalized } from '@/core/utils/normalize';
import type { NamedUser } from '@/core/utils/userName';

import type { EVENT_ENTITY_TYPES, EVENT_TYPES } from './constants';

export type { Id };
export type EventList = (typeof EVENT_ENTITY_TYPES)[keyof typeof EVENT_ENTITY_TYPES];
type Flag = 0 | 1;

export interface EventPerson extends NamedUser {
  userId: Id;
  imageURL?: string | null;
}

export interface Event {
  eventId: Id;
  eventName?: string;
  /** HTML. */
  eventDescription?: string | null;
  eventImageURL?: string | null;
  /** The place as its creator has typed it. */
  eventAddress?: string | null;
  /** The name of a place. */
  eventLocation?: string | null;
  /** Local time without an offset, as is the end. */
  eventDateTime?: string;
  eventEndDateTime?: string;
  eventPoints?: number;
  eventMaxParticipants?: number;
  isPrivate?: Flag;
  /** The employer's own. */
  isCompany?: Flag | boolean;
  isMember?: Flag;
  isInvitation?: Flag;
  owner?: EventPerson;
  numEventAttendees?: number;
  /** Those who hide from lists. */
  numPrivateEventAttendees?: number | string;
  /** Some of them. */
  eventAttendees?: EventPerson[];
  eventInviters?: EventPerson[];
  /** False once the member knows that only people of the programme can be invited. */
  isNotificationShown?: boolean;
}

export interface EventAttendee extends NamedUser {
  id: Id;
  imageUrl?: string | null;
  /** "global" stands for none, here and in the department. */
  location?: string | null;
  department?: string | null;
}

/** Stands at the end of the list for those who hide from it. */
export interface PrivateSummary extends EventAttendee {
  isPrivateUsersSummary?: boolean;
  description: string;
}

/** What the form sends. */
export interface EventRequest {
  name: string;
  start_date: string;
  end_date: string;
  start_time: string;
  end_time: string;
  description: string;
  location_address: string;
  /** 1 means private. */
  privacy: Flag;
  maxParticipants?: string | number;
  type?: keyof typeof EVENT_TYPES;
  locations?: Id[];
  department?: Id | null;
  points?: string | number;
  cost?: string;
  /** Bare base64 text; null takes the picture away. */
  picture?: string | null;
}

export interface ListQuery {
  maxCount?: number;
  offset?: number;
  pastAttended?: 1;
  invited?: 1;
  recommended?: 1;
}

export interface MembersQuery {
  start?: number;
  maxCount?: number;
  order?: string;
}

export interface ListPayload {
  data: Normalized<Event>;
  type: EventList;
  isReplace?: boolean;
  /** Whose events they are, in the list "user". */
  userId?: Id;
}

export interface EventsState extends Record<EventList, Id[]> {
  /** Every event that the member has met. */
  items: Record<string, Event>;
  /** How many events of each list's last page were kept. */
  fetchedEventsCount: Partial<Record<EventList, number>>;
  /** The people of all events, and the order in which each lists its own. */
  members: { items: Record<string, EventAttendee>; ids: Record<string, Id[]> };
  lastCreatedId?: Id;
  /** Whose events the list "user" holds. */
  listedUserId?: Id;
}

declare module '@/core/state' {
  interface AppState {
    events: EventsState;
  }
  interface Features {
    events: typeof import('./index');
  }
}
