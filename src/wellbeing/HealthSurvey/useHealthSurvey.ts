import { useEffect, useRef, useState } from 'react';

import { closeScreen } from '@/core/closeScreen';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { hasSucceeded } from '@/core/request';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import {
  actions as onboarding,
  constants,
  selectors,
  type Id,
  type SurveyAnswers,
} from '@/onboarding';
import { actions as settings, selectors as settingsSelectors } from '@/settings';

import { getPages, withAnswer } from './pages';
import { useDialogs } from './useDialogs';
import { useQuestions } from './useQuestions';

export interface HealthSurveyProps extends Pick<ScreenProps, 'navigation' | 'route'> {
  /** The survey is a step of the walk through the app. */
  isOnboarding?: boolean;
  /** That step's name, for `onNext`. */
  step?: string;
  onNext?: (step?: string) => void;
  /** Goes on without the survey. */
  onSkip?: () => unknown;
  /** Of the control that leaves the survey. */
  rightButtonLabel?: string;
  /** The screen below shows the score. */
  isFromWellbeingTab?: boolean;
}

const { choice, numeric } = constants.SURVEY_QUESTIONS_TYPES;
const ANSWERED: string[] = [choice, numeric];

export const WithHealthSurveyBase = withLogic(function useHealthSurvey(props: HealthSurveyProps) {
  const { isOnboarding = false, isFromWellbeingTab, navigation, step, onNext } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { questions, reload } = useQuestions();
  const [index, setIndex] = useState(0);
  const [allAnswers, setAnswers] = useState<SurveyAnswers>({});
  const isLoadingPersonal = useAppSelector(settingsSelectors.isLoadingPersonalSettings);
  const isSettingUserTaskComplete = useAppSelector(selectors.isSettingUserTaskComplete);
  useEffect(() => void dispatch(settings.getUserSettings()), [dispatch]);

  const pages = getPages(questions ?? [], allAnswers);
  const question = pages[index];
  const isLastPage = index >= pages.length - 1;

  // A save that ends while the screen goes leads nowhere any more.
  const isLeft = useRef(false);
  const leave = () => {
    isLeft.current = true;
    closeScreen(props);
  };

  const end = () => {
    if (onNext) {
      tracker.logEvent('healthSurvey', { isOnboarding, state: 'goForward', step });
      tracker.logEvent('Onboarding_HRA_CompleteQuestion', { isOnboarding, index });
      onNext(step);
      return;
    }
    if (!isOnboarding) void dispatch(onboarding.setHealthSurveyComplete());
    const state = 'goForward';
    tracker.logEvent('Onboarding_HRA_CompleteQuestion', { isOnboarding, state, index });
    leave();
    if (!isOnboarding && !isFromWellbeingTab) navigateFrom(navigation, ROUTES.wellbeingScore());
  };
  const goForward = () => {
    if (isLeft.current) return;
    if (isLastPage) return end();
    tracker.logEvent('Onboarding_HRA_CompleteQuestion', { isOnboarding, index });
    setIndex(index + 1);
  };

  const { isSending, send } = useSubmit(goForward, { canRepeat: true });
  /** Only the last page waits for its success: each save carries all answers. */
  const save = (answers: SurveyAnswers) => {
    const isLast = index >= getPages(questions ?? [], answers).length - 1;
    send(async () => {
      const answer = await dispatch(onboarding.setHealthSurveyAnswers(answers, isLast ? 1 : 0));
      const isSaved = hasSucceeded(answer);
      if (isLast && !isSaved) dispatch(addToast(TOAST_TYPES.DANGER));
      return isSaved || !isLast;
    });
  };
  const record = (answer: Id) => {
    const answers = withAnswer(allAnswers, question!, answer);
    setAnswers(answers);
    save(answers);
  };

  const canGoBack = index > 0 && !isSending;
  const goBack = () => {
    if (canGoBack) setIndex(index - 1);
    return index > 0;
  };
  // The phone's back key leads through the pages, too.
  useBackKey(navigation, goBack);

  const { openActionTextModal, onSkipSurvey } = useDialogs(props, { isOnboarding, index });
  const isAnswered = ANSWERED.includes(question?.type ?? '');
  return {
    i18n,
    question,
    isFirstPage: index === 0,
    percentageComplete: pages.length ? ((index + 1) / pages.length) * 100 : 0,
    rightButtonLabel: isOnboarding ? i18n.t('skip') : props.rightButtonLabel || i18n.t('quit'),
    answer: question && allAnswers[question.id],
    // A page without an answer has no button of its own that could show the last save.
    isLoading: !questions || isLoadingPersonal || (isSending && !isAnswered),
    isSavingAnswer: isSending,
    isSettingUserTaskComplete,
    hasFailed: questions?.length === 0,
    reload,
    answerSelected(value: Id) {
      const text = question?.options?.find(({ id }) => id === value)?.action_text;
      if (text) openActionTextModal(text, () => record(value));
      else record(value);
    },
    /** Of a page that asks nothing, or saves by itself. */
    onPassed: () => (isLastPage ? save(allAnswers) : goForward()),
    goBack,
    onButtonPress: isOnboarding ? onSkipSurvey : leave,
  };
});
