/*
 * Turns stored posts and comments into the shape that the app receives, in the viewer's language
 * and from the viewer's standpoint. presentPost leads: it looks up what the post is about with
 * relatedTo, passes that on to valuesOf for the names in the post's sentence, and adds media,
 * likes, reactions and the latest comments. Nothing here changes a record. People and subjects
 * that no longer exist are replaced by empty values, so an old post can still be shown.
 */
import type { Comment } from '../../../src/social/types';
import type { GeneratedValues, RelatedItem, StreamItem } from '../../../src/feed/types';
import { say, type Language, type Words } from '../../data/activities';
import { EMOJIS } from '../../data/emojis';
import { SENTENCES } from '../../data/posts';
import { escapeHtml } from '../../pages/html';
import { eventsOf, type EventRecord } from '../../shared/events';
import { communitiesOf } from '../../shared/gatherings';
import { personOf } from '../../shared/people';
import { pictureOf } from '../../shared/pictures';
import type { About, CommentRecord, PostRecord } from '../../shared/posts';
import type { World } from '../../world';
import { presentChallenge } from '../challenges/present';
import type { Viewer } from '../challenges/viewer';

import { commentsFor } from './audience';

/** How many comments come with a post. */
const COMMENTS = 10;

/**
 * Escaping has to come first; the other way round, the inserted line breaks would be escaped too
 * and show up as text.
 */
const toHtml = (text: string) => escapeHtml(text).replace(/\n/g, '<br/>');

/**
 * Also used in sums, where it takes the viewer out of a count.
 */
const flag = (value: unknown) => (value ? 1 : 0);

/** A person who has left the platform keeps a place without a name. */
function authorOf(world: World, userId: number) {
  const member = world.members.find((one) => one.userId === userId);
  if (!member) return { owner: { userId, firstName: '', lastName: '' }, avatarURL: '' };
  const { firstName, lastName, avatarURL } = personOf(world, member);
  return { owner: { userId, firstName, lastName }, avatarURL };
}

/**
 * Needs only the world and the language, so a caller without a whole viewer can use it. Both texts
 * come from the same translated words: one escaped for HTML, the other as it is.
 */
export function presentComment(
  { world, language }: Pick<Viewer, 'world' | 'language'>,
  { id, userId, text, createdAt }: CommentRecord,
): Comment {
  const raw = say(text, language);
  return {
    commentId: id,
    commentText: toHtml(raw),
    commentTextRaw: raw,
    ...authorOf(world, userId),
    dateTimeCreated: new Date(createdAt).toISOString(),
  };
}

/**
 * The details are an empty array when the subject can't be found.
 */
interface Related {
  details: RelatedItem | [];
  isMember: boolean;
}

function relatedTo(viewer: Viewer, { type, id }: About): Related {
  const { world, book, language, userId } = viewer;
  if (type === 'challenge') {
    const challenge = book.challenges.get(id);
    if (!challenge) return { details: [], isMember: false };
    const served = presentChallenge(viewer, challenge, true);
    const isMember = challenge.people.has(userId);
    // The viewer is left out of the number and reported through isMember instead: twelve
    // participants including the viewer are served as 11. The cast on isEnded lets it through
    // although it is checked against no declared field.
    return {
      details: {
        challengeId: id,
        challengeName: served.challengeName,
        challengeImageURL: served.challengeImageURL as string,
        numChallengeParticipants: (served.numChallengeParticipants as number) - flag(isMember),
        challengeEntityType: served.challengeEntityType as string,
        challengeSubentityType: served.challengeSubentityType as string | undefined,
        ...({ isEnded: served.isEnded } as object),
      },
      isMember,
    };
  }
  const gathering = (type === 'group' ? communitiesOf(world) : eventsOf(world)).get(id);
  if (!gathering) return { details: [], isMember: false };
  const { members } = gathering;
  const name = say(gathering.name, language);
  const picture = pictureOf(world, gathering.picture);
  // As with challenges, the viewer isn't counted: a community of eight gives 7 to a member and 8
  // to anybody else.
  const others = members.size - flag(members.has(userId));
  const details: RelatedItem =
    type === 'group'
      ? { groupId: id, groupName: name, groupImageURL: picture, numMembers: others }
      : {
          eventId: id,
          eventName: name,
          eventImageURL: picture,
          eventDateTime: (gathering as EventRecord).startsAt,
          numEventAttendees: others,
        };
  return { details, isMember: members.has(userId) };
}

/** What a post's sentence names. */
function valuesOf(viewer: Viewer, post: PostRecord, { details }: Related): GeneratedValues {
  const { world, language } = viewer;
  // For somebody who has left, both names are empty and the result is a single space.
  const nameOf = (userId: number) => {
    const { owner } = authorOf(world, userId);
    return `${owner.firstName} ${owner.lastName}`;
  };
  // These are spread last in the result, so a value stored with the post wins over one worked out
  // here, such as the group_name that a demo post brings along.
  const own = Object.entries(post.values ?? {}).map(([name, words]: [string, Words]) => [
    name,
    say(words, language),
  ]);
  // The details may be an empty array or object. Reading a name from either gives undefined, so
  // the spreads below add nothing.
  const item = details as RelatedItem;
  // The list of names starts with the author: a post by 7 with people 8 and 9 names all three,
  // joined by commas. Points of zero are left out altogether.
  return {
    user: { id: post.userId, name: nameOf(post.userId) },
    app_name: world.companyOf(world.memberOf(viewer.userId)).programName,
    ...(item.groupName && { group_name: item.groupName }),
    ...(item.eventName && { event_name: item.eventName, events: { name: item.eventName } }),
    ...(item.challengeName && { challenges: { name: item.challengeName } }),
    ...(post.people && {
      list_of_user_names: [post.userId, ...post.people].map(nameOf).join(','),
    }),
    ...(post.points && { points: post.points }),
    ...Object.fromEntries(own),
  };
}

