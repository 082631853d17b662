/*
 * Plays the store from the buyer's side: members are signed in on a test platform, given credits,
 * and then buy by dispatched actions or by pressing buttons on rendered screens. What comes of it
 * is read back from the selectors, the toasts, the navigation state and `calls`, the log of
 * requests. That log is shared, so a test that counts requests empties it just before the step it
 * is about. Failures are ordered beforehand through `control('POST', 'faults', …)` with `times:
 * 1`, so one request meets the failure and a later one gets through.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { AppStore } from '@/app/store';
import { Alert } from '@/core/alert';
import { appEvents } from '@/core/eventBus';
import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { actions as session } from '@/session';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import * as actions from '../actions';
import * as selectors from '../selectors';

import { OrderDetails } from './OrderDetails';
import { OrderRedemptionConfirmation } from './OrderRedemptionConfirmation';
import { OrderShippingAddress } from './OrderShippingAddress';
import { toFormAddress, toSentAddress } from './OrderShippingAddress/address';
import { ProductDetails } from './ProductDetails';
import { Rewards } from './Rewards';
import { RewardsDetails } from './RewardsDetails';
import { startCase } from './RewardsDetails/startCase';

/** A gift card for 10 credits, and a mug for 20 that is shipped. */
const CARD = 401;
const MUG = 420;

/**
 * The credits are given on the platform behind the store's back, so the summary has to be fetched
 * afterwards; without that `balance` would not know of them. The gift also leaves one transaction,
 * which the tests of the history count.
 */
async function signInBuyer(fields: object = {}, credits = 100) {
  const { store, member } = await signInMember(fields);
  await control('POST', `members/${member.userId}/credits`, { points: credits });
  await store.dispatch(actions.getRewards());
  return { store, member };
}

/**
 * The async `act` lets the promises that the handler starts run on and their state updates land
 * before the next line looks at the screen.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
const balance = (store: AppStore) => selectors.getRewards(store.getState()).numRedeemable;
/**
 * Counts orders sent since `calls` was last emptied. The method is checked as well, so that
 * reading the list of orders doesn't count as placing one.
 */
const posted = () =>
  calls.filter(({ method, url }) => method === 'POST' && url.endsWith('rewards/orders')).length;
/**
 * Names from the bottom of the stack to the top, so the last is the screen in view. It needs a
 * screen rendered before, as there is no root state until then.
 */
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const details = { [ROUTES.orderDetails()]: OrderDetails };

const ADDRESS = {
  firstName: 'Maya',
  lastName: 'Chen',
  address1: '5 Quay Street',
  address2: '',
  city: 'Toronto',
  region: 'ON',
  displayRegion: 'Ontario',
  country: 'CA',
  displayCountry: 'Canada',
  postalCode: 'M5J 1A7',
  phone: '416 555 0101',
};

