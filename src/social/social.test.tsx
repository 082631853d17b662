/*
 * Exercises the social feature on two levels: its reaction arithmetic on hand-made figures, and
 * its store and screens against a test platform that can be told to fail, delay or answer in a set
 * way. Where a test opens with a post, `write` creates it under an author of its own before the
 * viewer signs in. Faults are ordered ahead of the request that is to meet them. Results are read
 * from selectors, from the rendered screen and from `calls`, the record of requests, which also
 * shows what was not asked for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createMember, signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';
import { createStore, type AppStore } from '@/app/store';
import { restore } from '@/core/persistence';
import { ROUTES } from '@/core/routes';
import { components as feedComponents, selectors as feed, type ReactionSummary } from '@/feed';
import { keyValueStore } from '@/platform/keyValueStore';
import { ActionSheetModal } from '@/ui';

import { recount, undo, type Figures } from './reactions';

import { actions, actionTypes, components, selectors } from '.';

const write = async (post: object = {}) => {
  const { userId } = await createMember();
  const answer = await control<{ streamItemId: number }>('POST', `members/${userId}/posts`, post);
  return { id: answer.streamItemId, authorId: userId };
};

/**
 * Turns the reactions into one line such as "love 1 1,fire 1 1", so that whole states compare as
 * plain text. When the selector gives nothing or an empty list, the text is empty.
 */
const chips = (store: AppStore, id: number) =>
  (feed.getReactionsForStreamItem(store.getState(), id) ?? [])
    .map(({ slug, count, userReacted }) => `${slug} ${count} ${userReacted}`)
    .join();

/** "love 2 1" is two reactions of a kind, one of them the viewer's. */
function figures(...kinds: string[]): Figures {
  const reactions = kinds.map((kind) => {
    const [slug = '', count, userReacted] = kind.split(' ');
    return { slug, count: Number(count), userReacted: Number(userReacted) } as ReactionSummary;
  });
  // Derived from the kinds, so that the input agrees with itself: "fire 2 0" and "love 1 0" make
  // 3.
  const reactionsCount = reactions.reduce((sum, { count }) => sum + count, 0);
  return { reactions, reactionsCount, userReactionList: [] };
}

const VIEWER = { userId: 5 };

// The columns are the kinds before, the slug, adding or withdrawing, the kinds after and the total
// after. A new kind goes to the front, a held one keeps its place, and one whose last reaction is
// withdrawn drops out. The total moves by one in every row, even where the kinds stay as they are:
// adding a fire that is already the viewer's leaves "fire 2 1" but turns 2 into 3.
test.each([
  [['fire 2 0'], 'love', true, ['love 1 1', 'fire 2 0'], 3],
  [['fire 2 0', 'love 1 0'], 'love', true, ['fire 2 0', 'love 2 1'], 4],
  [['fire 2 1'], 'fire', true, ['fire 2 1'], 3],
  [['fire 2 1'], 'fire', false, ['fire 1 0'], 1],
  [['love 3 0', 'fire 1 1'], 'fire', false, ['love 3 0'], 3],
  [['love 3 0'], 'fire', false, ['love 3 0'], 2],
])('%j with %s, given %s, comes to %j', (before, slug, isAdding, after, total) => {
  const first = figures(...before);
  const next = recount(first, slug, isAdding, VIEWER);
  expect(next.reactions).toEqual(figures(...after).reactions);
  expect(next.reactionsCount).toBe(total);
  // Another reaction has come in between; only the failed one goes back.
  const later = recount(next, 'smile', true, VIEWER);
  const undone = undo(later, slug, first, next, VIEWER.userId);
  const expected = recount(first, 'smile', true, VIEWER);
  // Sets compare without regard to order, as a kind that is put back may stand elsewhere. In the
  // first row `later` comes to 4, and undoing love leaves two fires and the smile, 3 in all.
  expect(new Set(undone.reactions)).toEqual(new Set(expected.reactions));
  expect(undone.reactionsCount).toBe(expected.reactionsCount);
});

