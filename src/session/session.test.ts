import { control } from '@test/platform';

import { createStore } from '@/app/store';
import { global } from '@/app/session';
import { secureItem } from '@/platform/secureItem';

import { actions, selectors } from '.';

const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

test('a member signs in, is known, and signs out without a trace of the token', async () => {
  const { email, password } = await control<{ email: string; password: string }>('POST', 'members');
  const store = createStore();
  await store.dispatch(actions.login({ username: email, password, rememberMe: true }));
  await settle();
  expect(selectors.isLoggedIn(store.getState())).toBe(true);
  expect(store.getState().core.general.current_user.email).toBe(email);
  expect(JSON.stringify(store.getState())).not.toContain(global.token);

  await store.dispatch(actions.logoutInternal());
  expect(selectors.getLoginStatus(store.getState())).toBe('loggedOut');
  expect(global.token).toBe('');
  expect(await secureItem.get('loginUser')).toBeNull();
});
