/*
 * Renders onboarding screens against a test platform and checks where each step leads and what a
 * failed request leaves behind. Walk tests begin with `startWalk`, which prepares member, tasks
 * and store before it renders; the others sign in and render one screen themselves. `pages` reads
 * the steps from the navigation state, while `done` asks the platform which ones it has recorded.
 * Faults are queued through `control`, so each has to be set before the request that is meant to
 * meet it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { actions as core } from '@/core';
import type { ScreenProps } from '@/core/navigationRef';
import { goBack, navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { actions as rewards } from '@/rewards';
import { signInMember } from '@test/member';
import { control } from '@test/platform';
import { renderScreen } from '@test/render';

import * as actions from './actions';
import { EAPContact, EAPSelectOptions, ReachGoal } from './assistance';
import { Tasks } from './cards/Tasks';
import { OnboardingFlow } from './OnboardingFlow';
import { HealthObjectives } from './preferences';
import * as selectors from './selectors';
import { HealthSurveyResults } from './steps';

/** The page of a further step, as the app's navigation nests it. */
const NextPage = ({ navigation, route }: ScreenProps) => {
  // Takes off one level of nesting, so that a pushed page receives `step` as a plain prop.
  const { params } = route.params as { params: object };
  return <OnboardingFlow {...{ navigation, route }} {...params} />;
};

/**
 * The order matters: the platform must hold the tasks before `getUserTasks` asks for them, and
 * tasks, rewards and the showing flag must be in the store before the first page renders.
 * Otherwise that page would decide its way on an empty store.
 */
async function startWalk(fields: object = {}, params: object = {}, tasks: object = {}) {
  const { store, member } = await signInMember(fields);
  await control('POST', `members/${member.userId}/tasks`, tasks);
  await store.dispatch(actions.getUserTasks());
  await store.dispatch(rewards.getRewards());
  store.dispatch(actions.startShowingOnboarding());
  renderScreen(OnboardingFlow, {
    store,
    params,
    screens: { [ROUTES.onboardingFlow()]: NextPage },
    routes: [ROUTES.infoModal()],
  });
  return { store, member };
}

/**
 * The steps on the navigation stack, oldest first. A pushed page carries its step one level deeper
 * than the first page does, so both places are read; a page opened without a step counts as
 * 'first'.
 */
const pages = () =>
  navigationRef.getRootState().routes.map(({ params }) => {
    const { params: inner, step } = (params ?? {}) as { params?: { step?: string }; step?: string };
    return inner?.step ?? step ?? 'first';
  });
const done = (userId: number) => control<string[]>('GET', `members/${userId}/tasks`);

test('without rewards their steps pass by themselves, each once, however often the summary loads', async () => {
  const { store, member } = await startWalk({ companyId: 3 }, { step: 'level_breakdown' });
  await waitFor(() => expect(pages()).toEqual(['level_breakdown', 'rewards', 'apps_devices_info']));
  // Each load puts a new answer into the store while the passed pages are still mounted. If a page
  // moved on at every change of the rewards, the stack would grow beyond three here.
  await act(async () => {
    await store.dispatch(rewards.getRewards());
    await store.dispatch(rewards.getRewards());
  });
  expect(pages()).toHaveLength(3);
  await waitFor(async () =>
    expect(await done(member.userId)).toEqual(['level_breakdown', 'rewards']),
  );
  // Nor does the way back stop there.
  act(goBack);
  // One step back from the third page removes two: 'rewards' would only send the member forward
  // again.
  expect(pages()).toEqual(['level_breakdown']);
});

test.each([
  [1, 1],
  [6, 0],
])('the points of company %s are shown with %s level', async (companyId, count) => {
  // With a count of 1 the page holds two texts with Bronze and one with what is left; with 0 it
  // holds neither. Waiting for 'Next' first makes sure that the page has rendered before absence
  // is checked.
  const { store } = await startWalk({ companyId }, { step: 'task_tracked' });
  await act(async () => void (await store.dispatch(rewards.getUserLevels('week'))));
  await screen.findByText('Next');
  expect(screen.queryAllByText(/Bronze/)).toHaveLength(count * 2);
  expect(screen.queryAllByText(/ left/)).toHaveLength(count);
});

test('the card of open tasks goes with the last one that it shows', async () => {
  const { store, member } = await signInMember();
  await control('POST', `members/${member.userId}/tasks`, { groups: ['health_survey'] });
  await store.dispatch(actions.getUserTasks());
  renderScreen(Tasks, { store });
  await screen.findByText('Complete your profile');
  // The member's only group is the health survey, so switching the survey off leaves the card
  // nothing to show, although the task itself is still in the store.
  act(() => void store.dispatch(core.retrieveCurrentUserInfoSuccess({ isHealthSurveyEnabled: 0 })));
  expect(screen.queryByText('Complete your profile')).toBeNull();
});

test('a page moves on once, and again when the member is back on it', async () => {
  const { store } = await startWalk({}, { step: 'personalize_info' });
  const go = await screen.findByTestId('onboarding:id/go');
  // Both buttons are looked up before the first press, so the later presses still hit the first
  // page and not the one that was pushed over it.
  const skip = screen.getByTestId('onboarding:id/skip');
  fireEvent.press(go);
  fireEvent.press(go);
  fireEvent.press(skip);
  expect(pages()).toEqual(['personalize_info', 'interests']);
  // Coming back has to release the page again, or the skip below would do nothing and the stack
  // would stay at one page.
  act(goBack);
  fireEvent.press(await screen.findByTestId('onboarding:id/skip'));
  // The group after it, whose first page is the only one on iOS.
  expect(pages()).toEqual(['personalize_info', 'health_survey_info']);
  expect(selectors.isShowingOnboarding(store.getState())).toBe(true);
});

