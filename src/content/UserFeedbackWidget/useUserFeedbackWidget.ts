import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { actions as settings, useRating } from '@/settings';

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
  const { submit, isSent, ...rating } = useRating(FEEDBACK);
  return {
    ...rating,
    isThankYouSectionVisible: isSent,
    titleQuestionText: i18n.t(isVideo ? 'didYouLikeVideo' : 'didYouLikeArticle'),
    thankYouText: i18n.t('thanksForFeedback'),
    submitBtnText: i18n.t('submit'),
    commentSectionLabel: i18n.t('tellUsMore'),
    submitForm: () =>
      submit((entry) =>
        settings.sendUserFeedback({
          ...entry,
          contentId: contentItem.id,
          linkId: contentItem.link_id,
          contentTitle: contentItem.title,
          contentTags: contentItem.tagsArr,
          isVideo,
        }),
      ),
  };
});
