import { filtersFor } from '../../data/filters';
import { isFriendOf } from '../../shared/friends';
import type { PostRecord } from '../../shared/posts';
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

/** Whether the viewer gets this post at all. */
export function canSeePost(viewer: Viewer, post: PostRecord): boolean {
  const { world, program, userId: viewerId } = viewer;
  const author = world.members.find(({ userId }) => userId === post.userId);
  return (
    !post.isDeleted &&
    Boolean(author && world.companyOf(author).subdomain === program) &&
    !hiddenAuthorsOf(viewer).has(post.userId) &&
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
