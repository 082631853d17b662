import type { Id } from '@/core/types';

import type { LIKES_ENTITY_TYPES } from './constants';

export type { Id };
/** A kind of item that can be commented on, liked and reacted to. */
export type ItemKind = keyof typeof LIKES_ENTITY_TYPES;

export interface Comment {
  commentId: Id;
  /** With line breaks and links as HTML. */
  commentText: string;
  /** As its author typed it. */
  commentTextRaw?: string;
  /** The author; a comment on its way has no `userId` yet. */
  owner?: { userId?: Id; firstName?: string; lastName?: string };
  avatarURL?: string | null;
  dateTimeCreated?: string | number;
}

/** What a list of comments offers to the page that shows it. */
export interface CommentsHandle {
  /** Answers the comment; nothing when it could not be posted. */
  postComment: (text: string) => Promise<unknown>;
}

/** One of the people who like a post. */
export interface Like {
  id: Id;
  user_id: Id;
  firstname?: string;
  lastname?: string;
  image_url?: string | null;
  department?: string | null;
  location?: string | null;
}

/** One person's reaction to a post. */
export interface Reaction extends Like {
  slug: string;
}

/** A kind of reaction. */
export interface ReactionEmoji {
  id: Id;
  slug: string;
  /** The address of its picture. */
  emoji: string;
  /** "1" when members can choose it. */
  active: string;
}

/** Records by id, and the ids that belong to each item of a kind. */
export type ChildState<T> = Record<ItemKind, Record<string, Id[]>> & { items: Record<string, T> };

export interface ReactionsState extends ChildState<Reaction> {
  availableReactions: ReactionEmoji[];
}

export interface SocialState {
  comments: ChildState<Comment>;
  likes: ChildState<Like>;
  reactions: ReactionsState;
}

declare module '@/core/state' {
  interface AppState {
    commentslikes: SocialState;
  }
  interface Features {
    social: typeof import('./index');
  }
}
