import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';
import { ROUTES } from '@/core/routes';
import type { AppThunk } from '@/core/state';
import type { AppStore } from '@/app/store';
import { actions as challenges } from '@/challenges/model';
import { actions as communities } from '@/communities';
import { actions as events } from '@/events';
import { Button } from '@/ui';

import { InvitationsList } from '.';

const search = async (text: string, row: string) => {
  fireEvent.changeText(screen.getByTestId('invitations:id/search'), text);
  return screen.findByRole('checkbox', { name: row });
};
const sent = () => calls.filter(({ method, url }) => method === 'POST' && /invit/.test(url));
const isPicked = (row: string) =>
  screen.getByRole('checkbox', { name: row }).props.accessibilityState.checked;

/** A screen that opens the list, and the list. */
async function open(store: AppStore, params: object) {
  const Opener = ({ navigation }: { navigation: { navigate: (...to: unknown[]) => void } }) => (
    <Button label="Open" onPress={() => navigation.navigate(ROUTES.invitationsList(), params)} />
  );
  renderScreen(Opener, { store, screens: { [ROUTES.invitationsList()]: InvitationsList } });
  fireEvent.press(screen.getByText('Open'));
  await screen.findByTestId('invitations:id/search');
}

test('colleagues picked over two searches are invited together, once, also at the second try', async () => {
  const { store, member } = await signInMember();
  const { challengeId } = await control<{ challengeId: number }>(
    'POST',
    `members/${member.userId}/challenges`,
    { name: 'Walk', counts: [{ activity: 'Walking', unit: 'steps', quantity: 8000 }] },
  );
  await open(store, { entity: 'challenge', entityId: challengeId });
  fireEvent.press(screen.getByText('Send'));
  expect(sent()).toEqual([]);

  fireEvent.press(await search('  kenji desr ', 'Kenji Desrosiers'));
  fireEvent.press(await search('Leila M', 'Leila Müller'));
  fireEvent.press(await search('Élodie Beau', 'Élodie Beaulieu'));
  fireEvent.press(screen.getByLabelText('Remove Élodie Beaulieu'));
  expect(isPicked('Élodie Beaulieu')).toBe(false);

  await control('POST', 'faults', { path: 'invitations', status: 500, times: 1 });
  fireEvent.press(screen.getByText('Send'));
  fireEvent.press(screen.getByText('Send'));
  await waitFor(() => expect(screen.queryByText('Sending invites...')).toBeNull());
  expect(sent()).toHaveLength(1);
  // Everybody is still picked.
  expect(screen.getByLabelText('Remove Kenji Desrosiers')).toBeTruthy();

  fireEvent.press(screen.getByText('Send'));
  await waitFor(() => expect(screen.queryByTestId('invitations:id/search')).toBeNull());
  expect(sent()[1]!.body).toEqual({ inviteUserIds: [12, 27], inviteUserEmails: [] });
});

const WALKING = { counts: [{ activity: 'Walking', unit: 'steps', quantity: 8000 }] };

test.each<[string, string, (id: number) => AppThunk<Promise<unknown>>, object]>([
  ['challenge', 'challenges', challenges.getChallengeOnly, WALKING],
  ['community', 'communities', communities.getSingleCommunity, {}],
  ['event', 'events', () => events.getAllEvents(), {}],
])(
  'a partner programme says that its %s is for its own members, until they have seen it',
  async (entity, path, load, fields) => {
    const { store, member } = await signInMember({ companyId: null, partnerId: 101 });
    const { id, challengeId: entityId = id! } = await control<Record<string, number>>(
      'POST',
      `members/${member.userId}/${path}`,
      { name: 'Walk', ...fields },
    );
    await store.dispatch(load(entityId));
    await open(store, { entity, entityId });
    expect(screen.getByText('Trelwick only')).toBeTruthy();
    fireEvent.press(screen.getByText('Dismiss'));
    expect(screen.queryByText('Trelwick only')).toBeNull();
  },
);

test('a screen that asks for people gets them back, and nobody is invited', async () => {
  const callback = jest.fn();
  const { store } = await signInMember();
  await open(store, { entity: 'team', callback: { entityId: 1, callback, entity: 'team' } });
  fireEvent.press(await search('Kenji Desr', 'Kenji Desrosiers'));
  await act(async () => fireEvent.press(screen.getByText('Next')));
  expect(callback).toHaveBeenCalledWith([expect.objectContaining({ firstname: 'Kenji' })], []);
  await waitFor(() => expect(screen.queryByTestId('invitations:id/search')).toBeNull());
  expect(sent()).toEqual([]);
});

test('departments are picked inside another screen, which hears of each', async () => {
  const { store } = await signInMember();
  const toggleMembers = jest.fn();
  const callback = jest.fn();
  const params = { type: 'department', callback, toggleMembers };
  renderScreen(InvitationsList, { store, params });
  const all = () => screen.getAllByRole('checkbox').length;
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Research' }));
  expect(toggleMembers).toHaveBeenLastCalledWith([expect.objectContaining({ label: 'Research' })]);
  const count = all();
  await search('RESEARCH', 'Research');
  await waitFor(() => expect(all()).toBe(1));
  fireEvent.changeText(screen.getByTestId('invitations:id/search'), 'zzz');
  await waitFor(() => expect(all()).toBe(count));
  fireEvent.press(screen.getByText('Next'));
  expect(callback).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('invitations:id/search')).toBeTruthy();
});
