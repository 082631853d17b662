import { useEffect, useState } from 'react';

import { useAppDispatch, type AppThunk } from '@/core/state';
import { selectors as onboarding, type HealthSurveyQuestion } from '@/onboarding';

/** Those kept on the phone may be old, or in another language: they only stand in. */
const loadQuestions =
  (): AppThunk<Promise<HealthSurveyQuestion[]>> =>
  async (dispatch, getState, { onboarding: feature }) => {
    const loaded = await dispatch(feature.actions.getHealthSurveyQuestions());
    return loaded ?? onboarding.getHealthSurveyQuestions(getState());
  };

/** The questions of one run, which no later load changes; none while they are on their way. */
export function useQuestions() {
  const dispatch = useAppDispatch();
  const [questions, setQuestions] = useState<HealthSurveyQuestion[]>();
  useEffect(() => void dispatch(loadQuestions()).then(setQuestions), [dispatch]);
  return {
    questions,
    reload() {
      setQuestions(undefined);
      void dispatch(loadQuestions()).then(setQuestions);
    },
  };
}
