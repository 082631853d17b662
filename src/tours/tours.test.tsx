/*
 * Plays the tours on rendered screens with a store behind them, and checks what reaches the feed,
 * the platform and the saved state. `openTour` opens a tour from a small home screen, and
 * `createPage` gives views whose measured height follows the scrolling. The last tests need no
 * screen: they call the slots, the store and `placeTooltip` directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createStore } from '@/app/store';
import { restore } from '@/core/persistence';
import { navigationRef, type ScreenProps } from '@/core/navigationRef';
import { resetState } from '@/core/actions';
import { ROUTES } from '@/core/routes';
import { analytics } from '@/platform/analytics';
import { keyValueStore } from '@/platform/keyValueStore';
import { windowSize } from '@/theme';
import { Text } from '@/ui';

import { signInMember } from '../../test/member';
import { calls } from '../../test/platform';
import { renderScreen } from '../../test/render';

import { finishTour } from './actions';
import { components } from './components';
import { TOURS } from './constants';
import { getIsFinishedProductTour, isFinishedTour } from './selectors';
import { TourService } from './services';
import { placeTooltip } from './tooltip/place';
import { TourLayout } from './TourLayout';
import { NewFeatureModal } from './NewFeatureModal';
import type { TourKey, TourView } from './types';

const { ProductTour, FriendsAndFamilyTour } = components;
const { height: H, width: W } = windowSize;

/** A view at some height of a page that scrolls. */
function createPage() {
  // Shared by the views and the scroll function: after a scroll to 360, a view at 100 measures at
  // -260.
  let offset = 0;
  const scrollToOffset = jest.fn((place: { offset: number }) => {
    offset = place.offset;
  });
  const viewAt = (top: number): TourView => ({
    measure: (answer) => answer(0, 0, 100, 40, 20, top - offset),
  });
  return { scrollToOffset, viewAt };
}

/**
 * `Home` is there to hand out its navigation, which `showTour` needs. It is set during the first
 * render, before `act` runs. Passing a store in lets a test open a tour twice on the same state.
 */
async function openTour(type: TourKey, store = createStore()) {
  let opener: ScreenProps['navigation'] | undefined;
  const Home = ({ navigation }: ScreenProps) => {
    opener = navigation;
    return <Text>{'home'}</Text>;
  };
  renderScreen(Home, { store, screens: { [ROUTES.tourLayout()]: TourLayout } });
  await act(async () =>
    TourService.showTour(type, opener!, { programName: 'Northwind', isHealthSurveyEnabled: true }),
  );
  return store;
}

/** The uppermost button of that name: headers have a "Back" too. */
const press = (text: string) => act(async () => fireEvent.press(screen.getAllByText(text).at(-1)!));
const isOpen = () => navigationRef.getCurrentRoute()?.name === ROUTES.tourLayout();

test('the product tour leads forward and back, asks before it is skipped, and tells the platform', async () => {
  const { store } = await signInMember();
  const { scrollToOffset, viewAt } = createPage();
  const { fill } = ProductTour;
  // The places belong to the module and outlive a test, so the functions that empty them are kept
  // and called at the end. `rewards` and `SOT` stay empty on purpose.
  const leave = [
    fill.dashboard(viewAt(100)),
    fill.goals(viewAt(H + 50)),
    fill.scrollView({ scrollToOffset }),
  ];
  await openTour(TOURS.PRODUCT_TOUR, store);
  expect(getIsFinishedProductTour(store.getState())).toBe(false);

  screen.getByText('Welcome to Northwind!');
  await press('Skip');
  await press('Cancel');
  await press('Continue');
  await screen.findByText('1/5');
  await press('Next');
  // Found without waiting, because a step without a view has nothing to measure.
  screen.getByText('2/5');
  await press('Next');
  await screen.findByText('3/5');
  await press('Back');
  await press('Back');
  await screen.findByText('1/5');
  // The goals at H + 50 lie below the window. With no task card to measure, the feed scrolls by
  // the fixed 360. Back at the dashboard, which now measures at 100 - 360 = -260, it returns to 0.
  expect(scrollToOffset.mock.calls.map(([{ offset }]) => offset)).toEqual([360, 0]);
  for (const counter of ['2/5', '3/5', '4/5', '5/5']) {
    await press('Next');
    await screen.findByText(counter);
  }
  await press('Finish');
  const end = screen.getByText("Let's get started");
  // Both presses share one `act`, so the second comes before the screen has gone; still only one
  // PUT may follow.
  await act(async () => {
    fireEvent.press(end);
    fireEvent.press(end);
  });
  screen.getByText('home');
  // The selector turns true only once the PUT has succeeded and the user info has been fetched
  // again.
  await waitFor(() => expect(getIsFinishedProductTour(store.getState())).toBe(true));
  const reports = calls.filter(({ url }) => url.endsWith('users/show_tour_done'));
  expect(reports.map(({ method, body }) => [method, body])).toEqual([['PUT', { done: 1 }]]);
  leave.forEach((go) => go?.());
});

test('the feed scrolls no further than to the goals, which stand above the task card', async () => {
  const { scrollToOffset, viewAt } = createPage();
  const { fill } = ProductTour;
  const leave = [
    fill.goals(viewAt(H + 50)),
    fill.SOT(viewAt(H + 400)),
    fill.scrollView({ scrollToOffset, getNativeScrollRef: () => viewAt(0) }),
  ];
  await openTour(TOURS.PRODUCT_TOUR);
  await press('Continue');
  await press('Next');
  await screen.findByText('2/4');
  // The task card lies H + 400 below the top of the list. Scrolling that far would put the goals
  // at -350, out of the window, so they are brought to its middle instead: H + 50 - H / 2.
  expect(scrollToOffset.mock.calls).toEqual([[{ offset: H / 2 + 50, animated: true }]]);
  leave.forEach((go) => go?.());
});

