/*
 * Runs the session's actions on real stores against a test server and checks the order of
 * requests, the login status, and what is saved or left behind. `calls` records the requests, and
 * `control` steers the server: it ends sessions, delays answers and reads mails. The token in
 * `global` and the secure item lie outside the store, so a second `createStore()` behaves like the
 * app after a restart. Much of a session's start runs on after its action has returned, which is
 * why results are awaited with `waitFor`.
 */
import { calls, control } from '@test/platform';
import { createMember, signInMember } from '@test/member';
import { waitFor } from '@testing-library/react-native';

import { Alert } from '@/core/alert';
import { selectors as core } from '@/core';
import { followChanges } from '@/core/persistence';
import { global } from '@/core/sessionRecord';
import { createStore, type AppStore } from '@/app/store';
import { appleSignIn } from '@/platform/appleSignIn';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureItem } from '@/platform/secureItem';

import { actions, selectors, type LoginInfo } from '.';

/**
 * The test's key-value store keeps its entries in a map. The cast reaches that map, so that tests
 * can search and empty the storage directly.
 */
const storage = (keyValueStore as unknown as { entries: Map<string, string> }).entries;
const statusOf = (store: AppStore) => selectors.getLoginStatus(store.getState());
/**
 * Lets requests left over from the start of a session finish before a test changes something on
 * the server. It needs real timers: under fake ones the promise would stay pending.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 60));
/**
 * A missing item is parsed as "null", and the optional chain makes that undefined, which is the
 * value that tests compare with after a sign-out.
 */
const savedLogin = async () =>
  (JSON.parse((await secureItem.get('loginUser')) ?? 'null') as { login_info: LoginInfo } | null)
    ?.login_info;

/** The requests so far, by method and path. */
const paths = () =>
  calls.map(({ method, url }) => {
    const { hostname, pathname } = new URL(url);
    // The digest differs for each address, so a fixed word takes its place, as `users/ID` does for
    // member ids. A path without the version prefix keeps its leading slash, which is why the
    // directory calls read `/user/local/HASH`.
    const path = pathname.replace(/^\/v1\/|\/$/g, '').replace(/[0-9a-f]{64}/, 'HASH');
    return `${method} ${hostname.split('.')[0]} ${path.replace(/users\/\d+/, 'users/ID')}`;
  });

beforeEach(async () => {
  // Any store will do, since the token and the saved login are shared between stores. The sign-out
  // has to come before the two clearings, as it may itself write to the storage and send requests.
  await createStore().dispatch(actions.logoutInternal());
  storage.clear();
  calls.length = 0;
});

/**
 * The calls that open a session, in their exact order. The refresh of the token follows them,
 * except after the proof of an address, where `ALL` comes next directly.
 */
const FIRST = [
  'GET northwind auth/current_user',
  'GET northwind filters',
  'GET northwind companies/1',
  'GET northwind tasks/user_tasks',
  'GET northwind feedback/100',
];
const ALL = [
  'GET northwind activity_categories',
  'GET northwind activity_logs',
  'GET northwind users/ID/privacy_settings',
  'GET northwind rewards',
  'GET northwind notifications/unread_count',
  'GET northwind notifications_clicked',
  'GET northwind emojis',
  'GET northwind users/user_properties',
  'GET northwind health_survey/hra_questions_refactor',
];
const REFRESH = 'PUT northwind auth/refresh_token';

