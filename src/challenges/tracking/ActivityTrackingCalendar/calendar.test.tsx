/*
 * Drives the calendar and the list of a day by presses, and checks what reaches the platform and
 * what stays in the store. Each test signs a member in, stores logs through `control` and waits
 * for the catalogue before it renders a screen. Faults are set just before the step that has to
 * meet them, and `calls` holds the requests to compare afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { calls, control } from '@test/platform';
import { signInMember } from '@test/member';
import { renderScreen } from '@test/render';

import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { actions, constants, selectors, services, type ActivityLogEntry } from '@/challenges/model';
import { Button } from '@/ui';

import { ActivityTrackingList, type TrackActivitiesListProps } from '../ActivityTrackingList';

import { ActivityTrackingCalendar } from '.';

const { addDays, today } = services.helper;

// Time goes on as usual, and what is due after a test goes with it.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

/** The app hands a screen its route's parameters as properties. */
const Calendar = ({ navigation, route }: ScreenProps) => (
  <ActivityTrackingCalendar {...{ navigation, route, ...route.params }} onClose={() => {}} />
);

/** A signed-in member with the catalogue and the given logs. */
async function createTracker(logs: object[] = []) {
  // The member comes first, as the path of the logs needs the id. The stored logs are handed back
  // because a test needs their ids to find them in the store, and the wait lets tests read the
  // units straight after this call.
  const { store, member } = await signInMember();
  const tracked = await control<ActivityLogEntry[]>(
    'POST',
    `members/${member.userId}/activity_logs`,
    { logs },
  );
  await waitFor(() => expect(selectors.getVisibleActivityUnits(store.getState())).not.toEqual([]));
  return { store, tracked };
}

/**
 * Looks for a part of the address, so requests count whatever their query is.
 */
const sent = (method: string) =>
  calls.filter((call) => call.method === method && call.url.includes('activity_logs'));
