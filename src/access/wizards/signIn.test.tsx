/*
 * Checks that a failed check of a new address does not open the password step because of an
 * earlier check for another address.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { createStore } from '@/app/store';
import { actions } from '@/session';
import { control } from '@test/platform';
import { renderScreen } from '@test/render';

import { SignInFlow } from './SignInFlow';

const Screen = (props: ScreenProps) => <SignInFlow {...props} {...props.route.params} />;

afterEach(() => control('DELETE', 'faults'));

test('a check that ended after its screen was left says nothing of the next address', async () => {
  const store = createStore();
  // Leaves a finished check in the store before the screen is drawn.
  await store.dispatch(actions.checkEmailRegistrationStatus('demo@northwind.example'));
  renderScreen(Screen, { store, screens: { [ROUTES.signInFlow()]: Screen } });

  await control('POST', 'faults', { path: 'auth/login_info', status: 503 });
  fireEvent.changeText(screen.getByTestId('signin:id/emailInput'), 'new@northwind.example');
  fireEvent.press(screen.getByTestId('signin:id/continue'));
  // The toast shows that the failure was handled, and the enabled button that the step is ready
  // again. Both are awaited first because queryByTestId looks only once.
  await waitFor(() => expect(store.getState().core.toasts).toHaveLength(1));
  await waitFor(() => expect(screen.getByTestId('signin:id/continue')).toBeEnabled());
  expect(screen.queryByTestId('signin:id/passwordInput')).toBeNull();
});
