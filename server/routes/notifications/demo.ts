import type { Caller } from '../../caller';
import { BADGES } from '../../data/badges';
import { findDevice } from '../../shared/devices';
import { eventsOf } from '../../shared/events';
import { communitiesOf, invitationOf } from '../../shared/gatherings';
import {
  tellsOfBadge,
  tellsOfChallengeInvitation,
  tellsOfComment,
  tellsOfCommunityInvitation,
  tellsOfLike,
  tellsOfOtherComment,
  tellsOfTeam,
} from '../../shared/notices';
import { notificationsOf, notify, type Notice } from '../../shared/notifications';
import { personOf } from '../../shared/people';
import { postsOf, type PostRecord } from '../../shared/posts';
import type { Member } from '../../world';
import { STEP_COUNTER } from '../challenges/records';
import { readerOf } from '../feed';

const COUNT = 60;
const HOUR = 3600000;
const DEMO_MEMBER = 1;
/** From the newest on. */
const UNREAD = [0, 1, 2, 3, 5, 8, 13, 58];
/** An old one, too. */
const PRIORITY = [2, 6, 52];

const at = <T>(list: readonly T[], index: number): T => list[index % list.length]!;

/** What others than the author have done with posts, such as their comments. */
const doneWith = <T extends { userId: number }>(
  posts: PostRecord[],
  deedsOf: (post: PostRecord) => T[],
): { post: PostRecord; byUserId: number }[] =>
  posts.flatMap((post) =>
    deedsOf(post)
      .filter(({ userId }) => userId !== post.userId)
      .map(({ userId }) => ({ post, byUserId: userId })),
  );

