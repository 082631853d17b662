import { render, screen, waitFor } from '@testing-library/react-native';

import { dropSaved } from '@/core/persistence';
import { global } from '@/core/sessionRecord';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureItem } from '@/platform/secureItem';
import { appleWatchHelper } from '@/rewards/watch';
import { actions, selectors } from '@/session';
import { selectors as core } from '@/core';
import { createMember } from '@test/member';
import { control } from '@test/platform';

import { createStore, start, store } from '../store';

import { App } from './App';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

const { entries } = keyValueStore as unknown as { entries: Map<string, string> };
let savedLogin = '';
let userId = 0;

beforeAll(async () => {
  const member = await createMember();
  const { email: username, password } = member;
  await createStore().dispatch(actions.login({ username, password }));
  savedLogin = (await secureItem.get('loginUser'))!;
  userId = member.userId;
});

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store.dispatch(dropSaved());
  Object.assign(global, { token: '', savedLoginUser: null, savedRememberMe: undefined });
  entries.clear();
  entries.set('rememberMe', 'true');
  entries.set('lastExecVersion', '{"lastExecVersion":"1.0.0.1"}');
  await secureItem.set('loginUser', savedLogin);
});

const saved = (records: Record<string, unknown>) => (): void => {
  for (const [key, value] of Object.entries(records)) {
    entries.set(key, typeof value === 'string' ? value : JSON.stringify(value));
  }
};

const fault = new TypeError('No watch');
const fail = () => {
  throw fault;
};
const toWatch = () => jest.spyOn(appleWatchHelper, 'sendAuthTokenAndSubdomainToWatch');
const faults = () =>
  jest
    .mocked(console.error)
    .mock.calls.flat()
    .filter((one) => one instanceof Error);

test.each<[string, Error[], () => unknown]>([
  [
    'damaged records',
    [],
    saved({ 'state/auth': '{"user":', 'state/general': '[', rememberMe: '"' }),
  ],
  [
    'records of another shape',
    [],
    saved({
      'state/auth': { user: [], company: 'Northwind' },
      'state/general': { current_user: null, filters: [] },
      'state/notifications': { items: [null], unreadCount: {}, pushNotifications: null },
      'state/streams': { items: { 5: null }, ids: {} },
      'state/root/apps_devices': { items: null },
      'state/root/challenges': null,
      'state/root/onboarding': ['tasks'],
      'state/root/rewards': { achievements: { a: 1 }, levels: 'gold' },
      'state/root/settings': { isHiddenPrivacyInformationText: {} },
      isHiddenPrivacyInformation: [null, { slug: 'a' }],
    }),
  ],
  [
    'empty places among the tasks',
    [],
    () => control('POST', 'faults', { path: 'user_tasks', status: 200, body: { a: null } }),
  ],
  ['a step that fails once', [fault], () => toWatch().mockImplementationOnce(fail)],
])('a start with %s ends with the member signed in', async (_what, reported, prepare) => {
  await prepare();
  render(<App />);
  await start();
  await waitFor(() => expect(selectors.isLoggedIn(store.getState())).toBe(true));
  expect(await screen.findByTestId('tab:id/explore')).toBeTruthy();
  expect(core.getCurrentUserId(store.getState())).toBe(userId);
  expect(faults()).toEqual(reported);
  await control('DELETE', 'faults');
});

test.each<[string, () => unknown]>([
  ['that has outlived its installation', () => entries.clear()],
  [
    'of an unfinished registration',
    () => {
      const unfinished = savedLogin.replace('"registration":""', '"registration":"location"');
      entries.set('userSelectedLanguage', 'en-CA');
      return secureItem.set('loginUser', unfinished);
    },
  ],
])('a login %s shows none of its screens', async (_which, prepare) => {
  await prepare();
  const seen: unknown[] = [];
  // A key chain takes its time, in which the screens could come up.
  jest.spyOn(secureItem, 'reset').mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 300));
    seen.push(screen.queryByTestId('tab:id/explore'));
  });
  render(<App />);
  await start();
  expect(await screen.findByTestId('welcome:id/signin')).toBeTruthy();
  expect(seen).toEqual([null]);
});

test('a start that fails twice leads to the sign-in', async () => {
  toWatch().mockImplementationOnce(fail).mockImplementationOnce(fail);
  render(<App />);
  await start();
  expect(await screen.findByTestId('welcome:id/signin')).toBeTruthy();
  expect(await secureItem.get('loginUser')).toBeNull();
});
