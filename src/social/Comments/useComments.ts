import { useEffect, useRef, useState } from 'react';

import { selectors as core } from '@/core';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useLatest } from '@/core/hooks/useLatest';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { ActionSheet, Alert } from '@/ui';

import * as actions from '../actions';
import { COMMENT_MODES } from '../constants';
import * as selectors from '../selectors';
import type { Comment, CommentsHandle, Id, ItemKind } from '../types';

export interface CommentsProps {
  commentedItemType: ItemKind;
  commentedItemId: Id;
  /** How many the post has. */
  count: number;
  /** How many a full list shows at first. */
  visibleCount?: number;
  mode?: keyof typeof COMMENT_MODES;
  /** Takes the place of the list's own growth. */
  seeMore?: () => void;
  onRef?: (list: CommentsHandle | null) => void;
  navigation: AppNavigation;
}

/** In a preview, and the fewest that a full list shows after a change. */
const VISIBLE_COMMENTS_COUNT_DEFAULT = 2;
const NONE: Id[] = [];

const roundToTen = (count: number) => Math.ceil((count + 1) / 10) * 10;
const isTemporary = ({ owner }: Comment) => owner?.userId === undefined;

/**
 * How many rows a list shows. It follows the held comments, so that a new one pushes no older one out; the first
 * ones that come change nothing.
 */
function useWindow(ids: Id[] | undefined, first = 0): [number, (count: number) => void] {
  const held = ids?.length;
  const [shown, setShown] = useState({ count: first, held });
  if (held !== undefined && shown.held !== held) {
    const added = shown.held === undefined ? 0 : held - shown.held;
    const count = Math.max(shown.count + added, VISIBLE_COMMENTS_COUNT_DEFAULT);
    setShown({ count, held });
  }
  return [shown.count, (count) => setShown({ count, held })];
}

export const WithCommentsBase = withLogic(function useComments(props: CommentsProps) {
  const { commentedItemType: kind, commentedItemId: itemId, count, navigation, onRef } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const user = useAppSelector(core.getCurrentUser);
  const held = useAppSelector((state) => selectors.getCommentsByTypeAndId(state, kind, itemId));
  const comments = held ?? NONE;
  const [visibleCount, setVisibleCount] = useWindow(held, props.visibleCount);
  const isFullMode = props.mode === COMMENT_MODES.full;
  const size = isFullMode ? visibleCount : VISIBLE_COMMENTS_COUNT_DEFAULT;

  const postComment = (text: string) => {
    tracker.logEvent('comment', { event: 'post', commentedItemType: kind, id: itemId });
    const now = Date.now();
    const temporary: Comment = {
      commentId: now,
      avatarURL: user.avatarURL,
      owner: { firstName: user.firstNameDisplay, lastName: user.lastNameDisplay },
      commentText: text,
      dateTimeCreated: now,
    };
    return dispatch(actions.postComment(kind, itemId, text, temporary));
  };
  const post = useEffectEvent(postComment);
  useEffect(() => {
    onRef?.({ postComment: (text) => post(text) });
    return () => onRef?.(null);
  }, [onRef]);

  /** As it is now: a second press may come before the first one has been drawn. */
  const isBusy = (flag: typeof selectors.isDeleting) =>
    dispatch((_dispatch, getState) => flag(getState()));

  const growOwnWindow = () => {
    const target = roundToTen(size);
    if (comments.length >= count || target <= comments.length) setVisibleCount(target);
    else if (!isBusy((state) => selectors.isLoadingComments(state, itemId))) {
      void dispatch(actions.getComments(kind, itemId, comments[0]));
    }
  };

  /** A second press on "Delete" sends nothing, unless the first has failed. */
  const lastDeletedCommentId = useRef<Id>(null);
  const remove = async (commentId: Id) => {
    if (lastDeletedCommentId.current === commentId) return;
    lastDeletedCommentId.current = commentId;
    const details = { commentId, commentedItemId: itemId, commentedItemType: kind };
    tracker.logEvent('comment', { event: 'delete', ...details });
    const isDone = await dispatch(actions.deleteComment(commentId, itemId, kind));
    if (!isDone && lastDeletedCommentId.current === commentId) lastDeletedCommentId.current = null;
  };
  const report = (commentId: Id) => {
    const onPress = () => {
      void dispatch(actions.moderateComment(commentId, itemId, kind));
      const details = { commentId, commentedItemId: itemId, commentedItemType: kind };
      tracker.logEvent('comment', { event: 'moderate', ...details });
    };
    Alert.alert?.(i18n.t('moderate'), i18n.t('moderateDescription'), [
      { text: i18n.t('ok'), isPrimary: true, onPress },
      { text: i18n.t('button_cancel'), style: 'cancel' },
    ]);
  };
  const onEdit = (comment: Comment) => {
    const { commentId, commentText } = comment;
    const answer = dispatch(actions.editComment({ commentId, commentText }));
    tracker.logEvent('comment', { event: 'edit', id: commentId });
    return answer;
  };

  const openMenu = (comment: Comment) => {
    const { commentId, owner } = comment;
    if (isBusy(selectors.isDeleting) || isTemporary(comment)) return;
    const isOwner = String(owner?.userId) === String(user.userId);
    const edit = () => navigation.push(ROUTES.commentEdit(), { commentId, onEdit });
    const options = isOwner
      ? [
          { title: i18n.t('editComment'), onPress: edit },
          { title: i18n.t('deleteComment'), onPress: () => void remove(commentId) },
        ]
      : [{ title: i18n.t('moderate'), onPress: () => report(commentId) }];
    ActionSheet.open(options, isOwner ? 1 : undefined, undefined, navigation);
  };
  const openLatest = useLatest(openMenu);
  // One handler for all rows, which stays the same, so that they are drawn when they change alone.
  const [openOptions] = useState(() => (comment: Comment) => openLatest.current(comment));

  const shown = size > 0 ? comments.slice(-size) : NONE;
  return {
    shown,
    isFullMode,
    // The window may be larger than what is held: the post comes with its last comments alone.
    isSeeMoreShown: shown.length < count,
    seeMoreText: `${i18n.t('seePreviousComments')}...`,
    showMore: props.seeMore ?? growOwnWindow,
    openOptions,
  };
});
