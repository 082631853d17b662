import { mirror } from '@/core/constants';

export const NAME = 'streams';
export const NOT_PERSISTED = false;

/** Whose feeds there are; a group is a community. */
export const STREAM_ENTITY_TYPES = mirror('feed', 'group', 'challenge', 'individuals', 'event');
/** The owner of the home feed, and of the posts that were loaded one by one. */
export const STREAM_ENTITY_ID_DEFAULT = '0';

export const STREAM_ITEM_TYPE_SLUGS = mirror(
  'status_update',
  'add_activities',
  'add_notification',
  'new_event_group_challenge',
  'add_company_event',
  'join_event_group_challenge',
  'add_group',
  'add_event',
  'add_challenge',
  'group_join_challenge',
  'add_user',
  'add_company_notification',
);

/** Posts that nobody comments on or reacts to. */
export const SILENT_TYPE_SLUGS: readonly (string | undefined)[] = [
  STREAM_ITEM_TYPE_SLUGS.join_event_group_challenge,
  STREAM_ITEM_TYPE_SLUGS.add_challenge,
  STREAM_ITEM_TYPE_SLUGS.add_group,
  STREAM_ITEM_TYPE_SLUGS.add_event,
  STREAM_ITEM_TYPE_SLUGS.add_user,
  STREAM_ITEM_TYPE_SLUGS.group_join_challenge,
];

/** Posts of one page. */
export const PAGE_SIZE = 20;
/** In milliseconds; the home tab leaves a younger feed alone. */
export const REFRESH_ALLOWED_DIFF = 300000;

/** The orders of a feed; the labels are translation keys. */
export const filtersByTimeAddedOptions = [
  { id: 0, label: 'top_posts' },
  { id: 1, label: 'most_recent' },
];

/** Where the phone keeps the chosen audience and order. */
export const CHOICE_KEYS = {
  filter: 'streams/filter',
  order: 'streams/disableStreamsWeightsFilter',
} as const;
