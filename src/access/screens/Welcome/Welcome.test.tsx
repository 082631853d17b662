import { act, screen } from '@testing-library/react-native';

import { appEvents } from '@/core/eventBus';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { global } from '@/core/sessionRecord';
import { selectors } from '@/session';
import { Text } from '@/ui';
import { renderScreen } from '@test/render';

import { Welcome } from './Welcome';

/**
 * A missing step prints as the word undefined, which the expected strings rely on.
 */
const Opened = ({ route }: ScreenProps) => (
  <Text testID="opened">{`${route.name} ${String(route.params?.step)}`}</Text>
);
const screens = { [ROUTES.signup()]: Opened, [ROUTES.signInFlow()]: Opened };

// An expected value of undefined means that no screen opened: the query gives null and the
// optional chaining turns that into undefined.
test.each([
  // Members of the virtual care have an account already.
  ['signUpSSO', { context: 'signUpSSO', ssotype: 'qmzk' }, '/signup location'],
  ['signUpSSO', { context: 'signInSSO', ssotype: 'qmzk' }, undefined],
  // Launched anew by the callback, the app has no wizard that waits for it.
  ['samlSSO', { context: 'samlSSO', ssotype: 'samlSSO' }, '/signin-flow undefined'],
])('a sign-on that comes back as %s with %j opens %s', async (link, payload, opened) => {
  renderScreen(Welcome, { screens });
  await act(async () => appEvents.emit('InAppDeepLink', { link, payload }));
  expect(screen.queryByTestId('opened')?.props.children).toBe(opened);
});

test.each([
  ['trelwick', '/signup register', 101],
  ['nowhere', '/signup undefined', undefined],
])('a partner’s new member fills in the form of %s, if it is there', async (host, opened, id) => {
  // Set before rendering, so that the screen finds the host from its first render. A known host
  // yields a partner id and the register step; an unknown one still opens the sign-up, with
  // neither.
  global.systemSubdomain = host;
  const { store } = renderScreen(Welcome, { screens });
  const payload = { context: 'signUpSSO', ssotype: 'MyTrelwick' };
  await act(async () => appEvents.emit('InAppDeepLink', { link: 'signUpSSO', payload }));
  expect((await screen.findByTestId('opened')).props.children).toBe(opened);
  expect(selectors.getCompany(store.getState()).partnerId).toBe(id);
});
