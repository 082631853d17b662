/*
 * Turns the catalogue's plans into numbered products, and checks, records and presents the orders
 * that members place for them. An order passes through placeOrder, which looks the product up,
 * checks quantity, address and balance, spends a sign-on token where one is needed, and only then
 * writes. Orders, last addresses and tokens are kept in named stores of the world, so the
 * accessors here are the one way to them. The caller works out the balance and hands it in.
 */
import { randomUUID } from 'node:crypto';

import { COUNTRY, PRODUCTS, REGIONS, type ProductPlan } from '../../data/catalogue';
import { notFound, Refusal, requireFields } from '../../http';
import { pictureOf } from '../../shared/pictures';
import type { World } from '../../world';
import type { Viewer } from '../challenges/viewer';

export interface Product extends ProductPlan {
  id: number;
}

type Address = Record<string, unknown>;

interface Order {
  id: number;
  userId: number;
  product: Product;
  /** Milliseconds. */
  at: number;
  code: string;
  address?: Address;
}

interface Token {
  userId: number;
  isExpired: boolean;
}

const FIRST_PRODUCT = 401;

/**
 * The id follows from the position: index 0 becomes 401 and index 19 becomes 420. A plan put in
 * ahead of others shifts the ids after it, and the seeded orders pick their products by position
 * too.
 */
export const products: Product[] = PRODUCTS.map((plan, index) => {
  return { ...plan, id: FIRST_PRODUCT + index };
});

/**
 * Both sides are compared as text, so 401 from a JSON body and "401" from a path find the same
 * product.
 */
export function productOf(id: unknown): Product {
  const product = products.find((one) => String(one.id) === String(id));
  if (!product) throw notFound('product');
  return product;
}

/**
 * Decides in one place whether an order needs an address and which status it shows.
 */
export const isShipped = ({ category }: ProductPlan): boolean =>
  category === 'outdoors' || category === 'home';

const DAY = 86400000;
/**
 * The first 13 characters of a UUID are eight hex digits, a hyphen and four more, as in
 * 1B9D6BCD-BBFD.
 */
const codeOf = () => randomUUID().slice(0, 13).toUpperCase();

/** Everybody's orders, the newest first; the first member has bought before. */
const allOrders = (world: World) =>
  world.store('rewardOrders', (): Order[] =>
    [
      { product: products[0]!, daysAgo: 20 },
      { product: products[19]!, daysAgo: 62 },
    ].map(({ product, daysAgo }) => ({
      id: world.nextId(),
      userId: world.members[0]!.userId,
      product,
      at: Date.now() - daysAgo * DAY,
      code: codeOf(),
    })),
  );

/**
 * Filtering keeps the order of the shared list, so a member's orders come newest first as well.
 */
export const ordersOf = (world: World, userId: number): Order[] =>
  allOrders(world).filter((order) => order.userId === userId);

/** Where a member has had something sent to last. */
export const addressesOf = (world: World) =>
  world.store('shippingAddresses', () => new Map<number, Address>());

/** What sign-ons before an order have brought; each is good for one. */
export const tokensOf = (world: World) =>
  world.store('redemptionTokens', () => new Map<string, Token>());

export function presentOrder({ world, language }: Viewer, order: Order) {
  const { id, product, at, code, address } = order;
  const isFrench = language === 'fr';
  const isCard = product.category === 'cards';
  const picture = pictureOf(world, `product-${product.symbol}`);
  // The status hangs on the category alone: a shipped order reads as in preparation however old it
  // is.
  const status = isShipped(product)
    ? [isFrench ? 'En préparation' : 'Processing']
    : [isFrench ? 'Terminé' : 'Completed'];
  // The time goes out in whole seconds, rounded down: 1700000000999 becomes 1700000000. Only cards
  // show their code and carry an instruction, and the address key is left out when the order has
  // none.
  return {
    id,
    productName: product.name,
    pointsRedeemed: product.price,
    smallImageUrl: picture,
    largeImageUrl: picture,
    status: status[0],
    timestampCreated: Math.floor(at / 1000),
    credentials: isCard
      ? [
          { label: isFrench ? 'Numéro de la carte' : 'Card number', value: code, type: 'text' },
          {
            label: isFrench ? 'Utiliser en ligne' : 'Use it online',
            value: `http://${world.domain}/rewards/gift-card/${code}`,
            type: 'url',
          },
          { label: 'PIN', value: '', type: 'text' },
        ]
      : [],
    ...(isCard && {
      instruction: isFrench
        ? '<p>Montrez le numéro à la caisse. Valable un an &amp; dans tous les magasins.</p>'
        : '<p>Show the number at the till. Good for a year &amp; in every shop.</p>',
    }),
    ...(address && { address }),
  };
}

/** A token that a sign-on has brought is used up, or refused. */
function spendToken(world: World, userId: number, given: unknown): void {
  const tokens = tokensOf(world);
  const token = tokens.get(String(given));
  // An unknown token, one of another member and an expired one get the same refusal.
  if (!token || token.userId !== userId || token.isExpired) {
    const text = 'Your sign-in for this order has expired.';
    throw new Refusal(403, 'redemption_token_expired', text, text, { token: 1 });
  }
  // Removed only after the checks, so a second order with the same token is refused.
  tokens.delete(String(given));
}

function readAddress(body: Record<string, unknown>): Address {
  const address = requireFields(
    body.address,
    ...(['firstName', 'lastName', 'address1', 'city', 'region', 'country'] as const),
    ...(['postalCode', 'phone'] as const),
  );
  // The mere presence of either key is enough for a refusal, even with an empty value.
  if ('displayRegion' in address || 'displayCountry' in address) {
    throw new Refusal(400, 'unknown_field', '', 'The address has fields of the form');
  }
  const isServed =
    address.country === COUNTRY.value && REGIONS.some(({ value }) => value === address.region);
  if (!isServed) throw new Refusal(400, 'invalid_region', 'We don’t deliver to this region.');
  return address;
}

/**
 * What the caller has settled about the member and the programme before the order is looked at.
 */
interface Terms {
  balance: number;
  needsToken: boolean;
}

export function placeOrder(
  { world, userId }: Viewer,
  body: Record<string, unknown>,
  { balance, needsToken }: Terms,
): Order {
  const { productId, quantity } = requireFields(body, 'productId', 'quantity');
  const product = productOf(productId);
  // The text "1" passes as well as the number.
  if (Number(quantity) !== 1) throw new Refusal(400, 'invalid_parameter', '', 'quantity');
  // For a product that is not shipped, an address in the body is neither checked nor kept.
  const address = isShipped(product) ? readAddress(body) : undefined;
  // A balance equal to the price is enough: at a price of 500, 500 passes and 499 is refused.
  if (balance < product.price) {
    throw new Refusal(403, 'insufficient_balance', 'You don’t have enough credits.');
  }
  // Comes after the other checks, so an order refused for its address or balance leaves the token
  // usable for the next try.
  if (needsToken) spendToken(world, userId, body.token);
  const order: Order = {
    id: world.nextId(),
    userId,
    product,
    at: Date.now(),
    code: codeOf(),
    address,
  };
  // Put at the front, because readers rely on the newest order coming first.
  allOrders(world).unshift(order);
  if (address) addressesOf(world).set(userId, address);
  return order;
}
