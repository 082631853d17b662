import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { actions as settings, useRating } from '@/settings';

const FEEDBACK = 'health_score_feedback';

export const HealthScoreFeedbackModalBase = withLogic(function useHealthScoreFeedbackModal({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const [isThankYouModalVisible, setThanked] = useState(false);
  const { submit, isSending, ...rating } = useRating(FEEDBACK);
  return {
    ...rating,
    i18n: useTranslator(),
    isThankYouModalVisible,
    isLoading: isSending,
    submitForm: () =>
      submit((entry) => settings.sendHealthScoreFeedback(entry, () => setThanked(true))),
    closeModal: () => navigation.goBack(),
  };
});
