/*
 * Keeps the onboarding state: the task groups of the walk, the steps done in it, the preference
 * lists, assistance and the health survey. Finished steps are first only recorded;
 * `SET_ONBOARDING_COMPLETE` later takes them out of `screens`, so the groups don't shrink while a
 * walk goes through them. `withSavedForm` applies `toStored` to leave private and momentary fields
 * out of what is saved.
 */
import { withSavedForm } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';
import { RESET } from '@/core/requests';

import * as types from './actionTypes';
import {
  APPS_AND_DEVICES,
  INTRO_STEPS,
  INTRO_STEPS_WITH_NOTIFICATIONS,
  SURVEY_IDS,
} from './constants';
import type {
  Concern,
  EAPTask,
  HealthSurveyQuestion,
  HealthSurveyResult,
  HealthSurveyStatus,
  OnboardingState,
  PreferenceList,
  SavedVitalStats,
  UserTaskGroup,
  UserTaskGroups,
  VitalStatsName,
} from './types';

/**
 * Shared by the three lists until they load, so it must not be mutated.
 */
const NO_LIST: PreferenceList = { answers: [], section: {} };

export const initialState: OnboardingState = {
  screens: undefined,
  completedOnboardingSteps: [],
  isShowingOnboarding: false,
  areTasksShown: true,
  startTime: {},
  interests: NO_LIST,
  healthTopics: NO_LIST,
  healthObjectives: NO_LIST,
  EAPTask: {},
  EAPOptions: null,
  healthSurvey: { questions: [], results: {}, status: {} },
  isRefreshingHraScore: false,
};

/** What is left of a group after the steps that were done; nothing when only a page without a task is. */
function prune(group: UserTaskGroup | null, done: string[]): UserTaskGroup | null | undefined {
  const tasks = group?.tasks ?? [];
  // Empty entries among the tasks are kept, as they have no slug that could be done.
  const left = tasks.filter((task) => !task || !done.includes(task.task_slug));
  // Nothing was done here, so the same object goes back. This also keeps a null group and one that
  // had no tasks from the start: 0 equals 0.
  if (left.length === tasks.length) return group;
  // With tasks a, b and c, and a and b done, c is left. The group stays if c is a real task and
  // goes if c is one of the intro steps.
  const isOver =
    !left.length ||
    (left.length === 1 && INTRO_STEPS_WITH_NOTIFICATIONS.includes(left[0]?.task_slug ?? ''));
  return isOver ? undefined : { ...group!, tasks: left };
}

function pruneGroups(groups: UserTaskGroups | undefined, done: string[]) {
  if (!groups) return groups;
  const left = Object.entries(groups).map(([slug, group]) => [slug, prune(group, done)] as const);
  // Only undefined means that a group is over. A null group passes through, so readers of
  // `screens` have to expect null.
  return Object.fromEntries(left.filter(([, group]) => group !== undefined)) as UserTaskGroups;
}

function withVitalStats(questions: HealthSurveyQuestion[], saved: SavedVitalStats) {
  return questions.map((question) => {
    if (question.id !== SURVEY_IDS.vitalStats) return question;
    // A saved value becomes the `id` of the field with the same name: a value of 70 gives that
    // field `id: 70` and leaves its other properties alone. Fields that were not saved stay as
    // they are.
    const fields = Object.entries(saved).map(([name, { value }]) => [
      name,
      { ...question[name as VitalStatsName], id: value },
    ]);
    return { ...question, ...(Object.fromEntries(fields) as Partial<HealthSurveyQuestion>) };
  });
}

type ListField = 'interests' | 'healthTopics' | 'healthObjectives';

/**
 * Serves loads and saves alike, so the platform's answer to a save replaces the list. A save that
 * fails changes nothing here.
 */
const keepList =
  (field: ListField) =>
  (state: OnboardingState, { data }: { data: PreferenceList }) =>
    change(state, { [field]: { answers: data.answers, section: data.section } });

/**
 * Changes one part of the survey and leaves the others, since questions, results and status arrive
 * by separate requests.
 */
const changeSurvey = (state: OnboardingState, fields: Partial<OnboardingState['healthSurvey']>) =>
  change(state, { healthSurvey: change(state.healthSurvey, fields) });

/**
 * A partial state may lack the survey, which then stays undefined. Results and status are stored;
 * only the questions are emptied.
 */
