import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { replaceAllBr } from '@/core/utils/parsers';

import { ALL_ID, EVENT_TYPES, PRIVACY_FIELDS } from '../constants';
import type { Event, EventRequest, Id } from '../types';

export interface Place {
  id: Id;
  label?: string;
}

/** What those who look after a programme add. */
export interface ModeratorData {
  maxParticipants: string | number;
  type: keyof typeof EVENT_TYPES;
  /** "all" or "selected" */
  associatedLocation: string;
  locations: Place[];
  /** "all" or a department's id. */
  department: Id;
  points: string | number;
  cost: string;
}

export interface Entries {
  name: string;
  /** Bare base64 text of a new picture, or the address of the one that the event has; null for none. */
  picture?: string | null;
  /** A new picture as an address, null once there is none; left out while the picture is untouched. */
  pictureFull?: string | null;
  privacy: number;
  startDate: Date;
  startTime: Date;
  endTime: Date;
  location: string;
  description: string;
}

const toDate = (time?: string) => (time ? dayjs(time) : dayjs()).toDate();

export const entriesOf = (event: Partial<Event>): Entries => ({
  name: event.eventName ?? '',
  picture: event.eventImageURL ?? null,
  privacy: event.eventId && !event.isPrivate ? PRIVACY_FIELDS.public : PRIVACY_FIELDS.private,
  // The whole day: its times are offered from here on, and an event may move to an earlier hour.
  startDate: event.eventDateTime ? dayjs(event.eventDateTime).startOf('day').toDate() : new Date(),
  startTime: toDate(event.eventDateTime),
  endTime: toDate(event.eventEndDateTime),
  location: event.eventAddress ?? '',
  description: replaceAllBr(event.eventDescription ?? ''),
});

export const moderatorDataOf = (event: Partial<Event>): ModeratorData => ({
  maxParticipants: event.eventMaxParticipants || '',
  type: event.isCompany ? EVENT_TYPES.company : EVENT_TYPES.user,
  associatedLocation: ALL_ID,
  locations: [],
  department: ALL_ID,
  points: event.eventPoints || '',
  cost: '',
});

/** The event's own places, department and cost aren't known here: an edit leaves out what it doesn't change. */
function moderatorFields(data: ModeratorData, isEditing: boolean): Partial<EventRequest> {
  const { maxParticipants, type, locations, department, points, cost } = data;
  return {
    maxParticipants,
    type,
    ...(!isEditing && {
      locations: locations.map(({ id }) => id),
      department: department === ALL_ID ? null : department,
    }),
    points,
    ...((!isEditing || cost) && { cost }),
  };
}

interface Form {
  entries: Entries;
  /** Of those who may set it. */
  moderatorData?: ModeratorData;
  isEditing: boolean;
}

export function toRequest({ entries, moderatorData, isEditing }: Form): EventRequest {
  const day = (date: Date) => dayjs(date).format(DATE_FORMATS.full);
  const time = (date: Date) => dayjs(date).format(DATE_FORMATS.twentyFourHoursTime);
  return {
    name: entries.name,
    start_date: day(entries.startDate),
    // An event that is made here lasts within one day; another one keeps its last day.
    end_date: day(isEditing ? entries.endTime : entries.startDate),
    start_time: time(entries.startTime),
    end_time: time(entries.endTime),
    description: entries.description,
    location_address: entries.location,
    privacy: entries.privacy === PRIVACY_FIELDS.public ? 0 : 1,
    ...(moderatorData && moderatorFields(moderatorData, isEditing)),
    ...(entries.pictureFull !== undefined && { picture: entries.picture }),
  };
}
