import { useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { getAppVersion } from '@/core/version';
import { DeviceInfo } from '@/platform/device';
import { actions as settings } from '@/settings';

import type { ContentItem } from '../types';

interface Props {
  isVideo: boolean;
  contentItem: ContentItem;
  /** The box has grown by its comment field, at the end of the page. */
  onGrow: () => void;
}

const FEEDBACK = 'content_item_feedback';

/** Asks how an item was liked, then for a comment, then thanks. */
export const UserFeedbackWidgetBase = withLogic(function useUserFeedbackWidget({
  isVideo,
  contentItem,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const [chosenRating, setChosenRating] = useState('');
  const [userComment, setNewUserComment] = useState('');
  const { send, isSending, isSent } = useSubmit(() => {}, {
    onFailure: () => dispatch(addToast(TOAST_TYPES.DANGER)),
  });
  return {
    chosenRating,
    setChosenRating,
    userComment,
    setNewUserComment,
    isSending,
    isThankYouSectionVisible: isSent,
    titleQuestionText: i18n.t(isVideo ? 'didYouLikeVideo' : 'didYouLikeArticle'),
    thankYouText: i18n.t('thanksForFeedback'),
    submitBtnText: i18n.t('submit'),
    commentSectionLabel: i18n.t('tellUsMore'),
    submitForm: () =>
      send(() =>
        dispatch(
          settings.sendUserFeedback({
            rating: chosenRating,
            feedback_slug: FEEDBACK,
            comments: userComment,
            app_version: getAppVersion(),
            device: DeviceInfo.model,
            metadata: '',
            contentId: contentItem.id,
            linkId: contentItem.link_id,
            contentTitle: contentItem.title,
            contentTags: contentItem.tagsArr,
            isVideo,
          }),
        ),
      ),
  };
});
