import { Resvg } from '@resvg/resvg-js';

import type { Caller, Question } from '../caller';
import { drawEmoji, EMOJIS } from '../data/emojis';
import { knownOnly, notFound, readCount, Refusal, requireFields } from '../http';
import type { Platform } from '../platform';
import { judge } from '../shared/moderation';
import { tellsOfComment, tellsOfLike, tellsOfOtherComment } from '../shared/notices';
import { notify } from '../shared/notifications';
import { personOf } from '../shared/people';
import { postsOf, removeComment, type PostRecord } from '../shared/posts';

import type { Viewer } from './challenges/viewer';
import { postFor, readerOf } from './feed';
import { commentsFor } from './feed/audience';
import { presentComment } from './feed/present';

const EMOJI_WIDTH = 120;
/** By this number requests call a post. */
const POST_TYPE = 9;

/** A comment by the member; one of others counts as gone, since a 403 is for unfriendly texts alone. */
function ownComment({ world, userId }: Viewer, id: unknown) {
  for (const post of postsOf(world)) {
    const comment = post.comments.find((one) => String(one.id) === String(id));
    if (comment?.userId === userId) return comment;
  }
  throw notFound('comment of this member');
}

/** Tells the author of a post, and everybody else who has commented on it. */
function tellOfComment({ world, member }: Viewer, post: PostRecord): void {
  const { displayName } = personOf(world, member);
  const others = new Set(post.comments.map(({ userId }) => userId)).add(post.userId);
  others.delete(member.userId);
  for (const userId of others) {
    const tell = userId === post.userId ? tellsOfComment : tellsOfOtherComment;
    notify(world, { userId }, tell(member, displayName, post));
  }
}

function comment(caller: Caller, { body }: Question) {
  const viewer = readerOf(caller);
  const { world, userId } = viewer;
  knownOnly(body, 'commentedItemId', 'commentText');
  const { commentedItemId, commentText } = requireFields(body, 'commentedItemId', 'commentText');
  const post = postFor(viewer, commentedItemId);
  judge(commentText);
  const record = { id: world.nextId(), userId, text: commentText, createdAt: Date.now() };
  post.comments.push(record);
  tellOfComment(viewer, post);
  return presentComment(viewer, record);
}

function registerComments({ control, route }: Platform): void {
  route('GET', 'comments', (caller, { query }) => {
    const viewer = readerOf(caller);
    knownOnly(query, 'commentedItemId', 'maxCount', 'idLessThan', 'idGreaterThan');
    const post = postFor(viewer, requireFields(query, 'commentedItemId').commentedItemId);
    const below = readCount(query.idLessThan, 'idLessThan', Infinity);
    const above = readCount(query.idGreaterThan, 'idGreaterThan', 0);
    return commentsFor(viewer, post)
      .reverse()
      .filter(({ id }) => above < id && id < below)
      .slice(0, readCount(query.maxCount, 'maxCount', 10))
      .map((comment) => presentComment(viewer, comment));
  });
  route('POST', 'comments', comment);
  control('POST', 'comments', comment);
  route('PUT', 'comments', (caller, { body }) => {
    const viewer = readerOf(caller);
    knownOnly(body, 'commentId', 'commentText');
    const { commentId, commentText } = requireFields(body, 'commentId', 'commentText');
    const comment = ownComment(viewer, commentId);
    judge(commentText);
    comment.text = commentText;
    return presentComment(viewer, comment);
  });
  route('DELETE', 'comments/:id', (caller, { params }) => {
    const viewer = readerOf(caller);
    removeComment(viewer.world, ownComment(viewer, params.id).id);
    return {};
  });
}

function registerLikes({ route }: Platform): void {
  route('POST', 'likes', (caller, { body }) => {
    const viewer = readerOf(caller);
    const { world, userId } = viewer;
    knownOnly(body, 'typeId', 'likedItemId', 'toUserId', 'emojiTypeId');
    const fields = requireFields(body, 'typeId', 'likedItemId', 'toUserId');
    const post = postFor(viewer, fields.likedItemId);
    const emojiId = body.emojiTypeId === undefined ? undefined : Number(body.emojiTypeId);
    const isKnown = emojiId === undefined || EMOJIS.some(({ id }) => id === emojiId);
    if (
      Number(fields.typeId) !== POST_TYPE ||
      Number(fields.toUserId) !== post.userId ||
      !isKnown
    ) {
      throw new Refusal(400, 'invalid_field', '', 'typeId, toUserId or emojiTypeId');
    }
    const isSame = (one: { userId: number; emojiId?: number }) =>
      one.userId === userId && one.emojiId === emojiId;
    const held = post.reactions.find(isSame);
    const like = held ?? { id: world.nextId(), userId, emojiId };
    if (!held) {
      post.reactions.push(like);
      const { displayName } = personOf(world, viewer.member);
      if (post.userId !== userId)
        notify(world, post, tellsOfLike(viewer.member, displayName, post));
    }
    return { likeId: like.id };
  });
  route('DELETE', 'likes/:id', (caller, { params }) => {
    const { world, userId } = readerOf(caller);
    for (const post of postsOf(world)) {
      const like = post.reactions.find(({ id }) => String(id) === params.id);
      if (like?.userId === userId) {
        post.reactions = post.reactions.filter((one) => one !== like);
        return {};
      }
    }
    throw notFound('like of this member');
  });
  /** Who has liked a post or reacted to it. */
  route('GET', 'likes/:postId', (caller, { params, query }) => {
    const viewer = readerOf(caller);
    knownOnly(query, 'maxCount', 'offset');
    const { reactions } = postFor(viewer, params.postId);
    const offset = readCount(query.offset, 'offset', 0);
    return reactions
      .slice(offset, offset + readCount(query.maxCount, 'maxCount', 20))
      .map(({ id, userId, emojiId }) => {
        const person = personOf(viewer.world, viewer.world.memberOf(userId));
        return {
          id,
          user_id: userId,
          firstname: person.firstName,
          lastname: person.lastName,
          image_url: person.avatarURL,
          department: person.department,
          location: person.location,
          slug: EMOJIS.find((emoji) => emoji.id === emojiId)?.slug ?? '',
        };
      });
  });
}

/** Comments, likes and reactions. */
export function registerSocial(platform: Platform): void {
  const { page, route, world } = platform;
  registerComments(platform);
  registerLikes(platform);
  route('GET', 'emojis', () =>
    EMOJIS.map(({ id, slug, isActive }) => ({
      id,
      slug,
      emoji: `http://${world.domain}/emojis/${slug}.png`,
      active: isActive ? '1' : '0',
    })),
  );
  // The app asks for a picture's kind before it loads it.
  for (const method of ['GET', 'HEAD'] as const) {
    page(method, 'emojis/:slug.png', ({ params }, reply) => {
      const { slug } = params as { slug: string };
      const emoji = EMOJIS.find((one) => one.slug === slug);
      if (!emoji) throw notFound('emoji');
      const fitTo = { mode: 'width', value: EMOJI_WIDTH } as const;
      return reply.type('image/png').send(new Resvg(drawEmoji(emoji), { fitTo }).render().asPng());
    });
  }
}
