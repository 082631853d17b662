/*
 * Takes a signed-in member through changes to their account: linking and unlinking outside
 * accounts, language, password, names, and the Facebook and Apple sign-ons. Actions run against a
 * test platform, and the outcome is read from the selectors, the first toast, `global.token` and
 * the mails the platform has kept. Signing out has two steps, since the token is emptied first and
 * the state follows by a timer; tests that look between the two hold the timers before the action.
 * The native sign-on modules are mocked.
 */
import dayjs from 'dayjs';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { LoginManager } from 'react-native-fbsdk-next';

import { calls, control } from '@test/platform';
import { signInMember } from '@test/member';
import { waitFor } from '@testing-library/react-native';
import { global } from '@/core/sessionRecord';
import type { AppStore } from '@/app/store';
import { i18n } from '@/i18n';
import { appleSignIn } from '@/platform/appleSignIn';
import { keyValueStore } from '@/platform/keyValueStore';
import { settings } from '@/platform/settings';

import { actions, Apple, FacebookSignIn, selectors, services } from '.';

// Has no answer of its own, so a test must queue one before each login that asks for the
// permission.
jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: jest.fn() }));
// Facebook's own part succeeds each time, which leaves the tracking permission as the one thing
// that decides the login's outcome.
jest.mock('react-native-fbsdk-next', () => ({
  LoginManager: { logInWithPermissions: jest.fn(async () => ({ isCancelled: false })) },
  AccessToken: { getCurrentAccessToken: async () => ({ accessToken: 'proof' }) },
}));

/**
 * Undefined as long as nothing has been told, hence the `?.` where a missing toast should fail the
 * expectation and not throw.
 */
const toastOf = (store: AppStore) => store.getState().core.toasts[0];
/** Only the timers of the app stand still. */
const holdTimers = () =>
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'Date'] });
// Runs after a failed test too; held timers would otherwise leak into the tests that follow.
afterEach(() => jest.useRealTimers());

const mailsTo = (email: string) => control<{ subject: string }[]>('GET', `mails?to=${email}`);
/**
 * The mail inside the token says whose account it is: the member's own gets linked, one that
 * belongs to another user is refused.
 */
const google = (email: string) => ({ ssotype: 'Google', token: `preview:Google:${email}` });

test('a linked account can be taken away again; the last one leaves by a new password', async () => {
  const { store, member } = await signInMember();
  const names = () => selectors.getEnabledExternalAccountNames(store.getState());
  await store.dispatch(actions.ssoLinkUser(google(member.email)));
  await waitFor(() => expect(names()).toEqual(['Google']));
  expect(toastOf(store)).toMatchObject({ title: 'Google', type: 'success' });

  // Without the mail the member would stand outside.
  await control('POST', 'faults', { path: 'password/reset', status: 500, body: {}, times: 1 });
  // The second argument marks the last way in, so a mail for a new password is asked for as well.
  // The account goes even though that mail fails, but the session must then stay open, as it is
  // all the member has left.
  await store.dispatch(actions.disconnectExternalAccount({ ssotype: 'Google' }, true));
  expect(names()).toEqual([]);
  expect(toastOf(store)).toMatchObject({ title: 'Reset password', type: 'danger' });
  expect(global.token).not.toBe('');

  // Links the account anew to go the same way with a mail that arrives; the fault was good for one
  // request.
  await store.dispatch(actions.ssoLinkUser(google(member.email)));
  // Has to come before the action. A timer already set on the real clock would not be moved by
  // `advanceTimersByTime`.
  holdTimers();
  await store.dispatch(actions.disconnectExternalAccount({ ssotype: 'Google' }, true));
  // The array must match in length too, so this also shows that the failed attempt sent no mail.
  expect(await mailsTo(member.email)).toMatchObject([{ subject: 'Reset your password' }]);
  await waitFor(() => expect(global.token).toBe(''));
  // Between the two steps: the token is gone, yet the state still counts the member as logged in
  // until the timer has run.
  expect(selectors.isLoggedIn(store.getState())).toBe(true);
  jest.advanceTimersByTime(2000);
  expect(selectors.isLoggedOut(store.getState())).toBe(true);
});

