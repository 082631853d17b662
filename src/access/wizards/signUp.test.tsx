/*
 * Drives the sign-up wizard through its screens against a test platform, and checks what the
 * member sees, what the store holds and which requests were sent. Tests prepare the store or a
 * member where they need one, draw the wizard at its first step or at a named one, and use
 * `control` to make requests fail or to read the platform's records. Faults are removed after each
 * test, so that a refusal set up in one does not reach the next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { createStore, type AppStore } from '@/app/store';
import { actions, selectors } from '@/session';
import { createMember } from '@test/member';
import { calls, control, getPlatform } from '@test/platform';
import { renderScreen } from '@test/render';

import { SignUpFlow } from './SignUpFlow';

// As the app's navigation draws its screens.
const Screen = (props: ScreenProps) => <SignUpFlow {...props} {...props.route.params} />;

/**
 * Without `step` the wizard starts from the beginning and clears stored sign-on details; with one
 * it keeps them, which the tests that start at `register` and `location` rely on.
 */
const show = (store: AppStore, step?: string) =>
  renderScreen(Screen, { store, params: { step }, screens: { [ROUTES.signup()]: Screen } });

const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

/**
 * Ends only when the registration form is drawn, so the caller can type into it at once. It suits
 * a programme whose code leads straight to that form.
 */
async function enterCode(code: string): Promise<void> {
  type('signup:id/programCode', code);
  press('signup:id/next');
  await screen.findByTestId('register:id/email');
}

afterEach(() => control('DELETE', 'faults'));

test('who signs up after an abandoned sign-on gets a form of their own', async () => {
  const store = createStore();
  store.dispatch(actions.updateUserSSOInfo({ ssotype: 'Google', token: 'x', firstName: 'Ana' }));
  show(store);
  await enterCode('northwind');
  // The stored first name was `Ana`, so an empty field shows that the details were cleared on
  // opening.
  expect(screen.getByTestId('register:id/firstName').props.value).toBe('');
  // The form leaves this field out while sign-on details are stored, so its presence is a second
  // sign that they are gone.
  expect(screen.getByTestId('register:id/password')).toBeTruthy();
});

// Each row holds an error code, the platform's message for display and the text expected in the
// toast. The second row expects the platform's own message; the others have an empty one and
// expect another text.
test.each([
  ['bpid_exists', '', 'email must be unique'],
  ['server_error', 'Down for maintenance', 'Down for maintenance'],
  [undefined, '', 'Service currently unavailable'],
])('after the refusal %s the same form goes through', async (errorCode, displayMessage, text) => {
  // The address typed below contains the error code, as in `robin.bpid_exists` or
  // `robin.undefined`, so the account that one row creates does not take the address of the next.
  const store = createStore();
  show(store);
  await enterCode('northwind');
  type('register:id/firstName', 'Robin');
  type('register:id/lastName', 'Vale');
  // As some keyboards complete it.
  type('register:id/email', `robin.${errorCode}@northwind.example `);
  type('register:id/password', 'long enough');
  fireEvent(screen.getByTestId('register:id/policyAgree'), 'valueChange', true);

  const body = { errorCode, displayMessage };
  await control('POST', 'faults', { path: '/v1/users', method: 'POST', status: 400, body });
  press('register:id/next');
  await waitFor(() => expect(store.getState().core.toasts[0]?.message).toContain(text));
  // After the refusal the member must still be on the form.
  expect(screen.queryByTestId('location:id/next')).toBeNull();

  // Nothing is typed again: with the fault gone, the second press must succeed with the values
  // that the form has kept.
  await control('DELETE', 'faults');
  press('register:id/next');
  await screen.findByTestId('location:id/next');
});

test('a refused password that nobody has typed is told in a toast', async () => {
  const store = createStore();
  // Starting at `register` passes over the step that names the programme, so its configuration is
  // loaded here.
  await store.dispatch(actions.getProgramConfigurations({ programName: 'northwind' }));
  const person = { firstName: 'Ana', lastName: 'Vale', email: 'ana.vale@northwind.example' };
  store.dispatch(actions.updateUserSSOInfo({ ssotype: 'Google', token: 'x', ...person }));
  show(store, 'register');
  fireEvent(await screen.findByTestId('register:id/policyAgree'), 'valueChange', true);
  // Confirms the starting point: the form has no password field, so a refusal of the password has
  // no field to be shown at.
  expect(screen.queryByTestId('register:id/password')).toBeNull();

  const body = { errorCode: 'password', displayMessage: 'Too simple' };
  await control('POST', 'faults', { path: '/v1/users', method: 'POST', status: 400, body });
  press('register:id/next');
  await waitFor(() => expect(store.getState().core.toasts[0]?.message).toBe('Too simple'));
});

