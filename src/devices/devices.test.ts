/*
 * Drives the devices' reducer, selectors and actions through the app's store, against a test
 * platform that runs in the same process and records its calls. The first group loads devices into
 * the state by a bare action and looks at selectors alone. The others sign a member in, set up
 * devices on the platform's side, load them, and then follow a connection, a sync or a
 * disconnection to its end. What they check is the state, the toasts, the recorded calls and the
 * mocks of the health store and its background task. Many flows are started without awaiting them,
 * so the end is awaited by `waitFor`.
 */
import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { createStore } from '@/app/store';
import type { TrackingApp } from '@/challenges/model';
import { Alert } from '@/core/alert';
import { getCurrentUser, getToasts } from '@/core/selectors';
import { healthStore, type HealthSample } from '@/platform/healthStore';
import { healthTask } from '@/platform/healthTask';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { Platform } from '@/platform/os';
import { actions as session } from '@/session';
import { signInMember } from '@test/member';
import { calls, control, getPlatform } from '@test/platform';

import * as actions from './actions';
import { onDeviceConnect, onDeviceSync } from './connections';
import { reducer } from './reducer';
import * as selectors from './selectors';
import type { AppsDevice } from './types';

/**
 * `jest.mocked` only changes the type: the module must already be a mock when this line runs.
 */
const store = jest.mocked(healthStore);
const task = jest.mocked(healthTask);
/**
 * One sample at today's local midnight that starts and ends at once. Its 4321 steps come back
 * below as the quantity in the member's activity log.
 */
const steps = (): HealthSample[] => {
  const startDate = dayjs().startOf('day').toISOString();
  return [{ startDate, endDate: startDate, value: 4321, device: {} }];
};
/**
 * Matches a part of the URL, so calls to a single device below that path count as well. The method
 * tells them apart: PUT carries health data here, POST would register a device.
 */
const sent = (method: string) =>
  calls.filter((call) => call.method === method && call.url.includes('users/apps_devices'));

type Setting = Record<string, unknown> & { vendor: string };

/**
 * The devices are set on the platform before `getAppsDevices` loads them, as a setting made later
 * stays unseen until the next load. `find`, `isSyncing` and `toasts` read the state anew at each
 * call, so they can be polled by `waitFor`. A vendor that isn't loaded makes `find` return
 * undefined in spite of its type.
 */
async function signInWith(...devices: Setting[]) {
  const signedIn = await signInMember();
  const { store: phone, member } = signedIn;
  for (const device of devices) await control('POST', `members/${member.userId}/devices`, device);
  const { dispatch, getState } = phone;
  await dispatch(actions.getAppsDevices());
  const find = (vendor: string) =>
    selectors.getAllDevices(getState()).find((device) => device.vendor === vendor)!;
  const isSyncing = (vendor: string) =>
    selectors.isSyncingDevice(getState(), find(vendor).vendorId);
  const toasts = () => getToasts(getState()).map(({ message }) => message);
  return { ...signedIn, dispatch, getState, find, isSyncing, toasts };
}

/**
 * Asks the platform rather than the app, so it shows what really arrived and was kept.
 */
const logsOf = (userId: number) =>
  control<{ activityName: string; quantity: number; vendorId: string }[]>(
    'GET',
    `members/${userId}/activity_logs`,
  );

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Of the daily sums only the steps have a sample, so by default a read isn't empty and yields
  // one movement.
  store.getDailySums.mockImplementation(async (kind) => (kind === 'StepCount' ? steps() : []));
});

