/*
 * Fills the demo company's feeds once per world with made-up posts, comments and reactions.
 * openFeeds gathers the colleagues and the subjects, then makes entries of two sorts: a few
 * updates for the feeds of communities, events and challenges, and a long run for the general
 * feed, which write composes from an index. Ids are given out only after all entries are sorted by
 * age, and the finished posts then join the shared list in one go. Most choices are positions in
 * lists, so reordering a list changes what the demo shows.
 */
import { CATEGORIES } from '../../data/activities';
import { EMOJIS } from '../../data/emojis';
import { ACHIEVEMENTS, COMMENTS, LINKS, NEWS, UPDATES } from '../../data/posts';
import { eventsOf } from '../../shared/events';
import { closedCommunityOf, communitiesOf, DEMO_MEMBER } from '../../shared/gatherings';
import {
  postsOf,
  type About,
  type CommentRecord,
  type NewPost,
  type PostRecord,
} from '../../shared/posts';
import type { Member } from '../../world';
import { chance } from '../challenges/habits';
import type { Viewer } from '../challenges/viewer';

/**
 * At 5.3 hours apart, the last of these is 1.5 + 149 * 5.3 = 791.2 hours old, about 33 days.
 */
const COUNT = 150;
const HOUR = 3600000;
const DEMO_PROGRAM = 'northwind';

/** The kinds of posts in the order in which they come again and again. */
const KINDS = [
  'status_update',
  'add_company_event',
  'add_activities',
  'status_update',
  'add_challenge',
  'status_update',
  'add_group',
  'add_activities',
  'status_update',
  'new_event_group_challenge',
  'status_update',
  'add_notification',
  'add_event',
  'status_update',
  'group_join_challenge',
  'add_user',
  'status_update',
  'join_event_group_challenge',
  'add_company_notification',
  'add_activities',
  'status_update',
];

/** The app lets nobody comment on these or react to them. */
const SILENT = [
  'add_challenge',
  'add_event',
  'add_group',
  'add_user',
  'group_join_challenge',
  'join_event_group_challenge',
];

/** Posts with many comments, by their place from the newest on. */
const MANY_COMMENTS: Record<number, number> = { 3: 25, 5: 12 };

/** How many hours ago people wrote in each community, event and challenge. */
const FEED_HOURS = [900, 260, 52];

/**
 * Wraps round, so an index past the end still finds an entry: with four entries, index 6 gives the
 * third. An empty list gives undefined in spite of the return type, since a remainder by zero is
 * NaN.
 */
const at = <T>(list: readonly T[], index: number): T => list[index % list.length]!;

/** What the demo company's posts can tell of. */
function subjectsOf(viewer: Viewer) {
  const { world, book } = viewer;
  const about =
    (type: About['type']) =>
    (record: { id: number }): About => ({ type, id: record.id });
  // Solo and private challenges stay out here, so no post written below can tell of one.
  const open = [...book.challenges.values()].filter(
    ({ program, isPublic, isSolo }) => program === DEMO_PROGRAM && isPublic && !isSolo,
  );
  return {
    groups: [...communitiesOf(world).values()].slice(0, 5).map(about('group')),
    events: [...eventsOf(world).values()].slice(0, 4).map(about('event')),
    challenges: open.filter(({ teams }) => !teams.length).map(about('challenge')),
    teamChallenges: open.filter(({ teams }) => teams.length).map(about('challenge')),
  };
}

/**
 * The index settles the kind by its remainder and the turn by its whole part; the turn moves on
 * through the subjects each time the kinds start over. Index 48 is 2 * 21 + 6, so it becomes an
 * add_group of turn 2.
 */
function write(index: number, viewer: Viewer, colleagues: Member[]): NewPost {
  const kind = at(KINDS, index);
  const { groups, events, challenges, teamChallenges } = subjectsOf(viewer);
  const turn = Math.floor(index / KINDS.length);
  const people = [at(colleagues, index * 5 + 1), at(colleagues, index * 5 + 2)].map(
    ({ userId }) => userId,
  );
  switch (kind) {
    case 'status_update': {
      if (index % 9 === 8) {
        const { text, url, title, isVideo } = at(LINKS, index);
        return { kind, text, link: { url, title, description: '', picture: 'hills', isVideo } };
      }
      return { kind, ...at(UPDATES, index) };
    }
    case 'add_activities': {
      // Each category needs at least four activities, as the remainder runs from 0 to 3 and a
      // missing activity would fail where its name is read.
      const activity = at(CATEGORIES, index).activities[index % 4]!;
      const text = index % 3 ? '' : at(COMMENTS, index);
      // Points run from 10 to 40 in steps of five: index 19 leaves 5 after division by 7 and gets
      // 35.
      return { kind, text, values: { activity_name: activity.name }, points: 10 + (index % 7) * 5 };
    }
    case 'add_notification':
      return { kind, values: { achievement_name: at(ACHIEVEMENTS, turn) } };
    case 'add_company_notification':
      return { kind, ...at(NEWS, turn) };
    case 'add_group': {
      if (turn !== 1) return { kind, about: at(groups, turn) };
      const { id, name } = closedCommunityOf(viewer.world);
      return { kind, about: { type: 'group', id }, values: { group_name: name } };
    }
    case 'add_event':
    case 'add_company_event':
      // The offsets keep one turn's event posts apart: with four events, turn 0 takes the first
      // for add_company_event, the third for add_event and the second for
      // join_event_group_challenge.
      return { kind, about: at(events, kind === 'add_event' ? turn + 2 : turn) };
    case 'join_event_group_challenge':
      return { kind, people, about: at(events, turn + 1) };
    case 'group_join_challenge':
      return { kind, people, about: at(challenges, turn + 1) };
    case 'new_event_group_challenge':
      return { kind, about: at(teamChallenges.length ? teamChallenges : challenges, turn) };
    case 'add_challenge':
      return { kind, about: at(turn % 2 ? teamChallenges : challenges, turn) };
    default:
      return { kind };
  }
}

