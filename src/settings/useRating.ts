/*
 * Holds a rating and a comment until they are sent, and adds the app version and device model to
 * them on submit. The caller passes the action that sends the entry, so one form can serve
 * different kinds of feedback.
 */
import { useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch, type AppThunk } from '@/core/state';
import { getAppVersion } from '@/core/version';
import { DeviceInfo } from '@/platform/device';

import type { FeedbackLogEntry } from './types';

/** What a member thinks of something: a face and a comment, sent together. A failure keeps both. */
export function useRating(slug: string) {
  const dispatch = useAppDispatch();
  const [chosenRating, setChosenRating] = useState('');
  const [userComment, setNewUserComment] = useState('');
  // Success needs no step of its own, as the caller can read isSent. A failure shows a toast.
  const { send, isSending, isSent } = useSubmit(() => {}, {
    onFailure: () => dispatch(addToast(TOAST_TYPES.DANGER)),
  });
  return {
    chosenRating,
    setChosenRating,
    userComment,
    setNewUserComment,
    isSending,
    isSent,
    submit(rate: (entry: FeedbackLogEntry) => AppThunk<Promise<boolean>>) {
      const entry = {
        rating: chosenRating,
        feedback_slug: slug,
        comments: userComment,
        app_version: getAppVersion(),
        device: DeviceInfo.model,
        metadata: '',
      };
      // The dispatched thunk answers with a promise of true or false, which tells useSubmit how it
      // went.
      send(() => dispatch(rate(entry)));
    },
  };
}
