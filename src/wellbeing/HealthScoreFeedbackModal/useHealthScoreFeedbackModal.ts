import { useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { getAppVersion } from '@/core/version';
import { DeviceInfo } from '@/platform/device';
import { actions as settings } from '@/settings';

const FEEDBACK = 'health_score_feedback';

export const HealthScoreFeedbackModalBase = withLogic(function useHealthScoreFeedbackModal({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const [chosenRating, setChosenRating] = useState('');
  const [userComment, setNewUserComment] = useState('');
  const [isThankYouModalVisible, setThanked] = useState(false);
  const { send, isSending } = useSubmit(() => {}, {
    onFailure: () => dispatch(addToast(TOAST_TYPES.DANGER)),
  });
  return {
    i18n,
    chosenRating,
    setChosenRating,
    userComment,
    setNewUserComment,
    isThankYouModalVisible,
    isLoading: isSending,
    submitForm() {
      const entry = {
        rating: chosenRating,
        feedback_slug: FEEDBACK,
        comments: userComment,
        app_version: getAppVersion(),
        device: DeviceInfo.model,
        metadata: '',
      };
      send(() => dispatch(settings.sendHealthScoreFeedback(entry, () => setThanked(true))));
    },
    closeModal: () => navigation.goBack(),
  };
});
