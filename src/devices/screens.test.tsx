/*
 * Draws the device screens with a store and a test platform, and checks what a member sees when
 * requests fail, repeat or are refused. Tests that need a member sign in first and give the
 * platform its devices through `control`; the requests made are then counted in `calls`. The
 * alert's test needs neither, as it passes everything in as route parameters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createStore } from '@/app/store';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { healthStore } from '@/platform/healthStore';
import { Text } from '@/ui';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import * as actions from './actions';
import { AppsDevicesStatusAlert } from './AppsDevicesStatusAlert';
import { ChallengeRecommendedDevices } from './ChallengeRecommendedDevices';
import { DeviceDetails } from './DeviceDetails';
import { PlatformDevice } from './PlatformDevice';
import * as selectors from './selectors';

/**
 * The sign-in comes first because the path of each device needs the member's `userId`. Devices are
 * added one after another, and the sign-in's result is handed back for its store.
 */
const signInWith = async (...devices: object[]) => {
  const signedIn = await signInMember();
  for (const device of devices) {
    await control('POST', `members/${signedIn.member.userId}/devices`, device);
  }
  return signedIn;
};

/**
 * Counts each PUT to the devices path, whether it syncs a partner's device or submits health data,
 * since both use that path. `calls` may already hold some, so compare a count before with one
 * after.
 */
const syncs = () =>
  calls.filter(({ method, url }) => method === 'PUT' && url.includes('apps_devices')).length;

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('a connected device that is opened before the list is there stays open, and tells why it can’t sync', async () => {
  const broken = { vendor: 'velora', isConnected: true, isBroken: true, syncedHoursAgo: 90 };
  await signInWith(broken);
  // A new store is used, not the one from the sign-in, so that the screen opens without a loaded
  // list.
  const store = createStore();
  const screens = { [ROUTES.deviceDetails()]: DeviceDetails };
  // Navigates while it is drawn, so that the details open at once with nothing pressed and no list
  // shown before.
  const Opener = ({ navigation }: { navigation: { navigate: (...to: unknown[]) => void } }) => {
    navigation.navigate(ROUTES.deviceDetails(), { vendorId: '14' });
    return null;
  };
  // Only the first request for the list fails; the one that Retry sends gets its answer.
  await control('POST', 'faults', { path: 'apps_devices', status: 503, times: 1 });
  renderScreen(Opener as never, { store, screens });
  const retry = await screen.findByText('Retry');
  // Nobody knows yet whether it is connected.
  expect(screen.queryByTestId('device:id/connect')).toBeNull();
  fireEvent.press(retry);
  await screen.findByText('Velora');
  await screen.findByText('This app or device is unable to sync');
  fireEvent.press(screen.getByTestId('device:id/sync'));
  await screen.findByText('Syncing activities...');
  // The sync has to end before the warning is dismissed, so the last check looks at a settled
  // screen.
  await waitFor(() => expect(screen.queryByText('Syncing activities...')).toBeNull());
  fireEvent.press(screen.getByText('Dismiss warning'));
  expect(screen.queryByText('This app or device is unable to sync')).toBeNull();
});

test('a challenge syncs the phone’s own platform once, however often its page is drawn', async () => {
  const { store } = await signInWith({ vendor: 'healthKit', isConnected: true });
  await store.dispatch(actions.getAppsDevices());
  // One tip is connected, so only connected tips count: Apple Health is kept and Stride Band must
  // not appear.
  const tips = [
    { vendorId: '1', vendor: 'healthKit', connected: true },
    { vendorId: '7', vendor: 'stride', connected: false },
  ];
  const params = { recommendedTrackingApps: tips };
  const before = syncs();
  for (let time = 0; time < 3; time += 1) {
    const { unmount } = renderScreen(ChallengeRecommendedDevices as never, { store, params });
    await screen.findByText('Apple Health');
    expect(screen.queryByText('Stride Band')).toBeNull();
    // Leaving only when no sync is under way means that a later drawing can't be held back merely
    // by an unfinished one.
    await waitFor(() => expect(selectors.isSyncingDevice(store.getState(), 1)).toBe(false));
    unmount();
  }
  expect(syncs() - before).toBe(1);
});

test('the platform card can be pressed again after a refusal', async () => {
  const { store } = await signInWith();
  await store.dispatch(actions.getAppsDevices());
  renderScreen(PlatformDevice as never, { store });
  // Looks the button up anew at each call, so that its state is read after the latest drawing.
  const button = () => screen.getByTestId('platformDevice:id/connect');
  jest.mocked(healthStore.init).mockRejectedValueOnce(new Error('Refused'));
  fireEvent.press(button());
  expect(button().props.accessibilityState).toMatchObject({ busy: true });
  await waitFor(() => expect(button().props.accessibilityState).toMatchObject({ busy: false }));
  expect(selectors.isSuccessfullyConnected(store.getState())).toBe(false);
  // Lets updates that are still pending finish inside `act` before the test ends.
  await act(async () => {});
});

// Both cases leave the alert without a position: there is no icon to measure, or `measure` never
// calls back.
test.each([
  ['is gone', null],
  ['never says where it is', { measure: () => {} }],
])('the alert can be read and closed when the icon it points at %s', async (_how, current) => {
  const closeCallback = jest.fn();
  const Opener = ({ navigation }: ScreenProps) => (
    <Text onPress={() => navigation.navigate('alert', { iconRef: { current }, closeCallback })}>
      {'home'}
    </Text>
  );
  renderScreen(Opener, { screens: { alert: AppsDevicesStatusAlert } });
  fireEvent.press(screen.getByText('home'));
  await screen.findByText('Connect an app or device');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(closeCallback).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Connect an app or device')).toBeNull();
});