describe('a session starts with the same calls in the same order', () => {
  async function expectStart(store: AppStore, expected: string[]) {
    await waitFor(() => expect(statusOf(store)).toBe('loggedIn'));
    // Compares only as many calls as are expected. Later ones do not matter, but an extra, missing
    // or swapped call within that range fails.
    await waitFor(() => expect(paths().slice(0, expected.length)).toEqual(expected));
  }

  test('after a sign-in', async () => {
    const { email: username, password } = await createMember();
    const store = createStore();
    void store.dispatch(actions.login({ username, password }));
    const sent = ['GET directory /user/local/HASH', 'POST login auth/login'];
    await expectStart(store, [
      ...sent,
      ...FIRST,
      REFRESH,
      ...ALL,
      'GET northwind users/apps_devices',
    ]);
  });

  test('from the saved login', async () => {
    const { member } = await signInMember();
    const record = (await savedLogin())!;
    // Drops the calls of the first sign-in, so that only those of the second store are compared.
    calls.length = 0;
    const store = createStore();
    void store.dispatch(actions.relogin(record));
    await expectStart(store, [...FIRST, REFRESH, ...ALL, 'GET northwind users/apps_devices']);
    expect(core.getCurrentUser(store.getState()).email).toBe(member.email);
  });

  test('after the proof of an address', async () => {
    const { store: first, member } = await signInMember({ isVerified: false });
    await first.dispatch(actions.updateUser({ sendVerificationEmail: true }));
    const [mail] = await control<{ links: { url: string }[] }[]>('GET', `mails?to=${member.email}`);
    // The link ends in the member's id and the code, so the last two segments are the arguments of
    // `emailVerification`.
    const [userId, code] = mail!.links[0]!.url.split('/').slice(-2);
    // Comes after the mail has been requested, because that request needs the session. The proof
    // then starts without one.
    await first.dispatch(actions.logoutInternal());
    calls.length = 0;
    const store = createStore();
    void store.dispatch(actions.emailVerification(userId!, code!, 'northwind'));
    const proof = [
      'GET directory /program/local/northwind',
      'POST login auth/login/verify',
      'POST login auth/verify',
    ];
    // A proven address also ends the registration, so two writes follow the usual calls. The saved
    // login then has an empty `registration`.
    const end = ['PUT northwind users/registration_done', 'PUT northwind users'];
    await expectStart(store, [...proof, ...FIRST, ...ALL, ...end]);
    expect(await savedLogin()).toMatchObject({ registration: '', subdomain: 'northwind' });
  });

  test('from the token of the older app, when the platform still knows it', async () => {
    await signInMember();
    // Copied now, because the sign-out further down empties `global.token`.
    const { token } = global;
    calls.length = 0;
    const store = createStore();
    const expiry = new Date('2030-01-01T00:00:00Z');
    void store.dispatch(actions.restoreLoginWithToken(token, expiry));
    await expectStart(store, [...FIRST, REFRESH, ...ALL]);
    expect(await savedLogin()).toMatchObject({
      token,
      subdomain: 'northwind',
      expirationDateTime: '2030-01-01T00:00:00.000Z',
    });
    // The token has just been found in the saved login, while the store's copy of the login data
    // holds blanks in its place.
    expect(selectors.getUser(store.getState()).login_info).toEqual({
      token: '',
      expirationDateTime: '',
      programName: '',
    });

    await store.dispatch(actions.logoutInternal());
    // The sign-out before this line removes the good session, so the empty token and the missing
    // saved login show that the unknown token left nothing behind.
    await store.dispatch(actions.restoreLoginWithToken('unknown', expiry));
    expect([statusOf(store), global.token, await savedLogin()]).toEqual([
      'loggedOut',
      '',
      undefined,
    ]);
  });

  test('for a partner’s member, whose programme becomes the host', async () => {
    await signInMember({ companyId: 8 });
    // Leaves out the directory and sign-in calls at positions 0 and 1. In the six that remain the
    // host changes from `aldermills` to `alderguild` right after `GET login companies`, the
    // request that sets the host to the programme it names.
    const start = paths().slice(2, 8);
    expect(start).toEqual([
      'GET aldermills auth/current_user',
      'GET aldermills filters',
      'GET login companies',
      'GET alderguild companies/8',
      'GET alderguild tasks/user_tasks',
      'GET alderguild feedback/104',
    ]);
  });
});