test('the id of a withdrawn reaction is not that of the next one, and comes back with it', () => {
  const first = figures('fire 2 0');
  // `figures` has no way to give a reaction id, so the list is replaced by hand; the total of 2
  // still fits.
  first.reactions = [{ slug: 'fire', count: 2, userReacted: 1, userReactionId: 7 }];
  const next = recount(first, 'fire', false, VIEWER);
  const anew = recount(next, 'fire', true, VIEWER);
  // Had id 7 survived the withdrawal, the new reaction would carry the id of one that is gone.
  expect(anew.reactions).toEqual([{ slug: 'fire', count: 2, userReacted: 1 }]);
  expect(undo(next, 'fire', first, next, VIEWER.userId).reactions).toEqual(first.reactions);
});

test('of two quick reactions the refused one goes back, and the other stays all along', async () => {
  const { id, authorId } = await write();
  const { store } = await signInMember();
  await store.dispatch(actions.getReactionEmojis());
  await store.dispatch((dispatch, _, features) =>
    dispatch(features.feed.actions.getStreamItem(id)),
  );
  // One request fails, the first to reach the likes path; the expected states below show that it
  // is the one for love.
  await control('POST', 'faults', { path: 'v1/likes', status: 503, times: 1 });
  // Keeps each distinct state once, in order of first appearance, so notifications that leave the
  // chips alone add nothing.
  const seen = new Set<string>();
  const stop = store.subscribe(() => seen.add(chips(store, id)));
  const react = (emoji: number, slug: string) =>
    store.dispatch(actions.addReaction(id, authorId, 'stream', emoji, { slug }));
  // Both are dispatched before either answer is in, so love is refused when fire is already
  // counted.
  await Promise.all([react(1, 'love'), react(4, 'fire')]);
  stop();
  expect([...seen].filter(Boolean)).toEqual(['love 1 1', 'love 1 1,fire 1 1', 'fire 1 1']);
  const reloads = calls.filter(({ url }) => url.endsWith(`stream_items/${id}`));
  // One of the two is the explicit load above, so both reactions together cause a single reload.
  expect(reloads).toHaveLength(2);
});

test('a post that is loaded while a comment is on its way counts it once', async () => {
  const { id } = await write({ comments: 2 });
  const { store } = await signInMember();
  const load = () =>
    store.dispatch((dispatch, _, features) => dispatch(features.feed.actions.getStreamItem(id)));
  await load();
  // Holding the answer back for 300 ms leaves time for the load below to finish while the comment
  // is still on its way.
  await control('POST', 'faults', { path: 'v1/comments', method: 'POST', delay: 300, times: 1 });
  const temporary = { commentId: Date.now(), commentText: 'New' };
  const posted = store.dispatch(actions.postComment('stream', id, 'New', temporary));
  const count = () => feed.getFeed(store.getState(), id)?.commentCount;
  // Read right after the dispatch, with nothing awaited: the comment counts at once, 2 + 1 = 3.
  expect(count()).toBe(3);
  await load();
  await posted;
  // Whether or not the loaded post already included the comment, the answer must lead neither to 4
  // nor back to 2.
  expect(count()).toBe(3);
  expect(selectors.getCommentsByTypeAndId(store.getState(), 'stream', id)).toHaveLength(3);
});

