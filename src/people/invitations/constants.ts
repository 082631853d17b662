export const NAME = 'invitations';
/** Its reducer saves one flag by itself. */
export const NOT_PERSISTED = true;

/** What colleagues are invited to. */
export const ENTITIES = {
  COMMUNITY: 'community',
  CHALLENGE: 'challenge',
  TEAM: 'team',
  EVENT: 'event',
} as const;

/** What the invitation list offers. */
export const TYPES = { USERS: 'users', DEPARTMENTS: 'department', REGIONS: 'region' } as const;

export const USERS_MAX_COUNT = 10;

export const USER_PLUS_ICON = 'user-plus';
export const USER_CHECK_ICON = 'user-check';
export const USER_CLOCK_ICON = 'user-clock';
export const USER_FRIENDS_ICON = 'user-friends';
export const ARROW_ICON = 'arrow-circle-up';
