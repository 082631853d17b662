import { request } from '@/core/request';
import { getCurrentUserId } from '@/core/selectors';
import type { AppThunk, PlainAction } from '@/core/state';

import * as types from './actionTypes';
import * as service from './service';

export const getUserTasks = () => request(types.GET_USER_TASKS, service.getUserTasks);
export const getHealthSurveyQuestions = () =>
  request(types.GET_HEALTH_SURVEY, service.getHealthSurveyQuestions);

/** The health topics that the member has chosen, among all. */
export const getHealthTopics = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(
    request(types.GET_HEALTH_TOPICS, () =>
      service.getHealthTopics(getCurrentUserId(getState()) ?? ''),
    ),
  );

/** Other features hold back what they would open. */
export const startShowingOnboarding = (): PlainAction => ({ type: types.START_SHOWING_ONBOARDING });
