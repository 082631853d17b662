import { getList, http } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';
import { changing, upToDate } from '@/core/upToDate';

import { LIKES_ENTITY_TYPES, LIKES_TYPE_IDS_BY_TYPE } from './constants';
import type { Comment, Id, ItemKind, Like, Reaction, ReactionEmoji } from './types';

const COMMENTS_PAGE = 10;
const PEOPLE_PAGE = 20;

interface CommentsQuery {
  commentedItemId: Id;
  maxCount?: number;
  idLessThan?: Id;
  idGreaterThan?: Id;
}

/** A reaction is a like that names an emoji, and both are taken back in the same way. */
const like = <Answer>(likedItemId: Id, toUserId: Id | undefined, kind: ItemKind, more?: object) =>
  changing(
    LIKES_ENTITY_TYPES.stream,
    http.post<Answer>(getBaseUrl('likes'), {
      typeId: LIKES_TYPE_IDS_BY_TYPE[kind],
      likedItemId,
      toUserId,
      ...more,
    }),
  );

const unlike = (likeId: Id) =>
  changing(LIKES_ENTITY_TYPES.stream, http.delete(url`likes/${likeId}`));

/** Of a post, although the same path takes a like's id for its deletion. */
const getPeople = <Row>(postId: Id, offset?: number) =>
  http.get<Row[]>(url`likes/${postId}`, { params: { maxCount: PEOPLE_PAGE, offset } });

export const addLike = (postId: Id, toUserId: Id | undefined, kind: ItemKind) =>
  like<{ likeId: Id }>(postId, toUserId, kind);
export const deleteLike = unlike;
export const getLikes = (postId: Id, offset?: number) => getPeople<Like>(postId, offset);

export const addReaction = (
  postId: Id,
  toUserId: Id | undefined,
  kind: ItemKind,
  emojiTypeId: Id,
) => like<unknown>(postId, toUserId, kind, { emojiTypeId });
export const removeReaction = unlike;
export const getReactions = (postId: Id, offset?: number) => getPeople<Reaction>(postId, offset);
export const getReactionEmojis = () => getList<ReactionEmoji>(getBaseUrl('emojis'));

export const getComments = ({ maxCount = COMMENTS_PAGE, ...query }: CommentsQuery) =>
  upToDate(LIKES_ENTITY_TYPES.stream, () =>
    http.get<Comment[]>(getBaseUrl('comments'), { params: { ...query, maxCount } }),
  );
export const postComment = (commentedItemId: Id, commentText: string) =>
  changing(
    LIKES_ENTITY_TYPES.stream,
    http.post<Comment>(getBaseUrl('comments'), { commentedItemId, commentText }),
  );
export const editComment = (commentId: Id, commentText: string) =>
  changing(
    LIKES_ENTITY_TYPES.stream,
    http.put<Comment>(getBaseUrl('comments'), { commentId, commentText }),
  );
export const deleteComment = (commentId: Id) =>
  changing(LIKES_ENTITY_TYPES.stream, http.delete(url`comments/${commentId}`));
export const moderateComment = (entityId: Id) =>
  changing(
    LIKES_ENTITY_TYPES.stream,
    http.post(getBaseUrl('moderation'), { entityType: 'comment', entityId }),
  );
