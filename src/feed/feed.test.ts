import { waitFor } from '@testing-library/react-native';

import { createMember, signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { actions as session } from '@/session';
import { keyValueStore } from '@/platform/keyValueStore';
import { followChanges, restore } from '@/core/persistence';
import { createStore } from '@/app/store';

import { actions, selectors } from '.';

type Store = ReturnType<typeof createStore>;

const idsOf = (store: Store, kind: 'feed' | 'group' = 'feed', owner = '0') =>
  selectors.getFeedsByTypeAndId(store.getState(), kind, owner);
const postOf = (store: Store, id: string | number) => selectors.getFeed(store.getState(), id)!;
const write = (userId: number, post: object = {}) =>
  control<{ streamItemId: number }>('POST', `members/${userId}/posts`, { text: 'Hello', ...post });
const RECENT = 1;
const load = (store: Store, below?: string | number, filterId = 0, order = RECENT) =>
  store.dispatch(actions.getStreams(below, undefined, '0', 'feed', filterId, order));

describe('a feed', () => {
  test('grows by pages without repeats until the platform has no more, in either order', async () => {
    const { store } = await signInMember();
    for (const order of [0, RECENT]) {
      const seen = new Set<string | number>();
      let page = await load(store, undefined, 0, order);
      while (page?.length) {
        page.forEach(({ streamItemId }) => {
          expect(seen).not.toContain(streamItemId);
          seen.add(streamItemId);
        });
        page = await load(store, idsOf(store).at(-1), 0, order);
      }
      expect(idsOf(store)).toEqual([...seen]);
      expect(seen.size).toBeGreaterThanOrEqual(150);
    }
  });

  test('shows the audience that was asked for last, whatever answers last', async () => {
    const { store } = await signInMember();
    await load(store);
    const last = idsOf(store).at(-1);
    await control('POST', 'faults', { path: 'filterId=12', delay: 80, times: 1 });
    await control('POST', 'faults', { path: 'idLessThan', delay: 80, times: 1 });
    const late = [load(store, last), load(store, undefined, 12)];
    const chosen = await load(store, undefined, 13);
    const ids = chosen!.map(({ streamItemId }) => streamItemId);
    expect(await Promise.all(late)).toEqual([undefined, undefined]);
    expect(idsOf(store)).toEqual(ids);
    expect(selectors.isLoading(store.getState())).toBe(false);
  });

  test('takes a first page that nobody has asked for in place of its posts, unless the member reads by then', async () => {
    const { store, member } = await signInMember();
    const first = await load(store);
    await load(store, idsOf(store).at(-1));
    const held = idsOf(store);
    const { streamItemId } = await write(member.userId);
    const loadSilently = (isWanted: boolean) =>
      store.dispatch(
        actions.getStreams(undefined, undefined, '0', 'feed', 0, RECENT, () => isWanted),
      );
    await loadSilently(false);
    expect(idsOf(store)).toEqual(held);
    expect(selectors.isLoading(store.getState())).toBe(false);
    await control('POST', 'faults', { path: 'idLessThan', delay: 80, times: 1 });
    await Promise.all([load(store, held.at(-1)), loadSilently(true)]);
    expect(idsOf(store)).toEqual([streamItemId, ...held.slice(0, first!.length - 1)]);
  });

  test('loses all posts of a hidden author, and one that was reported', async () => {
    const { store, member } = await signInMember();
    const author = await createMember();
    const written = [await write(author.userId), await write(author.userId)];
    const [first, second] = written.map(({ streamItemId }) => streamItemId);
    const other = await write(member.userId);
    await load(store);
    expect(idsOf(store).slice(0, 3)).toEqual([other.streamItemId, second, first]);
    await store.dispatch(actions.moderateStream(first!, true));
    expect([postOf(store, first!), postOf(store, second!)]).toEqual([undefined, undefined]);
    expect(idsOf(store)[0]).toBe(other.streamItemId);
    await load(store);
    expect(idsOf(store)).not.toContain(second);
  });
});

test('a post about something joined is marked, and no other of the same number', async () => {
  const { store } = await signInMember();
  const about = (relationTypeSlug: string, relatedToId: number, streamItemId: number) => ({
    type: 'STREAMS/GET_STREAM_SUCCESS',
    payload: { item: { streamItemId, relationTypeSlug, relatedToId } },
  });
  store.dispatch(about('group', 12, 1));
  store.dispatch(about('challenge', 12, 2));
  const members = () => [1, 2].map((id) => postOf(store, id).viewer?.isMember);
  store.dispatch(actions.setStreamViewerMember('12'));
  expect(members()).toEqual([undefined, undefined]);
  store.dispatch(actions.setStreamViewerMember('12', 'challenge'));
  expect(members()).toEqual([undefined, 1]);
  store.dispatch(actions.setStreamViewerMember(12));
  expect(members()).toEqual([1, 1]);
  store.dispatch(actions.deleteStreamsRelatedItemsDetails('12', 'group'));
  expect([1, 2].map((id) => postOf(store, id).relatedItemDetails)).toEqual([[], undefined]);
});

test.each([
  [{ text: 'grumblefudge' }, 'text'],
  [{ text: 'See', picture: btoa('\xff grumblefudge') }, 'image'],
])('what the platform refuses is told by its kind, not by a toast', async (body, type) => {
  const { store } = await signInMember();
  const toasts = store.getState().core.toasts.length;
  expect(
    await store.dispatch(actions.postStream({ streamItemTypeSlug: 'status_update', ...body })),
  ).toBeUndefined();
  expect(selectors.getContentError(store.getState())).toMatchObject({ type });
  expect(store.getState().core.toasts).toHaveLength(toasts);
});

test('the phone keeps the listed posts, and the choices until the sign-out', async () => {
  const { store, member } = await signInMember();
  const { streamItemId } = await write(member.userId);
  await load(store);
  await store.dispatch(actions.getStreamItem(streamItemId));
  store.dispatch(actions.setDisableStreamsWeights({ id: 1, label: 'most_recent' }));
  store.dispatch({
    type: 'STREAMS/GET_MORE_STREAMS_SUCCESS',
    payload: { items: { 7: { streamItemId: 7 } }, ids: [] },
  });
  const save = followChanges(store, keyValueStore);
  store.dispatch(actions.setStreamViewerMember(1));
  store.dispatch(actions.deleteStreamsForId('none'));
  await save();

  const again = createStore();
  await restore(again, keyValueStore);
  expect(idsOf(again)).toEqual(idsOf(store));
  expect(Object.keys(selectors.getAll(again.getState()))).not.toContain('7');
  expect(selectors.getDisableStreamsWeights(again.getState()).id).toBe(1);

  await store.dispatch(session.logoutInternal());
  await store.dispatch(actions.getDisableStreamsWeights());
  await waitFor(() => expect(selectors.getDisableStreamsWeights(store.getState()).id).toBe(0));
  expect(calls.some(({ url }) => url.includes('auth/logout'))).toBe(true);
});
