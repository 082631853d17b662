/*
 * Runs the session against the recorded platform calls with the edition switched to 'myfernwise',
 * covering a sign-out and a refused registration.
 */
import { calls } from '@test/platform';
import { signInMember } from '@test/member';
import { waitFor } from '@testing-library/react-native';

import { Alert } from '@/core/alert';
import { createStore } from '@/app/store';

import { actions, selectors } from '.';

// Jest lifts this above the imports, so modules that read the edition while loading already see
// the changed one. The other settings stay real.
jest.mock('@/platform/settings', () => {
  const { settings } =
    jest.requireActual<typeof import('@/platform/settings')>('@/platform/settings');
  return { settings: { ...settings, edition: 'myfernwise' } };
});

/**
 * Recorded calls whose address contains the given part; an empty list proves that nothing was sent
 * there.
 */
const asked = (part: string) => calls.filter(({ url }) => url.includes(part));

test('the partner’s edition has one region, and its programme waits after the sign-out', async () => {
  const { store } = await signInMember({ companyId: null, partnerId: 101 });
  await store.dispatch(actions.logoutInternal());
  await waitFor(() => expect(selectors.getPartnerId(store.getState())).toBe(101));
  expect(selectors.getOtherEnabledExternalServices(store.getState())).toEqual(['MyTrelwick']);
  expect(selectors.getSlides(store.getState())).toHaveLength(4);
  expect(asked('directory.')).toEqual([]);
  expect(asked('user_properties')).toEqual([]);
});

test('who is under age is told so, and starts again', async () => {
  // The mock stays in a local as well, since its recorded arguments are read further down.
  const alert = (Alert.alert = jest.fn());
  const store = createStore();
  const email = 'junior.fox@members.example';
  const token = `preview:MyTrelwick:${email}`;
  const fields = { email, firstName: 'Junior', lastName: 'Fox', partner_id: 101, retail: true };
  await store.dispatch(actions.createAccount({ ...fields, ssotype: 'MyTrelwick', token }));
  await waitFor(() => expect(alert).toHaveBeenCalled(), { timeout: 2000 });
  // Skips the title and takes the text and the first button, whose press must end in the
  // signed-out state.
  const [, text, [button]] = alert.mock.calls[0] as [string, string, { onPress(): void }[]];
  expect(text).toContain('18 years');
  button!.onPress();
  expect(selectors.isLoggedOut(store.getState())).toBe(true);
  delete Alert.alert;
});
