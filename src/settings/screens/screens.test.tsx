/*
 * Runs the settings screens against a test platform that records the calls it gets and can be told
 * to fail a request. The tests render a screen, act as a member would, then check what is shown,
 * what the store holds or which bodies were sent. Several make one request fail, to see that an
 * optimistic change is taken back or that a form can be sent again. A fault has to be set before
 * the action that should meet it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createStore, type AppStore } from '@/app/store';
import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getToasts, isSmartModeEnabled } from '@/core/selectors';
import { InfoModal } from '@/ui';
import { pickPhoto } from '@/platform/photos';
import { selectors as session } from '@/session';
import { ActionSheetModal } from '@/ui/ActionSheetModal';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { actions, selectors } from '..';
import { PrivacySettings } from '../privacy/PrivacySettings';
import { PrivacySettingsItem } from '../privacy/PrivacySettingsItem';

import { Feedback } from './Feedback';
import { Legals } from './Legals';
import { NotificationsSettings } from './NotificationsSettings';
import { ProfileOverview } from './ProfileOverview';
import { Settings } from './Settings';
import { SmartModeSettings } from './SmartModeSettings';

/**
 * The modals and pages that a rendered screen navigates to. A test that presses a button in a
 * confirmation or an action sheet needs them registered, or the button never appears.
 */
const screens = {
  [ROUTES.infoModal()]: InfoModal,
  [ROUTES.actionSheet()]: ActionSheetModal,
  [ROUTES.privacySettingsItem()]: PrivacySettingsItem,
};
const switchOf = (name: string) => screen.getByRole('switch', { name });
const isOn = (name: string) => switchOf(name).props.value as boolean;
/**
 * Sends the opposite of what the switch shows at that moment, so two flips in a row bring it back
 * only if the first one shows at once.
 */
const flip = (name: string) => fireEvent(switchOf(name), 'valueChange', !isOn(name));
const isRefused = (store: AppStore) =>
  waitFor(() => expect(getToasts(store.getState())[0]).toMatchObject({ type: 'danger' }));
/**
 * Fails the next matching PUT and no later one. The delay keeps the answer back long enough for a
 * test to see the optimistic value before it is undone.
 */
const refuse = (path: string) =>
  control('POST', 'faults', { path, method: 'PUT', status: 500, times: 1, delay: 50 });

// A fault that no request has used up would otherwise fail a call in the next test.
afterEach(() => control('DELETE', 'faults'));

test('a refused switch goes back, and one that is turned twice ends where it began', async () => {
  const { store } = await signInMember();
  renderScreen(NotificationsSettings, { store });
  const first = 'When somebody comments on my post';
  await screen.findByText(first);
  await refuse('settings/notifications');
  flip(first);
  // Read without waiting: the switch has to move before the platform answers.
  expect(isOn(first)).toBe(false);
  await isRefused(store);
  await waitFor(() => expect(isOn(first)).toBe(true));

  fireEvent.press(screen.getByText('Emails'));
  const weekly = 'My week in review';
  flip(weekly);
  flip(weekly);
  expect(isOn(weekly)).toBe(true);
  await waitFor(() => expect(selectors.isLoadingEmailsSettings(store.getState())).toBe(false));
  // The body carries the opposite of the switch. It starts on, so the first flip turns it off and
  // sends true, and the second turns it on and sends false. Both calls have to go out, in this
  // order, for the platform to end where the switch does.
  expect(calls.slice(-2).map(({ body }) => body)).toEqual([
    { type: 'email', privacySettingTypeId: 12, value: true },
    { type: 'email', privacySettingTypeId: 12, value: false },
  ]);
});

test('members hide after a confirmation, and are told when they are not hidden', async () => {
  const { store } = await signInMember();
  renderScreen(PrivacySettings, { store, screens });
  fireEvent.press(await screen.findByText('Overall leaderboards'));
  const name = 'Show me on overall leaderboards';
  // Reads the store and not the switch, so it tells whether the change itself was made.
  const isHidden = () => !selectors.isPrivacyVisibleInEntity(store.getState(), 'main_leaderboard');
  await screen.findByText(name);

  flip(name);
  fireEvent.press(await screen.findByText('Cancel'));
  // Cancelling must leave the store as it was, with no change to take back.
  expect(isHidden()).toBe(false);
  await refuse('privacy_settings/');
  flip(name);
  fireEvent.press(await screen.findByText('OK'));
  // Holds before the delayed refusal arrives; the waits below then see the toast and the switch
  // turned on again.
  expect(isHidden()).toBe(true);
  await isRefused(store);
  await waitFor(() => expect(isOn(name)).toBe(true));

  flip(name);
  fireEvent.press(await screen.findByText('OK'));
  await waitFor(() => expect(isOn(name)).toBe(false));
  // Here too the value is the reverse of the switch: turned off, it sends true, which means
  // hidden.
  expect(calls.at(-1)!.body).toEqual({ privacyTypeSlug: 'main_leaderboard', value: true });
});

