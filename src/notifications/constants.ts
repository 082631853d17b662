import { mirror } from '@/core/constants';

export const NAME = 'notifications';
export const NOT_PERSISTED = true;

/** What a notification can be about. */
export const NOTIFICATION_ENTITY_TYPES = mirror(
  'stream',
  'streams',
  'challenge',
  'challenges',
  'event',
  'group',
  'groups',
  'user_reward',
  'apps_devices',
  'user',
);

/** These show who has done something. */
export const NOTIFICATIONS_WITH_DEFAULT_AVATAR = [
  'event_post',
  'group_post',
  'thumbsup_add',
  'comment_post',
  'group_invite',
  'challenge_post',
  'comment_comment',
  'challenge_team_member_join',
  'challenge_team_member_left',
];
