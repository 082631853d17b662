import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createMember, signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';
import { openSharedLink } from '@/core/links';
import { i18n } from '@/i18n';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { systemLinks } from '@/platform/links';

import { determineContent as determineText } from './FeedItem/useFeedItemContent';
import { determineContent as determineCard } from './FeedItem/useFeedItemEntityCard';
import { FeedList } from './FeedList';
import { getInitConfig, joinLink } from './FeedPostEditor/draft';

import { actions, selectors, type StreamItem } from '.';

const pages = () =>
  calls
    .filter(({ method, url }) => method === 'GET' && url.includes('stream_items?'))
    .map(({ url }) => Object.fromEntries(new URL(url).searchParams));

test('a feed is read to its end, then from the start for another audience', async () => {
  const { store } = await signInMember({ departmentId: 103, locationIds: [101] });
  store.dispatch(actions.setDisableStreamsWeights({ id: 1, label: 'most_recent' }));
  renderScreen(FeedList as never, { store, params: { entityType: 'feed', entityId: '0' } });
  const count = () => selectors.getFeedsByTypeAndId(store.getState(), 'feed', '0').length;
  await waitFor(() => expect(count()).toBe(20));
  // The same order, read back as the filters are drawn, is no other order.
  await act(() => store.dispatch(actions.getDisableStreamsWeights()));
  expect(pages()).toHaveLength(1);

  const scroll = async () => {
    const asked = pages().length;
    fireEvent(screen.getByTestId('feed:id/list'), 'endReached');
    await waitFor(() => expect(selectors.isLoading(store.getState())).toBe(false));
    return pages().length > asked;
  };
  while (await scroll());
  expect(count()).toBeGreaterThanOrEqual(150);

  const department = selectors
    .getStreamFiltersForSelect(store.getState())
    .find(({ referenceName }) => referenceName === 'department')!;
  await control('POST', 'faults', { path: 'stream_items', method: 'GET', status: 503, times: 1 });
  await act(async () => store.dispatch(actions.setFilter(department)));
  // The posts for everybody don't pass for the department's, neither above nor below them.
  const [above, below] = await screen.findAllByText('Retry');
  expect(below).toBeTruthy();
  fireEvent.press(above!);
  await waitFor(() => expect(screen.queryByText('Retry')).toBeNull());
  await waitFor(() => expect(selectors.isLoading(store.getState())).toBe(false));
  expect(pages().at(-1)).toMatchObject({ filterId: department.id, disableStreamsWeights: '1' });
  expect(count()).toBe(20);
  expect(await scroll()).toBe(true);
  expect(count()).toBeGreaterThan(20);
});

const post = (fields: Partial<StreamItem>): StreamItem => ({ streamItemId: 1, ...fields });
const written = (text: string, media: object = {}, kind = 'status_update') =>
  post({
    streamItemTypeSlug: kind,
    streamItemDisplay: { userText: { values: { text } }, streamItemMedia: media },
  });

test.each([
  [
    written('Tom &amp; Jerry &lt;3<br/>two<BR >three <i>words</i>'),
    'Tom & Jerry <3\ntwo\nthree words',
  ],
  [written('', { link: 'a.example' }), 'a.example'],
  [written('Hello', {}, 'add_group'), ''],
])('a post shows what its author wrote', (item, text) => {
  expect(determineText(item).userText).toBe(text);
});

const EVENT = { eventName: 'Walk', eventDateTime: '2026-03-05T15:00:00', numEventAttendees: 0 };
test.each([
  ['add_event', EVENT, { name: 'Walk', additionalData: 'March 05 @ 3pm • ' }],
  [
    'add_company_event',
    { ...EVENT, eventDateTime: '2026-03-05T15:30:00', numEventAttendees: 4 },
    { additionalData: 'March 05 @ 3:30pm • 4 attendee(s)' },
  ],
  ['add_group', { groupName: 'Cooks', numMembers: 12 }, { additionalData: '12 members' }],
  ['add_group', [], { name: 'Swimmers has been deleted', additionalData: undefined }],
  [
    'add_challenge',
    { challengeName: 'Steps', numChallengeParticipants: 0 },
    { additionalData: '' },
  ],
  ['join_event_group_challenge', EVENT, { name: 'Walk', additionalData: '' }],
  [
    'join_event_group_challenge',
    { challengeName: 'Steps', numChallengeParticipants: 3 },
    { name: 'Steps', additionalData: '3 participants' },
  ],
  ['status_update', { groupName: 'Cooks' }, { name: undefined }],
])('the card of a post of the kind %s tells of %j', (streamItemTypeSlug, details, expected) => {
  const generatedText = { values: { group_name: 'Swimmers' } };
  const item = post({
    streamItemTypeSlug,
    relationTypeSlug: 'challengeName' in details ? 'challenge' : 'event',
    relatedItemDetails: details,
    streamItemDisplay: { generatedText },
  });
  const card = determineCard(item, i18n);
  for (const [field, value] of Object.entries(expected)) {
    expect(card[field as keyof typeof card]).toBe(value);
  }
});