// The second view never calls back, so its tooltip appears only after `measureView` stops waiting
// at 500 ms. With null the place stays empty and `fill` returns nothing to call.
test.each([
  ['shows', { measure: (answer) => answer(0, 0, 24, 24, 300, 400) }],
  ['has lost', { measure: () => {} }],
  ['never had', null],
] as [string, TourView | null][])(
  'the friends tour explains the icon that the list %s; only "Got it!" ends it for good',
  async (_how, icon) => {
    const leave = FriendsAndFamilyTour.fill.addedFriend(icon);
    const key = TOURS.FRIENDS_AND_FAMILY_TOUR;
    const store = await openTour(key);
    await screen.findByText('Managing friends & family');
    expect(screen.queryByText('Next')).toBeNull();
    act(() => navigationRef.goBack());
    expect(isFinishedTour(store.getState(), key)).toBe(false);
    screen.unmount();

    // The same store again: going back has left the tour unfinished.
    await openTour(key, store);
    await screen.findByText('Got it!');
    await press('Got it!');
    expect([isOpen(), isFinishedTour(store.getState(), key)]).toEqual([false, true]);
    leave?.();
  },
);

test('the announcement is done once it is closed, not when the member goes back', async () => {
  const key = TOURS.NEW_FEATURE_MODAL_VOSK_EAP_PROMO;
  const store = createStore();
  const open = () =>
    renderScreen(() => <Text>{'home'}</Text>, { store, screens: { news: NewFeatureModal } });
  open();
  // Order matters, as both rounds share one store: going back comes first, while the announcement
  // is still unfinished.
  for (const [close, isFinished] of [
    [() => navigationRef.goBack(), false],
    [() => fireEvent.press(screen.getByText('Close')), true],
  ] as const) {
    act(() => navigationRef.navigate('news', { showImage: true }));
    act(() => void close());
    expect(isFinishedTour(store.getState(), key)).toBe(isFinished);
  }
  const events = jest.mocked(analytics.log).mock.calls.map(([name]) => name);
  // Two openings, but one click, since going back is not reported as closing.
  expect(events.filter((name) => name.startsWith('NewFeature'))).toEqual([
    'NewFeatureModal_View',
    'NewFeatureModal_View',
    'NewFeatureModal_CloseButton_Click',
  ]);
});

test('a place in a tour keeps the list that is still there', () => {
  const { REFS, fill } = ProductTour;
  const [first, second] = [{}, {}];
  const leaveFirst = fill.scrollView(first);
  const leaveSecond = fill.scrollView(second);
  leaveFirst!();
  expect(REFS.scrollView).toBe(second);
  // The place now holds `second`, then `first`, so it must still show `first` when `second`
  // leaves.
  fill.scrollView(first);
  leaveSecond!();
  expect(REFS.scrollView).toBe(first);
});

test('what is done stays so for the phone, and an older saved state knows the newer tours', async () => {
  // Only one tour is in the saved state; the others have to come from the initial state.
  const saved = { [TOURS.NEW_FEATURE_TOUR]: { isFinished: true } };
  await keyValueStore.set('state/root/tours', JSON.stringify(saved));
  const store = createStore();
  await restore(store, keyValueStore);
  store.dispatch(finishTour(TOURS.FRIENDS_AND_FAMILY_TOUR));
  store.dispatch(resetState());
  const done = Object.entries(store.getState().tours).map(([key, { isFinished }]) => [
    key,
    isFinished,
  ]);
  // Eight keys in `TOURS` less the product tour. Both finished tours outlast `resetState`, one
  // restored and one dispatched.
  expect(done).toHaveLength(7);
  expect(done.filter(([, isFinished]) => isFinished).map(([key]) => key)).toEqual([
    TOURS.FRIENDS_AND_FAMILY_TOUR,
    TOURS.NEW_FEATURE_TOUR,
  ]);
});

/**
 * Its lower edge is at 120, where a card below it begins. Above it there is no room for a card of
 * 155 and an arrow of 16, as 100 - 16 - 155 is below 0.
 */
const target = { width: 20, height: 20, pageX: 0, pageY: 100 };

// The arrow's left side stays between 16 and W - 48. At H - 100 a card below would pass the
// window's foot, so it goes above and ends at H - 100 + 8. A target as tall as the window leaves
// room on neither side, and the card is held at the foot, at H - 155.
test.each([
  ['no target', {}, true, H / 2, W / 2 - 16],
  ['a target at the left edge', { position: target }, true, 120, 16],
  ['one at the right edge', { position: { ...target, pageX: W - 20 } }, true, 120, W - 48],
  [
    'one too low for a card below it',
    { position: { ...target, pageY: H - 100 } },
    false,
    H - 92,
    16,
  ],
  ['one too high for a card above it', { position: target, arrow: 'DOWN' }, true, 120, 16],
  [
    'one that leaves no room',
    { position: { ...target, height: H }, arrow: 'DOWN' },
    true,
    H - 155,
    16,
  ],
] as const)('a tooltip for %s', (_name, options, hasArrowOnTop, edge, arrowLeft) => {
  expect(placeTooltip({ ...options, cardHeight: 155 })).toEqual({ hasArrowOnTop, edge, arrowLeft });
});