test.each([
  ['choose_a_goal', 'recommendations', 'Walk 8,000 steps'],
  ['apps_devices', 'apps_devices', 'Apple Health'],
  ['eap_intro', 'contact_info', /provided by Lanternhouse/],
])('what the step %s shows can be asked for again', async (step, path, content) => {
  // The fault holds for one request: the load of the step gets the 503, and the retry gets
  // through. It is set before the walk starts because the step loads as soon as it is shown.
  await control('POST', 'faults', { path, status: 503, times: 1 });
  await startWalk({}, { step });
  fireEvent.press(await screen.findByTestId('loadingFailed:id/retry'));
  await screen.findByText(content);
});

test('a refused request for help keeps what was filled in', async () => {
  const { store } = await signInMember();
  renderScreen(ReachGoal, {
    store,
    routes: [ROUTES.me()],
    screens: {
      [ROUTES.EAPSelectOptions()]: EAPSelectOptions,
      [ROUTES.EAPContact()]: EAPContact,
    },
  });
  fireEvent.press(await screen.findByText('Tell me more'));
  fireEvent.press(await screen.findByText('Stress and worry'));
  fireEvent.press(screen.getByText('Tell me more'));
  const phone = await screen.findByTestId('eapContact:id/phone');
  const send = () => fireEvent.press(screen.getByTestId('eapContact:id/send'));
  // Only digits count: '(55) 5' has three and is turned down on the phone, '(555) 01' has five and
  // is sent.
  fireEvent.changeText(phone, '(55) 5');
  send();
  expect(screen.getByText('Phone number must contain at least 4 digits')).toBeTruthy();
  fireEvent.changeText(phone, '(555) 01');
  // Set only now, since the first press never reached the platform and the fault should meet the
  // second.
  await control('POST', 'faults', { path: 'EAP/email', status: 503, times: 1 });
  send();
  await waitFor(() => expect(store.getState().core.toasts[0]?.type).toBe('danger'));
  expect(phone.props.value).toBe('(555) 01');
  // The button is locked while a request is under way, so a press before it is enabled again would
  // be lost.
  await waitFor(() => expect(screen.getByTestId('eapContact:id/send')).toBeEnabled());
  send();
  await screen.findAllByText(ROUTES.me());
  expect(store.getState().core.toasts[0]?.title).toBe('We will call you');
});

test('objectives are ticked as the platform knows them now, not as the phone remembers them', async () => {
  const { store } = await signInMember();
  const list = (await store.dispatch(actions.getHealthObjectives()))!;
  // Sends the whole list with just the given ids ticked, as a save takes every option and not only
  // the chosen ones.
  const choose = (...ids: number[]) =>
    actions.saveHealthObjectives(
      list.answers.map((option) => ({ ...option, selected: ids.includes(Number(option.id)) })),
    );
  await store.dispatch(choose(2));
  const onPhone = store.getState().onboarding.healthObjectives;
  await store.dispatch(choose(3));
  // Puts the older choice, 2, back into the store, while the platform already holds 3. The screen
  // must then tick 3.
  store.dispatch({ type: 'ONBOARDING/GET_HEALTH_OBJECTIVES_SUCCESS', payload: { data: onPhone } });

  // The first load fails although the store holds a list, so the screen has to offer a retry
  // instead of falling back on the old choice.
  await control('POST', 'faults', { path: 'health_objectives', status: 503, times: 1 });
  const callback = jest.fn();
  renderScreen(HealthObjectives, { store, params: { callback } });
  fireEvent.press(await screen.findByTestId('loadingFailed:id/retry'));
  const third = await screen.findByRole('checkbox', { name: 'Eat a balanced diet' });
  expect(third).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Sleep better' })).not.toBeChecked();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Move more' }));
  // The delay keeps the save under way during both presses and the load after them. The callback
  // runs without waiting for the answer, and the second press must not run it again.
  const slowSave = { path: 'health_objectives', method: 'PUT', delay: 200, times: 1 };
  await control('POST', 'faults', slowSave);
  fireEvent.press(screen.getByTestId('preferences:id/save'));
  fireEvent.press(screen.getByTestId('preferences:id/save'));
  expect(callback).toHaveBeenCalledTimes(1);
  // Whoever opens the list again meanwhile finds the new choice.
  await act(async () => {
    const { answers } = (await store.dispatch(actions.getHealthObjectives()))!;
    expect(answers.filter(({ selected }) => selected).map(({ id }) => id)).toEqual([1, 3]);
  });
});

test('the page of the results waits while something is under way, and no longer', async () => {
  const { store } = await signInMember();
  const onNext = jest.fn();
  // The request exists only as its actions, so the test decides when it ends. Ending it with an
  // error shows that a failure releases the page as well.
  store.dispatch({ type: 'ONBOARDING/GET_HRA_SCORES_REQUEST' });
  renderScreen(HealthSurveyResults, { store, params: { step: 'health_survey_results', onNext } });
  await screen.findByText(/Hang tight/);
  expect(screen.queryByTestId('surveyResults:id/next')).toBeNull();
  act(() => void store.dispatch({ type: 'ONBOARDING/GET_HRA_SCORES_ERROR' }));
  fireEvent.press(await screen.findByText('Next'));
  expect(onNext).toHaveBeenCalledWith('health_survey_results');
});
