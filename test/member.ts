import { waitFor } from '@testing-library/react-native';

import { createStore } from '@/app/store';
import { actions, selectors } from '@/session';

import { control } from './platform';

export interface TestMember {
  userId: number;
  email: string;
  password: string;
}

/** A member that no other test knows. */
export const createMember = (fields: object = {}) => control<TestMember>('POST', 'members', fields);

/** A fresh member, signed in on a phone of their own. */
export async function signInMember(fields: object = {}) {
  const member = await createMember(fields);
  const store = createStore();
  const { email: username, password } = member;
  await store.dispatch(actions.login({ username, password, rememberMe: true }));
  await waitFor(() => expect(selectors.isLoggedIn(store.getState())).toBe(true));
  return { store, member };
}
