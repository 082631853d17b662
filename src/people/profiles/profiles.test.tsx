/*
 * Exercises the profile screen and its store against the test platform, which records the
 * requests. Each test signs a member in, creates a second one and looks at that one's profile.
 * Covered are the invitation button, the department's visibility and what is left of held profiles
 * after another sign-in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createMember, signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';
import { actions as session, selectors as sessionSelectors } from '@/session';

import { UserProfile } from './UserProfile';

import * as actions from './actions';
import * as selectors from './selectors';

/**
 * Leaves out the other requests, such as the one for the profile itself, which would upset the
 * exact list expected below.
 */
const sent = () => calls.filter(({ url }) => url.includes('platform_invitations'));

test('a colleague is added to friends and family, and removed, with one request a press', async () => {
  const { store } = await signInMember();
  const { userId } = await createMember({ firstName: 'Ngozi', lastName: 'Weiß' });
  renderScreen(UserProfile, { store, params: { id: String(userId) } });
  expect(await screen.findByText('Ngozi Weiß')).toBeTruthy();
  // Presses twice without waiting between, so the second press falls while the first request is
  // still open. The label is looked up anew each time, so it has to outlast the first press.
  const press = (label: string) => {
    fireEvent.press(screen.getByText(label));
    fireEvent.press(screen.getByText(label));
  };
  press('Add to friends & family');
  await screen.findByText('Added to friends & family');
  press('Added to friends & family');
  await screen.findByText('Add to friends & family');
  // A request for every press would make four entries here instead of two.
  expect(sent().map(({ method, body }) => [method, body])).toEqual([
    ['POST', { userId }],
    ['DELETE', undefined],
  ]);
});

test.each([
  ['a colleague', {}, true],
  ['somebody of another company', { companyId: 2 }, false],
])('the department of %s is shown, or not', async (_who, fields, isShown) => {
  const { store } = await signInMember();
  const { userId } = await createMember({ firstName: 'Ngozi', lastName: 'Weiß', ...fields });
  renderScreen(UserProfile, { store, params: { id: userId } });
  await screen.findByText('Ngozi Weiß');
  // The assertions make the test fail if no department was loaded; otherwise the case that expects
  // nothing on the screen would pass for the wrong reason.
  const { name = '' } = selectors.getUserDetails(store.getState(), userId)!.department!;
  // Repeats how the screen writes places: "SALES TEAM" is looked for as "Sales team".
  const prepared = name.charAt(0) + name.slice(1).toLowerCase();
  expect(Boolean(screen.queryByText(prepared))).toBe(isShown);
});

test('profiles stay for the member who has opened them, and for nobody else', async () => {
  const { store, member } = await signInMember();
  const { userId } = await createMember();
  await store.dispatch(actions.getUserData(userId));
  // Logs out, signs in with the given account and tells whether the profile opened earlier is
  // still held.
  const signIn = async ({ email, password }: { email: string; password: string }) => {
    await act(async () => store.dispatch(session.logoutInternal()));
    await store.dispatch(session.login({ username: email, password }));
    await waitFor(() => expect(sessionSelectors.isLoggedIn(store.getState())).toBe(true));
    return Boolean(selectors.getUserDetails(store.getState(), userId));
  };
  // The same member has to come first: a sign-in by somebody else empties the store, and nothing
  // would be left to find afterwards.
  expect(await signIn(member)).toBe(true);
  expect(await signIn(await control('POST', 'members'))).toBe(false);
});