describe('an order', () => {
  const order = { token: '', productId: CARD, quantity: 1 };
  // Meets the next POST only: orders can still be read while it waits. A field in `fault` wins
  // over the defaults, since it is spread last.
  const fail = (fault: object) =>
    control('POST', 'faults', { path: 'rewards/orders', method: 'POST', times: 1, ...fault });
  const newestToast = (store: AppStore) => store.getState().core.toasts[0]!.message;
  // The mock is assigned to the shared `Alert` object, so it would stay there for later tests.
  // Deleting a property that isn't there does nothing.
  afterEach(() => {
    delete Alert.alert;
  });

  test('is paid once although the button is pressed twice', async () => {
    // An amount with cents, because `toEqual` allows no rounding error: 23.35 less 10 has to be
    // 13.35 exactly.
    const { store } = await signInBuyer({}, 23.35);
    calls.length = 0;
    const place = () => store.dispatch(actions.redeemProduct(order));
    // Both calls start before either is awaited, so the second comes while the first is still on
    // its way. Awaited one by one they would be two orders in their own right.
    await Promise.all([place(), place()]);
    expect([posted(), balance(store)]).toEqual([1, 13.35]);
    // The credits that were given, and those that were spent.
    await waitFor(() => expect(selectors.getTransactions(store.getState())).toHaveLength(2));
  });

  // The last column is how many orders the platform really holds. When only the answer is cut the
  // order went through: one order, a balance of 90 and two transactions. In the other rows it is
  // none, 100 and one. The member reads the same words in each case, as the app can't tell them
  // apart.
  test.each([
    ['an answer that gets lost', { isCut: 'answer' }, 1],
    ['a gateway that gives up', { status: 504, body: '<html>', contentType: 'text/html' }, 0],
    ['a gateway that has words of its own', { status: 504, body: { message: 'Timed out' } }, 0],
    ['an answer that names no order', { body: {} }, 0],
  ])('with %s may be placed, which the history tells', async (_what, fault, placed) => {
    const alert = (Alert.alert = jest.fn());
    const { store } = await signInBuyer();
    await fail(fault);
    calls.length = 0;
    expect(await store.dispatch(actions.redeemProduct(order))).toBeUndefined();
    expect(alert.mock.lastCall?.[1]).toBe(
      "We couldn't confirm your order. Look at your balance history before you order again.",
    );
    // An order list that hasn't been loaded is as empty as one without orders, so the rows that
    // expect 0 would pass too early if the loading weren't awaited first.
    await waitFor(() => expect(selectors.isLoadingOrders(store.getState())).toBe(false));
    await waitFor(() => expect(balance(store)).toBe(100 - placed * 10));
    expect(selectors.getOrders(store.getState())).toHaveLength(placed);
    await waitFor(() =>
      expect(selectors.getTransactions(store.getState())).toHaveLength(1 + placed),
    );
    // One POST shows that an order with an unclear end is not sent again by itself, and the id 0
    // that no order is held as just placed.
    expect([posted(), selectors.getCurrentOrderId(store.getState())]).toEqual([1, 0]);
  });

  // The first row needs no fault: the platform itself refuses a card for 10 to somebody with 5
  // credits, or 6 after the extra one. The second shows the platform's `displayMessage`, the third
  // the general words for an answer without one. Unlike the unclear ends above, these are plain
  // refusals.
  test.each([
    ['You don’t have enough credits.', 5, undefined],
    ['Opens at nine.', 50, { status: 503, body: { displayMessage: 'Opens at nine.' } }],
    ['Hmm... Something went wrong. Please try again.', 50, { status: 400, body: {} }],
  ])('that was refused with "%s" can be sent again', async (words, credits, fault) => {
    const { store, member } = await signInBuyer({}, credits);
    // On another phone.
    await control('POST', `members/${member.userId}/credits`, { points: 1 });
    calls.length = 0;
    // The second round shows that a refusal leaves no lock behind: the count of POSTs goes from 1
    // to 2. The fault is ordered anew each time because the first round has used it up.
    for (const times of [1, 2]) {
      if (fault) await fail(fault);
      expect(await store.dispatch(actions.redeemProduct(order))).toBeUndefined();
      expect([posted(), newestToast(store)]).toEqual([times, words]);
    }
    // The store knows nothing of the credit added from outside, so 6 instead of 5 can only come of
    // fetching the summary again after the refusal.
    await waitFor(() => expect(balance(store)).toBe(credits + 1));
  });
});