test('older comments go before the held ones, and none shows twice', async () => {
  const { id } = await write({ comments: 15 });
  const { store } = await signInMember();
  await store.dispatch((dispatch, _, features) =>
    dispatch(features.feed.actions.getStreamItem(id)),
  );
  const held = () => selectors.getCommentsByTypeAndId(store.getState(), 'stream', id)!;
  expect(held()).toHaveLength(10);
  // Asking from the fourth held comment, not the first, makes the older page overlap with comments
  // that are already in the list.
  await store.dispatch(actions.getComments('stream', id, held()[3]));
  // Sorts a copy, because `sort` would reorder the array held in the state. Ids are compared as
  // numbers; as text, 10 would come before 9.
  const sorted = [...held()].sort((one, other) => Number(one) - Number(other));
  expect(held()).toEqual(sorted);
  expect(new Set(held()).size).toBe(15);

  const temporary = { commentId: Date.now(), commentText: 'New' };
  const comment = await store.dispatch(actions.postComment('stream', id, 'New', temporary));
  // The post may have been loaded again with the comment before its own answer came.
  const payload = { comment, commentedItemId: id, commentedItemType: 'stream' };
  store.dispatch({ type: actionTypes.POST_COMMENT.SUCCESS, payload });
  // Exactly one id after the first fifteen also rules out repeats among the earlier ones, which
  // would push more ids past that point.
  expect(held().slice(15)).toEqual([comment!.commentId]);
});

describe('on the page of a post', () => {
  // Opens the page with the action sheet and the comment editor registered, so that a test can go
  // on into them. The returned `field` is a live instance: its `props.value` follows later
  // renders.
  const open = async (comments = 0) => {
    const { id } = await write({ text: 'Hello', comments });
    const { store } = await signInMember();
    renderScreen(feedComponents.FeedDetails as never, {
      store,
      params: { streamItemId: id },
      screens: {
        [ROUTES.actionSheet()]: ActionSheetModal,
        [ROUTES.commentEdit()]: components.CommentEdit,
      },
    });
    const field = await screen.findByTestId('post:id/comment');
    return { store, id, field };
  };
  const send = async (text: string) => {
    fireEvent.changeText(screen.getByTestId('post:id/comment'), text);
    // The async `act` lets the promises started by the press settle as far as they can; an answer
    // may still come later, hence the `waitFor` in the tests.
    await act(async () => fireEvent.press(screen.getByTestId('post:id/send')));
  };

  test('earlier comments are asked for once, however often the member presses', async () => {
    const { id, store } = await open(25);
    const more = screen.getByTestId(`seeMore:id/${id}`);
    fireEvent.press(more);
    // Ten of the 25 comments come with the post, so 16 is the earliest held one, and this first
    // press needs no older page.
    await screen.findByText('Comment 16');
    // Those of another post are on their way, too.
    const other = await write({ comments: 1 });
    // The delay is used up by the other post's request, which is thus still open during both
    // presses below.
    await control('POST', 'faults', { path: 'v1/comments', method: 'GET', delay: 300, times: 1 });
    const others = store.dispatch(actions.getComments('stream', other.id));
    fireEvent.press(more);
    fireEvent.press(more);
    await screen.findByText('Comment 6');
    await others;
    // The second press comes before the first is answered and must not repeat it. The other post's
    // request names no earlier id and so isn't counted.
    expect(calls.filter(({ url }) => url.includes('idLessThan'))).toHaveLength(1);
  });

  test('a comment that fails comes back into the field, and goes with the next try', async () => {
    const { store, id, field } = await open();
    await control('POST', 'faults', { path: 'v1/comments', method: 'POST', status: 503, times: 1 });
    await send('Count me in');
    await waitFor(() => expect(field.props.value).toBe('Count me in'));
    expect(feed.getFeed(store.getState(), id)?.commentCount).toBe(0);
    // Nothing is typed again: the restored text is what gets sent, and the single fault is already
    // spent.
    await act(async () => fireEvent.press(screen.getByTestId('post:id/send')));
    await screen.findByText('Count me in');
    await waitFor(() => expect(feed.getFeed(store.getState(), id)?.commentCount).toBe(1));
    expect(field.props.value).toBe('');
  });

  test('a refused edit leaves the list as it was and the editor open', async () => {
    const { store } = await open();
    await send('First words');
    // Waits for the platform's answer, so that the edit applies to a posted comment and not to a
    // temporary one.
    await waitFor(() => expect(selectors.isPosting(store.getState())).toBe(false));
    fireEvent.press(screen.getByTestId(/^comment:id/));
    fireEvent.press(await screen.findByText('Edit comment'));
    const editor = await screen.findByTestId('commentEdit:id/text');
    // No fault is ordered here; the platform refuses this text by itself.
    fireEvent.changeText(editor, 'grumblefudge');
    fireEvent.press(screen.getByTestId('commentEdit:id/save'));
    // A second press while the first save is open must not send another PUT.
    fireEvent.press(screen.getByTestId('commentEdit:id/save'));
    await waitFor(() => expect(selectors.getContentError(store.getState())).toBeTruthy());
    expect(
      calls.filter(({ url, method }) => method === 'PUT' && url.endsWith('comments')),
    ).toHaveLength(1);
    const texts = () =>
      Object.values(store.getState().commentslikes.comments.items).map((one) => one.commentText);
    // The new text may show in the list until the refusal is in, so the old one is waited for.
    await waitFor(() => expect(texts()).toEqual(['First words']));
    expect(screen.getByTestId('commentEdit:id/text').props.value).toBe('grumblefudge');
  });
});

