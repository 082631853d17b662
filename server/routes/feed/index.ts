/*
 * Registers the feed's routes: reading, writing, changing and deleting posts, previewing links,
 * reporting, and one member's figures for a day. Handlers that touch posts start with readerOf,
 * which makes sure that the demo posts exist before anything is looked up. A single post is then
 * reached through postFor, or through ownPost where it is to be changed, so that visibility and
 * ownership are checked in one place. Posts leave through presentPost, which shapes them for the
 * viewer.
 */
import { readDay } from '../../days';
import { knownOnly, notFound, readCount, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { judge } from '../../shared/moderation';
import { keepPicture } from '../../shared/pictures';
import { logsBetween, pointsBetween } from '../../shared/points';
import { addPost, postsOf, type About, type NewPost, type PostRecord } from '../../shared/posts';
import { sum } from '../challenges/records';
import { viewerOf, type Viewer } from '../challenges/viewer';
import type { Caller } from '../../caller';

import { canSeePost, canWrite, hideAuthor, isInFeed, reportComment } from './audience';
import { openFeeds } from './demo';
import { findLink, presentPreview, previewOf, splitLink } from './links';
import { presentPost } from './present';

const HOUR = 3600000;
const FEEDS = ['feed', 'group', 'challenge', 'event'];

/** Who asks, with the demo company's feeds in place. */
export function readerOf(caller: Caller): Viewer {
  const viewer = viewerOf(caller);
  openFeeds(viewer);
  return viewer;
}

/** The post that a request names; one that the member can't see counts as gone. */
export function postFor(viewer: Viewer, id: unknown): PostRecord {
  // Ids are compared as strings, since they come from a path or a body while the stored ones are
  // numbers.
  const post = postsOf(viewer.world).find((one) => String(one.id) === String(id));
  if (!post || !canSeePost(viewer, post)) throw notFound('post');
  return post;
}

function ownPost(viewer: Viewer, id: unknown): PostRecord {
  const post = postFor(viewer, id);
  // A 403 would say that its text is inappropriate.
  if (post.userId !== viewer.userId) throw notFound('post of this member');
  return post;
}

/** What people talk about stays up for longer. */
const weightOf = ({ createdAt, comments, reactions }: PostRecord): number =>
  createdAt + Math.min(comments.length + reactions.length, 12) * 3 * HOUR;

/**
 * The keys are the values of disableStreamsWeights; any other finds no order and is refused. By
 * weight, each comment or reaction counts as three hours, up to 36: a post 30 hours old with
 * twelve of them goes before a new one without any. Equal posts fall back on the higher id, which
 * keeps paging steady.
 */
const ORDERS: Record<string, (one: PostRecord, other: PostRecord) => number> = {
  0: (one, other) => weightOf(other) - weightOf(one) || other.id - one.id,
  1: (one, other) => other.createdAt - one.createdAt || other.id - one.id,
};

/**
 * The general feed is undefined throughout, matching posts stored without a feed. An id that isn't
 * a number turns into NaN, which equals no stored id, so reading such a feed gives an empty page.
 */
function readFeed(type: unknown, id: unknown): About | undefined {
  if (!FEEDS.includes(String(type))) {
    throw new Refusal(400, 'invalid_parameter', '', `no such feed: ${String(type)}`);
  }
  return type === 'feed' ? undefined : { type: type as About['type'], id: Number(id) };
}

/**
 * Without an owner both sides are undefined and therefore equal, so the general feed holds just
 * the posts that were written to no community, event or challenge.
 */
const isOf = ({ feed }: PostRecord, owner?: About) =>
  feed?.type === owner?.type && feed?.id === owner?.id;

function pageOfFeed(viewer: Viewer, query: Record<string, string>): PostRecord[] {
  knownOnly(
    query,
    'maxCount',
    'relatedToEntityId',
    'relatedToEntityType',
    'disableStreamsWeights',
    'filterId',
    'idLessThan',
  );
  const owner = readFeed(query.relatedToEntityType, query.relatedToEntityId);
  const order = ORDERS[query.disableStreamsWeights ?? '0'];
  if (!order) throw new Refusal(400, 'invalid_parameter', '', 'disableStreamsWeights');
  // The filter makes a new array, so sorting it leaves the shared list in its order.
  const posts = postsOf(viewer.world)
    .filter((post) => isOf(post, owner))
    .sort(order);
  // A deleted post, or one that was hidden since, still names its place.
  const last = posts.findIndex(({ id }) => String(id) === query.idLessThan);
  // An unknown id ends the paging. Without idLessThan nothing is found either, but last is then -1
  // and the slice below starts at the first post.
  if (query.idLessThan && last < 0) return [];
  // The count is applied last, so posts the viewer can't see take no places on the page.
  return posts
    .slice(last + 1)
    .filter((post) => canSeePost(viewer, post) && isInFeed(viewer, post, query.filterId))
    .slice(0, readCount(query.maxCount, 'maxCount', 20));
}

/** A typed text as a post keeps it: a link at its end becomes the post's own. */
function readText(typed: unknown) {
  const { text, link } = splitLink(String(typed ?? ''));
  return { text, link: link ? previewOf(link) : undefined };
}

/** Posts, and what a member has done on one day. */
export function registerFeed({ control, route }: Platform): void {
  route('GET', 'stream_items', (caller, { query }) => {
    const viewer = readerOf(caller);
    return pageOfFeed(viewer, query).map((post) => presentPost(viewer, post));
  });
  route('GET', 'stream_items/:id', (caller, { params }) => {
    const viewer = readerOf(caller);
    return presentPost(viewer, postFor(viewer, params.id));
  });
  route('POST', 'stream_items', (caller, { body }) => {
    const viewer = readerOf(caller);
    const { world, member } = viewer;
    knownOnly(
      body,
      'text',
      'streamItemTypeSlug',
      'picture',
      'postToEntityType',
      'postToEntityId',
      'shareWithFilterId',
    );
    const { streamItemTypeSlug: kind } = requireFields(body, 'streamItemTypeSlug');
    const feed = readFeed(body.postToEntityType ?? 'feed', body.postToEntityId);
    // A 403 would say that its text is inappropriate.
    if (!canWrite(viewer, feed)) throw notFound('feed for this member');
    // The result isn't used, so judge can stop the request only by throwing. It stands before
    // keepPicture so that a refused post leaves no picture behind.
    judge(body.text, body.picture);
    const picture = keepPicture(world, body.picture);
    // The typed text is tested, not what remains after the link is split off, so a post may
    // consist of a link alone.
    if (!String(body.text ?? '').trim() && !picture) {
      throw new Refusal(400, 'missing_field', 'A post needs a text or a picture.');
    }
    // The audience is set only when the field was sent; a post without one is open to everybody
    // who can read its feed.
    const post = addPost(world, member, {
      kind,
      ...readText(body.text),
      picture,
      feed,
      ...(body.shareWithFilterId !== undefined && { audience: String(body.shareWithFilterId) }),
    });
    return presentPost(viewer, post);
  });
  route('PUT', 'stream_items', (caller, { body }) => {
    const viewer = readerOf(caller);
    knownOnly(body, 'streamItemId', 'text', 'picture');
    const post = ownPost(viewer, requireFields(body, 'streamItemId').streamItemId);
    judge(body.text, body.picture);
    // The link is assigned even when it is undefined, so an edit that no longer ends in a link
    // removes the old one.
    Object.assign(post, readText(body.text));
    // Without the field the post keeps its picture.
    if ('picture' in body) post.picture = keepPicture(viewer.world, body.picture);
    return presentPost(viewer, post);
  });
  route('DELETE', 'stream_items/:id', (caller, { params }) => {
    // The post is only marked: canSeePost hides it from then on, while its place in the list still
    // serves as a paging mark.
    ownPost(readerOf(caller), params.id).isDeleted = true;
    return {};
  });
  route('POST', 'stream_items/preview', ({ world }, { body }) => {
    // Here a link counts anywhere in the text, whereas a saved post takes one only from the end.
    const link = findLink(requireFields(body, 'text').text);
    if (!link) throw new Refusal(400, 'invalid_field', '', 'no link in the text');
    return presentPreview(world, link);
  });
  route('POST', 'moderation', (caller, { body }) => {
    const viewer = readerOf(caller);
    const { entityType, entityId } = requireFields(body, 'entityType', 'entityId');
    // Reporting a post hides everything by its author, but for this viewer alone; reporting a
    // comment hides just that comment. Both must be visible to the viewer first.
    if (entityType === 'stream') hideAuthor(viewer, postFor(viewer, entityId).userId);
    else if (entityType === 'comment') reportComment(viewer, entityId);
    else throw new Refusal(400, 'invalid_field', '', `entityType: ${entityType}`);
    return {};
  });
  route('GET', 'users/:userId/daily_metrics', (caller, { params, query }) => {
    if (params.userId !== String(caller.userId)) throw new Refusal(403, 'forbidden');
    const day = readDay(requireFields(query, 'date').date, 'date');
    // No posts are read here, so viewerOf is enough and the demo feeds need not be filled.
    const viewer = viewerOf(caller);
    const logs = logsBetween(viewer, day, day);
    const steps = logs.filter(({ unit }) => unit.names.en[0] === 'steps');
    return {
      activities: { count: logs.length, detail: [] },
      metrics: [{ unit: 'steps', value: sum(steps.map(({ quantity }) => quantity)) }],
      points: { day: pointsBetween(viewer, day, day) },
    };
  });

  control('POST', 'posts', (caller, { body }) => {
    // The number of comments is split off so that it doesn't reach addPost as the post's own
    // comments field. A kind in the body replaces the default, because it is spread after it.
    const { comments = 0, ...post } = body as Partial<NewPost> & { comments?: number };
    const { world, member } = readerOf(caller);
    const record = addPost(world, member, { kind: 'status_update', ...post });
    for (let index = 0; index < comments; index += 1) {
      const author = world.members[1 + (index % world.lastDemoId)]!;
      record.comments.push({
        id: world.nextId(),
        userId: author.userId,
        text: `Comment ${index + 1}`,
        createdAt: record.createdAt,
      });
    }
    return { streamItemId: record.id };
  });
}
