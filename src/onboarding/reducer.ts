import { change, createReducer } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import { GET_HEALTH_SURVEY, GET_USER_TASKS } from './actionTypes';
import type { OnboardingState, UserTaskGroups } from './types';

export const initialState: OnboardingState = {
  screens: undefined,
  areTasksShown: true,
  surveyQuestions: null,
  healthSurvey: { status: {}, results: {} },
};

export const reducer = createReducer(initialState, {
  [GET_USER_TASKS.SUCCESS]: (state, { data: screens }: { data: UserTaskGroups }) =>
    change(state, { screens }),
  [GET_HEALTH_SURVEY.SUCCESS]: (state, { data: surveyQuestions }: { data: unknown }) =>
    change(state, { surveyQuestions }),
  [RESET]: ({ areTasksShown }) => ({ ...initialState, areTasksShown }),
});