test('a name is corrected on the way back, and the account stays one', async () => {
  const store = createStore();
  show(store);
  await enterCode('northwind');
  type('register:id/firstName', 'Robni');
  type('register:id/lastName', 'Vale');
  type('register:id/email', 'robin.corrected@northwind.example');
  type('register:id/password', 'long enough');
  fireEvent(screen.getByTestId('register:id/policyAgree'), 'valueChange', true);
  press('register:id/next');
  // What is typed now would not be sent.
  expect(screen.getByTestId('register:id/firstName')).toBeDisabled();
  // Whoever left now would come back to an empty form, and to an address that is taken.
  act(() => navigationRef.goBack());
  // The location step still opens, so the step back taken during the request had no effect.
  await screen.findByTestId('location:id/next');

  // The request has ended, so this time the step back does return to the form.
  act(() => navigationRef.goBack());
  type('register:id/firstName', 'Robin');
  press('register:id/next');
  await screen.findByTestId('location:id/next');
  const sent = calls.filter(({ method, url }) => method !== 'GET' && url.endsWith('/v1/users'));
  // The form was sent twice, but only one request may create an account; the correction has to go
  // out by another method.
  expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1);
  const { userId } = selectors.getUserInfo(store.getState());
  const corrected = { firstName: 'Robin', lastName: 'Vale' };
  // Asks the platform and not the store, and tries again because the correction may arrive after
  // the next step has opened.
  await waitFor(async () =>
    expect(await control('GET', `members/${userId}`)).toMatchObject(corrected),
  );
});

test('an address that was confirmed elsewhere lets its owner in', async () => {
  const store = createStore();
  const member = await createMember({ registration: 'verify', isVerified: false });
  const { email: username, password, userId } = member;
  await store.dispatch(actions.login({ username, password }));
  // The sign-in finds a registration that stopped at `verify`; the wizard is drawn only after the
  // store knows this.
  await waitFor(() => expect(store.getState().auth.login.registrationStep).toBe('verify'));
  show(store, 'verify');
  await screen.findByTestId('verify:id/done');
  // Reads the code from the platform's record instead of a mail. The expectation throws while
  // there is no code yet, which makes waitFor ask again.
  const { verificationCode } = await waitFor(async () => {
    const known = await control<{ verificationCode?: string }>('GET', `members/${userId}`);
    expect(known.verificationCode).toBeDefined();
    return known;
  });
  // Confirms the address by a request put straight to the platform, so the app's store hears
  // nothing of it.
  await getPlatform().inject({
    method: 'POST',
    url: '/v1/auth/verify',
    headers: { host: 'login.localhost:4010' },
    payload: { user_id: String(userId), awaiting_verification: verificationCode },
  });
  // Asking for another mail is the app's next contact with the platform, and it must end in a
  // signed-in member instead of a further wait.
  press('verify:id/resend');
  await waitFor(() => expect(selectors.isLoggedIn(store.getState())).toBe(true));
});

test('a place that the HR system knows is neither asked for nor saved', async () => {
  // The member already has a location and a department, so the location step has nothing left to
  // ask.
  const member = await createMember({
    companyId: 6,
    registration: 'location',
    isVerified: false,
    locationIds: [601],
    departmentId: 601,
  });
  const store = createStore();
  // Somebody else's sign-on, never finished, must not end this registration in its place.
  store.dispatch(actions.updateUserSSOInfo({ ssotype: 'samlSSO', status: 'registration' }));
  const { email: username, password } = member;
  await store.dispatch(actions.login({ username, password }));
  await waitFor(() => expect(store.getState().auth.login.registrationStep).toBe('location'));

  show(store, 'location');
  // The wizard was opened at `location` and no button was pressed, so the step has passed by
  // itself. The stored sign-on would have led to autoLogin if it still counted.
  await screen.findByText('Verify your email');
  // Covered while the registration's progress is being saved.
  expect(await screen.findAllByTestId('verify:id/done')).toHaveLength(1);
  // Reading the locations is allowed; only requests that could save one are counted.
  expect(calls.filter(({ method, url }) => method !== 'GET' && /locations/.test(url))).toEqual([]);
});

test('who has forgotten the programme has its name mailed, and names it then', async () => {
  show(createStore(), 'findProgramDomain');
  type('findProgram:id/email', 'nobody@nowhere.example');
  press('findProgram:id/send');
  // An unknown address keeps the member on the step, with the message shown there.
  await screen.findByText('Your email cannot be found');
  type('findProgram:id/email', 'demo@northwind.example');
  // Typing must take the old message away before the new address is sent.
  expect(screen.queryByText('Your email cannot be found')).toBeNull();
  press('findProgram:id/send');
  // A mailed name leads on to the step that asks for it, since programDomain follows
  // findProgramDomain.
  await screen.findByTestId('signup:id/programCode');
});
