import type { AppState, AppThunk } from '@/core/state';
import { selectors as core } from '@/core';
import { tracker } from '@/core/tracker';
import { Platform } from '@/platform/os';

import {
  getUserTasks,
  recordStepCompleted,
  setOnboardingComplete,
  updateUserPoints,
} from '../actions';
import { EAP_STEPS, FIREBASE_NAMES, FLOW_STEPS } from '../constants';
import {
  getOnboardingSkipSteps,
  getOnboardingSteps,
  getOnboardingStepsFlow,
  getOnboardingTasksPoints,
  getRequiredSteps,
  getStartTime,
  getSteps,
  isShowingOnboarding,
} from '../selectors';
import { getDwellTime } from '../services';

import type { Walk } from './types';

type Slug = string | undefined;

/** What comes after a step in a list; nothing after the last one, and for a step that isn't there. */
const nextStep = (step: string, list: Slug[]): Slug =>
  list.includes(step) ? list[list.indexOf(step) + 1] : undefined;

/** The first step of the group that a step belongs to. */
export function getSection(state: AppState, step: string): string {
  const sections = Object.entries(getOnboardingStepsFlow(state));
  return sections.find(([, others]) => others.includes(step))?.[0] ?? step;
}

/** The first required step of a group after the one that begins with `section`. */
function nextRequiredSection(state: AppState, section: string): Slug {
  const sections = Object.entries(getOnboardingStepsFlow(state));
  const place = sections.findIndex(([first]) => first === section);
  const later = sections.slice(place + 1).flatMap(([first, others]) => [first, ...others]);
  return getRequiredSteps(state).find((step) => later.includes(step));
}

/** Somebody who passes the rest does the required steps, from the first to the last one. */
function nextRequiredStep(state: AppState, step: string): Slug {
  const required = getRequiredSteps(state);
  return required.includes(step) ? nextStep(step, required) : required[0];
}

/** Where a group begins in the first walk, which may leave out the group's own first page. */
function enterGroup(state: AppState, first: string): string {
  const steps = getOnboardingSteps(state);
  const others = getOnboardingStepsFlow(state)[first] ?? [];
  return [first, ...others].find((step) => steps.includes(step)) ?? first;
}

export function getNextStep(state: AppState, walk: Walk, step: string, isSkipped = false): Slug {
  // Goals that are left for later pass nothing but their own page.
  const isGroupSkipped = isSkipped && step !== FLOW_STEPS.chooseGoal;
  if (walk.showRequiredTasksOnly) {
    return isGroupSkipped ? nextRequiredSection(state, step) : nextRequiredStep(state, step);
  }
  if (!isGroupSkipped) return nextStep(step, getSteps(state, walk.slug));
  const first = nextStep(step, getOnboardingSkipSteps(state, walk.slug));
  return first && enterGroup(state, first);
}

const toWhole = (value: unknown) => parseInt(String(value ?? ''), 10) || 0;

/** Counts a step as done, with its points; connecting a device only once there is one. */
const saveStepPoints =
  (step: string): AppThunk =>
  (dispatch, getState, { devices }) => {
    const state = getState();
    if (step === FLOW_STEPS.appsDevices && !devices.selectors.isSuccessfullyConnected(state)) {
      tracker.logEvent('onboarding', { step, connected: 0 });
      return;
    }
    const { points } = core.getCurrentUser(state);
    const newPoints = toWhole(points) + toWhole(getOnboardingTasksPoints(state)[step]);
    dispatch(recordStepCompleted(step, true));
    dispatch(updateUserPoints(newPoints));
    tracker.logEvent('onboarding', { step, newPoints });
  };

/** Records what the member leaves behind, and answers the step to show next. */
export const leaveStep =
  (walk: Walk, step: string, isSkipped: boolean): AppThunk<Slug> =>
  (dispatch, getState, { notifications }) => {
    const state = getState();
    let target = getNextStep(state, walk, step, isSkipped);
    // Android asks by itself: there the step is the system's question.
    if (target === FLOW_STEPS.notifications && Platform.OS === 'android') {
      dispatch(notifications.actions.requestPushPermissions());
      dispatch(saveStepPoints(target));
      target = getNextStep(state, walk, target);
    }
    if (!isSkipped) dispatch(saveStepPoints(walk.step));
    return target;
  };

/** The end of a walk. The first one leaves the groups behind of which something is still to do. */
export const completeWalk =
  ({ slug }: Walk, isSkipped: boolean): AppThunk =>
  (dispatch, getState, { rewards }) => {
    const wasFirst = isShowingOnboarding(getState());
    dispatch(setOnboardingComplete());
    void dispatch(rewards.actions.getRewards());
    tracker.logEvent('onboarding', { completed: true });
    if (wasFirst) void dispatch(getUserTasks(true));
    else if (!isSkipped) tracker.logEvent('CompleteProfile_FinishTask', { task: slug });
  };

/** Before a group is passed: what counts as done all the same. */
export const skipSection =
  ({ step, slug }: Walk): AppThunk<string> =>
  (dispatch, getState) => {
    const section = getSection(getState(), step);
    if (step === FLOW_STEPS.recommendedGoals) {
      dispatch(recordStepCompleted(step));
      tracker.logEvent('CompleteProfile_FinishTask', { task: slug });
    } else if (EAP_STEPS.includes(step)) {
      for (const one of EAP_STEPS) dispatch(recordStepCompleted(one));
    }
    tracker.logEvent('onboarding', { skip: step, prevIntroStep: section });
    return section;
  };

/** Which goals the member has set, and how long that took. */
export const logGoals =
  (): AppThunk =>
  (_dispatch, getState, { challenges }) => {
    const state = getState();
    const goals = challenges.selectors.getMyPersonalGoals(state);
    if (goals.length) {
      const goalsIDs = goals.map(({ challengeId }) => challengeId).join(',');
      tracker.logEvent('Onboarding_SetGoals_Selection', { goalsIDs });
    } else tracker.logEvent('Onboarding_SetGoals_None');
    const time = getDwellTime(getStartTime(state, FIREBASE_NAMES.setGoals));
    tracker.logEvent('Onboarding_SetGoals_DwellTime', { time });
  };