test('a shipped order opens its details once, right above the store, and no timer opens them again', async () => {
  const { store } = await signInBuyer();
  // The blank component is the bottom of the stack and appears in `openRoutes` as "screen".
  renderScreen(() => null, {
    store,
    screens: {
      ...details,
      [ROUTES.productDetails()]: ProductDetails,
      [ROUTES.orderRedemptionConfirmation()]: OrderRedemptionConfirmation,
    },
    routes: [ROUTES.rewards()],
  });
  // Builds the stack a buyer would have: store, product, confirmation. The last two have to be
  // gone after the order, so that going back from the details lands on the store.
  act(() => navigationRef.navigate(ROUTES.rewards()));
  act(() => navigationRef.navigate(ROUTES.productDetails(), { productId: MUG }));
  await screen.findByText('Camping mug');
  const params = { productId: MUG, address: ADDRESS, token: '' };
  await act(async () =>
    navigationRef.navigate(ROUTES.orderRedemptionConfirmation(), params as never),
  );
  await screen.findByText('5 Quay Street');
  await press(screen.getByText('Order'));
  await screen.findByText('Order complete');
  expect(screen.getAllByText('5 Quay Street').length).toBeGreaterThan(0);

  // Back by the phone's own key: the order's id is still held, and the timer has nothing to open.
  await act(async () => navigationRef.goBack());
  // Waits in real time, so that a timer left running would get its chance to push the details a
  // second time. This is also why the test has a longer limit than Jest's usual five seconds.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 3200)));
  expect(openRoutes()).toEqual(['screen', ROUTES.rewards()]);
}, 30000);

// Both rows start with an order under the token "old", which is refused. If the renewed sign-on
// names the linked account, the order is posted again, which makes 2. If it names another, it
// stays at 1 and the member is told of the failure.
test.each([
  ['and the order placed once', 'maya@partner.example', 2, 'Reward redemption'],
  ['or the order waits, without a third sign-on', 'other@partner.example', 1, 'Redemption failed'],
])(
  'an expired sign-on is renewed, %s',
  async (_end, email, orders, title) => {
    const type = 'MyTrelwick';
    const accounts = [{ type, email: 'maya@partner.example' }];
    const { store } = await signInBuyer({ companyId: 10, accounts });
    store.dispatch(session.updateUserSSOInfo({ ssotype: type, token: `preview:${type}:${email}` }));
    const opened = jest.mocked(inAppBrowser.open);
    // The mock keeps its calls from one row to the next, and the second row would otherwise count
    // the first one's browser.
    opened.mockClear();
    await store.dispatch(actions.getRewardsProduct(MUG));
    renderScreen(OrderRedemptionConfirmation, {
      store,
      params: { productId: MUG, address: ADDRESS, token: 'old' },
      screens: details,
    });
    const comeBack = () =>
      act(async () =>
        appEvents.emit('InAppDeepLink', { link: 'ssoRewardReauthentication', payload: {} }),
      );
    // Nobody has been sent to sign on yet.
    await comeBack();
    calls.length = 0;
    await press(screen.getByText('Order'));
    await waitFor(() => expect(opened).toHaveBeenCalledTimes(1), { timeout: 5000 });
    // The same word has to come back as the deep link: `useOrderSignOn` ignores a link that
    // differs from its context.
    expect(opened.mock.lastCall![0]).toContain('context=ssoRewardReauthentication');
    await comeBack();
    // The toast marks the end of either way, so the counts are taken only after it. In both rows
    // the browser has opened once.
    await waitFor(() => expect(store.getState().core.toasts[0]).toMatchObject({ title }));
    expect([posted(), opened.mock.calls.length]).toEqual([orders, 1]);
  },
  30000,
);

test.each([
  ['aurora', 4, 'The rewards store is not available for you at the time.'],
  ['harbour', 2, 'Open the Harbour shop'],
])('the store of %s', async (_program, companyId, text) => {
  const { store } = await signInMember({ companyId });
  calls.length = 0;
  renderScreen(Rewards, { store });
  await screen.findByText(text);
  // The question mark matters: it keeps `rewards/catalog_categories` from being taken for the
  // catalogue. The check comes after the text is found, when the screen has made up its mind.
  expect(calls.some(({ url }) => url.includes('rewards/catalog?'))).toBe(false);
});

test('the catalogue comes when the summary allows it, and a failed first page can be asked for again', async () => {
  const { store } = await signInMember();
  // Puts a summary without any fields into the state, so that the screen starts with nothing that
  // speaks for or against a catalogue.
  store.dispatch({ type: 'REWARDS/GET_REWARDS_SUCCESS', payload: { data: {} } });
  await control('POST', 'faults', { path: 'rewards/catalog?', status: 503, times: 1 });
  // A category with neither id nor name; the list has to bear it and still show the products.
  const nameless = { path: 'rewards/catalog_categories', status: 200, body: [{}], times: 1 };
  await control('POST', 'faults', nameless);
  renderScreen(Rewards, { store, routes: [ROUTES.productDetails()] });
  await press(await screen.findByTestId('loadingFailed:id/retry'));
  await screen.findAllByText('Greenleaf Market: $25 gift card');
  expect(screen.queryByText('There are no available products at this time.')).toBeNull();
});

