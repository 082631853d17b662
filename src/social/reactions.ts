import type { ReactionSummary, UserReaction } from '@/feed';

import type { Id } from './types';

/** What a post tells of its reactions. */
export interface Figures {
  reactions: ReactionSummary[];
  reactionsCount: number;
  userReactionList: UserReaction[];
}

const bySlug = (one: ReactionSummary, other: ReactionSummary) =>
  one.slug === other.slug ? 0 : one.slug < other.slug ? 1 : -1;

const find = ({ reactions }: Figures, slug: string) => reactions.find((one) => one.slug === slug);

function put({ reactions }: Figures, summary: ReactionSummary): ReactionSummary[] {
  const isHeld = reactions.some(({ slug }) => slug === summary.slug);
  if (!isHeld) return [...reactions, summary].sort(bySlug);
  return reactions.map((one) => (one.slug === summary.slug ? summary : one));
}

/** The figures once the viewer has reacted with a kind, or has taken that reaction back. */
export function recount(
  figures: Figures,
  slug: string,
  isAdding: boolean,
  viewer: UserReaction,
): Figures {
  const { reactions, reactionsCount, userReactionList } = figures;
  const held = find(figures, slug);
  if (!isAdding) {
    // Without its id: a reaction that is given anew gets another one.
    const lower = { slug, count: (held?.count ?? 0) - 1, userReacted: 0 as const };
    return {
      reactions:
        held && lower.count > 0 ? put(figures, lower) : reactions.filter((one) => one !== held),
      reactionsCount: reactionsCount - 1,
      userReactionList,
    };
  }
  const more = { userReactionList, reactionsCount: reactionsCount + 1 };
  if (!held?.count) {
    const others = { ...figures, reactions: reactions.filter((one) => one !== held) };
    return {
      ...more,
      reactions: put(others, { slug, count: 1, userReacted: 1 }),
      userReactionList: [...userReactionList, viewer],
    };
  }
  if (held.userReacted) return { ...more, reactions };
  return { ...more, reactions: put(figures, { ...held, count: held.count + 1, userReacted: 1 }) };
}

/** Takes one recount back out of the figures, which may have changed further since. */
export function undo(
  figures: Figures,
  slug: string,
  before: Figures,
  after: Figures,
  viewerId: Id | null,
): Figures {
  const [was, became, held] = [before, after, figures].map((one) => find(one, slug));
  const count = (held?.count ?? 0) - ((became?.count ?? 0) - (was?.count ?? 0));
  const summary = { ...(was ?? held), slug, count, userReacted: was?.userReacted ?? 0 };
  const isNamed = after.userReactionList.length > before.userReactionList.length;
  return {
    reactions:
      count > 0
        ? put(figures, summary as ReactionSummary)
        : figures.reactions.filter((one) => one !== held),
    reactionsCount: figures.reactionsCount - (after.reactionsCount - before.reactionsCount),
    userReactionList: isNamed
      ? figures.userReactionList.filter(({ userId }) => String(userId) !== String(viewerId))
      : figures.userReactionList,
  };
}

/** The reactions of this phone that the platform hasn't answered yet, by post, and all that there were. */
const posts = new Map<string, { running: number; begun: number }>();

/**
 * Stays the same as long as nobody reacts to a post here. What was asked under another one, or while a reaction
 * is on its way, tells of reactions that are no longer so. (NaN equals nothing, not even itself.)
 */
export function getReactionStamp(postId: Id): number {
  const post = posts.get(String(postId));
  return post?.running ? NaN : (post?.begun ?? 0);
}

/** Notes a reaction on its way; its end answers whether it was the post's last one. */
export function beginReaction(postId: Id): () => boolean {
  const post = posts.get(String(postId)) ?? { running: 0, begun: 0 };
  posts.set(String(postId), post);
  post.running += 1;
  post.begun += 1;
  return () => {
    post.running -= 1;
    return !post.running;
  };
}