test('the token stands in the secure item alone, and after the sign-out nowhere', async () => {
  const { member } = await signInMember();
  const record = (await savedLogin())!;
  await createStore().dispatch(actions.logoutInternal());

  const store = createStore();
  const write = followChanges(store, keyValueStore);
  await store.dispatch(actions.login({ username: member.email, password: member.password }));
  await waitFor(() => expect(statusOf(store)).toBe('loggedIn'));
  // Puts the token into the member's `sso` record too, so the check of the storage below also
  // covers a token that reaches the store by this way.
  store.dispatch(actions.updateUserSSOInfo({ ssotype: 'Google', token: global.token }));
  store.dispatch(actions.updateRememberEmail(member.email, true));
  await write();
  // Kept before the sign-out, since every string contains the empty one and a search for an
  // emptied token would prove nothing.
  const { token } = global;
  const { loginStatus, ...auth } = store.getState().auth;
  expect(loginStatus).toBe('loggedIn');
  expect(JSON.stringify([auth.user.login_info, auth.login])).not.toContain(token);
  // Shows that the storage has really been written. Without it, the next check would also pass on
  // an empty storage.
  expect([...storage.values()].join()).toContain(member.email);
  expect([...storage.values()].join()).not.toContain(token);
  expect((await savedLogin())?.token).toBe(token);

  // Plants a saved user with the token in `global`, so the sign-out has to clear that copy as
  // well. The search below covers the whole of `global`.
  global.savedLoginUser = { login_info: { ...record, token } };
  await store.dispatch(actions.logoutInternal());
  await write();
  const left = JSON.stringify([store.getState(), global, [...storage], await savedLogin()]);
  expect(left).not.toContain(token);
  // What stays: the address for the next sign-in, and the region that the app talks to.
  expect(selectors.getUser(store.getState())).toMatchObject({ username: member.email, sso: {} });
  expect(core.getCurrentUser(store.getState())).toEqual({});
  expect([...storage.keys()]).toContain('environmentEndpoints');
  expect([...storage.keys()]).not.toContain('rememberMe');
});

describe('an expired session', () => {
  const alert = jest.fn();
  beforeEach(() => {
    Alert.alert = alert;
  });
  // The second test ends under fake timers. Left in place, they would keep `settle` in the next
  // test from ever finishing.
  afterEach(() => {
    delete Alert.alert;
    jest.useRealTimers();
  });
  // Sends three requests at once, so that several fail together on the same lost session.
  const load = (store: AppStore) =>
    Promise.all([1, 2, 3].map(() => store.dispatch(actions.getUser())));

  test('says so once, whatever number of requests failed, and leads to the welcome screen', async () => {
    const { store, member } = await signInMember();
    await settle();
    // Ends the session on the server only. The app still holds its token and learns of the loss
    // from the next answer.
    await control('DELETE', `members/${member.userId}/sessions`);
    // Timeouts stand still until the test moves them, while the listed functions stay real, so
    // that promises and requests can go on.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] });
    await load(store);
    await load(store);
    // Six requests have failed by now, in two rounds. The message waits for a timer, which gathers
    // them into one.
    expect(alert).not.toHaveBeenCalled();
    jest.advanceTimersByTime(3000);
    expect(alert).toHaveBeenCalledTimes(1);
    const [, text, [button]] = alert.mock.calls[0] as [string, string, { onPress(): void }[]];
    expect(text).toBe('Your session has expired. Please log in again.');
    // Restored before the button is pressed, so that the sign-out and the polling after it run in
    // real time.
    jest.useRealTimers();
    button!.onPress();
    await waitFor(() => expect(statusOf(store)).toBe('loggedOut'));
  });

  test('does not trouble who has signed in again meanwhile', async () => {
    const { store, member } = await signInMember();
    await settle();
    await control('DELETE', `members/${member.userId}/sessions`);
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] });
    await load(store);
    await store.dispatch(actions.logoutInternal());
    // Stands for a new sign-in between the failure and the message. When the timer runs out, the
    // token is no longer the one that expired.
    global.token = 'another session';
    jest.advanceTimersByTime(3000);
    expect(alert).not.toHaveBeenCalled();
  });

  test('found at the start of the app shows no signed-in screen', async () => {
    const { member } = await signInMember();
    const record = (await savedLogin())!;
    await settle();
    await control('DELETE', `members/${member.userId}/sessions`);
    const store = createStore();
    const seen = new Set<string>();
    // Notes the status after every change of the store. A set keeps the order of first appearance,
    // so even a brief `loggedIn` would show up in the comparison below.
    store.subscribe(() => seen.add(statusOf(store)));
    await store.dispatch(actions.relogin(record));
    await waitFor(() => expect(statusOf(store)).toBe('loggedOut'));
    // Gives late answers time to change the status before the list is compared.
    await settle();
    expect([...seen]).toEqual(['', 'loggedOut']);
    expect(alert).not.toHaveBeenCalled();
  });
});

