/*
 * Follows the scoring of the survey and tells the view whether there is a result, none, or still a
 * wait. On mount it clears an old error and logs the time spent; after that it only reads the
 * store. It does not start the scoring itself.
 */
import { useEffect, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';

import { clearHealthSurveyResultsError } from '../../actions';
import { FIREBASE_NAMES } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import {
  getCurrentHealthSurveyResult,
  getHealthSurveyResultsError,
  getStartTime,
  isLoadingHealthSurveyResultsStatus,
  isLoadingHRA,
  isShowingOnboarding,
} from '../../selectors';
import { getDwellTime } from '../../services';

/** What an earlier attempt came to says nothing of this one. */
const begin = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  // A leftover error would count as a failure of the present attempt and bring up the notice too
  // early.
  if (getHealthSurveyResultsError(state)) dispatch(clearHealthSurveyResultsError());
  // A start 125 seconds ago gives "2 min 5 sec"; without a recorded start it is "0 min 0 sec".
  const time = getDwellTime(getStartTime(state, FIREBASE_NAMES.health_survey));
  tracker.logEvent('Onboarding_HRA_DwellTime', { time });
  tracker.logEvent('Onboarding_HRA_QuitSurvey', {
    isOnboarding: isShowingOnboarding(state),
    index: 'the whole survey',
  });
};

export const WithHealthSurveyResultsBase = withLogic(function useHealthSurveyResults({
  step,
  onNext,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // The first render comes before the effect and may still see the old error. Until this is true
  // the notice is held back, so it does not flash up.
  const [hasBegun, setBegun] = useState(false);
  useEffect(() => {
    dispatch(begin());
    setBegun(true);
  }, [dispatch]);

  const hasResultsScreen = Boolean(useAppSelector(getCurrentHealthSurveyResult)?.data.length);
  const hasFailed = Boolean(useAppSelector(getHealthSurveyResultsError));
  const isScoring = useAppSelector(isLoadingHRA);
  const isLoading = useAppSelector(isLoadingHealthSurveyResultsStatus);
  // Scoring must have ended in any case. After that a failure settles it at once, while without
  // one the loading of the results has to end as well.
  const isOver = !isScoring && (hasFailed || !isLoading);
  return {
    title: i18n.t('health_survey_results'),
    unavailableText: i18n.t('health_tab.health_score_calculation_failed_onboarding'),
    /** Nothing that is under way could still bring a result. */
    isUnavailable: hasBegun && !hasResultsScreen && isOver,
    hasResultsScreen,
    buttonLabel: i18n.t(hasResultsScreen ? 'wellbeing.improve' : 'next'),
    onPress: () => onNext(step),
  };
});