test('an account of somebody else is not linked', async () => {
  const { store } = await signInMember();
  await store.dispatch(actions.ssoLinkUser(google('ana@aurora.example')));
  expect(toastOf(store)?.message).toBe('Account already linked to a different user');
  expect(selectors.getExternalAccounts(store.getState())).toEqual([]);
});

test('a work account is linked by its mail, and told of when the browser did it', async () => {
  const { store, member } = await signInMember({ companyId: null, partnerId: 101 });
  const email = 'work@aldermills.example';
  const link = { partner_id: 101, user_id: member.userId, email, location_id: 801 };
  await store.dispatch(actions.generateCorporateAccountLinkEmail(link));
  // Anybody can send a link that speaks of success.
  await store.dispatch(actions.confirmCorporateAccountLink());
  // Nothing is linked yet, so the claim is not believed. The same action succeeds further down,
  // once the account is really there.
  expect(toastOf(store)?.type).toBe('danger');
  const [mail] = await control<{ links: { url: string }[] }[]>('GET', `mails?to=${email}`);
  // The proof is the last part of the path in the mail's first link, so only somebody who can read
  // the work mailbox gets hold of it.
  const jwt = mail!.links[0]!.url.split('/').at(-1)!;
  await store.dispatch(actions.linkCorporateAccount({ jwt }));
  const names = () => selectors.getEnabledExternalAccountNames(store.getState());
  await waitFor(() => expect(names()).toEqual(['corporate']));
  await store.dispatch(actions.confirmCorporateAccountLink());
  expect(toastOf(store)).toMatchObject({ type: 'success', title: 'Work account' });

  const { handleCorporateAccountLink } = services.corporateAccount;
  const told = { confirmCorporateAccountLink: jest.fn(), linkCorporateAccountError: jest.fn() };
  // With the right context the status decides, and an unknown one such as "later" is passed over.
  // The context "failed" is an error whatever its status, and any other context is none of this
  // handler's business.
  const cases = [
    ['corporateAccountLink', 'success', 'corporateAccountLinkSuccess'],
    ['corporateAccountLink', 'failed', 'corporateAccountLinkError'],
    ['corporateAccountLink', 'later', undefined],
    ['failed', '', 'corporateAccountLinkError'],
    ['other', '', undefined],
  ] as const;
  for (const [context, status, expected] of cases) {
    const result = handleCorporateAccountLink({ context, status }, told);
    // Context and status are compared along with the result only so that a failure names the row
    // it came from.
    expect([context, status, result]).toEqual([context, status, expected]);
  }
  expect(told.confirmCorporateAccountLink).toHaveBeenCalledTimes(1);
  // Two rows return `corporateAccountLinkError`, but the callback is called for just one of them.
  expect(told.linkCorporateAccountError).toHaveBeenCalledTimes(1);
});

test('a new language speaks at once, and what the platform writes comes again', async () => {
  const { store } = await signInMember();
  calls.length = 0;
  await store.dispatch(actions.changeLanguage('fr_CA'));
  // One code in three spellings: the platform's `fr_CA` becomes `fr-CA` for the texts and `fr-ca`
  // for dayjs, while the profile keeps the underscore.
  expect([i18n.currentLocale(), dayjs.locale()]).toEqual(['fr-CA', 'fr-ca']);
  expect(selectors.getCurrentUserLanguage(store.getState())).toBe('fr_CA');
  // The number is exact, so a request added to or taken from the reload changes it. The first call
  // is left out of the language check; the eight after it must ask for French.
  await waitFor(() => expect(calls).toHaveLength(9));
  expect(calls.slice(1).every((call) => call.headers['Accept-Language'] === 'fr_CA')).toBe(true);
  // An unknown language is turned down and the one in use stays.
  await store.dispatch(actions.changeLanguage('xx_XX'));
  expect(i18n.currentLocale()).toBe('fr-CA');
  // The language belongs to the whole module and not to the store, and later tests expect English
  // words.
  await store.dispatch(actions.changeLanguage('en_CA'));
});

