import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getToasts } from '@/core/selectors';
import { actions as onboarding, selectors, type HealthSurveyQuestion } from '@/onboarding';
import { actions as settings } from '@/settings';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { readHeight, switchHeight, switchWeight, toHeight, toInches, toPounds } from './measures';
import { VitalStats } from './VitalStats';

const inches = (feet: string, value: string) => ({ unit: 'in', feet, value });
const cm = (value: string, feet = '') => ({ unit: 'cm', feet, value });

test.each([
  [cm('180'), 'in', inches('5', '11')],
  [cm('182'), 'in', inches('5', '12')],
  [inches('5', '10'), 'cm', cm('177.66', '5')],
  [inches('6', ''), 'cm', cm('182.74', '6')],
  [inches('', ''), 'cm', cm('')],
  [cm('.'), 'in', inches('0', '0')],
])('%j in %s is %j', (height, unit, expected) => {
  expect(switchHeight(height, height, unit)).toEqual(expected);
});

test('what was typed in a unit comes back with it, whatever the platform calls that unit', () => {
  const typed = { ...inches('5', '0'), unit: 'inches' };
  const metric = switchHeight(typed, typed, 'cm');
  expect(switchHeight(metric, typed, 'in')).toEqual(inches('5', '0'));
  const pounds = { unit: 'lbs', value: '150' };
  const kilograms = switchWeight(pounds, pounds, 'kg');
  expect(kilograms).toEqual({ unit: 'kg', value: '68.18' });
  expect(toPounds(kilograms)).toBeCloseTo(149.996);
  expect(switchWeight(kilograms, pounds, 'lbs')).toEqual(pounds);
  expect(toInches(cm('177,66'))).toBeCloseTo(69.99804);
  expect(readHeight(inches('.', '5'))).toBeNaN();
  expect(toHeight({ id: 1, type: 'custom', heightInches: { id: 71.6, enabled: true } })).toEqual({
    unit: undefined,
    feet: '5',
    value: '12',
  });
});

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`vitalStats:id/${field}`), text);
const next = () => fireEvent.press(screen.getByTestId('survey:id/next'));
const posts = () =>
  calls.filter(({ method, url }) => method === 'POST' && url.endsWith('settings/personal'));

async function open(field: (question: HealthSurveyQuestion) => HealthSurveyQuestion) {
  const { store } = await signInMember();
  const questions = await store.dispatch(onboarding.getHealthSurveyQuestions());
  const question = field(questions!.find(({ type: kind }) => kind === 'custom')!);
  const onClick = jest.fn();
  renderScreen(VitalStats as never, { store, params: { question, onClick } });
  return { store, onClick };
}

afterEach(() => control('DELETE', 'faults'));

test('a value without a digit is missing, a refusal is shown, and a save leads on', async () => {
  const { store, onClick } = await open((question) => question);
  await act(async () => void (await store.dispatch(settings.getUserSettings())));
  type('weight', '.');
  next();
  screen.getByText('Required');
  expect(posts()).toEqual([]);

  type('weight', '160');
  const refusal = { displayMessage: 'Please choose', errorDetails: { fieldName: 'gender' } };
  await control('POST', 'faults', {
    path: 'settings/personal',
    status: 400,
    body: refusal,
    times: 1,
  });
  next();
  await screen.findByText('Please choose');
  expect(getToasts(store.getState())).toHaveLength(1);
  await control('POST', 'faults', { path: 'settings/personal', status: 503, times: 1 });
  next();
  await waitFor(() => expect(getToasts(store.getState())).toHaveLength(2));
  expect(onClick).not.toHaveBeenCalled();
  next();
  await waitFor(() => expect(onClick).toHaveBeenCalledTimes(1));
  expect(posts().at(-1)!.body).toMatchObject({ heightInches: 70, weightLbs: 160, gender: null });
  const stored = selectors.getHealthSurveyQuestions(store.getState());
  expect(stored.find(({ id }) => id === 'vital_stats')).toMatchObject({
    dateOfBirth: { id: '1986-05-01' },
    weightLbs: { id: 160 },
  });
});

test('a date of birth that can’t be entered holds nobody up', async () => {
  const { onClick } = await open((question) => ({
    ...question,
    id: 'own',
    dateOfBirth: { id: null, enabled: false, required: true },
  }));
  // The settings, which would switch the field on, never came.
  next();
  await waitFor(() => expect(onClick).toHaveBeenCalled());
  expect(posts()[0]!.body).not.toHaveProperty('dateOfBirth');
});
