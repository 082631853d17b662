import { selectors as core } from '@/core';
import { optimistic } from '@/core/optimistic';
import { hasSucceeded, request } from '@/core/request';
import { getRequestId, removeError, type RequestTypes, type ToastRequest } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';
import { escapeHtml } from '@/core/utils/parsers/html';

import * as types from './actionTypes';
import { LIKES_ENTITY_TYPES } from './constants';
import { beginReaction, recount, undo, type Figures } from './reactions';
import { getComment, getCommentsByTypeAndId } from './selectors';
import * as service from './service';
import type { Comment, Id, ItemKind } from './types';

const { stream } = LIKES_ENTITY_TYPES;

type Edit = Pick<Comment, 'commentId' | 'commentText'>;
/** A kind of reaction, however much is known of it. */
interface Kind {
  slug: string;
}

export const clearPostError = () => removeError(types.POST_COMMENT.NAME);
export const clearEditError = () => removeError(types.EDIT_COMMENT.NAME);

export const addLike =
  (
    likedItemId: Id,
    toUserId: Id | undefined,
    entityType: ItemKind = stream,
  ): AppThunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      request(types.ADD_LIKE, () => service.addLike(likedItemId, toUserId, entityType), {
        requestId: String(likedItemId),
        toPayload: (like) => {
          const user = core.getCurrentUser(getState());
          return { entityType, like, likedItemId, user };
        },
      }),
    );

export const deleteLike = (likedItemId: Id, likeId: Id, entityType: ItemKind = stream) =>
  request(types.DELETE_LIKE, () => service.deleteLike(likeId), {
    requestId: String(likedItemId),
    toPayload: () => ({ entityType, likeId, likedItemId }),
  });

const postCommentSuccess = (
  comment: Comment,
  commentedItemId: Id,
  commentedItemType: ItemKind,
): PlainAction => ({
  type: types.POST_COMMENT.SUCCESS,
  payload: { comment, commentedItemId, commentedItemType },
});

const deleteCommentSuccess = (
  commentedItemId: Id,
  commentId: Id,
  commentedItemType: ItemKind,
): PlainAction => ({
  type: types.DELETE_COMMENT.SUCCESS,
  payload: { commentedItemId, commentId, commentedItemType },
});

const editCommentSuccess = (comment: Partial<Comment>): PlainAction => ({
  type: types.EDIT_COMMENT.SUCCESS,
  payload: { comment },
});

/** Shows the comment at once, under an id of its own that goes when the platform has answered, however. */
export const postComment =
  (
    itemType: ItemKind,
    itemId: Id,
    text: string,
    temporary: Comment,
  ): AppThunk<Promise<Comment | undefined>> =>
  (dispatch, getState) => {
    const shown = { ...temporary, commentText: escapeHtml(temporary.commentText) };
    dispatch(postCommentSuccess(shown, itemId, itemType));
    const post = async () => {
      let answer: { data: Comment } | undefined;
      try {
        answer = await service.postComment(itemId, text);
        return answer;
      } finally {
        // Unless the post was loaded meanwhile, without either of the two: then neither is counted any more.
        const ids = getCommentsByTypeAndId(getState(), itemType, itemId) ?? [];
        const isCounted = [temporary.commentId, answer?.data.commentId].some(
          (id) => id !== undefined && ids.includes(id),
        );
        if (isCounted) dispatch(deleteCommentSuccess(itemId, temporary.commentId, itemType));
      }
    };
    return dispatch(
      request(types.POST_COMMENT, post, {
        toPayload: (comment) => ({
          comment,
          commentedItemId: itemId,
          commentedItemType: itemType,
        }),
        errorToast: { actionType: 'postingComment' },
        isJudged: true,
      }),
    );
  };

/** Shows the new text at once, and the earlier one again when it can't be saved. */
export const editComment =
  ({ commentId, commentText }: Edit): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const toast = { actionType: 'editingComment' };
    const former = getComment(getState(), commentId);
    return dispatch(
      optimistic(
        `comment/${commentId}`,
        editCommentSuccess({ commentId, commentText: escapeHtml(commentText) }),
        editCommentSuccess({ commentId, commentText: former?.commentText }),
        () =>
          request(types.EDIT_COMMENT, () => service.editComment(commentId, commentText), {
            toPayload: (comment) => ({ comment }),
            toast,
            errorToast: toast,
            isJudged: true,
          }),
      ),
    );
  };

const removing =
  (requestTypes: RequestTypes, call: (id: Id) => Promise<{ data: unknown }>, toast: ToastRequest) =>
  (
    commentId: Id,
    commentedItemId: Id,
    commentedItemType: ItemKind = stream,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const toPayload = () => ({ commentedItemId, commentId, commentedItemType });
    const options = { toPayload, toast, errorToast: toast };
    return hasSucceeded(await dispatch(request(requestTypes, () => call(commentId), options)));
  };