test('a wrong password changes nothing, the right one ends the session', async () => {
  const { store, member } = await signInMember();
  await store.dispatch(actions.changeUserPassword('guess', 'walk further'));
  expect(selectors.getChangePasswordError(store.getState())).toMatchObject({
    errorCode: 'invalid_reference',
  });
  // A refused change must not cost the member their session; only the successful one below empties
  // the token.
  expect(global.token).not.toBe('');
  holdTimers();
  await store.dispatch(actions.changeUserPassword(member.password, 'walk further'));
  await waitFor(() => expect(global.token).toBe(''));
  expect(selectors.isLoggedIn(store.getState())).toBe(true);
  // As with the last account, the state follows the token by a timer, so the member is logged out
  // only after time is moved on.
  jest.advanceTimersByTime(5000);
  expect(selectors.isLoggedOut(store.getState())).toBe(true);
});

test('the profile’s names are saved, and a refused one is told', async () => {
  const { store } = await signInMember();
  await store.dispatch(actions.saveUser({ preferredName: 'Kit' }));
  const fields = selectors.getProfileFields(store.getState());
  expect(fields.find(({ stateKey }) => stateKey === 'preferredName')?.value).toBe('Kit');
  await store.dispatch(actions.saveUser({ lastName: '' }));
  // `toEqual` and not `toMatchObject`: the refused field's message has to arrive with nothing else
  // beside it.
  expect(toastOf(store)).toEqual({
    type: 'danger',
    title: 'Error encountered',
    message: 'Required',
  });
});

test('Facebook opens once an iPhone’s member lets the app track them, and says so if not', async () => {
  settings.facebookAppId = '1';
  const track = jest.mocked(requestTrackingPermissionsAsync);
  const onSuccess = jest.fn();
  const onFailure = jest.fn();
  // Good for one login. The refusal comes first, because the check that Facebook was never opened
  // holds only until the second login.
  track.mockResolvedValueOnce({ granted: false } as never);
  await FacebookSignIn.login(onSuccess, onFailure);
  const displayMessage = expect.stringContaining('allow Tavlin to track you');
  expect(onFailure.mock.calls).toEqual([[{ displayMessage }]]);
  expect(LoginManager.logInWithPermissions).not.toHaveBeenCalled();
  track.mockResolvedValueOnce({ granted: true } as never);
  await FacebookSignIn.login(onSuccess, onFailure);
  // Compares the whole list of calls, so it also proves that the refused login did not report
  // success.
  expect(onSuccess.mock.calls).toEqual([[{ accessToken: 'proof' }]]);
});

test('Apple names its member once; the phone remembers, but never the proof', async () => {
  const identity = { user: 'apple.7', givenName: 'Kim', familyName: 'Roy', email: 'kim@x.example' };
  // Turns the two callbacks into a promise. The answer is queued before `login` runs, since that
  // is when it is taken.
  const signIn = (answer: object) => {
    jest.mocked(appleSignIn.signIn).mockResolvedValueOnce(answer as never);
    return new Promise<{ accessToken: string }>((resolve, reject) => {
      void Apple.login(resolve, reject);
    });
  };
  const profile = { firstName: 'Kim', lastName: 'Roy', email: 'kim@x.example' };
  const onProfile = jest.fn();
  await signIn({ ...identity, identityToken: 'first proof' });
  // What Apple sends from the second time on. With the names null here, the profile that
  // `Apple.me` gives can only be the one remembered from the first sign-on.
  const nameless = { user: 'apple.7', givenName: null, familyName: null, email: null };
  const { accessToken } = await signIn({ ...nameless, identityToken: 'second proof' });
  Apple.me(onProfile);
  expect(onProfile).toHaveBeenCalledWith(profile);
  // The token is JSON text: `user` turns into `id` and `identityToken` into `idToken`. The nulls
  // go out as they came and are not filled from the remembered profile.
  expect(JSON.parse(accessToken)).toEqual({
    user: { givenName: null, familyName: null, email: null, id: 'apple.7' },
    idToken: 'second proof',
  });
  const { entries } = keyValueStore as unknown as { entries: Map<string, string> };
  // Joins all that was stored into one text; the shared word "proof" catches the first token as
  // well as the second, under any key.
  expect([...entries.values()].join()).not.toContain('proof');
});
