export const NAME = 'events';
export const NOT_PERSISTED = false;

/** The length of a list's page. */
export const MAX_COUNT = 24;

/** The lists of events, by the names of their fields. */
export const EVENT_ENTITY_TYPES = {
  ALL_ITEMS: 'allItems',
  RECOMMENDED: 'recommended',
  INVITED: 'invited',
  MY_ITEMS: 'myItems',
  PAST: 'pastAttended',
  USER: 'user',
} as const;

export const CREATE_EVENT_TEXTAREA_HEIGHT = 100;

/** The form's own; the platform is told the opposite. */
export const PRIVACY_FIELDS = { private: 0, public: 1 } as const;
export const EVENT_TYPES = { company: 'company', user: 'user' } as const;

/** Every place of work, or every department. */
export const ALL_ID = 'all';
/** Some places of work. */
export const SELECTED_ID = 'selected';

export const CREATE_INPUTS = Object.freeze({
  maxParticipants: 'maxParticipants',
  type: 'type',
  associatedLocation: 'associatedLocation',
  department: 'department',
  points: 'points',
  cost: 'cost',
  name: 'name',
  picture: 'picture',
  privacy: 'privacy',
  startDate: 'startDate',
  startTime: 'startTime',
  endTime: 'endTime',
  location: 'location',
  description: 'description',
} as const);
