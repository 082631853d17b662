import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { busy, busyWith } from '@/core/requestFlags';
import type { AppState } from '@/core/state';

import * as types from './actionTypes';
import type { Comment, Id, ItemKind, Like, Reaction } from './types';

const getSocial = (state: AppState) => state.commentslikes;

const isUnderWay = (state: AppState, key: Id) => Boolean(core.isLoading(state, String(key)));

/** One flag, under the post's id, serves its likes and unlikes. */
export const isProcessingLike = isUnderWay;
export const isAddingLike = isUnderWay;
export const isDeletingLike = isUnderWay;
export const isEditingComment = isUnderWay;
export const isPostingComment = isUnderWay;
export const isLoadingLikes = busy(types.GET_LIKES);
export const isLoadingReactions = busy(types.GET_REACTIONS);
export const isPosting = busy(types.POST_COMMENT);
export const isEditing = busy(types.EDIT_COMMENT);
export const isDeleting = busy(types.DELETE_COMMENT);
export const isLoadingComments = busyWith(types.GET_MORE_COMMENTS);

export const getCommentsByTypeAndId = (state: AppState, kind: ItemKind, id: Id): Id[] | undefined =>
  getSocial(state).comments[kind][id];
export const getComment = (state: AppState, id: Id): Comment | undefined =>
  getSocial(state).comments.items[id];

export const getLikesByTypeAndId = (state: AppState, kind: ItemKind, id: Id): Id[] | undefined =>
  getSocial(state).likes[kind][id];
export const getLike = (state: AppState, id: Id): Like | undefined =>
  getSocial(state).likes.items[id];

/** Why the platform refused a comment. */
export const getContentError = (state: AppState) =>
  core.getError(state, types.POST_COMMENT.NAME) ?? core.getError(state, types.EDIT_COMMENT.NAME);

export const getAvailableReactions = (state: AppState) =>
  getSocial(state).reactions.availableReactions;
export const getReactionsByTypeAndId = (
  state: AppState,
  kind: ItemKind,
  id: Id,
): Id[] | undefined => getSocial(state).reactions[kind][id];
export const getReaction = (state: AppState, id: Id): Reaction | undefined =>
  getSocial(state).reactions.items[id];
/** Those that are held, by their ids. */
export const getReactionsById = createSelector(
  [(state: AppState) => getSocial(state).reactions.items, (_state: AppState, ids: Id[]) => ids],
  (items, ids): Reaction[] =>
    [...new Set(ids.map(Number))]
      .sort((one, other) => one - other)
      .flatMap((id) => items[id] ?? []),
);
