import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createStore, type AppStore } from '@/app/store';
import { navigationRef, type RouteParams } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getToasts } from '@/core/selectors';
import { actionTypes, type HealthSurveyQuestion } from '@/onboarding';
import { HelperModal, InfoModal, Text } from '@/ui';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { HealthSurvey } from './HealthSurvey';
import { getPages, withAnswer } from './pages';

const options = (...texts: string[]) => texts.map((text, index) => ({ id: index + 1, text }));
const choice = (id: string, more: Partial<HealthSurveyQuestion>): HealthSurveyQuestion => ({
  id,
  type: 'choice',
  label: id,
  text: `${id}?`,
  ...more,
});

const SUPPORT = choice('support', { options: options('Friends', 'Nobody') });
const STRESS = choice('stress', {
  options: [
    { id: 1, text: 'Always', action_text: 'Take a break.' },
    ...options('', 'Never').slice(1),
  ],
  followup_question: [{ ...SUPPORT, option_value: 1 }],
});
const WATER = { id: 'water', type: 'numeric', text: 'water?', validation: { min: 0, max: 20 } };
const INTRO = { id: 'end', type: 'intro', title: 'That was it' };

test('what an answer has brought in goes with it, down to the last follow-up', () => {
  const deep = {
    ...SUPPORT,
    option_value: '1',
    followup_question: [{ ...WATER, option_value: 2 }],
  };
  const questions = [{ ...STRESS, followup_question: [deep] }, INTRO];
  const pagesFor = (answers: Record<string, number>) =>
    getPages(questions, answers).map(({ id }) => id);
  expect(pagesFor({})).toEqual(['stress', 'end']);
  const answers = { stress: 1, support: 2, water: 0, sleep: 1 };
  expect(pagesFor(answers)).toEqual(['stress', 'support', 'water', 'end']);
  expect(withAnswer(answers, questions[0]!, 2)).toEqual({ stress: 2, sleep: 1 });
});

/** Opens the survey above another screen, with these questions on the platform. */
async function open(questions: object[], params: RouteParams = {}, store?: AppStore) {
  const own = store ?? (await signInMember()).store;
  await control('POST', 'faults', { path: 'hra_questions', body: questions });
  renderScreen(() => <Text>Below</Text>, {
    store: own,
    routes: [ROUTES.wellbeingScore()],
    screens: {
      survey: HealthSurvey,
      [ROUTES.helperModal()]: HelperModal,
      [ROUTES.infoModal()]: InfoModal,
    },
  });
  act(() => navigationRef.navigate('survey', params));
  return own;
}

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const isAt = (route: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()!.name).toBe(route));
const saves = () =>
  calls.filter(({ url }) => url.endsWith('hra_answers_refactor')).map(({ body }) => body);

afterEach(async () => {
  jest.useRealTimers();
  await control('DELETE', 'faults');
});

test('an explained answer counts once, 0 is an answer, and the survey ends with its last save alone', async () => {
  const store = await open([STRESS, WATER, INTRO]);
  await press('Always');
  const ok = await screen.findByRole('button', { name: 'OK' });
  expect(saves()).toEqual([]);
  fireEvent.press(ok);
  fireEvent.press(ok);
  await press('Friends');
  fireEvent.changeText(await screen.findByTestId('survey:id/number'), '21');
  screen.getByText('This number must be between 0 and 20');
  fireEvent.changeText(screen.getByTestId('survey:id/number'), '0');
  await press('Next');
  const answers = { stress: 1, support: 1, water: 0 };
  await screen.findByText('That was it');
  expect(saves()).toEqual([
    { answers: { stress: 1 }, completed: 0 },
    { answers: { stress: 1, support: 1 }, completed: 0 },
    { answers, completed: 0 },
  ]);

  // The platform's time to score the run isn't waited for.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate'] });
  await control('POST', 'faults', { path: 'hra_answers', status: 503, times: 1 });
  await press('Next');
  await waitFor(() => expect(getToasts(store.getState())[0]).toMatchObject({ type: 'danger' }));
  await isAt('survey');
  await press('Next');
  await isAt(ROUTES.wellbeingScore());
  expect(saves().at(-1)).toEqual({ answers, completed: 1 });
  expect(calls.filter(({ url }) => url.endsWith('health_survey/hra'))).toHaveLength(1);
});

test('the survey asks what it has just loaded, and what the phone has kept only without that', async () => {
  const kept = choice('sleep', { options: options('Kept') });
  const keep = (store: AppStore) =>
    store.dispatch({ type: actionTypes.GET_HEALTH_SURVEY.SUCCESS, payload: { data: [kept] } });
  const { store } = await signInMember();
  keep(store);
  await open([SUPPORT], { isFromWellbeingTab: true }, store);
  await screen.findByRole('button', { name: 'Friends' });
  await press('Quit');
  await isAt('screen');

  await control('DELETE', 'faults');
  keep(store);
  await control('POST', 'faults', { path: 'hra_questions', status: 503 });
  act(() => navigationRef.navigate('survey'));
  await screen.findByRole('button', { name: 'Kept' });
});

test('skipping the survey closes it before the next step opens; a refusal changes nothing', async () => {
  const onSkip = jest.fn(() => expect(navigationRef.getCurrentRoute()!.name).toBe('screen'));
  await open([SUPPORT, STRESS], { isOnboarding: true, onSkip });
  await press('Nobody');
  await screen.findByText('stress?');
  await press('Skip');
  await press('Cancel');
  await isAt('survey');
  screen.getByText('stress?');
  await press('Skip');
  await press('OK');
  await isAt('screen');
  expect(onSkip).toHaveBeenCalledTimes(1);
});

test('without any questions the survey can be asked for again', async () => {
  await control('POST', 'faults', { path: 'hra_questions', status: 503, times: 1 });
  renderScreen(HealthSurvey, { store: createStore() });
  await screen.findByTestId('loadingFailed:id/retry');
});
