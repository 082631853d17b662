import { act, fireEvent, screen } from '@testing-library/react-native';

import { signInMember } from '@test/member';
import { control } from '@test/platform';
import { renderScreen } from '@test/render';
import { ROUTES } from '@/core/routes';

import * as actions from '../actions';

import { FindFriend } from '.';

test('a member without friends and family is asked to find some, until the first invitation', async () => {
  const { store } = await signInMember();
  const onRef = jest.fn();
  const routes = [ROUTES.findFriendsAndFamily()];
  await control('POST', 'faults', { path: 'platform_invitations', status: 503, times: 1 });
  const { unmount } = renderScreen(FindFriend, { store, params: { onRef }, routes });
  // Whether there are any isn't known yet.
  fireEvent.press(await screen.findByText('Retry'));
  fireEvent.press(await screen.findByText('Find friends & family'));
  await screen.findAllByText(routes[0]!);

  await store.dispatch(actions.sendPlatformInvitations('kim@family.example', 0));
  const [card] = onRef.mock.calls[0] as [{ refreshContent: () => Promise<unknown> }];
  await act(async () => void (await card.refreshContent()));
  expect(screen.queryByText('Find friends & family', { includeHiddenElements: true })).toBeNull();
  unmount();
  expect(onRef).toHaveBeenLastCalledWith(null);
});