function mediaOf(world: World, { picture, link }: PostRecord) {
  if (!picture && !link) return null;
  // The post's own picture goes first. Without one, a video shows the picture of its link, and an
  // ordinary link gets an empty src.
  const shown = picture ?? (link?.isVideo ? link.picture : '');
  return {
    type: picture ? 'image' : link?.isVideo ? 'iframe' : 'link',
    src: shown ? pictureOf(world, shown) : '',
    ...(link && { link: link.url, title: link.title, description: link.description }),
  };
}

/** The reactions to a post by kind, and who has reacted. */
function presentReactions(world: World, { reactions }: PostRecord, userId: number) {
  // One list holds two sorts: entries with an emojiId are counted here, those without one are the
  // likes that presentLikes counts. No entry is counted in both.
  const chosen = reactions.filter(({ emojiId }) => emojiId);
  // Goes through the known emojis, not the reactions, so each gives at most one summary, and those
  // nobody chose give none. userReactionId is there only if the viewer has chosen that emoji.
  const kinds = EMOJIS.flatMap(({ id, slug }) => {
    const same = chosen.filter(({ emojiId }) => emojiId === id);
    const own = same.find((one) => one.userId === userId);
    const summary = { slug, count: same.length, userReacted: flag(own) as 0 | 1 };
    return same.length ? [{ ...summary, ...(own && { userReactionId: own.id }) }] : [];
  });
  const people = [...new Set(chosen.map((one) => one.userId))];
  // Summaries are sorted by slug from z to a. Somebody who chose two emojis adds 2 to
  // reactionsCount but 1 to reactionsUsersCount, and the list of people stops at ten.
  return {
    reactions: kinds.sort((one, other) => (one.slug < other.slug ? 1 : -1)),
    reactionsCount: chosen.length,
    reactionsUsersCount: people.length,
    userReactionList: people.slice(0, COMMENTS).map((id) => {
      const { owner } = authorOf(world, id);
      return { userId: id, firstname: owner.firstName, lastname: owner.lastName };
    }),
  };
}

function presentLikes(world: World, { reactions }: PostRecord, userId: number) {
  const likes = reactions.filter(({ emojiId }) => !emojiId);
  // Without a like of the viewer's own, likeId becomes 0 below.
  const own = likes.find((like) => like.userId === userId);
  return {
    likeCount: likes.length,
    highfives: likes.map((like) => {
      const { owner } = authorOf(world, like.userId);
      const { firstName: firstname, lastName: lastname } = owner;
      return { userID: like.userId, likeId: like.id, firstname, lastname, preferredname: '' };
    }),
    isLikedByViewer: flag(own) as 0 | 1,
    likeId: own?.id ?? 0,
  };
}

/**
 * A kind without a sentence gives undefined, and presentPost then leaves out generatedText.
 */
const sentenceOf = ({ kind }: PostRecord, language: Language) => SENTENCES[kind]?.[language];

/** A post as a member gets it. */
export function presentPost(viewer: Viewer, post: PostRecord): StreamItem {
  const { world, language, userId } = viewer;
  const { about, audience } = post;
  // Both the count and the list use this, so a comment that the viewer has reported is missing
  // from both.
  const comments = commentsFor(viewer, post);
  const related = about ? relatedTo(viewer, about) : { details: {}, isMember: false };
  const template = sentenceOf(post, language);
  const text = say(post.text ?? '', language);
  // The viewer's own two values are taken out because they belong under viewer; the rest is spread
  // into the post itself.
  const { isLikedByViewer, likeId, ...likes } = presentLikes(world, post, userId);
  // Of 25 comments the last ten are sent, while commentCount stays 25. textRaw puts the link back
  // at the end, where readText took it from, so a text sent back after editing yields the same
  // link. The time is in whole seconds, cut from milliseconds.
  return {
    streamItemId: post.id,
    streamItemTypeSlug: post.kind,
    relationTypeSlug: about?.type ?? '',
    relatedToId: about?.id ?? 0,
    relatedItemDetails: related.details,
    ...authorOf(world, post.userId),
    timestampCreated: Math.floor(post.createdAt / 1000),
    private: flag(audience === ONLY_ME) as 0 | 1,
    adminStreamItemId: null,
    streamItemDisplay: {
      userText: {
        values: {
          text: toHtml(text),
          textRaw: post.link ? `${text} ${post.link.url}`.trim() : text,
        },
      },
      ...(template && { generatedText: { template, values: valuesOf(viewer, post, related) } }),
      streamItemMedia: mediaOf(world, post),
    },
    ...likes,
    viewer: { isLikedByViewer, likeId, isMember: flag(related.isMember) as 0 | 1 },
    commentCount: comments.length,
    comments: comments.slice(-COMMENTS).map((comment) => presentComment(viewer, comment)),
    ...presentReactions(world, post, userId),
  };
}

/** The choice by which a new post is its author's alone. */
export const ONLY_ME = '21';