describe('the state', () => {
  // Puts devices into a fresh store without any request. As keys of `items` the ids become text,
  // while `ids` keeps them as given: 5 is stored under "5" but listed as 5.
  const load = (...devices: Partial<AppsDevice>[]) => {
    const phone = createStore();
    const items = Object.fromEntries(devices.map((device) => [device.vendorId, device]));
    const payload = { items, ids: devices.map(({ vendorId }) => vendorId) };
    phone.dispatch({ type: 'APPS_DEVICES/GET_APPS_DEVICES_SUCCESS', payload });
    return phone.getState();
  };
  // Runs while the table below is built, a little before the tests themselves. The silence can
  // therefore only grow: 72 hours is surely reached, and 71 has an hour to spare.
  const hoursAgo = (hours: number) => dayjs().subtract(hours, 'hour').toISOString();

  // The two booleans are the expected warning and the expected error. A `notifyWarning` of false
  // outweighs even 240 hours of silence, and a device without a sync date isn't warned about. For
  // `notifyDisconnected` the text '1' counts, but the number 1 doesn't.
  test.each<[string, Partial<AppsDevice>, boolean, boolean]>([
    ['silent for 71 hours', { lastSyncDate: hoursAgo(71) }, false, false],
    ['silent for 72 hours', { lastSyncDate: hoursAgo(72) }, true, false],
    ['never heard of', { lastSyncDate: null }, false, false],
    ['well by the platform', { lastSyncDate: hoursAgo(240), notifyWarning: false }, false, false],
    ['warned by the platform', { notifyWarning: '1' }, true, false],
    ['broken', { notifyWarning: false, notifyDisconnected: '1' }, false, true],
    ['not broken', { notifyWarning: false, notifyDisconnected: 1 }, false, false],
  ])('a device %s', (_what, fields, isWarned, isBroken) => {
    const state = load({ vendorId: 5, ...fields });
    expect(selectors.getIsAtLeastOneDeviceInWarning(state)).toBe(isWarned);
    expect(selectors.getIsAtLeastOneDeviceInError(state)).toBe(isBroken);
  });

  test('a challenge names devices by text ids, and those that it says are connected go alone', () => {
    const state = load(
      { vendorId: 5, vendor: 'b', displayName: 'B' },
      { vendorId: '1', vendor: 'healthKit', displayName: 'Z', connected: true },
      { vendorId: 7, vendor: 'a', displayName: 'A' },
    );
    const ids = (...tips: { vendorId: string; connected?: boolean }[]) =>
      selectors.getRecommendedDevices(state, tips as TrackingApp[]).map(({ vendorId }) => vendorId);
    // The connected device leads although its name is Z, then A comes before B. The id "9" matches
    // no device and drops out. The ids returned are those of the state, so "7" is found as the
    // number 7.
    expect(ids({ vendorId: '5' }, { vendorId: '7' }, { vendorId: '1' }, { vendorId: '9' })).toEqual(
      ['1', 7, 5],
    );
    // One tip marked as connected is enough to leave out all tips that aren't: 7 is gone.
    expect(ids({ vendorId: '5', connected: true }, { vendorId: '7' })).toEqual([5]);
  });

  test('a connection that was cut off by the end of the app is over at the next start', () => {
    const before = reducer(undefined, actions.startConnecting());
    // The flag is already cleared in the form that gets stored, so a saved state can't bring back
    // an attempt that nothing will finish.
    expect(reducer.savedForm!.toStored!(before)).toMatchObject({ isConnecting: false });
  });
});

test('a warning stays away for longer each time, until its device is well again', async () => {
  const { dispatch, getState, find, member } = await signInWith({
    vendor: 'velora',
    isConnected: true,
    isBroken: true,
  });
  const { vendorId } = find('velora');
  // Each call adds five to the interval up to 30. The seventh call is there to show the limit: it
  // gives 30 again, not 35.
  const intervals = Array.from({ length: 7 }, () => {
    dispatch(actions.updateDeviceNextWarningDate(vendorId));
    return selectors.getDeviceWarningDatesByVendorId(getState(), vendorId)!.nextWarningInterval;
  });
  expect(intervals).toEqual([5, 10, 15, 20, 25, 30, 30]);
  // The platform still reports the device as broken, yet the postponed warning hides it. Loading
  // the devices again must not shorten the interval while that lasts; only the repaired device
  // below brings it back to 0.
  expect(selectors.getIsAtLeastOneDeviceInError(getState())).toBe(false);
  await dispatch(actions.getAppsDevices());
  expect(selectors.getAllDeviceWarningDates(getState())[vendorId]!.nextWarningInterval).toBe(30);
  const repaired = { vendor: 'velora', isBroken: false };
  await control('POST', `members/${member.userId}/devices`, repaired);
  await dispatch(actions.getAppsDevices());
  expect(selectors.getAllDeviceWarningDates(getState())[vendorId]!.nextWarningInterval).toBe(0);
});

test('the first device pays its task once, whoever asks', async () => {
  const { dispatch, getState, member } = await signInWith();
  const groups = ['apps_and_devices'];
  await control('POST', `members/${member.userId}/tasks`, { groups });
  const { onboarding } = (await import('@/app/store/features')).features;
  await dispatch(onboarding.actions.getUserTasks());
  const points = Number(onboarding.selectors.getAppsDevicesPoints(getState()));
  // The points may be missing or not a whole number: undefined becomes 0, and 12.7 would become
  // 12.
  const before = Math.trunc(Number(getCurrentUser(getState()).points) || 0);
  // Nothing is awaited between the two calls, so the second one must find the task paid already by
  // the first, before any answer of the platform.
  dispatch(actions.payFirstDevice());
  dispatch(actions.payFirstDevice());
  // With a task worth 0 points the next line would hold even if nothing had been paid.
  expect(points).toBeGreaterThan(0);
  expect(getCurrentUser(getState()).points).toBe(before + points);
});

