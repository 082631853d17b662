import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { AppStore } from '@/app/store';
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
import * as service from '../service';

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
const OTHER_CARD = 402;
const PLACED = 'Your order has been placed';

async function signInBuyer(fields: object = {}, credits = 100) {
  const { store, member } = await signInMember(fields);
  await control('POST', `members/${member.userId}/credits`, { points: credits });
  await store.dispatch(actions.getRewards());
  return { store, member };
}

const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
const balance = (store: AppStore) => selectors.getRewards(store.getState()).numRedeemable;
const posted = () =>
  calls.filter(({ method, url }) => method === 'POST' && url.endsWith('rewards/orders')).length;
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

describe('an order is paid once', () => {
  const order = { token: '', productId: CARD, quantity: 1 };

  test('although the button is pressed twice', async () => {
    const { store } = await signInBuyer({}, 23.35);
    await store.dispatch(actions.getRewardsProduct(CARD));
    calls.length = 0;
    const place = () => store.dispatch(actions.placeOrder(order));
    await Promise.all([place(), place()]);
    expect([posted(), balance(store)]).toEqual([1, 13.35]);
  });

  test('although its answer gets lost, at once or until the platform can be asked', async () => {
    const { store } = await signInBuyer();
    await store.dispatch(actions.getRewardsProduct(CARD));
    // The platform places the orders, and its answers get lost.
    const send = service.redeemProduct;
    const redeem = jest.spyOn(service, 'redeemProduct').mockImplementation(async (body) => {
      await send(body);
      throw { message: '' };
    });

    calls.length = 0;
    const id = await store.dispatch(actions.placeOrder(order));
    expect(id).toBe(selectors.getCurrentOrderId(store.getState()));
    expect([posted(), balance(store)]).toEqual([1, 90]);

    // Now nobody can tell what has become of the second one.
    redeem.mockImplementationOnce(async (body) => {
      await send(body);
      await control('POST', 'faults', { path: 'rewards/orders', status: 503, times: 1 });
      throw { message: '' };
    });
    expect(await store.dispatch(actions.placeOrder(order))).toBeUndefined();
    const found = await store.dispatch(actions.placeOrder(order));
    expect(found).not.toBe(id);
    expect([posted(), balance(store)]).toEqual([2, 80]);

    // A slow platform places the third one only after the app has looked for it.
    let placeLate = async () => {};
    redeem.mockImplementationOnce(async (body) => {
      placeLate = async () => void (await send(body));
      throw { message: '' };
    });
    expect(await store.dispatch(actions.placeOrder(order))).toBeUndefined();
    await placeLate();
    expect(await store.dispatch(actions.placeOrder(order))).toBeTruthy();
    expect([posted(), balance(store)]).toEqual([3, 70]);
    redeem.mockRestore();
  });

  test('and another product is ordered all the same: the member hears of both', async () => {
    const { store } = await signInBuyer();
    for (const id of [CARD, OTHER_CARD]) await store.dispatch(actions.getRewardsProduct(id));
    const { redeemProduct } = service;
    const redeem = jest.spyOn(service, 'redeemProduct').mockImplementationOnce(async (body) => {
      await redeemProduct(body);
      // Nor can the platform be asked, now or before the next order.
      await control('POST', 'faults', { path: 'rewards/orders?', status: 503, times: 2 });
      throw { message: '' };
    });
    const toasts = () => store.getState().core.toasts.map(({ title, message }) => [title, message]);
    calls.length = 0;
    expect(await store.dispatch(actions.placeOrder(order))).toBeUndefined();
    expect(toasts()[0]![0]).toBe('Error');

    const other = { ...order, productId: OTHER_CARD };
    const id = await store.dispatch(actions.placeOrder(other));
    const { productName } = selectors.getOrder(store.getState(), id!)!;
    expect(productName).toBe('Greenleaf Market: $25 gift card');
    expect([posted(), toasts()[0]]).toEqual([2, ['Reward redemption', PLACED]]);

    // The first one turns up as the next is ordered.
    await store.dispatch(actions.placeOrder(other));
    expect([posted(), balance(store)]).toEqual([3, 40]);
    const earlier = ['Greenleaf Market: $10 gift card', PLACED];
    await waitFor(() => expect(toasts()[0]).toEqual(earlier), { timeout: 7000 });
    redeem.mockRestore();
  }, 15000);

  test.each([
    ['You don’t have enough credits.', 5, undefined],
    ['The shop opens at nine.', 50, { status: 503, body: { message: 'The shop opens at nine.' } }],
    ['Hmm... Something went wrong. Please try again.', 50, { body: {} }],
  ])('and one that was refused with "%s" can be sent again', async (words, credits, fault) => {
    const { store } = await signInBuyer({}, credits);
    await store.dispatch(actions.getRewardsProduct(CARD));
    calls.length = 0;
    for (const times of [1, 2]) {
      const path = 'rewards/orders';
      if (fault) await control('POST', 'faults', { ...fault, path, method: 'POST', times: 1 });
      expect(await store.dispatch(actions.placeOrder(order))).toBeUndefined();
      expect([posted(), store.getState().core.toasts[0]!.message]).toEqual([times, words]);
    }
  });
});

