/*
 * Tests onboarding mostly through a real store. The step plans are checked by dispatching a
 * made-up successful load and reading the selectors; the tests with a signed-in member run the
 * actions against the test platform, where control arranges data, delays and faults beforehand and
 * calls lists the requests made. Restoring a saved slice and the checks of vital stats follow at
 * the end.
 */
import { act, waitFor } from '@testing-library/react-native';

import { createStore } from '@/app/store';
import { actions as core } from '@/core';
import { restore } from '@/core/persistence';
import { keyValueStore } from '@/platform/keyValueStore';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';

import * as types from './actionTypes';
import * as actions from './actions';
import { getNextStep, getSection } from './OnboardingFlow/engine';
import * as selectors from './selectors';
import { checkForErrors, compareValue, getDwellTime } from './services';
import type { UserTaskGroups } from './types';

/**
 * Inches to a centimetre and pounds to a kilogram, looked up by the metric unit of each case.
 */
const FACTOR = { cm: 0.394, kg: 2.2 };

/** Groups from texts such as "interests 1 required": a step, whether the first walk shows it, … */
const groupsOf = (plan: Record<string, string[]>, required: string[] = []): UserTaskGroups =>
  Object.fromEntries(
    Object.entries(plan).map(([slug, steps]) => [
      slug,
      {
        group_slug: slug,
        required: required.includes(slug),
        tasks: steps.map((text, index) => {
          // "interests 1 required" becomes a shown and required task; "eap_intro" alone gets '0'
          // for both flags. The flags are strings.
          const [task_slug = '', shown = '0', isRequired] = text.split(' ');
          const flag = isRequired ? '1' : '0';
          return { task_slug, show_in_on_boarding: shown, required: flag, points: index };
        }),
      },
    ]),
  );

/**
 * Two entries are there for their edge cases: eap has no tasks at all, and health_topics is
 * required but not shown in the first walk.
 */
const PLAN = {
  sample_task: ['welcome_user 1', 'complete_profile 1', 'task_tracked 1'],
  apps_and_devices: ['apps_devices_info 1', 'apps_devices 1'],
  eap: [],
  personalize: ['personalize_info 1', 'interests 1 required', 'health_topics 0 required'],
  notifications: ['notifications 1'],
};

/**
 * Fills the slice as a successful load would, without a request.
 */
const storeWith = (tasks: UserTaskGroups) => {
  const store = createStore();
  store.dispatch({ type: types.GET_USER_TASKS.SUCCESS, payload: { tasks } });
  return store;
};

test('the step plan follows the order of the groups', () => {
  // Even before any tasks are loaded there is a step to start with.
  expect(selectors.getOnboardingStep(createStore().getState())).toBe('welcome_user');
  const state = storeWith(groupsOf(PLAN, ['personalize'])).getState();
  expect(selectors.getOnboardingSteps(state)).toEqual([
    'welcome_user',
    'complete_profile',
    'task_tracked',
    'apps_devices_info',
    'apps_devices',
    'personalize_info',
    'interests',
    'notifications',
  ]);
  // One entry for each group, its first step; the empty eap keeps its place as undefined.
  expect(selectors.getOnboardingSkipSteps(state)).toEqual([
    'welcome_user',
    'apps_devices_info',
    undefined,
    'personalize_info',
    'notifications',
  ]);
  // Keyed by the first step of each group. Here the empty group drops out, and health_topics
  // appears although the first walk leaves it out.
  expect(selectors.getOnboardingStepsFlow(state)).toEqual({
    welcome_user: ['complete_profile', 'task_tracked'],
    apps_devices_info: ['apps_devices'],
    personalize_info: ['interests', 'health_topics'],
    notifications: [],
  });
  expect(selectors.getRequiredSteps(state)).toEqual(['interests', 'health_topics']);
  expect(selectors.getSteps(state, 'personalize')).toEqual([
    'personalize_info',
    'interests',
    'health_topics',
  ]);
  expect(selectors.getOnboardingSkipSteps(state, 'personalize')).toEqual([]);
  expect(selectors.getPercentageCompleted(state)).toBe(25);
  expect(selectors.getUnfinishedTasksForFirebase(state)).toBe(
    'sample_task,apps_and_devices,personalize',
  );
});

test('a skip leads past the page that the first walk leaves out, to what follows it in the group', () => {
  // The page flagged 0 stands first in its group. Skipping from the group before must land on
  // apps_devices, and not go on to personalize_info.
  const groups = groupsOf({
    sample_task: ['complete_profile 1'],
    apps_and_devices: ['apps_devices_platform 0', 'apps_devices 1'],
    personalize: ['personalize_info 1'],
  });
  const state = storeWith(groups).getState();
  const skip = (step: string) =>
    getNextStep(state, { step, showRequiredTasksOnly: false }, getSection(state, step), true);
  expect(skip('complete_profile')).toBe('apps_devices');
  expect(skip('apps_devices')).toBe('personalize_info');
});

