import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ScreenProps } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { createStore, type AppStore } from '@/app/store';
import { actions } from '@/session';
import { createMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { SignUpFlow } from './SignUpFlow';

// As the app's navigation draws its screens.
const Screen = (props: ScreenProps) => <SignUpFlow {...props} {...props.route.params} />;

const show = (store: AppStore, step?: string) =>
  renderScreen(Screen, { store, params: { step }, screens: { [ROUTES.signup()]: Screen } });

const type = (id: string, text: string) => fireEvent.changeText(screen.getByTestId(id), text);
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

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
  expect(screen.getByTestId('register:id/firstName').props.value).toBe('');
  expect(screen.getByTestId('register:id/password')).toBeTruthy();
});

test.each([
  ['bpid_exists', '', 'email must be unique'],
  ['server_error', 'Down for maintenance', 'Down for maintenance'],
  [undefined, '', 'Service currently unavailable'],
])('after the refusal %s the same form goes through', async (errorCode, displayMessage, text) => {
  const store = createStore();
  show(store);
  await enterCode('northwind');
  type('register:id/firstName', 'Robin');
  type('register:id/lastName', 'Vale');
  type('register:id/email', `robin.${errorCode}@northwind.example`);
  type('register:id/password', 'long enough');
  fireEvent(screen.getByTestId('register:id/policyAgree'), 'valueChange', true);

  const body = { errorCode, displayMessage };
  await control('POST', 'faults', { path: '/v1/users', method: 'POST', status: 400, body });
  press('register:id/next');
  await waitFor(() => expect(store.getState().core.toasts[0]?.message).toContain(text));
  expect(screen.queryByTestId('location:id/next')).toBeNull();

  await control('DELETE', 'faults');
  press('register:id/next');
  await screen.findByTestId('location:id/next');
});

test('a place that the HR system knows is neither asked for nor saved', async () => {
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
  await screen.findByText('Verify your email');
  expect(screen.getAllByTestId('verify:id/done')).toHaveLength(1);
  expect(calls.filter(({ method, url }) => method !== 'GET' && /locations/.test(url))).toEqual([]);
});

test('who has forgotten the programme has its name mailed, and names it then', async () => {
  show(createStore(), 'findProgramDomain');
  type('findProgram:id/email', 'nobody@nowhere.example');
  press('findProgram:id/send');
  await screen.findByText('Your email cannot be found');
  type('findProgram:id/email', 'demo@northwind.example');
  expect(screen.queryByText('Your email cannot be found')).toBeNull();
  press('findProgram:id/send');
  await screen.findByTestId('signup:id/programCode');
});