/** One notification of each kind, about records that are there. */
function createKinds(caller: Caller, index: number): Notice[] {
  const viewer = readerOf(caller);
  const { world, book, userId, program } = viewer;
  const turn = Math.floor(index / 5);
  const from = world.members[2 + ((index * 7) % 150)]!;
  const nameOf = (member: Member) => personOf(world, member).displayName;
  const userString = nameOf(from);
  const ofProgram = (one: { program: string }) => one.program === program;
  const posts = postsOf(world).filter((one) => !one.isDeleted && !one.feed);
  const own = posts.filter((one) => one.userId === userId);
  const others = posts.filter((one) => one.userId !== userId);
  const tellOf = (
    tell: typeof tellsOfComment,
    { post, byUserId }: ReturnType<typeof doneWith>[number],
  ): Notice => {
    const by = world.memberOf(byUserId);
    return tell(by, nameOf(by), post);
  };
  const challenge = at(
    [...book.challenges.values()].filter((one) => ofProgram(one) && one.isPublic && !one.isSolo),
    turn,
  );
  const teamChallenge = [...book.challenges.values()].find(
    ({ entity, people, teams }) => entity === 'group' && teams.length && people.has(userId),
  );
  const community = at(
    [...communitiesOf(world).values()].filter((one) => ofProgram(one) && one.members.has(userId)),
    turn,
  );
  const inviting = at(
    [...communitiesOf(world).values()].filter((one) => invitationOf(one, userId)),
    turn,
  );
  const host = world.memberOf(invitationOf(inviting, userId)!.byUserId);
  const event = at([...eventsOf(world).values()].filter(ofProgram), turn);
  const badge = at(BADGES, turn);
  const inGroup = { entityType: 'group', entityId: community.id };
  return [
    tellOf(
      tellsOfComment,
      at(
        doneWith(own, ({ comments }) => comments),
        turn,
      ),
    ),
    {
      type: 'admin_notify',
      title: { en: 'The gym reopens', fr: 'La salle de sport rouvre' },
      text: '{notification}',
      values: {
        notification: {
          en: 'The gym on the ground floor is open again from 6 am. Read <a href="https://www.movewell.example/gym">the new hours</a>.',
          fr: 'La salle de sport du rez-de-chaussée est de nouveau ouverte dès 6 h. Lisez <a href="https://www.movewell.example/gym">le nouvel horaire</a>.',
        },
      },
    },
    tellOf(
      tellsOfLike,
      at(
        doneWith(own, ({ reactions }) => reactions),
        turn,
      ),
    ),
    tellsOfCommunityInvitation(host, nameOf(host), inviting),
    tellsOfBadge(badge),
    tellsOfChallengeInvitation(from, userString, challenge),
    {
      type: 'admin_challenge_notify',
      title: { en: 'Winter challenges', fr: 'Défis d’hiver' },
      text: '{notification}',
      values: {
        notification: {
          en: 'The winter challenges are open. Choose yours before Friday.',
          fr: 'Les défis d’hiver sont ouverts. Choisissez le vôtre avant vendredi.',
        },
      },
      deepLink: '/challenges',
    },
    tellOf(
      tellsOfOtherComment,
      at(
        doneWith(others, ({ comments }) => comments),
        turn,
      ),
    ),
    {
      type: 'event_post',
      text: {
        en: '{userString} posted in the event {eventName}',
        fr: '{userString} a publié dans l’événement {eventName}',
      },
      values: { userString, eventName: event.name },
      about: { entityType: 'event', entityId: event.id },
      from,
    },
    ...(teamChallenge
      ? [tellsOfTeam('join', from, userString, teamChallenge, teamChallenge.teams[0]!)]
      : []),
    {
      type: 'group_post',
      text: {
        en: '{userString} posted in {groupName}',
        fr: '{userString} a publié dans {groupName}',
      },
      values: { userString, groupName: community.name },
      about: inGroup,
      from,
    },
    {
      type: 'target_change',
      text: {
        en: 'The group’s new goal in {challengeName} is {new_target_amount} steps',
        fr: 'Le nouvel objectif du groupe dans {challengeName} est de {new_target_amount} pas',
      },
      values: { challengeName: challenge.name, new_target_amount: '1250000' },
      about: { entityType: 'groups', entityId: challenge.id },
    },
    {
      type: 'device_sync',
      text: {
        en: '{deviceName} has sent nothing for three days. Connect it again.',
        fr: '{deviceName} n’a rien envoyé depuis trois jours. Reconnectez l’appareil.',
      },
      values: { deviceName: findDevice(STEP_COUNTER).name },
      about: { entityType: 'apps_devices', entityId: STEP_COUNTER },
    },
    {
      type: 'platform_invite',
      text: {
        en: '{userString} added you to their friends & family',
        fr: '{userString} vous a ajouté à ses amis et sa famille',
      },
      values: { userString },
      about: { entityType: 'user', entityId: from.userId },
      from,
    },
    {
      type: 'survey',
      text: {
        en: 'Tell us how you sleep: www.sleepnotes.example/survey',
        fr: 'Dites-nous comment vous dormez : www.sleepnotes.example/survey',
      },
    },
  ];
}

/** Gives the demo member a past full of notifications. */
export function openNotifications(caller: Caller): void {
  const { world, userId } = caller;
  if (userId !== DEMO_MEMBER) return;
  const isOpen = world.store('notificationsOpened', () => ({ yes: false }));
  if (isOpen.yes) return;
  isOpen.yes = true;
  // What has come before stays the newest.
  const later = notificationsOf(world, userId).splice(0);
  // The oldest first, so that later ones have higher numbers.
  for (let index = COUNT - 1; index >= 0; index -= 1) {
    const notice = at(createKinds(caller, index), index);
    const isPriority = PRIORITY.includes(index);
    notify(world, caller.member, {
      ...notice,
      isPriority,
      sentAt: Date.now() - (0.4 + index ** 1.6) * HOUR,
      isRead: !UNREAD.includes(index),
      isClicked: index > 9 && index % 6 !== 0,
    });
  }
  later.reverse().forEach((notice) => notify(world, caller.member, notice));
}
