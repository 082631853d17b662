/*
 * Tests the history, goal period, previous goal and goal sheet screens against a test platform. A
 * test signs a member in, creates challenges and in most cases logs through control calls, renders
 * a screen with the member's store, and compares its texts. Dates are offsets from today, so the
 * expectations do not depend on the day of the run. What changes on the platform after a screen
 * has loaded has to be brought into the store by a reload.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { AppStore } from '@/app/store';
import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { actions, services, type Id } from '@/challenges/model';
import { calls, control } from '@test/platform';
import { signInMember, type TestMember } from '@test/member';
import { renderScreen } from '@test/render';

import { CompetitionActivityHistory } from './CompetitionActivityHistory';
import { CompetitionActivityHistoryDetails } from './DayDetails';
import { GoalActivityHistory } from './GoalActivityHistory';
import { GoalActivityHistoryDetails } from './GoalPeriodDetails';
import { GoalInfo } from './GoalInfo';
import { PreviousGoals } from './PreviousGoals';

const { today, addDays, startOfWeek, countDays } = services.helper;

/**
 * The plan is spread last, so a test can override the name or isSolo as well as add its own
 * fields.
 */
const give = ({ userId }: TestMember, plan: object) =>
  control<{ challengeId: number }>('POST', `members/${userId}/challenges`, {
    name: 'Test',
    isSolo: true,
    ...plan,
  });
const track = ({ userId }: TestMember, ...logs: object[]) =>
  control('POST', `members/${userId}/activity_logs`, { logs });

const fruit = (quantity: number, daysAgo = 0) => ({ activity: 'Fruit', quantity, daysAgo });
const reload = (store: AppStore, id: Id) => act(() => store.dispatch(actions.refreshRecord(id)));

/** The texts of one day, each once. */
const textsOf = (prefix: string, date: string) => {
  // Goes through the nodes depth first, so texts keep their order on screen. Equal texts of
  // different nodes all stay, such as the two "2 servings" of one day.
  const read = (node: ReturnType<typeof screen.getByTestId> | string): string[] =>
    typeof node === 'string' ? [node] : node.children.flatMap((child) => read(child));
  return read(screen.getByTestId(`${prefix}:id/${date}`)).filter((text) => text.trim());
};
const dayBefore = (days: number) => addDays(today(), -days);

