import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ComponentType } from 'react';

import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';
import { createStore } from '@/app/store';
import { actions as core } from '@/core';
import { ROUTES } from '@/core/routes';
import { actions as session } from '@/session';

import { Communities } from './Communities';
import { CommunitiesList } from './CommunitiesList';
import { CommunityItemDetails } from './CommunityItemDetails';
import { EditCommunity } from './EditCommunity';
import { ProfileCommunities } from './ProfileCommunities';

import * as actions from './actions';
import * as selectors from './selectors';
import type { CommunityList } from './types';

const query = (filter: CommunityList, search?: string) => ({ filter, limit: 12, start: 0, search });
const withCommunity = async (fields: object) => {
  const { store, member } = await signInMember();
  const { id } = await control<{ id: number }>(
    'POST',
    `members/${member.userId}/communities`,
    fields,
  );
  return { store, member, id };
};

test('an answer that its list has not waited for makes communities known, and changes no list', async () => {
  const { store } = await signInMember();
  const { dispatch, getState } = store;
  const names = () => selectors.getAllCommunities(getState()).map(({ name }) => name);
  await control('POST', 'faults', { path: 'search=yoga', delay: 150, times: 1 });
  const late = dispatch(actions.getCommunities(query('all', 'yoga'), true));
  await dispatch(actions.getCommunities(query('all', 'choir'), true));
  await late;
  // As the wizard does, whose screen may lie over a search.
  await dispatch(actions.getCommunities(query('all'), false, false));
  expect([names(), selectors.numAll(getState())]).toEqual([['Choir'], 1]);
  dispatch(actions.updateNewCommunity({ name: 'YOGA' }));
  expect(selectors.getCommunitiesByName(getState())).toHaveLength(1);
});

test('membership and deletion show in the lists, their totals and the people', async () => {
  const { store, id } = await withCommunity({ name: 'Rooftop Garden', isInvited: true });
  const { dispatch, getState } = store;
  await dispatch(actions.getCommunities(query('invites'), true));
  const shown = () => {
    const { isMember, isInvitation, numMembers, members } = selectors.getSingleCommunity(
      getState(),
      id,
    )!;
    const counts = [selectors.numInvites(getState()), selectors.numAttended(getState())];
    return [isMember, isInvitation, numMembers, members?.length, ...counts];
  };
  expect(shown()).toEqual([false, true, 1, 1, 1, 0]);
  const joins = [1, 2].map(() => dispatch(actions.joinCommunity(id, true)));
  expect(await Promise.all(joins)).toEqual([true, false]);
  expect(shown()).toEqual([true, false, 2, 2, 0, 1]);
  await dispatch(actions.leaveCommunity(String(id)));
  expect(shown()).toEqual([false, false, 1, 1, 0, 0]);
});

test('an invitation that was accepted on another phone opens nothing', async () => {
  const { store, member, id } = await withCommunity({ name: 'Rooftop Garden', isInvited: true });
  renderScreen(Communities, { store, routes: [ROUTES.communityDetails()] });
  await screen.findByTestId(`community:id/join/${id}`);
  const other = createStore();
  await other.dispatch(session.login({ username: member.email, password: member.password }));
  await other.dispatch(actions.joinCommunity(id, true));
  await act(
    async () => void (await store.dispatch(actions.getCommunities(query('invites'), true))),
  );
  expect(selectors.numInvites(store.getState())).toBe(0);
  expect(screen.queryByText(ROUTES.communityDetails())).toBeNull();
});

test('what changed on another phone shows once joining or leaving is refused', async () => {
  const { store, member, id } = await withCommunity({ name: 'Rooftop Garden', isInvited: true });
  const other = createStore();
  await other.dispatch(session.login({ username: member.email, password: member.password }));
  await store.dispatch(actions.getSingleCommunity(id));
  // Whoever leaves a private one doesn't see it any more.
  const isMember = () => Boolean(selectors.getSingleCommunity(store.getState(), id)?.isMember);
  for (const action of [actions.joinCommunity, actions.leaveCommunity]) {
    const before = isMember();
    await other.dispatch(action(id, undefined as never));
    expect(await store.dispatch(action(id, undefined as never))).toBe(false);
    await waitFor(() => expect(isMember()).toBe(!before));
  }
});