/**
 * Gives requests 300 ms to come and go, inside `act` so that the state they change is drawn. The
 * fake clock moves along with real time, so this timer runs out by itself.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 300)));

// The second column overrides words of the default entry, 20 min of Yoga today. The third is the
// quantity that must be sent, null when nothing may be sent, or "warning" when the entry has to
// stop at the warning screen. The row with "30" equals the log stored at the start of the test.
test.each([
  ['in any case, with a comma', { type: 'YOGA', unit: 'Min', quantity: '1,5' }, '1.5'],
  ['less than 1', { quantity: '0.5' }, null],
  ['no number', { quantity: '12a' }, null],
  ['tomorrow', { date: addDays(today(), 1) }, null],
  ['a day that the calendar lacks', { date: '2024-02-30' }, null],
  ['an activity that nobody can track', { type: 'Napping' }, null],
  ['what is tracked already', { quantity: '30' }, null],
  ['from 1200 points on only after a warning', { quantity: '600' }, 'warning'],
])('an entry that the calendar is opened with: %s', async (_name, words, expected) => {
  const { store } = await createTracker([{ activity: 'Yoga', quantity: 30 }]);
  const params = { type: 'Yoga', unit: 'min', quantity: '20', date: 'today', ...words };
  const routes = [ROUTES.overTrackingModal()];
  renderScreen(Calendar, { store, params, routes });
  // That nothing is sent cannot be waited for: the list of requests is empty from the start, and a
  // `waitFor` would pass at once. Those rows let time pass before they look.
  const isSent = expected && expected !== 'warning';
  if (isSent) await waitFor(() => expect(sent('POST')).not.toEqual([]));
  else await settle();
  const posted = sent('POST').map(({ body }) => (body as { activities: object[] }).activities);
  if (expected === 'warning') await screen.findAllByText(ROUTES.overTrackingModal());
  const entry = { activityName: 'Yoga', quantity: expected, date: today() };
  // The outer array stands for requests and the inner one for the entries of a request, so this
  // asks for exactly one request with exactly one entry. The entry's other fields are left open.
  expect(posted).toEqual(isSent ? [[expect.objectContaining(entry)]] : []);
});

test('a log that a day hands back as removed goes with the batch, until it is gone', async () => {
  const { store, tracked } = await createTracker([{ activity: 'Yoga', quantity: 30 }]);
  const [log] = tracked;
  // Marks the explainer as shown, or the day that is handed back would open it over the calendar.
  store.dispatch(actions.showFirstActivityTrackModal());
  // Takes the place of the day's list and hands back a single deleted entry, with nothing pending
  // or changed.
  const List = ({ navigation, route }: ScreenProps<TrackActivitiesListProps>) => {
    const remove = () => {
      route.params?.callback?.([], [], [{ ...log!, quantity: '30' }]);
      navigation.goBack();
    };
    return <Button label="Remove it" onPress={remove} />;
  };
  renderScreen(Calendar, {
    store,
    screens: { [ROUTES.activityTrackingList()]: List },
  });
  fireEvent.press(screen.getByTestId(`calendarDay:id/${today()}`));
  fireEvent.press(await screen.findByText('Remove it'));
  await settle();

  // Only the first DELETE fails. The log must then still be in the store and the calendar still
  // open, since the next step presses "Next" again.
  await control('POST', 'faults', {
    method: 'DELETE',
    path: 'activity_logs',
    status: 503,
    times: 1,
  });
  fireEvent.press(screen.getByText('Next'));
  await settle();
  expect(selectors.getActivityLogById(store.getState(), log!.activityLogId)).toBeDefined();

  fireEvent.press(screen.getByText('Next'));
  await waitFor(() =>
    expect(selectors.getActivityLogById(store.getState(), log!.activityLogId)).toBeUndefined(),
  );
  // One request failed and one worked, which shows that the batch kept the deletion for the second
  // press.
  expect(sent('DELETE')).toHaveLength(2);
});

test('the day of a challenge stays open until its entries are stored, which they are once', async () => {
  const { store } = await createTracker();
  const activities = selectors.getVisibleActivityUnits(store.getState());
  // Without a `callback` the list sends its entries itself. It opens in the search, where "Done"
  // is hidden; "Cancel" leaves the search and brings the button up, although the batch is still
  // the one it started with.
  const params: TrackActivitiesListProps = {
    title: 'A day',
    challengeId: 5,
    selectedDate: today(),
    activities,
    searchKey: constants.ACTIVITIES_SEARCH_KEYS,
    pendingActivities: [{ ...activities[0]!, date: today(), quantity: '5' }],
    isFocusedInput: true,
  };
  const route = ROUTES.activityTrackingList();
  const Card = ({ navigation }: ScreenProps) => (
    <Button label="Open" onPress={() => navigateFrom(navigation, route)} />
  );
  const List = (props: ScreenProps) => <ActivityTrackingList {...props} {...params} />;
  renderScreen(Card, { store, screens: { [route]: List } });
  fireEvent.press(screen.getByText('Open'));
  fireEvent.press(await screen.findByText('Cancel'));

  // Meets the first POST only. The second press on "Done" works just when the list has stayed open
  // after it.
  const fault = { method: 'POST', path: 'activity_logs', isCut: 'answer', times: 1 };
  await control('POST', 'faults', fault);
  fireEvent.press(screen.getByText('Done'));
  await settle();
  fireEvent.press(screen.getByText('Done'));
  await settle();
  expect(screen.queryByText('Done')).toBeNull();
  // Equal bodies mean that the second try repeats the first one in full, rather than making up new
  // entries.
  const [lost, again] = sent('POST').map(({ body }) => body);
  expect(again).toEqual(lost);
});

test('the dots of a month come as soon as the platform answers', async () => {
  const { store } = await createTracker([{ activity: 'Yoga', quantity: 30 }]);
  await control('POST', 'faults', { path: 'startDate=', status: 503, times: 1 });
  renderScreen(Calendar, { store });
  await settle();
  const getDay = () => screen.getByTestId(`calendarDay:id/${today()}`);
  expect(getDay().props.accessibilityLabel).not.toContain('tracked');
  // Moves the clock on by 5 seconds, so that what is due within that time runs now and the test
  // need not wait for it.
  act(() => void jest.advanceTimersByTime(5000));
  await settle();
  expect(getDay().props.accessibilityLabel).toContain('tracked');
});
