/*
 * Overlaps session actions in a store and checks who ends up signed in. A typical test has the
 * platform hold back one answer, starts a rival action meanwhile, waits for both to finish, and
 * then compares the state, the storage or the push mock with what the later action should have
 * left. The storage and the global record are shared by the stores of this suite, so the setup
 * signs out and empties the call list before a test begins.
 */
import { calls, control } from '@test/platform';
import { createMember, signInMember } from '@test/member';
import { waitFor } from '@testing-library/react-native';

import { actions as challenges } from '@/challenges/model';
import { selectors as core } from '@/core';
import { global } from '@/core/sessionRecord';
import { createStore, type AppStore } from '@/app/store';
import { Storage } from '@/core/storage';
import { actions as notifications } from '@/notifications';
import { push } from '@/platform/push';
import { secureItem } from '@/platform/secureItem';

import { actions, selectors } from '.';

const isIn = (store: AppStore) => selectors.isLoggedIn(store.getState());
const addressOf = (store: AppStore) => core.getCurrentUser(store.getState()).email;
/**
 * Holds back one answer for the path by the given milliseconds; with times at 1, later requests to
 * it are answered normally.
 */
const delay = (path: string, ms: number) =>
  control('POST', 'faults', { path, delay: ms, times: 1 });

async function asCredentials(fields?: object) {
  const { email: username, password } = await createMember(fields);
  return { username, password };
}

beforeEach(async () => {
  await createStore().dispatch(actions.logoutInternal());
  // Emptied in place, since an imported binding cannot be assigned a new array.
  calls.length = 0;
});
afterEach(() => jest.restoreAllMocks());

test('of two sign-ins the second counts, whichever answer comes first', async () => {
  const [first, second] = [await asCredentials(), await asCredentials()];
  const store = createStore();
  await delay('auth/login', 100);
  const outcome = store.dispatch(actions.login(first));
  // Waiting for the second recorded call makes sure that the first sign-in is under way before its
  // rival starts.
  await waitFor(() => expect(calls).toHaveLength(2));
  await store.dispatch(actions.login(second));
  expect(await outcome).toBe(false);
  await waitFor(() => expect(isIn(store)).toBe(true));
  expect(addressOf(store)).toBe(second.username);
  expect(selectors.getLoginError(store.getState())).toBeUndefined();
});

test('what one member has asked for does not reach the next, and nobody is told of it', async () => {
  const { store, member } = await signInMember();
  await delay('v1/users', 150);
  const next = await createMember();
  const plan = { name: 'Race', type: 'competition', counts: [{ activity: 'Tennis' }] };
  const path = `members/${next.userId}/challenges`;
  const { challengeId } = await control<{ challengeId: number }>('POST', path, plan);
  await delay('memberships/challenges', 150);
  const late = [
    store.dispatch(actions.saveUser({ preferredName: 'Kit' })),
    store.dispatch(challenges.joinChallenge(challengeId, member.userId)),
  ];
  await store.dispatch(actions.logoutInternal());
  await store.dispatch(actions.login({ username: next.email, password: next.password }));
  // The delayed answers must have arrived before the checks below, or a leak would simply come too
  // late to be seen.
  await Promise.all(late);
  await waitFor(() => expect(isIn(store)).toBe(true));
  // Searching the whole state as text finds the earlier address in whichever slice it might
  // linger.
  expect(JSON.stringify(store.getState())).not.toContain(member.email);
  expect(store.getState().core.toasts).toEqual([]);
});

test('a sign-out while the session starts leaves no device registered for push', async () => {
  const { store } = await signInMember();
  await store.dispatch(notifications.registerDeviceForPush('phone', 'APNS'));
  // The secure item keeps a JSON text in its password field, and relogin takes the login_info part
  // of it.
  const saved = (await Storage.getGenericSecureItem('loginUser'))!.password;
  const { login_info: record } = JSON.parse(saved) as { login_info: object };
  // Forgets the registration made during the setup, so that the last expectation counts just what
  // the restarted session does.
  jest.mocked(push.register).mockClear();
  await delay('auth/current_user', 50);
  // The user's answer comes after 50 ms and the one about the device after 150 ms, so the session
  // gets its user while the sign-out still waits.
  await delay('registrations/phone', 150);
  void store.dispatch(actions.relogin(record));
  await waitFor(() => expect(calls.at(-1)!.url).toContain('current_user'));
  await store.dispatch(actions.logout());
  await waitFor(() => expect(selectors.isLoggedOut(store.getState())).toBe(true));
  expect(push.register).not.toHaveBeenCalled();
});

test('who signs in while the sign-out of another still waits stays signed in', async () => {
  const { store } = await signInMember();
  await store.dispatch(notifications.registerDeviceForPush('phone', 'APNS'));
  const next = await asCredentials();
  await delay('registrations/phone', 400);
  await store.dispatch(actions.logout());
  await store.dispatch(actions.login(next));
  await waitFor(() => expect(addressOf(store)).toBe(next.username));
  // The older sign-out must have run to its end before the state is compared, as its late cleanup
  // is what could throw the new member out.
  await waitFor(() => expect(selectors.isSigningOut(store.getState())).toBe(false));
  expect([isIn(store), addressOf(store)]).toEqual([true, next.username]);
  expect(await Storage.getItem('rememberMe')).toBe(true);
});

test('a key chain that refuses keeps nobody out and nobody in', async () => {
  const refuse = () => Promise.reject(new Error('locked'));
  jest.spyOn(secureItem, 'set').mockImplementation(refuse);
  jest.spyOn(secureItem, 'reset').mockImplementation(refuse);
  const { store } = await signInMember();
  expect(await Storage.getItem('rememberMe')).toBeNull();
  // Planted by hand, because the refused sign-in stored nothing and the removal would otherwise
  // have nothing to remove.
  await Storage.setItem('rememberMe', true);
  await store.dispatch(actions.logoutInternal());
  expect([isIn(store), global.token]).toEqual([false, '']);
  expect(await Storage.getItem('rememberMe')).toBeNull();
});

test('a confirmation link of somebody else leaves the member in their own account', async () => {
  const { store, member } = await signInMember();
  // Drops the requests of the setup's own sign-in, which would otherwise be searched for directory
  // and verify calls as well.
  calls.length = 0;
  await store.dispatch(actions.emailVerification('1', 'code', 'harbour'));
  expect(calls.filter(({ url }) => /directory|verify/.test(url))).toEqual([]);
  expect([isIn(store), addressOf(store)]).toEqual([true, member.email]);
  expect(store.getState().core.toasts[0]?.title).toBe('Unable to log in');
});