interface Entry {
  post: NewPost;
  author: Member;
  index: number;
  hours: number;
  comments: number;
}

/**
 * Both tests must hold: 8, 21 and 42 pass, while 4 fits the remainder but is an add_challenge.
 */
const isOwn = (index: number): boolean =>
  at(KINDS, index) === 'status_update' && [4, 8].includes(index % 17);

/** Fills the demo company's feeds, as if its people had written all along. */
export function openFeeds(viewer: Viewer): void {
  const { world, book } = viewer;
  const isOpen = world.store('feedsOpened', () => ({ yes: false }));
  if (isOpen.yes) return;
  // Set before the work starts, so later calls return at once and nothing is filled in twice.
  isOpen.yes = true;
  const colleagues = world.members.filter(
    (member) =>
      member.userId > 1 &&
      member.userId <= world.lastDemoId &&
      !member.registration &&
      world.companyOf(member).subdomain === DEMO_PROGRAM,
  );
  const now = Date.now();
  const { groups, events, challenges } = subjectsOf(viewer);
  const peopleOf = ({ type, id }: About): Set<number> => {
    if (type === 'challenge') return book.challenges.get(id)!.people;
    return (type === 'group' ? communitiesOf(world) : eventsOf(world)).get(id)!.members;
  };
  const joined = [...communitiesOf(world).values()].filter(({ members }) =>
    members.has(DEMO_MEMBER),
  );
  const owners = [
    ...groups,
    ...joined.map(({ id }): About => ({ type: 'group', id })),
    ...events,
    ...challenges,
  ];
  const entries = [
    ...owners.flatMap((feed, place) => {
      const people = colleagues.filter(({ userId }) => peopleOf(feed).has(userId));
      // Subtracting the place keeps neighbouring feeds from writing at the same moment: place 3 in
      // turn 2 writes 52 - 3 = 49 hours ago and gets two comments.
      return FEED_HOURS.map((hours, turn): Entry => {
        const post = { kind: 'status_update', ...at(UPDATES, place + turn * 4), feed };
        // If no colleague belongs to the feed, one from the whole company writes instead, because
        // an empty list would yield no author.
        const author = at(people.length ? people : colleagues, place + turn);
        return { post, author, index: place + turn, hours: hours - place, comments: turn };
      });
    }),
    ...Array.from({ length: COUNT }, (_, index): Entry => {
      const post = write(index, viewer, colleagues);
      return {
        post,
        // The demo member has written now and then.
        author: isOwn(index) ? world.memberOf(DEMO_MEMBER) : at(colleagues, index * 37),
        index,
        hours: 1.5 + index * 5.3,
        comments: MANY_COMMENTS[index] ?? (index % 5) % 4,
      };
    }),
  ];

  const posts: PostRecord[] = [];
  // The oldest first, so that later ones have higher numbers.
  entries.sort((one, other) => other.hours - one.hours);
  for (const { post, author, index, hours, comments } of entries) {
    const id = world.nextId();
    const createdAt = now - hours * HOUR;
    const isSilent = SILENT.includes(post.kind);
    // The limit is index % 8, so posts differ in how many people react, and silent kinds get no
    // reactions.
    const reacting = colleagues.filter(
      (one) => !isSilent && chance(id, one.userId, 1) * 100 < index % 8,
    );
    // Going from oldest to newest, unshift leaves the newest in front. Comments are spread evenly
    // between the post and now: three on a post eight hours old come after two, four and six
    // hours. Squaring the draw favours the first emojis, as 0.5 becomes 0.25 * 5 and picks
    // position 1.
    posts.unshift({
      ...post,
      id,
      userId: author.userId,
      createdAt,
      comments: Array.from({ length: isSilent ? 0 : comments }, (_, place): CommentRecord => ({
        id: world.nextId(),
        userId: at(colleagues, index * 11 + place * 7).userId,
        text: at(COMMENTS, index + place),
        createdAt: createdAt + ((place + 1) * (now - createdAt)) / (comments + 1),
      })),
      reactions: reacting.map((one) => ({
        id: world.nextId(),
        userId: one.userId,
        emojiId: at(EMOJIS, Math.floor(chance(id, one.userId, 2) ** 2 * 5)).id,
      })),
    });
  }
  postsOf(world).push(...posts);
}
