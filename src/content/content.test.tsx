import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getToasts } from '@/core/selectors';
import { ROUTES } from '@/core/routes';
import type { AppStore } from '@/app/store';
import { actions as session } from '@/session';

import { signInMember } from '../../test/member';
import { calls, control } from '../../test/platform';
import { renderScreen } from '../../test/render';

import * as actions from './actions';
import { Content } from './Content';
import { ContentItemDetails } from './ContentItemDetails';
import { getBonusLabel, hasReward } from './marks/reward';
import { reducer } from './reducer';
import { getCategories, getContentByPath } from './selectors';
import * as services from './services';
import type { ContentItem, ContentState } from './types';

const NOTE = '70109';
const ARTICLE = '70001';

async function openLibrary(params?: object) {
  const { store, member } = await signInMember();
  const screens = { [ROUTES.contentDetails()]: ContentItemDetails };
  renderScreen(Content, { store, params: params as never, screens });
  await screen.findAllByText(/Walking/);
  // All lists share one flag, which ends with the first of them.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 500)));
  return { store, member };
}

async function openItem(id: string) {
  const { store, member } = await signInMember();
  renderScreen(ContentItemDetails, { store, params: { id }, routes: [ROUTES.content()] });
  return { store, member };
}

/** The first of that name: rows tell their topics, too. */
const press = (text: string) => act(async () => fireEvent.press(screen.getAllByText(text)[0]!));
const type = (text: string) => fireEvent.changeText(screen.getByTestId('library:id/search'), text);
const questions = (path: string) =>
  calls.flatMap(({ url, method }) => {
    const [address = '', query = ''] = url.split('?');
    return method === 'GET' && address.endsWith(path) ? decodeURIComponent(query) : [];
  });
const search = (store: AppStore) => getContentByPath(store.getState(), ['search', 'all']);

describe('the library', () => {
  test('searches each tab with its filter, and shows only the latest text’s results', async () => {
    const { store } = await openLibrary();
    const asked = [];
    for (const tab of ['For you', 'Video', 'More', 'Saved', 'Stretching']) {
      if (tab === 'Stretching') await press('For you');
      await press(tab);
      calls.length = 0;
      type('wal');
      type('walk');
      await waitFor(() => expect(questions('content_links/content')).toHaveLength(1));
      asked.push(...questions('content_links/content'));
      type('');
    }
    expect(asked).toEqual(
      [
        'recommended',
        'type_video_url',
        'category_more,all',
        'bookmarked',
        'category_stretching,all',
      ].map((filters) => `offset=0&maxCount=10&filters=${filters}&search=walk`),
    );

    await press('Stretching');
    await control('POST', 'faults', { path: 'search=begin', delay: 1500, times: 1 });
    type('begin');
    await waitFor(() => expect(questions('content_links/content').join()).toContain('begin'));
    type('busy');
    await screen.findAllByText(/on a /);
    await act(async () => new Promise((resolve) => setTimeout(resolve, 1500)));
    expect(search(store).every(({ title }) => title.includes('busy'))).toBe(true);
  });

  test('learns its categories from whichever first page comes last', async () => {
    const { store } = await signInMember();
    await Promise.all([
      store.dispatch(actions.getContent('all', { offset: 0, maxCount: 10 }, true)),
      store.dispatch(actions.getContent('all', { maxCount: 20 }, true)),
    ]);
    expect(getCategories(store.getState()).map(({ id }) => id)).toContain('eat');
  });

  test('offers a failed list again, and a chip whose load failed at its next press', async () => {
    await openLibrary();
    await control('POST', 'faults', { path: 'tag_cooking', status: 503 });
    await press('Cooking at home');
    await screen.findByTestId('loadingFailed:id/retry');
    expect(screen.queryByText('You have no items here')).toBeNull();
    await control('DELETE', 'faults');
    await press('Cooking at home');
    await press('Cooking at home');
    await screen.findByText('Cooking at home: how to begin');
  });

  test('lists what is saved, at once and until the platform refuses', async () => {
    const { store } = await openLibrary();
    // One of the company's own, which no other list has.
    const item = getContentByPath(store.getState(), ['all', 'more'])[0]!;
    await act(async () => {
      await store.dispatch(actions.bookmarkContent(item, true));
      await store.dispatch(actions.getContent('bookmarks', { filters: 'bookmarked' }, true));
    });
    await press('Saved');
    const marks = () => screen.queryAllByTestId('library:id/saved').length;
    expect(marks()).toBe(1);
    await control('POST', 'faults', {
      path: 'content_links_bookmarked',
      status: 409,
      delay: 100,
      times: 1,
    });
    act(() => void fireEvent.press(screen.getByTestId('library:id/saved')));
    screen.getByText('You don’t have any saved content');
    await waitFor(() => expect(marks()).toBe(1));
    expect(getToasts(store.getState())[0]).toMatchObject({ type: 'danger' });
  });

  test('speaks a new language with its lists, also when the recommendations fail', async () => {
    const { store } = await openLibrary();
    await press('Stretching');
    await control('POST', 'faults', {
      path: 'recommended_contents',
      method: 'POST',
      status: 503,
      times: 1,
    });
    await act(async () => void (await store.dispatch(session.changeLanguage('fr_CA'))));
    await screen.findByText('Les étirements : par où commencer');
    await screen.findByText('La marche');
    await act(async () => void (await store.dispatch(session.changeLanguage('en_CA'))));
  });
});

