import type { AppThunk } from '@/core/state';
import { secureItem } from '@/platform/secureItem';

import { RECALL_CREDENTIALS } from './actionTypes';
import type { Credential, Id, RewardOrder } from './types';

/** Names all orders whose credentials lie in the key chain, so that a sign-out finds them. */
const INDEX = 'rewardOrders';

/** Key chains take letters, digits and a few marks. */
const nameOf = (orderId: Id) => `rewardOrder.${String(orderId).replace(/[^\w-]/g, '_')}`;

const readList = <T>(text: string | null): T[] => {
  const value = text ? (JSON.parse(text) as T[]) : [];
  return Array.isArray(value) ? value : [];
};

let last = Promise.resolve();

/** One change after the other: a sign-out removes also what was being written. */
function enqueue(work: () => Promise<void>): Promise<void> {
  // A key chain that refuses costs the codes their copy on the phone; the platform still has them.
  last = last.then(work).catch(() => {});
  return last;
}

async function mirror(orders: Record<string, RewardOrder>): Promise<void> {
  const known = readList<string>(await secureItem.get(INDEX));
  const withCodes = Object.keys(orders).filter((id) => orders[id]!.credentials?.length);
  const ids = [...new Set([...known.filter((id) => id in orders), ...withCodes])];
  const all = [...new Set([...known, ...ids])];
  if (all.length > known.length) await secureItem.set(INDEX, JSON.stringify(all));
  for (const id of withCodes) {
    const text = JSON.stringify(orders[id]!.credentials);
    if (text !== (await secureItem.get(nameOf(id)))) await secureItem.set(nameOf(id), text);
  }
  for (const id of known) if (!(id in orders)) await secureItem.reset(nameOf(id));
  if (ids.length < all.length) await secureItem.set(INDEX, JSON.stringify(ids));
}

/**
 * Keeps the credentials of the held orders in the phone's key chain: members show their codes at a till,
 * where there may be no network.
 */
export const keepCredentials = (): AppThunk => (_dispatch, getState) => {
  const { items } = getState().rewards.orders;
  void enqueue(() => mirror(items));
};

/** Brings an order's credentials back, which are no part of the saved state. */
export const recallCredentials =
  (orderId: Id): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const order = getState().rewards.orders.items[orderId];
    if (!order || order.credentials) return;
    const text = await secureItem.get(nameOf(orderId)).catch(() => null);
    const credentials = readList<Credential>(text);
    if (credentials.length)
      dispatch({ type: RECALL_CREDENTIALS, payload: { orderId, credentials } });
  };

/** Removes them all: they belong to the member who signs out. */
export const forgetCredentials = (): Promise<void> =>
  enqueue(async () => {
    const ids = readList<string>(await secureItem.get(INDEX));
    for (const id of ids) await secureItem.reset(nameOf(id));
    if (ids.length) await secureItem.reset(INDEX);
  });