test('at the end of a walk the groups lose what was done, and pages without a task go with the last one', () => {
  const store = storeWith(
    groupsOf({
      personalize: ['personalize_info', 'interests', 'health_topics'],
      eap: ['eap_intro', 'eap_survey', 'eap_contact'],
      health_survey: ['health_survey_info', 'health_survey'],
    }),
  );
  // Finishes all of personalize but its intro, only the survey of eap, and nothing of
  // health_survey.
  for (const step of ['personalize_info', 'interests', 'health_topics', 'eap_survey']) {
    store.dispatch({ type: types.RECORD_STEP_COMPLETED, payload: { step } });
  }
  store.dispatch(actions.setOnboardingComplete());
  const state = store.getState();
  const left = Object.values(state.onboarding.screens!).map((group) =>
    group!.tasks!.map((task) => task!.task_slug),
  );
  // The personalize group is gone, though its intro was never recorded. The intro of eap stays,
  // since eap_contact is still open.
  expect(left).toEqual([
    ['eap_intro', 'eap_contact'],
    ['health_survey_info', 'health_survey'],
  ]);
  expect(state.onboarding.completedOnboardingSteps).not.toContain('personalize_info');
});

test('a task pays once, and whoever loads the tasks meanwhile learns that it is done', async () => {
  const { store, member } = await signInMember();
  const path = `members/${member.userId}/tasks`;
  await control('POST', path, { groups: ['personalize'] });
  // Holds back the first POST for 200 ms, so that the load below runs while the completion is
  // still on its way.
  await control('POST', 'faults', { path: 'user_tasks', method: 'POST', delay: 200, times: 1 });
  // Deliberately not awaited: the next line has to overlap with it.
  store.dispatch(actions.recordStepCompleted('interests', true));
  await store.dispatch(actions.getUserTasks());
  expect(selectors.getSteps(store.getState(), 'personalize')).not.toContain('interests');

  // Completes the same step a second time; the score still has to come to 20, the pay for one
  // completion.
  await store.dispatch(actions.setUserTaskComplete('interests'));
  await waitFor(() => expect(store.getState().rewards.levels.scoreForPeriod).toBe(20));
});

test('a finished survey is scored, and its result shown once the platform has it', async () => {
  const { store, member } = await signInMember();
  // Longer than one wait of the app but shorter than two: the clock is moved by 8.2 seconds at a
  // time, so the result is there only at the second asking, after 16.4.
  await control('POST', `members/${member.userId}/scoring`, { delay: 10000 });
  // nextTick and setImmediate stay real because Node's I/O relies on them; with them faked,
  // requests could hang. The fake clock also moves on with real time.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate'] });
  const read = () => store.getState();
  try {
    await store.dispatch(actions.getHealthSurveyQuestions());
    expect(selectors.getHealthSurveyQuestions(read()).map(({ id }) => id)).toContain('vital_stats');
    await store.dispatch(actions.setVitalStats({ heightInches: 71 }));
    expect(
      selectors.getHealthSurveyQuestions(read()).find(({ id }) => id === 'vital_stats')!
        .heightInches,
    ).toEqual({ id: 71, enabled: true, required: true });

    // The answers to the first page start no scoring; those to the second do.
    await store.dispatch(actions.setHealthSurveyAnswers({ sleep: 3 }, 0));
    expect(selectors.isRefreshingHraScore(read())).toBe(false);
    await store.dispatch(actions.setHealthSurveyAnswers({ sleep: 3, stress: 2 }, 1));
    expect(selectors.isLoadingHealthSurveyResultsStatus(read())).toBe(true);
    await waitFor(() => expect(calls.some(({ url }) => url.endsWith('survey/hra'))).toBe(true));
    // The platform takes longer than the app has thought.
    await act(() => jest.advanceTimersByTimeAsync(8200));
    // Between two askings the refresh flag drops while the loading flag stays up, so a view that
    // waits for the result has to go by the latter.
    await waitFor(() => expect(selectors.isRefreshingHraScore(read())).toBe(false));
    expect(selectors.isLoadingHealthSurveyResultsStatus(read())).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(8200));
    await waitFor(() => expect(selectors.isLoadingHRA(read())).toBe(false));
    await waitFor(() => expect(selectors.isRefreshingHraScore(read())).toBe(false));
    expect(selectors.getCurrentHealthSurveyResultBySlug(read(), 'feel')).toMatchObject({
      score: 82.5,
      state: 'very_good',
    });

    // One that takes its time is offered to be waited for once more, and isn't computed again.
    await control('POST', `members/${member.userId}/scoring`, { delay: 30000 });
    await store.dispatch(actions.setHealthSurveyAnswers({ sleep: 3, stress: 1 }, 0));
    await store.dispatch(actions.computeScores());
    // Marks the place after the request that computes the scores, so that only what follows is
    // counted.
    const before = calls.length;
    const asked = () => calls.slice(before).filter(({ url }) => url.includes('hra_results'));
    // Three waits make 24.6 seconds, short of the 30 the platform takes, so the app gives up. The
    // wait after the retry brings it to 32.8, and the result is there.
    for (const tries of [1, 2, 3]) {
      await act(() => jest.advanceTimersByTimeAsync(8200));
      await waitFor(() => expect(asked()).toHaveLength(tries));
    }
    await waitFor(() => expect(selectors.hasHRAFailed(read())).toBe(true));
    await store.dispatch(actions.retryScores());
    expect(selectors.isLoadingHRA(read())).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(8200));
    await waitFor(() => expect(selectors.isLoadingHRA(read())).toBe(false));
    expect(selectors.hasHRAFailed(read())).toBe(false);
    // Nothing but GET requests since the mark: the retry asks for the result again without having
    // it computed anew.
    expect(calls.slice(before).filter(({ method }) => method !== 'GET')).toEqual([]);

    // A late one may come with the questions of the next survey.
    await control('POST', 'faults', { path: 'survey/hra', method: 'POST', status: 503, times: 1 });
    // The 503 hits the computing request itself, so the failure shows at once, without any
    // waiting.
    await store.dispatch(actions.computeScores());
    expect(selectors.hasHRAFailed(read())).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(2000));
    await control('POST', `members/${member.userId}/survey`, { scores: { overall: 60 } });
    // Loading the questions also brings the scores set just before, and that clears the failure.
    await store.dispatch(actions.getHealthSurveyQuestions());
    await waitFor(() => expect(selectors.hasHRAFailed(read())).toBe(false));
  } finally {
    jest.useRealTimers();
  }
});

