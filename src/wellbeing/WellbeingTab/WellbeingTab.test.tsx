/*
 * Draws the wellbeing tab with the app's store against a local platform that is prepared for a
 * fresh member. The table checks which state the tab settles on for different survey histories.
 * The long test then walks one member from an outdated score through feedback to a computation
 * that fails and is repeated. Its steps build on each other, so their order matters, and injected
 * faults are deleted after each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ROUTES } from '@/core/routes';
import { actions as onboarding } from '@/onboarding';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { HealthScoreFeedbackModal } from '../HealthScoreFeedbackModal';

import { WellbeingTab } from './WellbeingTab';

/**
 * A feel of 0 checks that a zero still counts as a score: its category is expected to open with
 * the text for a poor one.
 */
const SCORES = { overall: 71.5, move: 65.5, eat: 58, feel: 0 };

/**
 * Signing in comes first because the control path needs the member's id, and the preparation is
 * awaited so that the tab's first load already finds it.
 */
async function open(prepare: (path: string) => Promise<unknown>, params: object = {}) {
  const { store, member } = await signInMember();
  await prepare(`members/${member.userId}`);
  renderScreen(WellbeingTab as never, {
    store,
    params: { ...params },
    routes: [ROUTES.healthSurvey(), ROUTES.wellbeingInfo()],
    screens: { [ROUTES.healthScoreFeedbackModal()]: HealthScoreFeedbackModal },
  });
  return store;
}
const survey = (body: object) => (path: string) => control('POST', `${path}/survey`, body);

afterEach(() => control('DELETE', 'faults'));

test.each([
  ['nobody has asked yet', async () => {}, 'Unlock your wellbeing score'],
  [
    'the newest survey was left',
    (path: string) =>
      Promise.all([
        survey({ scores: SCORES })(path),
        control('POST', 'faults', {
          path: 'status_enabled',
          body: { hra: [{ id: 9, status: 'started' }] },
        }),
      ]),
    'Unlock your wellbeing score',
  ],
  [
    'the answers give no score',
    survey({ scores: {} }),
    /^Your answers don’t give us a score this time/,
  ],
  ['there is a score', survey({ scores: SCORES }), 'Healthy lifestyle'],
])('when %s', async (_case, prepare, text) => {
  await open(prepare);
  await screen.findByText(text);
});

test('after three months the member is reminded; the score is explained and compared', async () => {
  const store = await open(survey({ scores: SCORES, daysAgo: 100 }));
  await screen.findByText("It's time to update your wellbeing survey!");
  screen.getByText('71.5');
  fireEvent.press(screen.getByTestId('wellbeingScore:id/move'));
  screen.getByText(/^Your move score is/);
  // The move score of 65.5 less the average of 61 gives 4.5.
  screen.getByText(/4.5 higher than the average of 61/);
  fireEvent.press(screen.getByTestId('wellbeingScore:id/feel'));
  // One category is open at a time, so opening feel has to close move.
  expect(screen.queryByText(/^Your move score is/)).toBeNull();
  screen.getByText('Your Feel score is poor');

  fireEvent.press(screen.getByText('Was this helpful?'));
  fireEvent.press(await screen.findByTestId('Grinning Face'));
  fireEvent.press(screen.getByText('Submit'));
  await screen.findByText('Thanks for your feedback!');
  expect(calls.at(-1)!.body).toMatchObject({ rating: '5', comments: '', metadata: '' });

  fireEvent.press(screen.getByText('Close'));

  // While a new score is being computed, the old one would only mislead.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate'] });
  try {
    await act(() => store.dispatch(onboarding.setHealthSurveyAnswers({ sleep: 3 }, 0)));
    // Fails the computation alone: reading results uses other requests and keeps working.
    await control('POST', 'faults', { path: 'health_survey/hra', method: 'POST', status: 503 });
    await act(() => store.dispatch(onboarding.computeScores()));
    const retry = await screen.findByTestId('loadingFailed:id/retry');
    // A failed computation leaves the earlier results in place, so the old score stays below the
    // retry button.
    screen.getByText('71.5');
    await control('DELETE', 'faults');
    await act(() => fireEvent.press(retry));
    // The retry puts the tab back into its loading state, which takes the old score away.
    expect(screen.queryByText('71.5')).toBeNull();
    // Runs the timers due in the next 8.2 seconds without the test waiting that long.
    await act(() => jest.advanceTimersByTimeAsync(8200));
    await screen.findByText('Exceptionally healthy lifestyle');
    expect(screen.queryByText("It's time to update your wellbeing survey!")).toBeNull();
  } finally {
    jest.useRealTimers();
  }
});
