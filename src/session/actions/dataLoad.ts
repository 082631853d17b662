import { actions as coreActions, selectors as core } from '@/core';
import { attempt } from '@/core/reportError';
import { hasSucceeded, request } from '@/core/request';
import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import type { Id } from '@/core/types';
import { tracker } from '@/core/tracker';
import { surveys } from '@/platform/surveys';

import * as types from '../actionTypes';
import { hasEnded } from '@/core/http';
import * as service from '../service';

import { loginError } from './directory';
import { getCompanyConfiguration, getProgramDetails } from './tenant';

/** Loads the current user again; a failure is reported by the request itself. */
export const refreshCurrentUser = (): AppThunk<Promise<void>> => (dispatch) =>
  dispatch(coreActions.retrieveCurrentUserInfo()).catch(() => {});

/** The member's profile. */
export const getUser = () => request(types.GET_USER, service.getUser);

/** The loads that the first signed-in screens need; reports its failures and never fails itself. */
export const loadInitData =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { onboarding }) => {
    const { token } = global;
    try {
      await dispatch(coreActions.loadInitData());
      const { partnerId, companyId, partnerSubdomain } = core.getCurrentUser(getState());
      // Its request turns the API host to the partner's before the next ones are sent.
      if (partnerSubdomain) void dispatch(getProgramDetails({ programName: partnerSubdomain }));
      const configuration = dispatch(getCompanyConfiguration({ partnerId, companyId }));
      await Promise.all([configuration, dispatch(onboarding.actions.getUserTasks())]);
    } catch (error) {
      // The next sign-in has nothing to do with it.
      if (!hasEnded(token)) dispatch(loginError(error));
    }
  };

/** After an account link, which can change whose data the member sees. */
export const handleLinking = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(loadInitData());
  void dispatch(getUser());
};

/** Answers whether the platform has agreed; the Fernwise programme has no smart mode. */
export const updateGoalSmartModeStatus =
  (userId: Id | null, value: unknown): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (core.isFernwise(getState())) return false;
    const update = async () => {
      const answer = await service.updateGoalSmartModeStatus({ user_id: userId, value });
      if (answer.data?.status !== 'success') throw { message: '' };
      return answer;
    };
    const answer = await dispatch(request(types.UPDATE_GOAL_SMART_MODE_STATUS, update));
    if (answer) dispatch(coreActions.saveSmartModeStatus(value));
    return hasSucceeded(answer);
  };

export const checkSmartModeStatus =
  (userId: Id | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const check = () => service.checkGoalSmartModeStatus(userId);
    const answer = await dispatch(request(types.CHECK_SMART_MODE_STATUS, check));
    if (answer === undefined) return;
    const [property] = answer || [];
    // A member who never chose starts with smart mode on.
    if (!property) await dispatch(updateGoalSmartModeStatus(userId, 1));
    else dispatch(coreActions.saveSmartModeStatus(property.value === '1'));
  };

/** What the first screens show beside the challenges; a new member's steps need some of it. */
const loadForSteps =
  (steps: string[]): AppThunk =>
  (dispatch, _getState, { challenges, devices, rewards }) => {
    void dispatch(rewards.actions.getRewards());
    for (const step of steps) {
      if (step === 'apps_devices') void dispatch(devices.actions.getAppsDevices());
      if (step === 'choose_a_goal') void dispatch(challenges.actions.getStarterGoals());
    }
  };

/** Starts the in-app surveys for the member's company and language. */
export const initializeSurvicate = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const state = getState();
  surveys.start(core.getCurrentUserCompanyName(state), core.getCurrentUserLanguage(state));
};

/** Every feature's first data, asked for side by side. */
export const getAllData = (): AppThunk<Promise<void>> => async (dispatch, getState, features) => {
  const { challenges, notifications, onboarding, settings, social } = features;
  const state = getState();
  const { partnerSubdomain } = core.getCurrentUser(state);
  const userId = core.getCurrentUserId(state);
  const isFernwise = core.isFernwise(state);

  const loads = [
    () => partnerSubdomain && dispatch(getProgramDetails({ programName: partnerSubdomain })),
    () => dispatch(challenges.actions.getActivityUnits()),
    () => dispatch(challenges.actions.getActivityLogs()),
    () => dispatch(settings.actions.getCurrentUserPrivacySettings(userId)),
    () => dispatch(loadForSteps(onboarding.selectors.getOnboardingSteps(state))),
    () => dispatch(notifications.actions.getUnreadCount()),
    () => dispatch(notifications.actions.getAllNotifications()),
    () => dispatch(social.actions.getReactionEmojis()),
    () => !isFernwise && dispatch(checkSmartModeStatus(userId)),
    () =>
      core.getIsHealthSurveyEnabled(state) &&
      dispatch(onboarding.actions.getHealthSurveyQuestions()),
  ];
  // A feature that stumbles keeps nobody else's data away.
  for (const load of loads) void attempt(load);

  tracker.setUserProperties({
    Company_Name: core.getCurrentUserCompanyName(state),
    Partner_Name: core.getCurrentUserPartnerName(state),
    Is_Fernwise: isFernwise ? 'fernwise from firebase' : 'not fernwise from firebase',
  });
  if (userId !== null) tracker.setUserId(String(userId));
  void attempt(() => dispatch(initializeSurvicate()));
};