describe('the history', () => {
  test('of a daily goal puts each log under its day, and shows a new one at once', async () => {
    const { store, member } = await signInMember();
    const counts = [{ activity: 'Fruit', quantity: 2.5 }];
    const { challengeId } = await give(member, { start: -10, days: 30, counts });
    await track(member, fruit(2), fruit(1, 2), fruit(1.5, 2));
    renderScreen(CompetitionActivityHistory, { store, params: { challengeId } });
    await screen.findByTestId(`history:id/${today()}`);
    const read = (days: number) => textsOf('history', dayBefore(days)).slice(1);
    // The target is 2.5 servings a day: 2 give 80%, 1 and 1.5 together give 100%, and the single
    // serving added later gives 40%.
    expect(read(0)).toEqual(['2 servings', '80%', 'Fruit', 'Earned 20 pts', '2 servings']);
    expect(read(1)).toEqual(['0 servings', '0%', 'No activities tracked']);
    expect(read(2).slice(0, 2)).toEqual(['2.5 servings', '100%']);
    await track(member, fruit(1, 1));
    await reload(store, challengeId);
    expect(read(1).slice(0, 2)).toEqual(['1 serving', '40%']);

    // The goal began ten days ago, so this is the eleventh day counted from today, and it is drawn
    // only once the end of the list is reached.
    expect(screen.queryByTestId(`history:id/${dayBefore(10)}`)).toBeNull();
    fireEvent(screen.getByTestId('history:id/list'), 'endReached');
    expect(screen.getByTestId(`history:id/${dayBefore(10)}`)).toBeTruthy();
  });

  test('of a weekly challenge counts all activities against the target of all', async () => {
    const { store, member } = await signInMember();
    const counts = [
      { activity: 'Fruit', quantity: 10 },
      { activity: 'Vegetables', quantity: 15 },
    ];
    const { challengeId } = await give(member, {
      frequency: 'weekly',
      start: -8,
      days: 14,
      counts,
    });
    await track(member, fruit(10, 8));
    renderScreen(CompetitionActivityHistory, { store, params: { challengeId } });
    // Both targets add up to 25 servings, and the 10 of fruit are 40% of that. Against the fruit
    // target alone it would be 100%.
    expect(await screen.findByText('40%')).toBeTruthy();
    expect(screen.getAllByText('100 pts')).toHaveLength(1);
    // The week that began eight days ago is still collapsed, and its days can be read only after
    // the press.
    const [first] = screen.getAllByRole('button', { expanded: false });
    fireEvent.press(first!);
    expect(textsOf('history', dayBefore(8)).slice(1)).toEqual([
      ...['100 pts', 'Fruit', '10 servings', '100 pts'],
    ]);
    expect(textsOf('history', dayBefore(7)).slice(1)).toEqual(['0 pts', 'No activities tracked']);
  });

  test('of a goal that starts again has the last thirteen weeks, each with its own target', async () => {
    const { store, member } = await signInMember();
    const counts = [{ activity: 'Yoga', quantity: 60 }];
    const plan = { frequency: 'weekly', start: -110, isRestarting: true, smartMode: true, counts };
    // A start 110 days back makes more than fifteen weeks, so the thirteen expected below are a
    // limit and not simply all there are.
    await give(member, plan);
    const page = await act(() =>
      store.dispatch(actions.getPersonalGoalsAndChallenges({ isMember: 1 })),
    );
    // A goal that starts again comes back as several challenges, so the test looks for the running
    // one instead of using the id from its creation.
    const { challengeId } = page!.challenges.find(({ isEnded }) => !isEnded)!;
    renderScreen(CompetitionActivityHistory, { store, params: { challengeId } });
    // Ten weeks are drawn at first, and the end of the list brings the other three.
    await waitFor(() => expect(screen.getAllByText('Daily target')).toHaveLength(10));
    fireEvent(screen.getByTestId('history:id/list'), 'endReached');
    await waitFor(() => expect(screen.getAllByText('Daily target')).toHaveLength(13));
  });
});

test('a goal’s periods open on their days, with what was tracked for this goal alone', async () => {
  const { store, member } = await signInMember();
  // With a value of 2 the goal starts 16 days ago, and its weeks begin 16, 9 and 2 days ago. The
  // logs, 9 and 8 days ago, then fall into the middle one.
  const monday = countDays(startOfWeek(today()), today());
  const counts = [{ activity: 'Yoga', quantity: 60 }];
  await give(member, { frequency: 'weekly', start: -monday - 14, isRestarting: true, counts });
  await track(
    member,
    { activity: 'Yoga', quantity: 30, daysAgo: monday + 7 },
    { activity: 'Yoga', quantity: 15, daysAgo: monday + 7 },
    { activity: 'Tennis', quantity: 30, daysAgo: monday + 6 },
  );
  const list = await act(() =>
    store.dispatch(actions.getPersonalGoalsAndChallenges({ isMember: 1 })),
  );
  const { challengeId } = list!.challenges.find(({ isEnded }) => !isEnded)!;
  const route = ROUTES.goalActivityHistoryDetails();
  // The press on a row navigates to this route, so it has to be registered beside the screen under
  // test.
  const screens = { [route]: GoalActivityHistoryDetails };
  renderScreen(GoalActivityHistory, { store, params: { challengeId }, screens });
  expect(await screen.findByText('Weekly breakdown')).toBeTruthy();
  const rows = screen.getAllByTestId(/^goalHistory:id/);
  expect(rows).toHaveLength(3);
  // 30 and 15 minutes of yoga are 75% of 60. With the tennis counted it would be 125%.
  expect(within(rows[1]!).getByText('75%')).toBeTruthy();
  fireEvent.press(rows[1]!);
  await screen.findByTestId(`goalPeriod:id/${dayBefore(monday + 7)}`);
  // The log that was sent last stands first.
  expect(textsOf('goalPeriod', dayBefore(monday + 7)).slice(1)).toEqual([
    ...['Yoga', 'Earned 30 pts', '15', 'min', 'Yoga', 'Earned 60 pts', '30', 'min'],
  ]);
  // Tennis was tracked on this day, but it does not belong to the goal, so the day reads as empty.
  expect(textsOf('goalPeriod', dayBefore(monday + 6)).slice(1)).toEqual(['No activities tracked']);
});

