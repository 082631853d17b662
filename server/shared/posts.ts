import type { Words } from '../data/activities';
import type { Member, World } from '../world';

export interface NewPost {
  /** One of the app's kinds of posts, such as "status_update" or "add_challenge". */
  kind: string;
  text?: Words;
  /** The name of a kept picture. */
  picture?: string;
  /** Whose feed it stands in; the home feed when left out. */
  feed?: { type: 'group' | 'challenge' | 'event'; id: number };
  /** The community, challenge or event that it tells of. */
  about?: { type: 'group' | 'challenge' | 'event'; id: number };
}

export interface PostRecord extends NewPost {
  id: number;
  userId: number;
  /** Milliseconds. */
  createdAt: number;
}

/** Everybody's posts, newest first. */
export const postsOf = (world: World) => world.store('posts', (): PostRecord[] => []);

export function addPost(world: World, { userId }: Member, post: NewPost): PostRecord {
  const record = { ...post, id: world.nextId(), userId, createdAt: Date.now() };
  postsOf(world).unshift(record);
  return record;
}
