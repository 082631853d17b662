import { act, screen } from '@testing-library/react-native';

import { appEvents } from '@/app/eventBus';
import type { ScreenProps } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { global } from '@/app/session';
import { selectors } from '@/session';
import { Text } from '@/ui';
import { renderScreen } from '@test/render';

import { Welcome } from './Welcome';

const Opened = ({ route }: ScreenProps) => (
  <Text testID="opened">{`${route.name} ${String(route.params?.step)}`}</Text>
);
const screens = { [ROUTES.signup()]: Opened, [ROUTES.signInFlow()]: Opened };

const partner = { context: 'signUpSSO', ssotype: 'MyTrelwick' };

test.each([
  // The partner's members still have a form to fill in, those of the virtual care an account already.
  ['signUpSSO', partner, '/signup register'],
  ['signUpSSO', { context: 'signUpSSO', ssotype: 'qmzk' }, '/signup location'],
  ['signUpSSO', { context: 'signInSSO', ssotype: 'qmzk' }, undefined],
  // Launched anew by the callback, the app has no wizard that waits for it.
  ['samlSSO', { context: 'samlSSO', ssotype: 'samlSSO' }, '/signin-flow undefined'],
])('a sign-on that comes back as %s with %j opens %s', async (link, payload, opened) => {
  renderScreen(Welcome, { screens });
  await act(async () => appEvents.emit('InAppDeepLink', { link, payload }));
  expect(screen.queryByTestId('opened')?.props.children).toBe(opened);
});

test('a sign-on that outlived the app finds its programme again', async () => {
  global.systemSubdomain = 'trelwick';
  const { store } = renderScreen(Welcome, { screens });
  await act(async () => appEvents.emit('InAppDeepLink', { link: 'signUpSSO', payload: partner }));
  expect((await screen.findByTestId('opened')).props.children).toBe('/signup register');
  expect(selectors.getCompany(store.getState())).toMatchObject({ partnerId: 101, retail: 1 });
});
