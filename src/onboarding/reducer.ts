import { change, createReducer } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import {
  GET_HEALTH_SURVEY,
  GET_HEALTH_TOPICS,
  GET_USER_TASKS,
  START_SHOWING_ONBOARDING,
} from './actionTypes';
import type { OnboardingState, UserTaskGroups } from './types';

export const initialState: OnboardingState = {
  screens: undefined,
  areTasksShown: true,
  surveyQuestions: null,
  healthTopics: [],
  healthSurvey: { status: {}, results: {} },
  isShowingOnboarding: false,
};

export const reducer = createReducer(initialState, {
  [GET_USER_TASKS.SUCCESS]: (state, { data: screens }: { data: UserTaskGroups }) =>
    change(state, { screens }),
  [GET_HEALTH_SURVEY.SUCCESS]: (state, { data: surveyQuestions }: { data: unknown }) =>
    change(state, { surveyQuestions }),
  [GET_HEALTH_TOPICS.SUCCESS]: (state, { data: healthTopics }: { data: unknown[] }) =>
    change(state, { healthTopics }),
  [START_SHOWING_ONBOARDING]: (state) => change(state, { isShowingOnboarding: true }),
  [RESET]: ({ areTasksShown }) => ({ ...initialState, areTasksShown }),
});