test('the smart mode shows and turns what the platform holds', async () => {
  const { store } = await signInMember();
  renderScreen(SmartModeSettings, { store, screens });
  const name = 'Enable Smart Mode for my step goal';
  // The status isn't there on the first render; the page asks for it when it mounts.
  await waitFor(() => expect(isOn(name)).toBe(true));
  await refuse('user_properties');
  flip(name);
  fireEvent.press(await screen.findByText('Turn off'));
  await isRefused(store);
  expect(isOn(name)).toBe(true);
  flip(name);
  fireEvent.press(await screen.findByText('Turn off'));
  await waitFor(() => expect(isSmartModeEnabled(store.getState())).toBe(false));
  flip(name);
  // With the mode now off, the same switch has to offer the opposite change.
  await screen.findByText('Enable');
});

test('feedback that is refused stays to be sent again', async () => {
  const { store } = await signInMember();
  await waitFor(() => expect(selectors.getFeedbackMetadata(store.getState())).toHaveLength(6));
  // Starts on an empty screen and opens the form from there, so that a successful send has a route
  // to return to, which the last wait looks for.
  renderScreen(() => null, { store, screens: { feedback: Feedback } });
  act(() => navigationRef.navigate('feedback'));
  const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  const sent = () => calls.filter(({ method, url }) => method === 'POST' && /feedback$/.test(url));
  submit();
  expect(getToasts(store.getState())[0]).toMatchObject({ title: 'Message empty' });
  fireEvent.changeText(screen.getByTestId('feedback:id/text'), 'I like it');
  screen.getByText('You have typed 9/2000 characters.');

  await control('POST', 'faults', { path: 'feedback', method: 'POST', status: 500, times: 1 });
  // The second press comes while the first request is under way and must not send another, hence
  // the single call counted below.
  submit();
  submit();
  await isRefused(store);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(sent()).toHaveLength(1);
  // Nothing is typed again before this press, so the body checked below shows that the text
  // outlived the refusal.
  submit();
  await waitFor(() => expect(navigationRef.getCurrentRoute()!.name).toBe('screen'));
  expect(sent().at(-1)!.body).toMatchObject({
    feedback: expect.stringMatching(/^Message:I like it, User ID:\d+, Device:Test phone, OS/),
    client: 'mobile',
    feedback_id: 2,
  });
});

test('terms that come without a text can be asked for again', async () => {
  const { store } = await signInMember();
  // The answer succeeds but has an empty body, so the page has to notice the missing text by
  // itself. It is given once, which lets the retry reach the real terms.
  await control('POST', 'faults', { path: 'agreements/terms', status: 200, body: {}, times: 1 });
  renderScreen(Legals, { store, params: { legalType: 'terms' } });
  fireEvent.press(await screen.findByTestId('loadingFailed:id/retry'));
  await waitFor(() => expect(session.getTermsOfService(store.getState()).content).toBeTruthy());
  await waitFor(() => expect(screen.queryByTestId('loadingFailed:id/retry')).toBeNull());
});

test('a new picture shows wherever the member does, until they delete it', async () => {
  const { store } = await signInMember({ firstName: 'Ada', preferredName: 'Addie' });
  renderScreen(ProfileOverview, { store, screens });
  screen.getByText(/^Addie /);
  const open = () => fireEvent.press(screen.getByTestId('me:id/picker'));
  const photo = { didCancel: false, base64: '/9j/4AAQ', uri: 'file:///a.jpg', type: 'image/jpeg' };
  jest.mocked(pickPhoto).mockResolvedValueOnce(photo as never);
  open();
  expect(screen.queryByText('Delete photo')).toBeNull();
  fireEvent.press(await screen.findByText('Choose a photo'));
  // Looks at the current user's record in the core state, outside the settings slice, since other
  // parts of the app show the picture from there.
  const address = () => store.getState().core.general.current_user.avatarURL;
  await waitFor(() => expect(address()).toMatch(/\/pictures\/upload-/));
  open();
  fireEvent.press(await screen.findByText('Delete photo'));
  await waitFor(() => expect(address()).toBe(''));
});

test('the settings offer what the member can change, and sign out once', async () => {
  renderScreen(Settings, { store: createStore() });
  expect(screen.queryByText('Change password')).toBeNull();
  screen.unmount();

  const { store } = await signInMember();
  await store.dispatch(actions.getCurrentUserPrivacySettings(1));
  renderScreen(Settings, { store });
  await screen.findByText('Change password');
  // Pressed twice on purpose: the second press must not lead to another logout call.
  fireEvent.press(screen.getByText('Sign out'));
  fireEvent.press(screen.getByText('Sign out'));
  await waitFor(() => expect(session.isLoggedOut(store.getState())).toBe(true));
  expect(calls.filter(({ url }) => url.endsWith('auth/logout'))).toHaveLength(1);
});