test('a failed edit keeps what was changed; an unchanged picture is not sent', async () => {
  const { store, id } = await withCommunity({
    name: 'Rooftop Garden',
    description: 'Bring gloves.<br />And water.',
  });
  await store.dispatch(actions.getSingleCommunity(id));
  renderScreen(EditCommunity, { store, params: { communityId: id } });
  const description = await screen.findByTestId('editCommunity:id/description');
  expect(description.props.value).toBe('Bring gloves.\nAnd water.');
  fireEvent.changeText(screen.getByTestId('editCommunity:id/name'), '');
  fireEvent.press(screen.getByText('Save'));
  const sent = () => calls.filter(({ url }) => url.endsWith(`groups/communities/${id}`)).slice(-2);
  await waitFor(() => expect(store.getState().core.toasts).toHaveLength(1));
  fireEvent.changeText(screen.getByTestId('editCommunity:id/name'), 'Roof');
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() =>
    expect(selectors.getSingleCommunity(store.getState(), id)?.name).toBe('Roof'),
  );
  expect(sent()[1]!.body).toEqual({
    name: 'Roof',
    description: 'Bring gloves.\nAnd water.',
    type: 'private',
  });
});

test('only a known moderator manages what others have made', async () => {
  const { store, id } = await withCommunity({ name: 'Rooftop Garden', isInvited: true });
  renderScreen(CommunityItemDetails, { store, params: { id } });
  await screen.findByText('Rooftop Garden');
  const isOffered = (role?: string) => {
    act(() => void store.dispatch(core.retrieveCurrentUserInfoSuccess({ role })));
    return screen.queryByLabelText('Menu') !== null;
  };
  expect([isOffered(), isOffered('moderator'), isOffered('user')]).toEqual([false, true, false]);
});

test('a community that does not exist says so, whatever else loads', async () => {
  const { store } = await signInMember();
  renderScreen(CommunityItemDetails, { store, params: { id: '1/../2' } });
  await store.dispatch(actions.getRecentCommunities());
  await screen.findByText(/not currently available/);
  expect(store.getState().core.toasts.map(({ title }) => title)).toEqual(['Community not found']);
  expect(calls.some(({ url }) => url.endsWith('groups/communities/1%2F..%2F2'))).toBe(true);
});

test.each([
  ['a page', CommunityItemDetails, undefined],
  ['a list', Communities, 'my'],
])(
  '%s that did not load asks for a retry, and does not say that there is nothing',
  async (_, view, activeTab) => {
    const { store, id } = await withCommunity({ name: 'Rooftop Garden' });
    await control('POST', 'faults', { path: 'groups/', status: 503 });
    renderScreen(view as ComponentType, { store, params: { id, activeTab } });
    const retry = await screen.findByTestId('loadingFailed:id/retry');
    expect(screen.queryByText(/haven't joined|not currently available/)).toBeNull();
    await control('DELETE', 'faults');
    fireEvent.press(retry);
    await screen.findByText('Rooftop Garden');
    expect(store.getState().core.toasts).toEqual([]);
  },
);

test('a list of one kind is titled and paged to its end', async () => {
  const { store } = await signInMember();
  const { unmount } = renderScreen(CommunitiesList, { store, params: { type: 'recent' } });
  await screen.findByText('Recently added');
  unmount();
  renderScreen(CommunitiesList, { store, params: { type: 'all' } });
  const list = await screen.findByTestId('communities:id/list');
  const held = () => selectors.getAllCommunities(store.getState()).length;
  const total = () => selectors.numAll(store.getState());
  await waitFor(() => expect(held()).toBe(12));
  await control('POST', 'faults', { path: 'start=12', status: 503, times: 1 });
  await act(async () => fireEvent(list, 'endReached'));
  fireEvent.press(await screen.findByTestId('loadingFailed:id/retry'));
  await waitFor(() => expect(held()).toBe(24));
  // As joining and leaving do, which start the list anew from elsewhere.
  await act(async () => void (await store.dispatch(actions.getCommunities(query('all'), true))));
  for (const count of [12, 24, 36]) {
    await waitFor(() => expect(held()).toBe(count));
    await act(async () => fireEvent(list, 'endReached'));
  }
  await waitFor(() => expect(held()).toBe(total()));
});

test('a profile shows the own communities, or the way to the first one', async () => {
  const { store, member } = await signInMember();
  const routes = [ROUTES.communities()];
  const { unmount } = renderScreen(ProfileCommunities, { store, routes });
  expect(await screen.findByText('Explore communities')).toBeTruthy();
  unmount();
  await control('POST', `members/${member.userId}/communities`, { name: 'Rooftop Garden' });
  renderScreen(ProfileCommunities, { store, routes });
  expect(await screen.findByText('Rooftop Garden')).toBeTruthy();
  expect(screen.getByText('View all 1')).toBeTruthy();
});