test('a post that nobody comments on has no field for it', async () => {
  const { id } = await write({ kind: 'add_user' });
  const { store } = await signInMember();
  renderScreen(feedComponents.FeedDetails as never, { store, params: { streamItemId: id } });
  // The absence of the field means something only once the post itself is on the screen.
  await screen.findByTestId(`post:id/${id}`);
  expect(screen.queryByTestId('post:id/comment')).toBeNull();
});

test('who has reacted in a rare way is looked for up to the last page, and no further', async () => {
  const { store } = await signInMember();
  const row = (id: number, slug: string) => {
    return { id, user_id: id, firstname: `Person ${id}`, slug };
  };
  // Person 1 is the one smile, persons 2 to 40 are the 39 fires, and person 41, alone on the third
  // page, is the one love.
  const fires = Array.from({ length: 40 }, (_, index) => row(index + 1, index ? 'fire' : 'smile'));
  const pages = [fires.slice(0, 20), fires.slice(20), [row(41, 'love')]];
  for (const [index, body] of pages.entries()) {
    await control('POST', 'faults', { path: `likes/7?maxCount=20&offset=${index * 20}`, body });
  }
  const appliedReactions = [
    { slug: 'smile', count: 1 },
    { slug: 'fire', count: 39 },
    { slug: 'love', count: 1 },
  ];
  const params = { likedItemType: 'stream', likedItemId: 7, reactionsCount: 41, appliedReactions };
  renderScreen(components.ReactionsList, { store, params });
  await screen.findByText('Person 1');
  const asked = () => calls.filter(({ url }) => url.includes('likes/7')).length;
  const openTab = (index: number) => {
    fireEvent.press(screen.getAllByRole('tab')[index]!);
    // Nothing scrolls in a test, so reaching the end of the list is reported by hand.
    fireEvent(screen.getByTestId('reactions:id/list'), 'endReached');
  };
  // This tab is that of smile. Its one person came with the first page, so even the end of the
  // list asks for nothing more.
  openTab(3);
  await waitFor(() => expect(screen.queryByText('Person 2')).toBeNull());
  expect(asked()).toBe(1);
  // This tab is that of love: pages at offsets 20 and 40 have to follow before person 41 turns up,
  // which makes three requests.
  openTab(2);
  await screen.findByText('Person 41');
  expect(asked()).toBe(3);
});

test('what an earlier build has saved is left out', async () => {
  // An older shape: comment ids sit directly under the post's id, with no item kind between and no
  // `items`, and the emojis are not under `availableReactions`.
  const saved = { comments: { 5: [1] }, likes: {}, reactions: { emojis: [{ id: 1 }] } };
  await keyValueStore.set('state/root/commentslikes', JSON.stringify(saved));
  const store = createStore();
  await restore(store, keyValueStore);
  expect(selectors.getAvailableReactions(store.getState())).toEqual([]);
  expect(selectors.getCommentsByTypeAndId(store.getState(), 'stream', 5)).toBeUndefined();
});