const toStored = ({
  // The walk is on the screen or it isn't: after a start it never is.
  isShowingOnboarding: _shown,
  // What worries the member is nobody else's business, nor are the measurements among the questions.
  EAPOptions: _concerns,
  healthSurvey,
  ...fields
}: Partial<OnboardingState>): Partial<OnboardingState> => ({
  ...fields,
  healthSurvey: healthSurvey && { ...healthSurvey, questions: [] },
});

export const reducer = withSavedForm(
  { toStored },
  createReducer(initialState, {
    // Replaces all groups, including those that were pruned before.
    [types.GET_USER_TASKS.SUCCESS]: (state, { tasks }: { tasks: UserTaskGroups }) =>
      change(state, { screens: tasks }),
    [types.RECORD_STEP_COMPLETED]: (state, { step }: { step: string }) => {
      const done = state.completedOnboardingSteps;
      // Intro pages have no task to finish, and a step done twice is listed once. In both cases
      // the same state goes back.
      if (INTRO_STEPS.includes(step) || done.includes(step)) return state;
      return change(state, { completedOnboardingSteps: [...done, step] });
    },
    [types.SET_ONBOARDING_COMPLETE]: (state) =>
      change(state, { screens: pruneGroups(state.screens, state.completedOnboardingSteps) }),
    [types.COMPLETE_APPS_DEVICES_STEP]: (state) => {
      // The key decides, not its value, so a group that is present but null is removed too.
      if (!state.screens || !(APPS_AND_DEVICES in state.screens)) return state;
      const { [APPS_AND_DEVICES]: _finished, ...screens } = state.screens;
      return change(state, { screens });
    },
    [types.START_SHOWING_ONBOARDING]: (state) => change(state, { isShowingOnboarding: true }),
    [types.CLEAR_SHOWING_ONBOARDING]: (state) => change(state, { isShowingOnboarding: false }),
    [types.TOGGLE_SKIPPABLE_ONBOARDING_TASKS]: (state) =>
      change(state, { areTasksShown: !state.areTasksShown }),
    [types.SET_START_TIME]: (state, { step, time }: { step: string; time: number }) =>
      change(state, { startTime: { ...state.startTime, [step]: time } }),

    [types.GET_INTEREST_GROUPS.SUCCESS]: keepList('interests'),
    [types.SAVE_INTEREST_GROUPS.SUCCESS]: keepList('interests'),
    [types.GET_HEALTH_TOPICS.SUCCESS]: keepList('healthTopics'),
    [types.SAVE_HEALTH_TOPICS.SUCCESS]: keepList('healthTopics'),
    [types.GET_HEALTH_OBJECTIVES.SUCCESS]: keepList('healthObjectives'),
    [types.SAVE_HEALTH_OBJECTIVES.SUCCESS]: keepList('healthObjectives'),

    [types.GET_EAP.SUCCESS]: (state, { data }: { data: EAPTask }) =>
      change(state, { EAPTask: data }),
    // The payload is the array itself, not wrapped in `data` as the platform's answers are.
    [types.SET_EAP_OPTIONS]: (state, EAPOptions: Concern[]) => change(state, { EAPOptions }),

    [types.GET_HEALTH_SURVEY.SUCCESS]: (state, { data }: { data: HealthSurveyQuestion[] }) =>
      changeSurvey(state, { questions: data }),
    [types.GET_HEALTH_SURVEY_RESULTS.SUCCESS]: (state, { data }: { data: HealthSurveyResult }) => {
      // Before the first run there is none to keep it under.
      if (!data.hra_log) return state;
      // Results are kept by the id of their run, so a new run doesn't displace an older one.
      // Missing scores become an empty array because the selectors call `find` on them without a
      // check.
      const results = {
        ...state.healthSurvey.results,
        [data.hra_log.id]: { ...data, data: data.data ?? [] },
      };
      return changeSurvey(state, { results });
    },
    [types.GET_HEALTH_SURVEY_STATUS.SUCCESS]: (state, { data }: { data: HealthSurveyStatus }) =>
      changeSurvey(state, { status: data }),
    [types.SET_VITAL_STATS.SUCCESS]: (state, { data }: { data: SavedVitalStats }) =>
      changeSurvey(state, { questions: withVitalStats(state.healthSurvey.questions, data) }),
    [types.START_REFRESH_HRA_SCORE]: (state) => change(state, { isRefreshingHraScore: true }),
    [types.CLEAR_REFRESH_HRA_SCORE]: (state) => change(state, { isRefreshingHraScore: false }),

    // Whether the tasks are shown outlives a reset; everything else, the steps done included,
    // starts anew.
    [RESET]: ({ areTasksShown }) => ({ ...initialState, areTasksShown }),
  }),
);