test('of a saved slice comes back what today’s state knows, and nothing of body or worries', async () => {
  // Mixes what may come back, areTasksShown and the survey's status, with what may not, such as a
  // weight, a worry and isShowingOnboarding.
  const stored = {
    surveyQuestions: { pages: [] },
    healthTopics: [],
    healthSurvey: {
      status: { eap_enabled: true },
      results: {},
      questions: [{ id: 'vital_stats', weightLbs: { id: 150 } }],
    },
    EAPOptions: [{ id: 1, label: 'Stress and worry' }],
    isShowingOnboarding: true,
    areTasksShown: false,
  };
  await keyValueStore.set('state/root/onboarding', JSON.stringify(stored));
  const store = createStore();
  const { onboarding: initial } = store.getState();
  await restore(store as never, keyValueStore);
  const { onboarding } = store.getState();
  expect(onboarding).toEqual({
    ...initial,
    areTasksShown: false,
    healthSurvey: { ...initial.healthSurvey, status: { eap_enabled: true } },
  });
  // A reset clears the restored status too, but the member's choice to collapse the tasks outlives
  // it.
  store.dispatch(core.resetState());
  expect(store.getState().onboarding).toEqual({ ...initial, areTasksShown: false });
});

// An undefined expectation means that the value is accepted. The limits themselves are refused, as
// 108 and 23 inches show. With the factor 0.394, 274.2 cm makes 108.03 inches and 274.1 cm makes
// 107.995, so the two fall on either side of the same limit. A number with its unit behind it
// passes, and so does an empty text.
test.each([
  ['inches', 'cm', 'height', 108, 'less than 108 inches'],
  ['inches', 'cm', 'height', 107.9, undefined],
  ['inches', 'cm', 'height', 23, 'more than 23 inches'],
  ['cm', 'cm', 'height', 274.2, 'less than 275 cm'],
  ['cm', 'cm', 'height', 274.1, undefined],
  ['cm', 'cm', 'height', '58', 'more than 58 cm'],
  ['cm', 'cm', 'waist', 204, 'less than 204 cm'],
  ['kg', 'kg', 'weight', '70kg', undefined],
  ['kg', 'kg', 'weight', 4, 'more than 4 kg'],
  ['lbs', 'kg', 'weight', '', undefined],
] as const)(
  'in %s, of which %s is metric, a %s of %s: %s',
  (unit, metric, kind, value, expected) => {
    const text = compareValue(unit, metric, kind, value, FACTOR[metric], true);
    expect(text).toBe(expected && `The value must be ${expected}`);
  },
);

test('vital stats that are missing are named only where they are required', () => {
  const units = { userPreferredHeightUnit: 'inches', userPreferredWeightUnit: 'kg' };
  const question = {
    id: 'vital_stats',
    type: 'custom',
    heightInches: { id: null, required: true },
  };
  // Height is reported because the question requires it. Weight is reported only for its value,
  // and the missing date of birth not at all.
  expect(checkForErrors({ ...units, question, weightValue: 500 })).toEqual({
    height: 'Required',
    weight: 'The value must be less than 455 kg',
  });
  // With all fields required, the date of birth and the weight are named, but waist and gender
  // aren't.
  expect(checkForErrors({ ...units, allFieldsRequired: true, heightValue: 70 })).toEqual({
    dateOfBirth: 'Required',
    weight: 'Required',
  });
  // Without a start time the dwell time is zero; 125000 ms are 2 minutes and 5 seconds.
  expect([getDwellTime(), getDwellTime(Date.now() - 125000)]).toEqual([
    '0 min 0 sec',
    '2 min 5 sec',
  ]);
});
