/*
 * Decides what the wellbeing tab shows and what its buttons do. On mounting it sets the header and
 * dispatches a load, whose outcome comes back through the store's selectors. From these it derives
 * a single content state on each render, so loading, failure and score can't be shown at once. The
 * only state held here is which category is open.
 */
import dayjs from 'dayjs';
import { useEffect, useLayoutEffect, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCurrentUserId } from '@/core/selectors';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions, selectors } from '@/onboarding';
import { selectors as settings } from '@/settings';
import { IS_SMALL_SCREEN } from '@/theme';
import { LEFT_TITLE, removeBackButton, renderTextButton } from '@/ui';

export interface WellbeingTabProps {
  navigation: AppNavigation;
  /**
   * A second way to pass myTab, for when it comes with the route; the direct property wins over
   * it.
   */
  route?: { params?: { myTab?: boolean } };
  /** Leaves out what leads on from the score: the page around it does that. */
  hideRecommendation?: boolean;
  /** Opened from the me tab, whose stack has a way back. */
  myTab?: boolean;
}

/** A survey that is finished while the app runs is never old. */
const REFERENCE_TIME = dayjs();
/**
 * The month difference is cut to whole months: a score 100 days old gives 3 and brings the
 * reminder, one 80 days old gives 2 and doesn't. A missing or zero time never counts as old.
 */
const MONTHS_UNTIL_REMINDER = 3;

/** In Unix seconds. */
const isOld = (updated: number | string = 0): boolean =>
  Number(updated) > 0 &&
  REFERENCE_TIME.diff(dayjs.unix(Number(updated)), 'month') >= MONTHS_UNTIL_REMINDER;

/**
 * Chooses by the state at the moment of dispatch, so the first load and a later retry can share
 * it. It returns before the requests end; their outcome is seen through the store.
 */
const loadResults = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  // A score that is being computed loads by itself; asking now would bring the one before it.
  if (selectors.isLoadingHRA(state)) return;
  if (selectors.hasHRAFailed(state)) {
    // Recomputes instead of reading, and returns so that the results of the earlier answers aren't
    // requested alongside.
    void dispatch(actions.retryScores());
    return;
  }
  void dispatch(actions.getHealthSurveyResults());
  // The status request needs an id, so without a current user only the results are asked for.
  const userId = getCurrentUserId(state);
  if (userId) void dispatch(actions.getHealthSurveyResultStatus(userId));
};

/**
 * Runs as a layout effect so that title and buttons are set before the screen is painted. In the
 * me tab just the title is set, which leaves the way back alone; elsewhere a done button takes the
 * place of the back button.
 */
function useHeader(navigation: AppNavigation, isInMeTab: boolean) {
  const i18n = useTranslator();
  useLayoutEffect(() => {
    navigation.setOptions({ title: i18n.t('wellbeing.score') });
    if (isInMeTab) return;
    if (IS_SMALL_SCREEN) navigation.setOptions(LEFT_TITLE);
    removeBackButton(navigation);
    renderTextButton(navigation, i18n.t('done'), true, undefined, () => navigation.goBack());
  }, [i18n, isInMeTab, navigation]);
}

export const WithWellbeingTabBase = withLogic(function useWellbeingTab(props: WellbeingTabProps) {
  const { navigation } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // An explicit false in the property also counts and stops the look at the route; only null or
  // undefined falls through.
  useHeader(navigation, props.myTab ?? props.route?.params?.myTab ?? false);
  useEffect(() => dispatch(loadResults()), [dispatch]);
  // Holds one slug, so opening a category closes the one before, and pressing the open one clears
  // it.
  const [expandedCategory, setExpandedCategory] = useState('');

  const healthSurveyResult = useAppSelector(selectors.getCurrentHealthSurveyResult);
  const error = useAppSelector(selectors.getHealthSurveyResultsError);
  const errorText = error?.errorDetails?.description;
  const isHealthSurveyCompleted = useAppSelector(settings.isHealthSurveyCompleted);
  const isLoadingHealthSurveyResults = useAppSelector(selectors.isLoadingHealthSurveyResultsStatus);
  const isSavingAnswer = useAppSelector(selectors.isSavingAnswer);
  const isAwaitingResult = useAppSelector(selectors.isAwaitingHealthSurveyResult);
  const isUnanswered = useAppSelector(selectors.isHealthSurveyStatusUnanswered);
  const isUnscored = useAppSelector(selectors.hasHRAFailed);

  // The order of the checks matters: work in progress hides everything, then a failed computation,
  // then whether a survey was completed, and only then results against errors.
  const getContent = () => {
    if (isLoadingHealthSurveyResults || isSavingAnswer || isAwaitingResult) return 'loading';
    // Earlier results are still worth showing beside a retry; without any, the failure fills the
    // tab.
    if (isUnscored) return healthSurveyResult?.data.length ? 'score' : 'failed';
    // An error with a description counts as completed, so that its text is shown rather than the
    // invitation to a first survey.
    const isWellbeingCompleted = isHealthSurveyCompleted || Boolean(errorText);
    if (!isWellbeingCompleted) return isUnanswered ? 'failed' : 'empty';
    // Results win over an error. With neither, the score is still drawn.
    return healthSurveyResult?.data.length || !error ? 'score' : 'error';
  };
  return {
    i18n,
    content: getContent(),
    errorText,
    /** The score is the one before the last answers. */
    isUnscored,
    // After a failed computation this computes again; otherwise it reads the results and their
    // status.
    retry: () => dispatch(loadResults()),
    // Whoever has just answered isn't asked to.
    isVisibleReminder: !isUnscored && isOld(healthSurveyResult?.hra_log?.updated),
    isExpandedCategory: (slug: string) => slug === expandedCategory,
    onToggleCategory: (slug: string) => setExpandedCategory(slug === expandedCategory ? '' : slug),
    takeHealthSurvey: () =>
      navigateFrom(navigation, ROUTES.healthSurvey(), {
        rightButtonLabel: i18n.t('quit'),
        isOnboarding: false,
        isFromWellbeingTab: true,
      }),
    showHealthScoreFeedbackModal: () => navigateFrom(navigation, ROUTES.healthScoreFeedbackModal()),
  };
});
