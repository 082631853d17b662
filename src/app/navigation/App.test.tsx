import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { DeviceInfo } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { systemLinks } from '@/platform/links';
import { getGlobalHandler, setGlobalHandler } from '@/platform/uncaughtErrors';
import { actions } from '@/session';
import { calls, control } from '@test/platform';

import { start, store } from '../store';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

let mockFault: Error | null = null;
jest.mock('@/access/screens/LinkAccounts', () => ({
  LinkAccounts() {
    if (mockFault) throw mockFault;
    return null;
  },
}));

const previous = jest.fn();
setGlobalHandler(previous);
// The handler of the phone must be there before the app puts its own in front of it.
const { App } = require('./App') as typeof import('./App');

// The libraries warn of what is meant so, such as a tab named like its first screen.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

const isShown = (route: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));

test('a link that launches the signed-out app opens its screen after the sign-in, in its tab', async () => {
  jest.mocked(systemLinks.getInitial).mockResolvedValue('tavlinlabs://groups/view/5?isModal=1');
  render(<App />);
  await act(start);
  await screen.findByTestId('welcome:id/signin');

  const { email, password } = await control<{ email: string; password: string }>('POST', 'members');
  await act(async () => store.dispatch(actions.login({ username: email, password })));
  await isShown(ROUTES.communityDetails());
  expect(screen.getByTestId('tab:id/explore')).toBeSelected();

  // The screen that a later link names takes its place above the tab's first one.
  const [listener] = jest.mocked(systemLinks.onLink).mock.lastCall!;
  await act(async () => listener('tavlinlabs://events/view/7'));
  await isShown(ROUTES.eventDetails());
});

test('an exception ends its screen alone: tabs and links go on, and the screen can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(<App />);
  const [listener] = jest.mocked(systemLinks.onLink).mock.lastCall!;
  const open = (url: string) => act(async () => listener(url));

  mockFault = new Error('No such account');
  await open('tavlinlabs://user/accounts');
  await screen.findByText('No such account');
  await waitFor(async () =>
    expect(await keyValueStore.get('lastCrash')).toContain('No such account'),
  );
  fireEvent.press(screen.getByTestId('tab:id/more'));
  await waitFor(() => expect(screen.getByTestId('tab:id/more')).toBeSelected());
  await open('tavlinlabs://events/view/7');
  await isShown(ROUTES.eventDetails());

  mockFault = null;
  await open('tavlinlabs://user/accounts');
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText('No such account')).toBeNull();
  expect(previous).not.toHaveBeenCalled();
});

test('an uncaught error is stored and reported before the phone ends the app', async () => {
  const cases = [
    { isEmulator: true, reports: 0 },
    { isEmulator: false, reports: 1 },
  ];
  for (const { isEmulator, reports } of cases) {
    jest.mocked(DeviceInfo.isEmulator).mockResolvedValue(isEmulator);
    calls.length = 0;
    previous.mockClear();
    const error = new Error('No such screen');
    getGlobalHandler()(error, true);
    await waitFor(() => expect(previous).toHaveBeenCalledWith(error, true));
    const record = JSON.parse((await keyValueStore.get('lastCrash'))!) as Record<string, unknown>;
    expect(record).toMatchObject({
      error: 'No such screen',
      readableVersion: '1.0.0.1',
      isEmulator,
    });
    expect(record.userId).toBe(store.getState().core.general.current_user.userId);
    expect(calls.filter(({ url }) => url.endsWith('client_logs'))).toHaveLength(reports);
  }
});
