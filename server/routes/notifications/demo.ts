import type { Caller } from '../../caller';
import { BADGES, type BadgePlan } from '../../data/badges';
import type { Day } from '../../days';
import { findDevice } from '../../shared/devices';
import { eventsOf } from '../../shared/events';
import { communitiesOf, DEMO_MEMBER, invitationOf, type Gathering } from '../../shared/gatherings';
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
import { postsOf, type About, type PostRecord } from '../../shared/posts';
import type { Member } from '../../world';
import type { Viewer } from '../challenges/viewer';
import { readerOf } from '../feed';
import { standingOf } from '../rewards/badges';

const COUNT = 60;
const KINDS = 15;
const HOUR = 3600000;
const SILENT_APP = 'stillwater';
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

interface Won {
  badge: BadgePlan;
  day: Day;
}

/** The badges that the member has won, the latest first. */
const wonBy = (viewer: Viewer): Won[] =>
  BADGES.flatMap((badge) =>
    standingOf(viewer, badge).awards.map(({ day }) => ({ badge, day })),
  ).sort((one, other) => other.day - one.day);

/** One notification of each kind, about records that are there and what was the case at that time. */
function createKinds(viewer: Viewer, won: Won[], index: number, sentAt: number): Notice[] {
  const { world, book, userId, program } = viewer;
  const turn = Math.floor(index / KINDS);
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
  const day = Math.floor(sentAt / (24 * HOUR));
  const joined = [...book.challenges.values()].filter(
    ({ isSolo, people }) => !isSolo && people.has(userId),
  );
  const ahead = at(
    joined.filter(({ start }) => start > day),
    turn,
  );
  const teamChallenge = joined.find(({ entity }) => entity === 'group')!;
  const team = teamChallenge.teams.find(({ members }) => members.has(userId))!;
  const mates = [...team.members].filter((id) => id !== userId);
  const mate = world.memberOf(at(mates, turn));
  const inviting = at(
    [...communitiesOf(world).values()].filter((one) => invitationOf(one, userId)),
    turn,
  );
  const host = world.memberOf(invitationOf(inviting, userId)!.byUserId);
  /** What somebody else wrote last in a community or an event of the member's. */
  const writtenIn = (type: About['type'], records: Map<number, Gathering>) =>
    postsOf(world).find(
      ({ feed, createdAt, userId: authorId }) =>
        feed?.type === type &&
        authorId !== userId &&
        createdAt < sentAt &&
        records.get(feed.id)!.members.has(userId),
    )!;
  const groupPost = writtenIn('group', communitiesOf(world));
  const eventPost = writtenIn('event', eventsOf(world));
  const [groupAuthor, eventAuthor] = [groupPost, eventPost].map((post) =>
    world.memberOf(post.userId),
  ) as [Member, Member];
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
    tellsOfBadge(won.find((one) => one.day <= day)!.badge),
    tellsOfChallengeInvitation(from, userString, ahead),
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
      values: {
        userString: nameOf(eventAuthor),
        eventName: eventsOf(world).get(eventPost.feed!.id)!.name,
      },
      about: { entityType: 'event', entityId: eventPost.feed!.id },
      from: eventAuthor,
    },
    tellsOfTeam('join', mate, nameOf(mate), teamChallenge, team),
    {
      type: 'group_post',
      text: {
        en: '{userString} posted in {groupName}',
        fr: '{userString} a publié dans {groupName}',
      },
      values: {
        userString: nameOf(groupAuthor),
        groupName: communitiesOf(world).get(groupPost.feed!.id)!.name,
      },
      about: { entityType: 'group', entityId: groupPost.feed!.id },
      from: groupAuthor,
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
      values: { deviceName: findDevice(SILENT_APP).name },
      about: { entityType: 'apps_devices', entityId: findDevice(SILENT_APP).id },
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
  // Brings the programme's invitations.
  const viewer = readerOf(caller);
  const won = wonBy(viewer);
  // What has come before stays the newest.
  const later = notificationsOf(world, userId).splice(0);
  // The oldest first, so that later ones have higher numbers.
  for (let index = COUNT - 1; index >= 0; index -= 1) {
    const sentAt = Date.now() - (0.4 + index ** 1.6) * HOUR;
    const notice = at(createKinds(viewer, won, index, sentAt), index);
    const isPriority = PRIORITY.includes(index);
    notify(world, caller.member, {
      ...notice,
      isPriority,
      sentAt,
      isRead: !UNREAD.includes(index),
      isClicked: index > 9 && index % 6 !== 0,
    });
  }
  later.reverse().forEach((notice) => notify(world, caller.member, notice));
}