describe('the phone’s health store', () => {
  test('is registered once it shows data, sends the same days once, and stops with its disconnection', async () => {
    const { dispatch, find, isSyncing, getState, toasts, member } = await signInWith();
    const change = jest.fn();
    // Not awaited, because the next line needs the state in the middle of the attempt:
    // `isConnecting` has to be set before anything is answered.
    dispatch(onDeviceConnect(find('healthKit'), change));
    expect(selectors.isConnecting(getState())).toBe(true);
    await waitFor(() => expect(find('healthKit').connected).toBe(true));
    await waitFor(() => expect(sent('PUT')).toHaveLength(1));
    // The first sync must be over here. Otherwise the final `false` might be missing from the
    // calls checked next, and the sync asked for below would overlap with this one.
    await waitFor(() => expect(isSyncing('healthKit')).toBe(false));
    expect(change.mock.calls).toEqual([[true], [false]]);
    expect(selectors.isSuccessfullyConnected(getState())).toBe(true);
    expect(toasts()).toEqual(['Success! Your app or device is connected.']);
    expect(task.initTavlinBackgroundTask).toHaveBeenCalledTimes(1);

    dispatch(onDeviceSync(find('healthKit')));
    await waitFor(() => expect(toasts()[0]).toContain('Successfully synced Apple Health'));
    // Both syncs covered the same day, and still there is one entry of 4321 steps, neither two
    // entries nor a doubled quantity.
    const logs = await logsOf(member.userId);
    expect(logs.map(({ activityName, quantity }) => [activityName, quantity])).toEqual([
      ['Walking', 4321],
    ]);

    await dispatch(actions.disconnectDevice(find('healthKit')));
    expect(find('healthKit').connected).toBe(false);
    expect(task.clearTavlinBackgroundTask).toHaveBeenCalledTimes(1);
  });

  // The last column says whether the member sees an alert: a refusal ends quietly, the other two
  // don't. The empty store needs a lasting mock instead of a single answer, since one read asks
  // for three kinds of daily sums.
  test.each<[string, () => void, boolean]>([
    ['is not there', () => store.isAvailable.mockResolvedValueOnce(false), true],
    ['refuses', () => store.init.mockRejectedValueOnce(new Error('Refused')), false],
    ['is empty', () => store.getDailySums.mockResolvedValue([]), true],
  ])('that %s ends the attempt as failed', async (_what, prepare, isAlerted) => {
    const { dispatch, getState, find } = await signInWith();
    const alert = (Alert.alert = jest.fn());
    prepare();
    const change = jest.fn();
    dispatch(onDeviceConnect(find('healthKit'), change));
    await waitFor(() => expect(change).toHaveBeenLastCalledWith(false));
    expect(selectors.isConnecting(getState())).toBe(false);
    expect(selectors.isSuccessfullyConnected(getState())).toBe(false);
    // That no alert comes can't be polled for, so this case waits a little over a second to give a
    // late one time to appear.
    if (isAlerted) await waitFor(() => expect(alert).toHaveBeenCalled());
    else await new Promise((resolve) => setTimeout(resolve, 1100));
    expect([alert.mock.calls.length > 0, sent('POST').length]).toEqual([isAlerted, 0]);
  });

  test.each([
    ['can’t be opened', () => store.init.mockRejectedValueOnce(new Error('No answer'))],
    [
      'answers no question',
      () => {
        // The reader turns a failed query into no data instead of failing, so here the read itself
        // succeeds with nothing in it. The other case fails earlier, in `init`. Both must end in
        // the same toast.
        store.getDailySums.mockRejectedValue(new Error('No answer'));
        store.getSleep.mockRejectedValueOnce(new Error('No answer'));
      },
    ],
  ])('that %s ends the sync with a toast', async (_how, prepare) => {
    const { dispatch, find, isSyncing, toasts } = await signInWith();
    prepare();
    await dispatch(actions.submitHealthKitData(find('healthKit'), true));
    expect(isSyncing('healthKit')).toBe(false);
    expect(toasts()[0]).toContain('We had a problem syncing Apple Health');
  });

  test('is never sent to the account of whoever has signed in meanwhile', async () => {
    const { dispatch, getState, find } = await signInWith();
    let answer = () => {};
    // Keeps the sleep query open until `answer` is called. The read waits for all its queries, so
    // the sign-out and the next sign-in fall in the middle of it.
    store.getSleep.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve([]))));
    const sync = dispatch(actions.submitHealthKitData(find('healthKit')));
    await dispatch(session.logoutInternal());
    await signInMember();
    answer();
    // Only when the sync has run to its end does the missing PUT prove anything.
    await sync;
    expect([sent('PUT').length, getToasts(getState())]).toEqual([0, []]);
  });

  test('is read at the start of a session where it is connected', async () => {
    const { dispatch } = await signInWith({ vendor: 'healthKit', isConnected: true });
    await dispatch(actions.initNativeApps());
    await waitFor(() => expect(sent('PUT')).toHaveLength(1));
    // The URL has to end with a slash, because the background upload appends `users/apps_devices`
    // directly to it.
    expect(task.initTavlinBackgroundTask).toHaveBeenCalledWith(
      expect.objectContaining({ url: expect.stringMatching(/\/v1\/$/), vendorName: 'iOS Health' }),
    );
  });

  test('is no matter of Android', async () => {
    // Set before the sign-in so that everything after it runs as on Android. The object is shared
    // with the other tests, hence the return to iOS at the end.
    Platform.OS = 'android';
    const { dispatch, getState, find } = await signInWith({
      vendor: 'healthKit',
      isConnected: true,
    });
    await dispatch(actions.initNativeApps());
    expect([store.isAvailable.mock.calls, task.initTavlinBackgroundTask.mock.calls]).toEqual([
      [],
      [],
    ]);
    expect(selectors.getPlatformDevice(getState())).toBe(find('googlefit'));
    Platform.OS = 'ios';
  });
});