test.each([
  'See menu.pdf and www.a.example for more',
  'Look: www.a.example/b',
  ' www.a.example',
  'www.a.example',
  'Two lines\nwww.a.example ',
])('%j is saved as it was when nothing has changed', (textRaw) => {
  const item = post({ streamItemDisplay: { userText: { values: { textRaw } } } });
  const { postText, validatedLink } = getInitConfig(item);
  expect(joinLink(postText, validatedLink)).toBe(textRaw);
});

test.each([
  ['tavlinlabs://auth/link_corporate_account/token', 'nothing'],
  ['TAVLINLABS://auth/confirm_user/5/proof', 'nothing'],
  ['tavlinfernwise://account_link?corporateAccountLink=success', 'nothing'],
  ['https://northwind.tavlinlabs.example/auth/link_corporate_account/token', 'browser'],
  ['northwind.tavlinlabs.example/auth/confirm_user/5/proof', 'browser'],
  ['www.site.example/a', 'system'],
  ['mailto:a@site.example', 'system'],
])('a link that somebody wrote, %s, opens with %s', async (link, opened) => {
  await act(async () => openSharedLink(link));
  const browser = jest.mocked(inAppBrowser.open).mock.calls;
  const system = jest.mocked(systemLinks.open).mock.calls;
  const counts = { nothing: [0, 0], browser: [1, 0], system: [0, 1] }[opened];
  expect([browser.length, system.length]).toEqual(counts);
  if (link.startsWith('www')) expect(system[0]).toEqual([`https://${link}`]);
});

test('a closed community is read and written by its members; a report hides a comment from one alone', async () => {
  const { userId } = await createMember();
  const { id } = await control<{ id: number }>('POST', `members/${userId}/communities`, {
    name: 'Quiet corner',
  });
  const write = (post: object) =>
    control<{ streamItemId: number }>('POST', `members/${userId}/posts`, { comments: 2, ...post });
  const closed = await write({ feed: { type: 'group', id } });
  const { streamItemId } = await write({});
  const { store } = await signInMember();
  expect(await store.dispatch(actions.getStreamItem(closed.streamItemId))).toBeUndefined();
  expect(await store.dispatch(actions.getStreams(undefined, 20, id, 'group'))).toEqual([]);
  const body = { text: 'Hello', streamItemTypeSlug: 'status_update' };
  const target = { postToEntityType: 'group', postToEntityId: id } as const;
  expect(await store.dispatch(actions.postStream({ ...body, ...target }))).toBeUndefined();

  const post = await store.dispatch(actions.getStreamItem(streamItemId));
  const { commentId } = post!.comments![0] as { commentId: number };
  await store.dispatch((dispatch, _, { social }) =>
    dispatch(social.actions.moderateComment(commentId, streamItemId)),
  );
  const count = async ({ dispatch }: typeof store) =>
    (await dispatch(actions.getStreamItem(streamItemId)))!.commentCount;
  expect(await count(store)).toBe(1);
  expect(await count((await signInMember()).store)).toBe(2);
});

test('a post for a department reaches nobody else, and one for its author alone nobody', async () => {
  const { userId } = await createMember({ departmentId: 103, locationIds: [101] });
  const write = (audience: string) =>
    control<{ streamItemId: number }>('POST', `members/${userId}/posts`, { audience });
  const posts = [await write('22'), await write('21')];
  const open = await write('20');
  for (const [departmentId, seen] of [
    [103, [true, false]],
    [104, [false, false]],
  ]) {
    const { store } = await signInMember({ departmentId, locationIds: [101] });
    const loads = posts.map((one) => store.dispatch(actions.getStreamItem(one.streamItemId)));
    expect((await Promise.all(loads)).map(Boolean)).toEqual(seen);
    // What is for everybody stands in the feed of its author's department, and in no other one's.
    const feed = await store.dispatch(actions.getStreams(undefined, 20, '0', 'feed', 12, 1));
    expect(feed!.some((one) => one.streamItemId === open.streamItemId)).toBe(departmentId === 103);
  }
});
