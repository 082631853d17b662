export const NAME = 'commentslikes';
export const NOT_PERSISTED = false;
export const CHILD_NAMES = Object.freeze({
  comments: 'comments',
  likes: 'likes',
  reactions: 'reactions',
} as const);

/** What can be commented on, liked and reacted to. */
export const LIKES_ENTITY_TYPES = Object.freeze({ stream: 'stream' } as const);
/** The platform's numbers for them. */
export const LIKES_TYPE_IDS_BY_TYPE = Object.freeze({ stream: 9 } as const);

export const COMMENT_MODES = Object.freeze({ full: 'full', preview: 'preview' } as const);