describe('an item', () => {
  const scrollTo = (y: number) =>
    act(async () =>
      fireEvent.scroll(screen.getByTestId('library:id/article'), {
        nativeEvent: { contentOffset: { y } },
      }),
    );
  const reports = () => calls.filter(({ url }) => /track\/\d+$/.test(url)).length;

  test('that a link names pays once the platform has taken the report, and only once', async () => {
    const { member } = await openItem(ARTICLE);
    await screen.findByText('Walking: how to begin');
    await control('POST', 'faults', { path: 'content_links/track/', status: 503, times: 1 });
    await scrollTo(100);
    expect(reports()).toBe(0);
    await scrollTo(2000);
    await scrollTo(2001);
    expect([reports(), screen.queryByText('You earned this bonus!')]).toEqual([1, null]);
    const now = Date.now();
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 5000);
    await scrollTo(2002);
    clock.mockRestore();
    await screen.findByText('You earned this bonus!');
    await scrollTo(2003);
    expect(reports()).toBe(2);
    expect(await control('GET', `members/${member.userId}/library`)).toMatchObject({
      read: [2001],
    });
  });

  test('too short to scroll counts as read at its end', async () => {
    await openItem(NOTE);
    await screen.findByText(/the tip of the day/);
    const article = screen.getByTestId('library:id/text');
    const layout = (height: number) =>
      act(async () =>
        fireEvent(article, 'layout', { nativeEvent: { layout: { x: 0, y: 300, height } } }),
      );
    await layout(0);
    expect(reports()).toBe(0);
    await layout(60);
    expect(reports()).toBe(1);
  });

  test('that is gone leads to the library', async () => {
    const { store } = await openItem('70120');
    await screen.findAllByText(ROUTES.content());
    expect(getToasts(store.getState())[0]).toMatchObject({ title: 'Article not found' });
  });

  test('keeps the comment of a rating until the platform has it', async () => {
    await openItem(ARTICLE);
    const face = await screen.findByTestId('Neutral Face');
    fireEvent.press(face);
    fireEvent.changeText(screen.getByTestId('library:id/comment'), 'Too long');
    await control('POST', 'faults', { path: 'feedback_log', status: 503, times: 1 });
    await press('Submit');
    screen.getByDisplayValue('Too long');
    await press('Submit');
    await screen.findByText('Thanks for your feedback!');
    expect(calls.at(-1)!.body).toMatchObject({
      rating: '3',
      comments: 'Too long',
      linkId: ARTICLE,
    });
  });
});

test('the phone keeps the first page of each list with its items, and no search results', () => {
  const toStored = (
    reducer as unknown as { savedForm: { toStored: (state: ContentState) => ContentState } }
  ).savedForm.toStored;
  const ids = Array.from({ length: 60 }, (_, index) => index + 1);
  const items = Object.fromEntries(ids.map((id) => [id, { id } as ContentItem]));
  const stored = toStored({
    items,
    tags: [],
    refreshTime: 1,
    all: { all: { ids: ids.slice(0, 30), count: 60 } },
    search: { all: { ids: ids.slice(40), count: 20 } },
  });
  expect(stored.search).toBeUndefined();
  expect(stored.all).toEqual({ all: { ids: ids.slice(0, 20), count: 60 } });
  expect(Object.keys(stored.items)).toHaveLength(20);
});

test.each([
  ['all', undefined, false, undefined],
  ['all', 'video', true, 'video'],
  ['recommended', 'promoted', true, 'recommended'],
  ['video', undefined, true, 'type_video_url'],
  ['bookmarks', 'all', false, 'bookmarked'],
  ['move', undefined, false, 'category_move'],
  ['move', 'video', false, 'category_move,video_url'],
  ['sleep', 'promoted', true, 'tag_sleep,type_promoted'],
  ['sleep', 'video', true, 'tag_sleep,type_video_url'],
] as const)(
  'the list %s of type %s (by tag: %s) has the filter %s',
  (category, type, isTag, filters) => {
    expect(services.getTypeParams(type, category, '', isTag).filters).toBe(filters);
  },
);

test('lengths, videos and promotions are read as the platform writes them', () => {
  expect(['0', undefined, 59, 75, '3600', 3725].map(services.secondsIntoTime)).toEqual([
    undefined,
    undefined,
    '0:59',
    '1:15',
    '1:0:00',
    '1:2:05',
  ]);
  const addresses = [
    'https://a.example/b.MP4?x=1',
    'https://a.example/c.m3u8',
    'https://mp4.example/',
  ];
  expect(addresses.map(services.isVideo)).toEqual([true, true, false]);
  const now = Date.now() / 1000;
  const item = { promoted: '1', promote_start: now - 9, promote_end: now + 9 } as ContentItem;
  const items = [item, { ...item, promoted: '0' }, { ...item, promote_end: now - 1 }];
  expect(items.map(services.isFeatured)).toEqual([true, false, false]);
});

test.each([
  ['25', undefined, '+ 25 pts'],
  ['25', 1500, '+ 1,500 pts'],
  ['25', '0', '+ 25 pts'],
  ['', '300', '+ 300 pts'],
  ['0', 300, undefined],
  [undefined, undefined, undefined],
])('points of %s, with %s from a partner, earn %s', (own, partner, label) => {
  const item = { activity_quantity: own, externalRewardPoints: partner };
  expect(hasReward(item) ? getBonusLabel(item, 'pts') : undefined).toBe(label);
});
