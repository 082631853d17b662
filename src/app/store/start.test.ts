/*
 * Runs the start-up routine against a phone storage that each test fills, and reads the outcome
 * from the login events sent to analytics. One member is signed in beforehand, and the login this
 * leaves in the key chain is put back by the tests that need it. The start helper restores the
 * saved state and then initializes, as the app does. The last two tests go the other way: they let
 * followChanges write the state and look at what was stored.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState as PhoneState } from 'react-native';

import { createMember } from '@test/member';
import { control } from '@test/platform';
import { analytics } from '@/platform/analytics';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureItem } from '@/platform/secureItem';
import { actions as session, selectors } from '@/session';
import { followChanges, restore } from '@/core/persistence';
import { global } from '@/core/sessionRecord';
import type { AppState } from '@/core/state';

import { createStore } from '.';

import { initialize } from './initialize';

/**
 * Has to equal the version the app reports under test; otherwise even the quiet start would log
 * resetNewVersion.
 */
const VERSION = '1.0.0.1';
/**
 * The map behind the storage, so that tests can place and read raw texts, broken ones included.
 */
const { entries } = keyValueStore as unknown as { entries: Map<string, string> };

let savedLogin = '';

beforeAll(async () => {
  const { email, password } = await control<{ email: string; password: string }>('POST', 'members');
  // This store is thrown away; only the key chain entry it leaves behind is used later.
  await createStore().dispatch(session.login({ username: email, password }));
  savedLogin = (await secureItem.get('loginUser'))!;
});

/** Starts the app on what its phone holds, up to the decision who is signed in. */
async function start(stored: Record<string, unknown>) {
  // Empties the plain storage only. The key chain keeps the login that a test has set before.
  entries.clear();
  for (const [key, value] of Object.entries(stored)) {
    // Strings go in as they are, so '{[' stays unreadable; anything else becomes JSON.
    entries.set(key, typeof value === 'string' ? value : JSON.stringify(value));
  }
  const store = createStore();
  // Comes before initialize, so that a reset there also empties what was restored.
  await restore(store, keyValueStore);
  const languages = new Set<unknown>();
  store.subscribe(() => languages.add(store.getState().core.general.current_user.language));
  await store.dispatch(initialize());
  // Takes in whatever the mock has recorded so far, so calls left from an earlier test would count
  // too.
  const events = jest.mocked(analytics.log).mock.calls.filter(([name]) => name === 'login');
  const decisions = events.map(([, params]) => params?.method);
  return { store, decisions, languages: [...languages].filter(Boolean) };
}

/**
 * Start-up resets for a crash of the same version less than 30000 ms old: 10000 does, 40000 does
 * not.
 */
const crashedAgo = (ms: number, readableVersion = VERSION) => ({
  readableVersion,
  date: new Date(Date.now() - ms).toISOString(),
});
const known = { lastExecVersion: { lastExecVersion: VERSION } };

// The last value lists the expected resets in order. In the crash before an update no last version
// is stored; that differs from the current one, so both resets follow, the crash first.
test.each([
  ['a quiet start', known, []],
  ['a fresh crash', { ...known, lastCrash: crashedAgo(10000) }, ['resetCrash']],
  ['an old crash', { ...known, lastCrash: crashedAgo(40000) }, []],
  ["another version's crash", { ...known, lastCrash: crashedAgo(9, '0.9.0.1') }, []],
  ['a new version', { lastExecVersion: { lastExecVersion: '0.9' } }, ['resetNewVersion']],
  ['a crash before an update', { lastCrash: crashedAgo(9) }, ['resetCrash', 'resetNewVersion']],
  [
    'unreadable records',
    { ...known, isHiddenPrivacyInformationText: '{[', lastCrash: '{"', environmentEndpoints: '{"' },
    [],
  ],
])('after %s the member is still signed in', async (_what, stored, resets) => {
  await secureItem.set('loginUser', savedLogin);
  // One slice that can't be parsed and one with a single field: the first must not stop the start,
  // the second must be filled up with initial values.
  const saved = { 'state/root/rewards': '{[', 'state/root/resources': { numResources: 4 } };
  const kept = { ...saved, rememberMe: true, userSelectedLanguage: 'en-CA' };
  const { store, decisions, languages } = await start({ ...kept, ...stored });
  // A relogin needs both rememberMe and a saved login whose registration is an empty string.
  expect(decisions).toEqual([...resets, 'relogin']);
  // Screens load anew when it changes.
  expect(languages).toEqual(['en_CA']);
  // A reset empties what was saved; otherwise the stored fields stand among the initial ones.
  const { numResources, ids } = store.getState().resources;
  expect({ numResources, ids }).toEqual({ numResources: resets.length ? 0 : 4, ids: [] });
});