export const deleteComment = removing(types.DELETE_COMMENT, service.deleteComment, {
  actionType: 'deletingComment',
});
export const moderateComment = removing(types.MODERATE_COMMENT, service.moderateComment, {
  actionType: 'moderatingComment',
});

/** A page of a post's comments: older than one, or else newer than one, or the newest. */
export function getComments(
  commentedItemType: ItemKind = stream,
  commentedItemId: Id,
  idLessThan?: Id,
  idGreaterThan?: Id,
  maxCount?: number,
) {
  const isOlder = Number.isInteger(idLessThan);
  const isNewer = !isOlder && Number.isInteger(idGreaterThan);
  const bound = isOlder ? { idLessThan } : isNewer ? { idGreaterThan } : {};
  return request(
    types.GET_MORE_COMMENTS,
    () => service.getComments({ commentedItemId, maxCount, ...bound }),
    {
      requestId: getRequestId(types.GET_MORE_COMMENTS.NAME, commentedItemId),
      toPayload: (comments) => ({
        ...normalizeArray(comments, 'commentId'),
        commentedItemType,
        commentedItemId,
        isReverse: !isNewer,
      }),
    },
  );
}

const loadingPeople =
  <Row extends object>(
    requestTypes: RequestTypes,
    call: (postId: Id, offset?: number) => Promise<{ data: Row[] }>,
  ) =>
  (likedItemType: ItemKind = stream, likedItemId: Id, offset?: number) =>
    request(requestTypes, () => call(likedItemId, offset), {
      toPayload: (people) => ({
        ...normalizeArray(people, 'id'),
        likedItemType,
        likedItemId,
        isReset: !offset,
      }),
    });

export const getLikes = loadingPeople(types.GET_LIKES, service.getLikes);
export const getReactions = loadingPeople(types.GET_REACTIONS, service.getReactions);

export const getReactionEmojis = (errorToast?: ToastRequest) =>
  request(types.GET_REACTION_EMOJIS, service.getReactionEmojis, { errorToast });

const figuresOf =
  (postId: Id): AppThunk<Figures> =>
  (_dispatch, getState, { feed: { selectors } }) => ({
    reactions: selectors.getReactionsForStreamItem(getState(), postId) ?? [],
    reactionsCount: selectors.getReactionsCountForStreamItem(getState(), postId),
    userReactionList: selectors.getUserReactionsListForStreamItem(getState(), postId),
  });

const showFigures =
  (postId: Id, { reactions, reactionsCount, userReactionList }: Figures): AppThunk =>
  (dispatch, _getState, { feed }) =>
    dispatch(feed.actions.tempAddReaction(postId, reactions, reactionsCount, userReactionList));

/** Counts a reaction before the platform has; answers the way to take that back. */
export const updateStoredReactionCount =
  (postId: Id, { slug }: Kind, isAdding: boolean): AppThunk<() => void> =>
  (dispatch, getState) => {
    const { userId = null, firstNameDisplay, lastNameDisplay } = core.getCurrentUser(getState());
    const viewer = { userId, firstname: firstNameDisplay, lastname: lastNameDisplay };
    const before = dispatch(figuresOf(postId));
    const after = recount(before, slug, isAdding, viewer);
    dispatch(showFigures(postId, after));
    return () =>
      dispatch(showFigures(postId, undo(dispatch(figuresOf(postId)), slug, before, after, userId)));
  };

const react =
  (
    postId: Id,
    kind: Kind,
    isAdding: boolean,
    requestTypes: RequestTypes,
    call: () => Promise<{ data: unknown }>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    const end = beginReaction(postId);
    const takeBack = dispatch(updateStoredReactionCount(postId, kind, isAdding));
    const options = { toPayload: () => ({}) };
    const isDone = hasSucceeded(await dispatch(request(requestTypes, call, options)));
    const isLast = end();
    if (!isDone) takeBack();
    // Earlier the post would come without the reactions that are still on their way.
    if (isLast) await dispatch(feed.actions.getStreamItem(postId));
    return isDone;
  };

export const addReaction = (
  postId: Id,
  toUserId: Id | undefined,
  itemType: ItemKind,
  emojiTypeId: Id,
  kind: Kind,
) =>
  react(postId, kind, true, types.ADD_REACTION_EMOJI, () =>
    service.addReaction(postId, toUserId, itemType, emojiTypeId),
  );

export const removeReaction = (userReactionId: Id, postId: Id, kind: Kind) =>
  react(postId, kind, false, types.REMOVE_REACTION_EMOJI, () =>
    service.removeReaction(userReactionId),
  );
