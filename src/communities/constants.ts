export const NAME = 'communities';
export const NOT_PERSISTED = true;

/** The length of a list's page. */
export const MAX_COUNT = 12;

/** The lists of communities; the platform knows them by the same names. */
export const TYPES = {
  INVITATIONS: 'invites',
  ATTENDED: 'attending',
  RECOMMENDED: 'recommended',
  RECENT: 'recent',
  ALL: 'all',
} as const;

export const COMMUNITY_TYPES = Object.freeze({ public: 'public', private: 'private' } as const);
export const PUBLIC_COMMUNITY = COMMUNITY_TYPES.public;
export const PRIVATE_COMMUNITY = COMMUNITY_TYPES.private;

/** What the edit form sends. */
export const FIELDS = {
  NAME: 'name',
  DESCRIPTION: 'description',
  PICTURE: 'picture',
  TYPE: 'type',
} as const;

/** The wizard's messages: what a step has chosen. */
export const CREATE_COMMUNITY_ITEM_IDS = {
  publicCommunity: 'public',
  privateCommunity: 'private',
  communityType: 'communityType',
  publicCommunityName: 'publicCommunityName',
  privateCommunityName: 'privateCommunityName',
  joinExisting: 'joinExisting',
  communityDescription: 'communityDescription',
  image: 'image',
  finalize: 'finalize',
  created: 'created',
} as const;

export const CREATE_COMMUNITY_STEPS = {
  communityType: 'communityType',
  communityName: 'communityName',
  joinExisting: 'joinExisting',
  communityDescription: 'communityDescription',
  image: 'image',
} as const;

export const CREATE_COMMUNITY_DEFAULT_PROPS = { image: () => ({}) };