describe('an outside account', () => {
  beforeEach(() => {
    // Leads the app's `fetch` into the platform in this process. The host goes along as a header,
    // since `inject` opens no connection that would tell it. Only the URL is passed on, and the
    // answer offers just `headers` and `text()`.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
      const { host } = new URL(String(url));
      const reply = await getPlatform().inject({ url: String(url), headers: { host } });
      const headers = { 'content-type': String(reply.headers['content-type']) };
      return { headers: new Headers(headers), text: async () => reply.payload } as Response;
    });
  });

  /** What the partner's page hands to the app. */
  async function visit(device: AppsDevice, outcome: string): Promise<string> {
    // Runs as soon as `visit` is called, before its first await, so the connection must have
    // opened the browser within its own dispatch.
    const [address] = jest.mocked(inAppBrowser.open).mock.lastCall!;
    expect(address).toBe(`${device.loginUrl}?isMobileApp=1&origin=tavlinlabs%3A%2F%2F`);
    const page = await getPlatform().inject(`${address}&outcome=${outcome}`);
    // The page holds the link as a quoted string literal. The pattern captures it with its quotes,
    // and `JSON.parse` undoes the escapes.
    return JSON.parse(/openInApp\((".*?")\)<\/script>/.exec(page.payload)![1]!) as string;
  }

  test.each([
    ['connect', true],
    ['refuse', false],
  ])('comes back by a page of ours that tells the outcome: %s', async (outcome, isConnected) => {
    const { dispatch, getState, find } = await signInWith();
    dispatch(onDeviceConnect(find('stride')));
    const link = await visit(find('stride'), outcome);
    await dispatch(actions.deviceConnectOauthReceiveCode(link));
    await waitFor(() => expect(find('stride').connected).toBe(isConnected));
    expect(selectors.isSuccessfullyConnected(getState())).toBe(isConnected);
    expect(selectors.isConnecting(getState())).toBe(false);
    // The link passes through the app on its way back, but a code from its query must not end up
    // in the log.
    expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain('code=');
  });

  test('that comes back after a sign-out says nothing, and holds up no later connection', async () => {
    const { dispatch, getState } = await signInWith();
    await dispatch(session.logoutInternal());
    // Empties the shared array in place, so that only calls made after the sign-out are counted.
    calls.length = 0;
    dispatch(actions.connectDevice());
    await dispatch(
      actions.deviceConnectOauthReceiveCode('http://northwind.localhost/integrate/index'),
    );
    expect([getToasts(getState()), calls]).toEqual([[], []]);
    expect(selectors.isConnecting(getState())).toBe(false);
    expect(selectors.isSuccessfullyConnected(getState())).toBe(false);
  });

  test('comes back by a link of the app', async () => {
    const { dispatch, find } = await signInWith();
    dispatch(onDeviceConnect(find('norvik')));
    const link = await visit(find('norvik'), 'connect');
    expect(link).toContain('deviceadd/?message=safely_joined_user_external_service');
  });

  test('that is broken tells so when it is synced, and stays connected when it can’t be disconnected', async () => {
    const broken = { vendor: 'velora', isConnected: true, isBroken: true };
    const { dispatch, find, isSyncing, getState, toasts } = await signInWith(broken);
    await dispatch(actions.syncDevice(find('velora')));
    expect([isSyncing('velora'), toasts()[0]]).toEqual([
      false,
      'Velora no longer answers. Please connect it again.',
    ]);
    // Fails one request only, the disconnection that follows. The device must stay connected in
    // the state until the platform has agreed, and the error is kept for the screen.
    await control('POST', 'faults', { path: 'apps_devices/14', status: 500, times: 1 });
    await dispatch(actions.disconnectDevice(find('velora')));
    expect(find('velora').connected).toBe(true);
    expect(selectors.getDisconnectionError(getState())).toBeTruthy();
  });
});