// The number says how many reads of the key chain fail. After one, the second read, made once the
// phone is in use, finds the login. After two, the login counts as unreadable, and the member is
// signed out without erasing it.
test.each([
  ['opens with the phone', 1, 'relogin'],
  ['refuses in the member’s hands too', 2, 'noSavedUser'],
])('a key chain that %s leaves the login alone', async (_when, times, decision) => {
  await secureItem.set('loginUser', savedLogin);
  const listen = jest.mocked(PhoneState.addEventListener);
  const get = jest.spyOn(secureItem, 'get');
  for (let time = 0; time < times; time += 1) get.mockRejectedValueOnce(new Error('Locked'));

  // Not awaited: the start stands still until the handler below is called.
  const started = start({ ...known, rememberMe: true });
  await waitFor(() => expect(listen).toHaveBeenCalled());
  expect(analytics.log).not.toHaveBeenCalledWith('login', expect.anything());
  // Plays the member opening the phone, which lets the second read go ahead.
  listen.mock.lastCall![1]('active' as never);
  expect((await started).decisions).toEqual([decision]);
  expect(await secureItem.get('loginUser')).toBe(savedLogin);
  expect(entries.get('rememberMe')).toBe('true');
});

test('a storage that refuses leaves the login alone', async () => {
  await secureItem.set('loginUser', savedLogin);
  // As a fresh process has it.
  global.savedRememberMe = undefined;
  // Taken before the spy is set, or the mock would end up calling itself.
  const { multiGet } = keyValueStore;
  const read = jest.spyOn(keyValueStore, 'multiGet').mockImplementation(async (keys) => {
    // Fails just the read of initialize's own keys; others go through.
    if (keys.includes('rememberMe')) throw new Error('Busy');
    return multiGet(keys);
  });
  const { decisions } = await start({ ...known, rememberMe: true });
  read.mockRestore();
  // Not an exact list: with nothing read, the last version is missing too, so resetNewVersion is
  // logged as well.
  expect(decisions).toContain('noSavedUser');
  expect(await secureItem.get('loginUser')).toBe(savedLogin);
  expect(entries.get('rememberMe')).toBe('true');
});

test('an unfinished registration starts signed out', async () => {
  // Any registration other than an empty string rules out the relogin, even with rememberMe set.
  const login_info = { registration: 'location', token: 'x' };
  await secureItem.set('loginUser', JSON.stringify({ login_info }));
  expect((await start({ ...known, rememberMe: true })).decisions).toEqual(['noSavedUser']);
});

test('what the features have loaded is there again at the next start', async () => {
  entries.clear();
  const store = createStore();
  const write = followChanges(store, keyValueStore);
  const { email: username, password } = await createMember();
  await store.dispatch(session.login({ username, password }));
  // Waiting for the loading flags keeps the state from changing between the write and the
  // comparison.
  const isBusy = () => Object.values(store.getState().core.loading).includes(true);
  await waitFor(() =>
    expect([selectors.isLoggedIn(store.getState()), isBusy()]).toEqual([true, false]),
  );
  await write();

  // A fresh store, so whatever it holds beyond initial values came from the storage.
  const next = createStore();
  await restore(next, keyValueStore);
  // Fields that hold nothing are no part of a text.
  const { core, auth, notifications, challenges, onboarding, ...whole } = JSON.parse(
    JSON.stringify(store.getState()),
  ) as AppState;
  const { current_user, filters } = core.general;
  expect(next.getState()).toMatchObject({
    core: { general: { current_user, filters } },
    auth: { user: auth.user, company: auth.company },
    challenges: { hasTrackedChallenge: challenges.hasTrackedChallenge },
    notifications: { items: notifications.items },
    // The survey's questions hold the member's measurements, which stay off the phone.
    onboarding: { ...onboarding, healthSurvey: { ...onboarding.healthSurvey, questions: [] } },
    ...whole,
  });
});

test('a record that cannot be written costs only itself', async () => {
  const store = createStore();
  const write = followChanges(store, keyValueStore);
  const cycle: Record<string, unknown> = {};
  // An object that contains itself makes JSON.stringify throw.
  cycle.self = cycle;
  // The store's own checks complain too.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store.dispatch({ type: 'SETTINGS/UPDATE_PRIVACY_INFORMATION_TEXT', payload: [cycle] });
  await write();
  // The record is still written, as an empty object, and the failure goes to analytics with the
  // message that reducers.ts gives its slices.
  expect(entries.get('state/root/settings')).toBe('{}');
  const text = expect.stringContaining('Failed to serialize data') as string;
  expect(analytics.log).toHaveBeenCalledWith('error', { text });
});
