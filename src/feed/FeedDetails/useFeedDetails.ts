import { useEffect, useRef, useState } from 'react';

import { ALERT_TIMEOUT } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { PAGE_AGE, useReturn } from '@/core/hooks/useReturn';
import { useSubmit } from '@/core/hooks/useSubmit';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { openInapropriateContentAlert, type InappropriateKind } from '@/core/utils';
import { useTimers } from '@/core/utils/timers';
import { constants as settings, selectors as privacy } from '@/settings';
import { actions as social, selectors as socialSelectors, type CommentsHandle } from '@/social';

import { getStreamItem } from '../actions';
import { SILENT_TYPE_SLUGS } from '../constants';
import { getFeed, isStreamItemUnanswered } from '../selectors';

export interface FeedDetailsProps extends ScreenProps {
  /** A number, or the text of a link. */
  streamItemId: string | number;
  /** Shows more of the comments at first. */
  isSeeMore?: boolean;
  /** Opens the keyboard once the post is there. */
  autoFocus?: boolean;
}

const FEW_COMMENTS = 2;
const MORE_COMMENTS = 10;

export const WithFeedDetailsBase = withLogic(function useFeedDetails({
  navigation,
  streamItemId,
  isSeeMore = false,
}: FeedDetailsProps) {
  const dispatch = useAppDispatch();
  const timers = useTimers();
  const hasPost = useAppSelector((state) => Boolean(getFeed(state, streamItemId)));
  const kind = useAppSelector((state) => getFeed(state, streamItemId)?.streamItemTypeSlug);
  const contentError = useAppSelector(socialSelectors.getContentError);
  const isEditable = useAppSelector((state) =>
    privacy.isHiddenTextOrNotEnabled(state, settings.PRIVACY_SLUGS.COMMENT_TO_ACTION),
  );
  const [isLoading, setLoading] = useState(true);
  const [commentText, setCommentText] = useState('');
  const comments = useRef<CommentsHandle>(null);

  const load = async () => {
    setLoading(true);
    await dispatch(getStreamItem(streamItemId));
    setLoading(false);
  };
  const loadPost = useEffectEvent(load);
  useEffect(() => void loadPost(), [streamItemId]);
  useReturn(navigation, PAGE_AGE, () => void dispatch(getStreamItem(streamItemId)));

  /** What is on its way; it comes back when it can't be posted. */
  const sent = useRef('');
  const { isSending, send } = useSubmit(() => {}, {
    canRepeat: true,
    navigation,
    onFailure() {
      const text = sent.current;
      setCommentText((typed) => [text, typed].filter(Boolean).join('\n'));
      if (!contentError) return;
      const { type } = contentError as { type?: InappropriateKind };
      const discard = () => {
        dispatch(social.clearPostError());
        setCommentText((typed) => typed.replace(text, '').trimStart());
      };
      timers.setTimeout(() => openInapropriateContentAlert(type, discard), ALERT_TIMEOUT);
    },
  });

  // The same at each drawing, so that typing a comment leaves the post alone.
  const [commentProps] = useState(() => ({
    visibleCommentsCount: isSeeMore ? MORE_COMMENTS : FEW_COMMENTS,
    onRefComments(list: CommentsHandle | null) {
      comments.current = list;
    },
  }));
  return {
    hasPost,
    takesComments: hasPost && !SILENT_TYPE_SLUGS.includes(kind),
    hasFailed: useAppSelector(isStreamItemUnanswered),
    isLoading,
    isEditable,
    isPosting: isSending,
    isSendDisabled: !commentText || !isEditable,
    commentText,
    setCommentText,
    commentProps,
    refresh: () => void load(),
    postComment() {
      // A refusal that was left, of this kind or of an edit, is not what this comment comes to.
      dispatch(social.clearPostError());
      dispatch(social.clearEditError());
      const list = comments.current;
      if (!list || !commentText.trim() || isSending) return;
      sent.current = commentText;
      setCommentText('');
      send(() => list.postComment(commentText));
    },
  };
});
