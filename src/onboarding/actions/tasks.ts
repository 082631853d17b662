import { actions as core } from '@/core';
import { request } from '@/core/request';
import type { AppThunk, PlainAction } from '@/core/state';
import { tracker } from '@/core/tracker';

import * as types from '../actionTypes';
import { APPS_DEVICES_STEPS } from '../constants';
import { getUnfinishedTasks, getUnfinishedTasksForFirebase } from '../selectors';
import * as service from '../service';
import type { UserTaskGroups } from '../types';

import { follow, whenRecorded } from './recordings';

/** Loads the groups with their open tasks; with the flag, the analytics learn how many are left. */
export const getUserTasks =
  (isLogged = false): AppThunk<Promise<UserTaskGroups | undefined>> =>
  async (dispatch, getState) => {
    const load = async () => {
      await whenRecorded();
      return service.getUserTasks();
    };
    const tasks = await dispatch(
      request(types.GET_USER_TASKS, load, {
        toPayload: (answer) => ({ tasks: answer }),
        latest: types.GET_USER_TASKS.NAME,
      }),
    );
    if (tasks && isLogged) {
      const state = getState();
      tracker.logEvent('CompleteProfile_TasksRemaining', {
        count: getUnfinishedTasks(state).length,
        unfinishedTasks: getUnfinishedTasksForFirebase(state),
      });
    }
    return tasks;
  };

/** Ends after a failure as after a success. */
export const setUserTaskComplete =
  (slug: string): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    follow(
      dispatch(
        request(types.SET_USER_TASK_COMPLETE, () => service.setUserTaskComplete(slug), {
          toPayload: () => ({}),
        }),
      ),
    );

const completeTask =
  (slug: string): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { rewards }) => {
    await dispatch(setUserTaskComplete(slug));
    void dispatch(rewards.actions.getUserLevels());
  };

/** The step counts as done at once; the levels follow the platform's answer. */
export const recordStepCompleted =
  (step: string, isLevelsReloaded = false): AppThunk =>
  (dispatch) => {
    void dispatch(isLevelsReloaded ? completeTask(step) : setUserTaskComplete(step));
    dispatch({ type: types.RECORD_STEP_COMPLETED, payload: { step } });
  };

/** After a first device was connected outside the walk. */
export const completeAppsDevicesStep = (): AppThunk => (dispatch) => {
  for (const slug of APPS_DEVICES_STEPS) void dispatch(completeTask(slug));
  dispatch({ type: types.COMPLETE_APPS_DEVICES_STEP });
};

/** The platform counts by itself: this only shows the new total before it tells. */
export const updateUserPoints = (points: number): PlainAction =>
  core.retrieveCurrentUserInfoSuccess({ points });

/** Other features hold back what they would open. */
export const startShowingOnboarding = (): PlainAction => ({ type: types.START_SHOWING_ONBOARDING });
export const stopShowingOnboarding = (): PlainAction => ({ type: types.CLEAR_SHOWING_ONBOARDING });

export const setOnboardingComplete = (): AppThunk => (dispatch) => {
  dispatch(core.retrieveCurrentUserInfoSuccess({ onboardingIncomplete: false, firstSignIn: 0 }));
  dispatch(stopShowingOnboarding());
  dispatch({ type: types.SET_ONBOARDING_COMPLETE });
};

export const toggleSOTs = (): PlainAction => ({ type: types.TOGGLE_SKIPPABLE_ONBOARDING_TASKS });

/** Notes that a part of the walk begins now; `name` is one of `FIREBASE_NAMES`. */
export const setStartTime = (name: string): PlainAction => ({
  type: types.SET_START_TIME,
  payload: { step: name, time: Date.now() },
});
