import { useEffect, useRef, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { RouteParams, ScreenProps } from '@/core/navigationRef';
import { isFernwise as isFernwiseEdition } from '@/core/selectors';
import { global } from '@/core/sessionRecord';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { selectors as rewards } from '@/rewards';

import { getUserTasks, stopShowingOnboarding } from '../actions';
import {
  APPS_DEVICES_STEPS,
  EAP_STEPS,
  FLOW_STEPS,
  HEALTH_SURVEY_STEPS,
  INTRO_STEPS_WITH_NOTIFICATIONS,
} from '../constants';
import {
  getOnboardingStep,
  getOnboardingStepsFlow,
  getScreens,
  getSteps,
  isShowingOnboarding,
} from '../selectors';

import { completeWalk, leaveStep, logGoals, skipSection } from './engine';
import { closeFlow, openStep } from './screens';
import type { FlowParams, StepProps, Walk } from './types';
import type { HeldStore } from './heldStore';

export type FlowProps = FlowParams & Pick<ScreenProps, 'navigation' | 'route'>;

type Props = FlowProps & { held: HeldStore };

const WITHOUT_BACK: string[] = [FLOW_STEPS.appsDevicesInfo, FLOW_STEPS.eapIntro];
/** Their own buttons pass them, or they can't be passed. */
const WITHOUT_SKIP: string[] = [
  ...INTRO_STEPS_WITH_NOTIFICATIONS,
  ...HEALTH_SURVEY_STEPS,
  ...EAP_STEPS,
  ...APPS_DEVICES_STEPS,
  FLOW_STEPS.chooseGoal,
];
const WITHOUT_PROGRESS: string[] = [
  ...HEALTH_SURVEY_STEPS,
  ...APPS_DEVICES_STEPS,
  FLOW_STEPS.recommendedGoals,
];
/** In the insurer's edition these have a bar, too. */
const WITHOUT_BAR: string[] = [FLOW_STEPS.welcomeUser, FLOW_STEPS.appsDevicesInfo];

/** What stands above a step. */
function useBar(step: string, slug?: string) {
  const i18n = useTranslator();
  const isFernwise = useAppSelector(isFernwiseEdition);
  const isFirstPage = useAppSelector((state) => getSteps(state, slug)[0] === step);
  const sections = useAppSelector(getOnboardingStepsFlow);
  const section = Object.values(sections).find((steps) => steps.includes(step));
  const isBackless =
    WITHOUT_BACK.includes(step) || isFirstPage || HEALTH_SURVEY_STEPS.includes(step);
  return {
    hasBar: step !== FLOW_STEPS.healthSurvey && (isFernwise || !WITHOUT_BAR.includes(step)),
    hasBackButton: step === FLOW_STEPS.chooseGoal || !isBackless,
    hasSkipButton: !WITHOUT_SKIP.includes(step),
    rightButtonLabel: i18n.t(step === FLOW_STEPS.recommendedGoals ? 'done' : 'skip'),
    hasOnboardingProgress: !(step in sections) && !WITHOUT_PROGRESS.includes(step),
    isLastPageInSection: section?.at(-1) === step,
  };
}

/** The first walk was left before its end: what waited for it goes on. */
const leaveWalk = (): AppThunk => (dispatch, getState) => {
  if (!isShowingOnboarding(getState())) return;
  dispatch(stopShowingOnboarding());
  void dispatch(getUserTasks());
};

/** With its first page the first walk is gone, by whichever way. */
function useShowing(isFirstOfWalk: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isFirstOfWalk) return () => dispatch(leaveWalk());
  }, [dispatch, isFirstOfWalk]);
}

/** What the walk lives on and an earlier load may have missed: the groups, and what they pay. */
const loadMissing =
  (): AppThunk =>
  (dispatch, getState, { rewards: feature }) => {
    if (!getScreens(getState())) void dispatch(getUserTasks());
    if (!rewards.getAllRewardsAchievements(getState()).length) {
      void dispatch(feature.actions.getAchievements());
    }
  };

export const WithOnboardingFlowBase = withLogic(function useOnboardingFlow(props: Props) {
  const { navigation, slug, onClose, resetState, held } = props;
  const dispatch = useAppDispatch();
  // The first page shows the first open step, and stays what it was once that is done.
  const [leftStep, setLeftStep] = useState(props.step);
  const step = useAppSelector((state) => getOnboardingStep(state, leftStep));
  const bar = useBar(step, slug);
  const [navbarTitle, setTitle] = useState('');
  useShowing(!slug && !props.isOnboarding);
  useEffect(() => dispatch(loadMissing()), [dispatch]);

  const [{ token }] = useState(() => ({ token: global.token }));
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => void (isClosed.current = true);
  }, []);
  // A second press, a timer or a late answer leads nowhere until the member is back on the page.
  const hasMoved = useRef(false);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        hasMoved.current = false;
        held.release();
      }),
    [held, navigation],
  );

  const isRequiredOnly = useRef(Boolean(props.showRequiredTasksOnly));
  const getWalk = (): Walk => ({ step, slug, showRequiredTasksOnly: isRequiredOnly.current });

  const onNext: StepProps['onNext'] = (
    from = step,
    params: RouteParams = {},
    isSkipped = false,
  ) => {
    if (hasMoved.current || global.token !== token) return;
    hasMoved.current = true;
    const walk = getWalk();
    const target = dispatch(leaveStep(walk, from, isSkipped));
    // The survey closes its page before it says that it was skipped.
    if (isClosed.current && step !== FLOW_STEPS.healthSurvey) return;
    if (!target || (target === FLOW_STEPS.notifications && isSkipped)) {
      dispatch(completeWalk(walk, isSkipped));
    }
    if (step === FLOW_STEPS.recommendedGoals) dispatch(logGoals());
    if (target) {
      setLeftStep(step);
      held.hold();
      openStep({ ...params, ...walk, isOnboarding: true, step: target, onClose });
    } else {
      closeFlow();
      if (typeof onClose === 'function') onClose();
    }
  };

  return {
    ...bar,
    step,
    navbarTitle,
    headerCallback: setTitle,
    onNext,
    onSkip() {
      if (!hasMoved.current) onNext(dispatch(skipSection(getWalk())), {}, true);
    },
    onWelcomeUserButton(showRequiredTasksOnly: boolean) {
      if (hasMoved.current) return;
      isRequiredOnly.current = showRequiredTasksOnly;
      onNext();
    },
    back() {
      if (step === FLOW_STEPS.taskTracked && typeof resetState === 'function') resetState();
      navigation.goBack();
    },
  };
});
