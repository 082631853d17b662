/*
 * Runs the thunks against a test platform with a signed-in member and reads the results back
 * through the selectors. The first two tests cover answers that arrive out of order and the way
 * one invitation moves through the lists; the last calls the reducer directly.
 */
import { signInMember } from '@test/member';
import { control } from '@test/platform';

import * as actions from './actions';
import { reducer } from './reducer';
import * as selectors from './selectors';

/**
 * Holds back a single answer whose path matches, so that a later request can overtake it.
 */
const delay = (path: string) => control('POST', 'faults', { path, delay: 150, times: 1 });

test('of several searches only the newest one fills the list, and an emptied one leaves it empty', async () => {
  const { store } = await signInMember();
  const { dispatch, getState } = store;

  await delay('search=Kenji');
  // Not awaited yet: the second search has to start while this one is still on its way.
  const late = dispatch(actions.getUsersToInvite({ search: 'Kenji' }, 'searchUsers'));
  await dispatch(actions.getUsersToInvite({ search: 'Leila Müller' }, 'searchUsers'));
  await late;
  expect(selectors.getUsers(getState()).map(({ lastname }) => lastname)).toEqual(['Müller']);
  // Both searches share one request key, so the flag must be down even though the first answer was
  // dropped.
  expect(selectors.usersLoading(getState(), 'searchUsers')).toBe(false);

  await delay('search=Kenji');
  const search = dispatch(actions.getUsersToPlatformInvitation({ search: 'Kenji' }));
  // Clearing happens between the request and its answer; awaiting the search afterwards gives the
  // late answer its chance to do harm.
  dispatch(actions.clearUsersToPlatformInvitation());
  await search;
  expect(selectors.getPlatformUsersIds(getState())).toEqual([]);
  expect(selectors.isLoadingPlatformUsers(getState())).toBe(false);
});

test('invitations go in and out of the lists that name them', async () => {
  const { store } = await signInMember();
  const { dispatch, getState } = store;
  const isInvited = () =>
    selectors.getPlatformUsersIds(getState()).map((id) => {
      const user = selectors.getPlatformUser(getState(), id);
      return [user?.lastname, user?.is_invited];
    });

  await dispatch(actions.getUsersToPlatformInvitation({ search: 'Kenji Des' }));
  // The address goes to the server, while 12 is the id under which the reducer marks the
  // suggestion.
  await dispatch(actions.sendPlatformInvitations('kenji.desrosiers11@northwind.example', 12));
  // The list isn't fetched again, so the mark can only come from the reducer.
  expect(isInvited()).toEqual([['Desrosiers', true]]);
  const [sent] = selectors.getPlatformInvitationsWithEmail(getState());
  expect(sent?.accepted).toBe(0);

  // The person behind an address may be listed as well; the row keeps its record.
  await dispatch(actions.getUserByEmail('kenji.desrosiers11@northwind.example'));
  expect(selectors.getUserByEmail(getState())).toBe(12);
  // An address that finds nobody clears the one found before.
  await dispatch(actions.getUserByEmail('nobody@nowhere.example'));
  expect(selectors.getUserByEmail(getState())).toBeNull();
  expect(isInvited()).toEqual([['Desrosiers', true]]);

  // Deleting takes the id of the invitation, not that of the person.
  await dispatch(actions.deletePlatformInvitation(sent!.id, 'Kenji'));
  expect(selectors.getAllPlatformInvitations(getState())).toEqual([]);
});

test('whoever signs in next has had friends and family explained', () => {
  // An undefined state makes the reducer start from its initial one, so the flag is the only
  // difference that a reset could lose.
  const shown = reducer(undefined, actions.showLearnFriendsAndFamilyModal());
  expect(reducer(shown, { type: 'CORE/RESET' })).toEqual(shown);
});