test('a day’s points are exact in the heading and rounded up in the rows', async () => {
  const { store, member } = await signInMember();
  const { challengeId } = await give(member, { counts: [{ category: 'eat', quantity: 100 }] });
  await track(member, fruit(1.25), fruit(0.72));
  const params = { challengeId, date: today() };
  renderScreen(CompetitionActivityHistoryDetails, { store, params });
  // At 10 points a serving, 1.25 and 0.72 servings earn 12.5 and 7.2, together 19.7. The rows show
  // 13 and 8, whose sum of 21 must not reach the heading.
  expect(await screen.findByText('19.7 pts')).toBeTruthy();
  expect(screen.getByText('Earned 13 pts')).toBeTruthy();
  expect(screen.getByText('Earned 8 pts')).toBeTruthy();
});

test('all previous goals come by scrolling, whatever is held already and though a page fails', async () => {
  const { store, member } = await signInMember();
  // Even the latest of these goals began ten days ago and lasts three days, so all 25 have ended.
  for (let index = 0; index < 25; index += 1) {
    const counts = [{ activity: 'Fruit', quantity: 2 }];
    await give(member, { name: `Goal ${index}`, start: -10 - index, days: 3, counts });
  }
  // The home tab holds some of the oldest ones.
  await act(() => store.dispatch(actions.getPersonalGoalsAndChallengesCompleted()));
  renderScreen(PreviousGoals, { store, routes: [ROUTES.challengeDetails()] });
  const getCount = () => store.getState().challenges.completedCarousel.ids.length;
  const list = screen.getByTestId('previousGoals:id/list');
  // The store holds 18 goals by now, yet the next page has to start at 10: the offset follows the
  // pages loaded here, not the number held.
  await waitFor(() => expect(getCount()).toBe(18));
  // Fails the second page once, so the retry asks for the same start again and succeeds. That is
  // why 10 stands twice among the requests checked below.
  await control('POST', 'faults', { path: 'start=10', status: 500, times: 1 });
  fireEvent(list, 'endReached');
  fireEvent.press(await screen.findByTestId('loadingFailed:id/retry'));
  await waitFor(() => expect(getCount()).toBe(25));
  fireEvent(list, 'endReached');
  // Keeps only the requests that carry isSolo, as other calls would mix their own values into the
  // list.
  const questions = calls.map(({ url }) => new URL(url).searchParams);
  const asked = questions.flatMap((query) => (query.has('isSolo') ? query.get('start') : []));
  expect(asked.slice(0, 3)).toEqual(['0', '10', '10']);
  fireEvent.press(screen.getAllByTestId(/^touchable:id\/previousGoal/)[0]!);
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.challengeDetails());
});

test('the sheet of a goal closes before its progress opens, and shows its instruction once, without markup', async () => {
  const { store, member } = await signInMember();
  const instruction = 'Eat <b>two</b> &amp; more';
  const { challengeId } = await give(member, {
    instruction,
    start: 2,
    counts: [{ activity: 'Fruit' }],
  });
  // The sheet is given just an id, so the record has to be in the store before it opens.
  await reload(store, challengeId);
  // The expectation runs inside the handler, at the moment of the call: the route must be the
  // screen below by then, which shows that the sheet has closed first.
  const onPress = jest.fn(() => expect(navigationRef.getCurrentRoute()?.name).toBe('screen'));
  renderScreen(() => null, { store, screens: { [ROUTES.goalInfo()]: GoalInfo } });
  act(() => navigationRef.navigate(ROUTES.goalInfo(), { challengeId, onPress }));
  await screen.findByTestId('goalInfo:id/progress');
  expect(screen.getAllByText(/^Eat/)).toHaveLength(1);
  // The tags are gone and the entity has become a plain ampersand.
  expect(screen.getByText('Eat two & more')).toBeTruthy();
  fireEvent.press(await screen.findByTestId('goalInfo:id/progress'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