test('a sign-out during the start of a session holds', async () => {
  const { email: username, password } = await createMember();
  const store = createStore();
  // Holds back the first answer of the session's start by 100 ms, once, so that the sign-out falls
  // in the middle of it.
  await control('POST', 'faults', { path: 'auth/current_user', delay: 100, times: 1 });
  await store.dispatch(actions.login({ username, password }));
  await store.dispatch(actions.logoutInternal());
  // Longer than the delay of 100 ms, so the held answer has arrived before the checks and could
  // have restarted the session.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(statusOf(store)).toBe('loggedOut');
  // `rewards` belongs to the later calls of a start, so its absence shows that the start did not
  // go on after the sign-out.
  expect(paths()).not.toContain('GET northwind rewards');
});

test('an unfinished registration goes on at its step', async () => {
  const { email: username, password } = await createMember({ registration: 'location' });
  const store = createStore();
  await store.dispatch(actions.login({ username, password }));
  await waitFor(() =>
    expect(selectors.getLoginRegistrationStep(store.getState())).toBe('location'),
  );
  expect(selectors.getCompany(store.getState()).companyId).toBe(1);
  expect(selectors.isLogining(store.getState())).toBe(false);
  // The member has a token, which the remaining steps of the registration need, yet does not count
  // as signed in. The status stays empty, and not `loggedOut`.
  expect([statusOf(store), global.token]).toEqual(['', expect.stringContaining('.')]);
});

test('a withdrawn Apple credential ends one session, not every later one', async () => {
  const { store, member } = await signInMember();
  // A stored Apple user id and a withdrawn credential together make the condition that ends the
  // session at the next start.
  storage.set('@AppleSignInUserID', 'apple.1');
  jest.mocked(appleSignIn.getCredentialState).mockResolvedValue('revoked');
  await store.dispatch(actions.relogin(await savedLogin()));
  await waitFor(() => expect(statusOf(store)).toBe('loggedOut'));
  // The credential still counts as withdrawn here, so this sign-in lasts only if the first
  // sign-out has also dropped the stored Apple id.
  await store.dispatch(actions.login({ username: member.email, password: member.password }));
  await waitFor(() => expect(statusOf(store)).toBe('loggedIn'));
  // The mocked answer would outlast this test, so it is set back for those that follow.
  jest.mocked(appleSignIn.getCredentialState).mockResolvedValue('authorized');
});

// Plain http is accepted for a localhost name only. The fourth and fifth addresses contain
// "localhost" without having it as their host: a URL parser reads the backslash as a slash, and
// takes what stands before the `@` as user data, so the host is `evil.example` in both. The sixth
// lacks the version path, and the last has no host at all.
test.each([
  ['https://login.region.example/v1/', true],
  ['http://login.localhost:4010/v1/', true],
  ['http://login.region.example/v1/', false],
  ['http://evil.example\\.localhost/v1/', false],
  ['http://localhost:x@evil.example/v1/', false],
  ['https://login.region.example', false],
  ['/v1/', false],
])('whether passwords may go to %s: %s', (address, isSafe) => {
  const TAVLIN_BASE_URL = 'https://{subdomain}.region.example/v1/';
  const environment = { environment: 'live', TAVLIN_LOGIN_URL: address, TAVLIN_BASE_URL };
  expect(actions.isSystemEnvironment(environment)).toBe(isSafe);
});
