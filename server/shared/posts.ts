import type { Words } from '../data/activities';
import { notFound } from '../http';
import type { Member, World } from '../world';

/** What a post can tell of: a community, a challenge or an event. */
export interface About {
  type: 'group' | 'challenge' | 'event';
  id: number;
}

export interface SharedLink {
  url: string;
  title: string;
  description: string;
  /** The name of a picture. */
  picture: string;
  isVideo?: boolean;
}

export interface NewPost {
  /** One of the app's kinds of posts, such as "status_update" or "add_challenge". */
  kind: string;
  text?: Words;
  /** The name of a kept picture. */
  picture?: string;
  link?: SharedLink;
  /** Whose feed it stands in; the home feed when left out. */
  feed?: About;
  /** The community, challenge or event that it tells of. */
  about?: About;
  /** What its sentence names, by placeholder. */
  values?: Record<string, Words>;
  /** Others that its sentence names beside the author. */
  people?: number[];
  points?: number;
  /** Who sees it, by the number of the choice; everybody when left out. */
  audience?: string;
}

export interface CommentRecord {
  id: number;
  userId: number;
  text: Words;
  /** Milliseconds. */
  createdAt: number;
}

export interface ReactionRecord {
  id: number;
  userId: number;
  /** A plain like has none. */
  emojiId?: number;
}

export interface PostRecord extends NewPost {
  id: number;
  userId: number;
  /** Milliseconds. */
  createdAt: number;
  /** Oldest first. */
  comments: CommentRecord[];
  reactions: ReactionRecord[];
  /** It keeps its place, from which pages go on. */
  isDeleted?: boolean;
}

/** Everybody's posts, newest first. */
export const postsOf = (world: World) => world.store('posts', (): PostRecord[] => []);

export function addPost(world: World, { userId }: Member, post: NewPost): PostRecord {
  const id = world.nextId();
  const record = { ...post, id, userId, createdAt: Date.now(), comments: [], reactions: [] };
  postsOf(world).unshift(record);
  return record;
}

/** Takes a comment away from everybody. */
export function removeComment(world: World, id: unknown): void {
  const isMeant = (comment: CommentRecord) => String(comment.id) === String(id);
  const post = postsOf(world).find(({ comments }) => comments.some(isMeant));
  if (!post) throw notFound('comment');
  post.comments = post.comments.filter((comment) => !isMeant(comment));
}
