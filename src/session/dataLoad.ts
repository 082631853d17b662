/*
 * Fetches what a member needs after signing in and puts it into the store. The first load runs in
 * sequence, since the tenant's ids come from the user that the core load brings; the wide load
 * only starts its requests and waits for none. The smart-mode check hands over to the update when
 * the server has no choice stored. Loads of other features are reached through features(), asked
 * for when a thunk runs.
 */
import { actions as coreActions, selectors as core } from '@/app/core';
import type { AppThunk } from '@/app/state';
import { tracker } from '@/app/tracker';

import * as types from './actionTypes';
import { loginError } from './directory';
import { features } from './features';
import * as service from './service';
import { getCompanyConfiguration, getProgramDetails } from './tenant';

type Id = number | string | null;

/** The loads that the first signed-in screens need; reports its failures and never fails itself. */
export const loadInitData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    // Must finish first: the next line reads the state afresh and takes the partner and company
    // ids from it.
    await dispatch(coreActions.loadInitData());
    const { partnerId, companyId, partnerSubdomain } = core.getCurrentUser(getState());
    // Not awaited, so a slow programme doesn't hold up the first screens, and its rejection
    // doesn't reach the catch below.
    if (partnerSubdomain) void dispatch(getProgramDetails({ programName: partnerSubdomain }));
    const configuration = dispatch(getCompanyConfiguration({ partnerId, companyId }));
    // The configuration is already under way here, so both run side by side. The first to fail
    // ends the wait, though the other still runs on.
    await Promise.all([configuration, dispatch(features().getUserTasks())]);
  } catch (error) {
    dispatch(loginError(error));
  }
};

export const updateGoalSmartModeStatus =
  (userId: Id, value: unknown): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Leaves before the request is announced, so this edition's store sees no action at all.
    if (core.isFernwise(getState())) return;
    dispatch({ type: types.UPDATE_GOAL_SMART_MODE_STATUS.REQUEST });
    try {
      const { data } = await service.updateGoalSmartModeStatus({ user_id: userId, value });
      if (data?.status !== 'success') return;
      dispatch({ type: types.UPDATE_GOAL_SMART_MODE_STATUS.SUCCESS });
      dispatch(coreActions.saveSmartModeStatus(value));
    } catch (error) {
      dispatch({ type: types.UPDATE_GOAL_SMART_MODE_STATUS.ERROR, payload: { error } });
    }
  };

export const checkSmartModeStatus =
  (userId: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.CHECK_SMART_MODE_STATUS.REQUEST });
    try {
      // The answer is a list whose first entry holds the value as text: '1' means on, anything
      // else off.
      const { data } = await service.checkGoalSmartModeStatus(userId);
      // The check counts as done before a default is written, because the update announces its own
      // request and catches its own failures.
      dispatch({ type: types.CHECK_SMART_MODE_STATUS.SUCCESS });
      // A member who never chose starts with smart mode on.
      if (!data.length) await dispatch(updateGoalSmartModeStatus(userId, 1));
      else dispatch(coreActions.saveSmartModeStatus(data[0]!.value === '1'));
    } catch (error) {
      dispatch({ type: types.CHECK_SMART_MODE_STATUS.ERROR, payload: { error } });
    }
  };

/** Every feature's first data, asked for side by side. */
export const getAllData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // One snapshot serves the whole function; what the loads below change in the store isn't seen
  // here.
  const state = getState();
  const { partnerSubdomain } = core.getCurrentUser(state);
  const userId = core.getCurrentUserId(state);
  const isFernwise = core.isFernwise(state);
  const load = features();
  const steps = load.getOnboardingSteps(state);

  if (partnerSubdomain) void dispatch(getProgramDetails({ programName: partnerSubdomain }));
  // None of these loads is awaited: the promise resolves once they are started, not when their
  // data has arrived.
  dispatch(load.getActivityUnits());
  dispatch(load.getActivityLogs());
  dispatch(load.getCurrentUserPrivacySettings(userId));
  dispatch(load.getRewards());
  // Devices and starter goals are fetched only for a member whose onboarding includes that step.
  for (const step of steps) {
    if (step === 'apps_devices') dispatch(load.getAppsDevices());
    if (step === 'choose_a_goal') dispatch(load.getStarterGoals());
  }
  dispatch(load.getUnreadCount());
  dispatch(load.getAllNotifications());
  dispatch(load.getReactionEmojis());
  if (!isFernwise) void dispatch(checkSmartModeStatus(userId));
  if (core.getIsHealthSurveyEnabled(state)) dispatch(load.getHealthSurveyQuestions());

  tracker.setUserProperties({
    Company_Name: core.getCurrentUserCompanyName(state),
    Partner_Name: core.getCurrentUserPartnerName(state),
    Is_Fernwise: isFernwise ? 'fernwise from firebase' : 'not fernwise from firebase',
  });
  tracker.setUserId(String(userId));
};