test('an order that failed is not taken for an older one, which another phone has placed', async () => {
  const { store } = await signInBuyer();
  const order = { token: '', productId: CARD, quantity: 1 };
  await service.redeemProduct(order);
  renderScreen(ProductDetails, { store, params: { productId: CARD } });
  await waitFor(() => expect(Object.keys(store.getState().rewards.orders.items)).toHaveLength(1));
  await control('POST', 'faults', {
    path: 'rewards/orders',
    method: 'POST',
    status: 503,
    times: 1,
  });
  await act(async () => expect(await store.dispatch(actions.placeOrder(order))).toBeUndefined());
});

test('a shipped order opens its details once, right above the store, and no timer opens them again', async () => {
  const { store } = await signInBuyer();
  renderScreen(() => null, {
    store,
    screens: {
      ...details,
      [ROUTES.productDetails()]: ProductDetails,
      [ROUTES.orderRedemptionConfirmation()]: OrderRedemptionConfirmation,
    },
    routes: [ROUTES.rewards()],
  });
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
  await act(async () => new Promise((resolve) => setTimeout(resolve, 3200)));
  expect(openRoutes()).toEqual(['screen', ROUTES.rewards()]);
}, 30000);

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
    expect(opened.mock.lastCall![0]).toContain('context=ssoRewardReauthentication');
    await comeBack();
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
  expect(calls.some(({ url }) => url.includes('rewards/catalog?'))).toBe(false);
});

test('the catalogue comes when the summary allows it, and a failed first page can be asked for again', async () => {
  const { store } = await signInMember();
  store.dispatch({ type: 'REWARDS/GET_REWARDS_SUCCESS', payload: { data: {} } });
  await control('POST', 'faults', { path: 'rewards/catalog?', status: 503, times: 1 });
  const nameless = { path: 'rewards/catalog_categories', status: 200, body: [{}], times: 1 };
  await control('POST', 'faults', nameless);
  renderScreen(Rewards, { store, routes: [ROUTES.productDetails()] });
  await press(await screen.findByTestId('loadingFailed:id/retry'));
  await screen.findAllByText('Greenleaf Market: $25 gift card');
  expect(screen.queryByText('There are no available products at this time.')).toBeNull();
});

test('the history tells each change of the balance and opens what it is about', async () => {
  const { store, member } = await signInBuyer({}, 30);
  await control('POST', `members/${member.userId}/points`, { points: 600 });
  await store.dispatch(actions.getRewardsProduct(CARD));
  await store.dispatch(actions.placeOrder({ token: '', productId: CARD, quantity: 1 }));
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
  await press(screen.getByText('Gift'));
  expect(openRoutes()).toEqual(['screen']);
  await press(screen.getByText('Bronze'));
  expect(openRoutes()).toEqual(['screen', ROUTES.achievementDetails()]);
});

test('who has no address yet is told what the form lacks', async () => {
  const { store } = await signInBuyer();
  await store.dispatch(actions.getRewardsProduct(MUG));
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
  expect(toSentAddress({ ...address, displayName: 'M' })).toEqual({ ...kept, displayName: 'M' });
});

test.each([
  ['remaining', 'Remaining'],
  ['restant(s)', 'Restant S'],
  ['à gagner', 'À Gagner'],
  ['D’ici la fin', 'D’ici La Fin'],
  ['คงเหลือ', 'คงเหลือ'],
])('"%s" becomes the label "%s"', (text, label) => expect(startCase(text)).toBe(label));
