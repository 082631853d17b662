import { say, type Words } from '../data/activities';
import type { BadgePlan } from '../data/badges';
import type { ChallengeRecord, Team } from '../routes/challenges/records';
import type { Member } from '../world';

import type { Notice } from './notifications';
import type { PostRecord } from './posts';

const LONGEST = 60;
const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** The beginning of what somebody wrote, as HTML. */
function quote(text: Words): Words {
  const shorten = (written: string) => {
    const line = written.replace(/\s+/g, ' ').trim();
    const start = line.length > LONGEST ? `${line.slice(0, LONGEST).trimEnd()}…` : line;
    return start.replace(/[&<>"]/g, (sign) => SIGNS[sign]!);
  };
  return { en: shorten(say(text, 'en')), fr: shorten(say(text, 'fr')) };
}

/** Somebody did something with a post; its text is named when it has one. */
const ofPost =
  (type: string, en: string, fr: string) =>
  (from: Member, userString: string, { id, text }: PostRecord): Notice => ({
    type,
    text: text
      ? { en: `{userString} ${en}: {postText}`, fr: `{userString} ${fr} : {postText}` }
      : { en: `{userString} ${en}`, fr: `{userString} ${fr}` },
    values: { userString, ...(text && { postText: quote(text) }) },
    about: { entityType: 'stream', entityId: id },
    from,
  });

export const tellsOfComment = ofPost(
  'comment_post',
  'commented on your post',
  'a commenté votre publication',
);
export const tellsOfOtherComment = ofPost(
  'comment_comment',
  'also commented on a post',
  'a aussi commenté une publication',
);
export const tellsOfLike = ofPost('thumbsup_add', 'liked your post', 'aime votre publication');

/** Somebody wants the member to take part in something. */
const ofInvitation =
  (type: string, entityType: string, title: string, text: Words) =>
  (from: Member, userString: string, { id, name }: { id: number; name: Words }): Notice => ({
    type,
    text,
    values: { userString, [title]: name },
    about: { entityType, entityId: id },
    from,
  });

export const tellsOfEventInvitation = ofInvitation('event_invite', 'event', 'eventName', {
  en: '{userString} invited you to {eventName}',
  fr: '{userString} vous invite à {eventName}',
});
export const tellsOfCommunityInvitation = ofInvitation('group_invite', 'group', 'groupName', {
  en: '{userString} invited you to join {groupName}',
  fr: '{userString} vous invite à rejoindre {groupName}',
});
export const tellsOfChallengeInvitation = ofInvitation(
  'challenge_invite',
  'challenge',
  'challengeName',
  {
    en: '{userString} invited you to {challengeName}',
    fr: '{userString} vous invite à participer à {challengeName}',
  },
);

export const tellsOfBadge = ({ id, name, symbol }: BadgePlan): Notice => ({
  type: 'user_reward_grant',
  text: {
    en: 'Congratulations! You have won the badge {badgeName}',
    fr: 'Félicitations! Vous avez gagné le badge {badgeName}',
  },
  values: { badgeName: name },
  about: { entityType: 'user_reward', entityId: id },
  picture: `badge-${symbol}`,
});

const TEAM = {
  join: {
    type: 'challenge_team_member_join',
    text: {
      en: '{userString} joined your team {teamName} in {challengeName}',
      fr: '{userString} a rejoint votre équipe {teamName} dans {challengeName}',
    },
  },
  leave: {
    type: 'challenge_team_member_left',
    text: {
      en: '{userString} left your team {teamName} in {challengeName}',
      fr: '{userString} a quitté votre équipe {teamName} dans {challengeName}',
    },
  },
};

export const tellsOfTeam = (
  change: keyof typeof TEAM,
  from: Member,
  userString: string,
  { id, name }: ChallengeRecord,
  team: Team,
): Notice => ({
  ...TEAM[change],
  values: { userString, teamName: team.name, challengeName: name },
  about: { entityType: 'challenge', entityId: id },
  from,
});
