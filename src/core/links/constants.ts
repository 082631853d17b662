/** Written in lower case, unlike the names of features that have a slice. */
export const name = 'links';
export const NOT_PERSISTED = false;

export const CATEGORIES = {
  challenges: 'challenges',
  communities: 'communities',
  groups: 'groups',
  events: 'events',
  library: 'library',
  libraries: 'libraries',
  feeds: 'feeds',
  streams: 'streams',
  user: 'user',
  email: 'emails',
  home: 'home',
  pushNotification: 'notifications',
  resources: 'resources',
} as const;

export const ROOT_LINKS = {
  streams: 'streams',
  userProfile: 'user/profile',
  userWellbeing: 'user/wellbeing',
  userStats: 'user/stats',
} as const;

export const LINK_MODES = { modal: 'modal' } as const;

/** Schemes by edition; what the running edition opens is `APP_PREFIX` of its settings. */
export const APP_PREFIX = {
  tavlin: 'tavlinlabs://',
  fernwise: 'tavlinfernwise://',
  quarn: 'quarnwellbeing://',
} as const;
