import { filtersFor } from '../../data/filters';
import { notFound } from '../../http';
import { eventsOf } from '../../shared/events';
import { isFriendOf } from '../../shared/friends';
import { communitiesOf } from '../../shared/gatherings';
import { postsOf, type About, type CommentRecord, type PostRecord } from '../../shared/posts';
import type { Member, World } from '../../world';
import type { Viewer } from '../challenges/viewer';
import { placeOf } from '../session/records';

/** What makes two members share an audience, by its reference name. */
const SHARED: Record<string, (world: World, member: Member) => unknown> = {
  company: (_world, { companyId }) => companyId,
  department: (_world, { departmentId }) => departmentId,
  location: (_world, { locationIds }) => locationIds.at(-1),
  region: (world, member) => placeOf(world, member, member.locationIds.at(-1))?.region,
  me: (_world, { userId }) => userId,
};

/** Filters of other lists have the same numbers. */
const OF_POSTS = ['stream_items', 'share_with'];

const REFERENCES = new Map(
  filtersFor('en')
    .filter(({ filterType }) => OF_POSTS.includes(filterType))
    .map((filter) => [filter.filterId, (filter as { referenceName?: string }).referenceName]),
);

/** Whether somebody belongs to an author's audience, or the author to that of a reader. */
function isAmong(viewer: Viewer, authorId: number, filterId?: string): boolean {
  const { world, member } = viewer;
  const partOf = SHARED[REFERENCES.get(filterId ?? '') ?? ''];
  if (!partOf || authorId === member.userId) return true;
  const author = world.members.find(({ userId }) => userId === authorId);
  const own = partOf(world, member);
  return Boolean(author && own) && partOf(world, author!) === own;
}

const isFriends = (filterId?: string) => REFERENCES.get(filterId ?? '') === 'friends';

const hiddenAuthorsOf = ({ world, userId }: Viewer): Set<number> => {
  const all = world.store('hiddenAuthors', () => new Map<number, Set<number>>());
  if (!all.has(userId)) all.set(userId, new Set());
  return all.get(userId)!;
};

export const hideAuthor = (viewer: Viewer, authorId: number) =>
  hiddenAuthorsOf(viewer).add(authorId);

/** The community or event whose feed it is; nothing for other feeds and for what has been deleted. */
const gatheringOf = (world: World, { type, id }: About) =>
  type === 'group' ? communitiesOf(world).get(id) : eventsOf(world).get(id);

/** What stands in a closed community or event is for those who belong to it. */
function canRead({ world, userId }: Viewer, feed?: About): boolean {
  if (!feed || feed.type === 'challenge') return true;
  const gathering = gatheringOf(world, feed);
  if (!gathering) return false;
  const isClosed = 'type' in gathering ? gathering.type === 'private' : gathering.isPrivate;
  return !isClosed || gathering.members.has(userId);
}

/** Whether the viewer may post there; in a community or for an event only those who belong to it. */
export const canWrite = ({ world, userId }: Viewer, feed?: About): boolean =>
  !feed || feed.type === 'challenge' || Boolean(gatheringOf(world, feed)?.members.has(userId));

const reportedBy = ({ world, userId }: Viewer): Set<number> => {
  const all = world.store('reportedComments', () => new Map<number, Set<number>>());
  if (!all.has(userId)) all.set(userId, new Set());
  return all.get(userId)!;
};

/** A post's comments without those that the viewer has reported; others go on seeing these. */
export const commentsFor = (viewer: Viewer, { comments }: PostRecord): CommentRecord[] =>
  comments.filter(({ id }) => !reportedBy(viewer).has(id));

export function reportComment(viewer: Viewer, id: unknown): void {
  const comment = postsOf(viewer.world)
    .filter((post) => canSeePost(viewer, post))
    .flatMap((post) => commentsFor(viewer, post))
    .find((one) => String(one.id) === String(id));
  if (!comment) throw notFound('comment');
  reportedBy(viewer).add(comment.id);
}

/** Whether the viewer gets this post at all. */
export function canSeePost(viewer: Viewer, post: PostRecord): boolean {
  const { world, program, userId: viewerId } = viewer;
  const author = world.members.find(({ userId }) => userId === post.userId);
  return (
    !post.isDeleted &&
    Boolean(author && world.companyOf(author).subdomain === program) &&
    !hiddenAuthorsOf(viewer).has(post.userId) &&
    canRead(viewer, post.feed) &&
    (isFriends(post.audience)
      ? post.userId === viewerId || isFriendOf(world, post, viewerId)
      : isAmong(viewer, post.userId, post.audience))
  );
}

/** Whether a feed narrowed to an audience shows the post. */
export const isInFeed = (viewer: Viewer, post: PostRecord, filterId?: string): boolean =>
  isFriends(filterId)
    ? isFriendOf(viewer.world, viewer, post.userId)
    : isAmong(viewer, post.userId, filterId);
