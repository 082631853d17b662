/*
 * Keeps the edited text of one comment and runs its saving. The save goes through useSubmit, which
 * gets close as its step after success; on failure the screen stays open with the text, and a
 * content error opens an alert.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { closeScreen } from '@/core/closeScreen';
import { ALERT_TIMEOUT } from '@/core/constants';
import { useSubmit } from '@/core/hooks/useSubmit';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { openInapropriateContentAlert, type InappropriateKind } from '@/core/utils';
import { useTimers } from '@/core/utils/timers';

import { clearEditError, clearPostError } from '../actions';
import { getComment, getContentError, isEditing } from '../selectors';
import type { Comment, Id } from '../types';

export interface CommentEditProps extends ScreenProps {
  commentId: Id;
  /** Saves the comment; answers whether that succeeded. */
  onEdit: (edited: Comment, former: Comment) => Promise<boolean>;
}

export const WithCommentEditBase = withLogic(function useCommentEdit(props: CommentEditProps) {
  const { commentId, onEdit } = props;
  const dispatch = useAppDispatch();
  const timers = useTimers();
  const comment = useAppSelector((state) => getComment(state, commentId));
  const contentError = useAppSelector(getContentError);
  const isPosting = useAppSelector(isEditing);
  // Read once, on mounting: a later change of the stored comment does not overwrite what is being
  // typed.
  const [text, setText] = useState(comment?.commentTextRaw ?? '');

  const close = () => closeScreen(props);
  const { isSending, send } = useSubmit<boolean>(close, {
    navigation: props.navigation,
    onFailure() {
      // Other failures pass without an alert from here.
      if (!contentError) return;
      const { type } = contentError as { type?: InappropriateKind };
      const discard = () => dispatch(clearEditError());
      // The error is cleared by the alert's callback and not before, as the alert still needs its
      // type.
      timers.setTimeout(() => openInapropriateContentAlert(type, discard), ALERT_TIMEOUT);
    },
  });

  return {
    text,
    setText,
    close,
    disabled: !text,
    isPosting: isSending && isPosting,
    save() {
      // An empty text is not saved, and neither is a comment that is no longer in the state.
      if (!text || !comment) return;
      Keyboard.dismiss();
      send(async () => {
        // The keyboard goes first; a second press meanwhile is none.
        await new Promise<void>((resolve) => timers.setTimeout(resolve, ALERT_TIMEOUT));
        // Errors of earlier attempts go first, so that one found after this attempt belongs to it.
        // onEdit then gets the changed copy and the untouched comment.
        dispatch(clearEditError());
        dispatch(clearPostError());
        return onEdit({ ...comment, commentText: text }, comment);
      });
    },
  };
});
