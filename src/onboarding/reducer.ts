import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import { GET_HEALTH_SURVEY, GET_USER_TASKS } from './actionTypes';
import type { OnboardingState, UserTaskGroups } from './types';

export const initialState: OnboardingState = {
  screens: undefined,
  areTasksShown: true,
  surveyQuestions: null,
};

export function reducer(
  state: OnboardingState | undefined = initialState,
  { type, payload }: PlainAction,
): OnboardingState {
  switch (type) {
    case GET_USER_TASKS.SUCCESS:
      return { ...state, screens: (payload as { data: UserTaskGroups }).data };
    case GET_HEALTH_SURVEY.SUCCESS:
      return { ...state, surveyQuestions: (payload as { data: unknown }).data };
    case RESET:
      return { ...initialState, areTasksShown: state.areTasksShown };
    default:
      return state;
  }
}