test('the history tells each change of the balance and opens what it is about', async () => {
  const { store, member } = await signInBuyer({}, 30);
  // Points are not credits: the gift gives "+30" and the card "-10", while the "+2" and the entry
  // "Bronze" come of these 600 points.
  await control('POST', `members/${member.userId}/points`, { points: 600 });
  await store.dispatch(actions.getRewardsProduct(CARD));
  await store.dispatch(actions.redeemProduct({ token: '', productId: CARD, quantity: 1 }));
  renderScreen(RewardsDetails, {
    store,
    params: { activeTab: 'EARN' },
    screens: details,
    routes: [ROUTES.achievementDetails()],
  });
  await screen.findByText('+30');
  screen.getByText('+2');
  await press(screen.getByText('-10'));
  await screen.findByText('Order summary');
  await screen.findByText('Card number');
  await act(async () => navigationRef.goBack());
  // A gift is about neither an order nor an achievement, so pressing it must leave the stack as it
  // was.
  await press(screen.getByText('Gift'));
  expect(openRoutes()).toEqual(['screen']);
  await press(screen.getByText('Bronze'));
  expect(openRoutes()).toEqual(['screen', ROUTES.achievementDetails()]);
});

test('who has no address yet is told what the form lacks', async () => {
  const { store } = await signInBuyer();
  await store.dispatch(actions.getRewardsProduct(MUG));
  // The text `null` sent as JSON is a successful answer that holds no address, which is another
  // case than a failed request.
  const none = { body: 'null', contentType: 'application/json', times: 1 };
  await control('POST', 'faults', { path: 'users/shipping_address', ...none });
  renderScreen(OrderShippingAddress, { store, params: { productId: MUG } });
  await waitFor(() => expect(selectors.isLoadingShippingAddress(store.getState())).toBe(false));
  await press(screen.getByText('Next'));
  expect(screen.getAllByText('You need to specify a value')).toHaveLength(8);
  expect(store.getState().core.toasts[0]!.title).toBe('Shipping / billing address');
});

test('a saved address keeps only a country and a region where the product goes', () => {
  const delivery = {
    country: { id: 'CA', label: 'Canada' },
    regions: [{ id: 'ON', label: 'Ontario' }],
  };
  // MA is not among the regions delivered to, so 'MA' becomes '' while the country CA stays. The
  // empty `contactName` is dropped, and the undefined `note` becomes '' so that a field can show
  // it.
  const saved = { city: 'Boston', region: 'MA', country: 'CA', contactName: '', note: undefined };
  const kept = { city: 'Boston', region: '', country: 'CA', note: '' };
  const address = toFormAddress(saved, delivery);
  expect(address).toEqual({
    city: 'Boston',
    region: '',
    displayRegion: '',
    country: 'CA',
    displayCountry: 'Canada',
    note: '',
  });
  // Only `displayRegion` and `displayCountry` are taken off before sending. `displayName` shows
  // that the prefix alone is no reason to drop a field.
  expect(toSentAddress({ ...address, displayName: 'M' })).toEqual({ ...kept, displayName: 'M' });
});

// The rows guard what a simple pattern for words would break: brackets part words, accented
// letters get capitals, a curly apostrophe doesn't begin a new word, and Thai vowel signs don't
// split theirs.
test.each([
  ['remaining', 'Remaining'],
  ['restant(s)', 'Restant S'],
  ['à gagner', 'À Gagner'],
  ['D’ici la fin', 'D’ici La Fin'],
  ['คงเหลือ', 'คงเหลือ'],
])('"%s" becomes the label "%s"', (text, label) => expect(startCase(text)).toBe(label));
