/*
 * Registers the store: its summary, the catalogue, orders, transactions, and two controls that
 * give credits and expire tokens. The settings of the caller's programme decide whether the store
 * is closed, who may buy and whether an order needs a fresh sign-on. In that last case the client
 * first posts to auth/login_sso for a token, which the order that follows spends. Checks on the
 * order itself are left to placeOrder, which gets the balance and the token rule from here.
 */
import { randomUUID } from 'node:crypto';

import type { Caller } from '../../caller';
import { say } from '../../data/activities';
import { CATEGORIES, COUNTRY, REGIONS, STORES } from '../../data/catalogue';
import { notFound, Refusal, requireFields } from '../../http';
import { sendPage } from '../../pages/html';
import type { Platform } from '../../platform';
import { pageOf } from '../../shared/paging';
import { pictureOf } from '../../shared/pictures';
import { viewerOf } from '../challenges/viewer';
import { findLinked, identityOf } from '../session/records';

import { addCredits, balanceOf, entriesOf, presentEntry, yearOf } from './account';
import { currencyOf } from './badges';
import {
  addressesOf,
  isShipped,
  ordersOf,
  placeOrder,
  presentOrder,
  productOf,
  products,
  tokensOf,
  type Product,
} from './orders';

/**
 * Handed to pageOf by the catalogue, the orders and the transactions alike.
 */
const PAGE = 10;

const DISCLAIMER = {
  en: 'Not redeemable for cash &amp; not refundable.',
  fr: 'Ni échangeable contre de l’argent &amp; ni remboursable.',
};

/**
 * A programme with no entry gets empty settings: its store is open, its members may buy, and no
 * token is asked for.
 */
const storeOf = ({ program }: Caller) => STORES[program] ?? {};

/**
 * Only an explicit false shuts a member out; a setting left out counts as eligible.
 */
const isBuyer = (caller: Caller) => storeOf(caller).isEligible !== false;

/**
 * A product as the catalogue shows it. Regions are listed only for what is shipped, in step with
 * requireAddress. The description has its angle brackets written as entities, so a reader must
 * decode it once before it is markup, while the disclaimer holds only an encoded ampersand.
 */
function present({ world, language }: Caller, product: Product) {
  const picture = pictureOf(world, `product-${product.symbol}`);
  const isFrench = language === 'fr';
  return {
    id: product.id,
    productName: product.name,
    brandName: product.brand,
    category: say(CATEGORIES[product.category]!.name, language),
    isFeatured: product.isFeatured ? 1 : 0,
    pointsRequired: product.price,
    requireAddress: isShipped(product),
    smallImageUrl: picture,
    largeImageUrl: picture,
    country: COUNTRY,
    regions: isShipped(product) ? REGIONS : [],
    description: isFrench
      ? '&lt;p&gt;Un article par commande. &lt;a href="https://help.example/terms"&gt;Conditions&lt;/a&gt;&lt;/p&gt;'
      : '&lt;p&gt;One item an order. &lt;a href="https://help.example/terms"&gt;All terms&lt;/a&gt;&lt;/p&gt;',
    disclaimer: product.category === 'cards' ? DISCLAIMER[language] : '',
  };
}

/** The store: what credits buy, what has been bought, and how the balance came about. */
export function registerStore({ control, page, route, world }: Platform): void {
  route('GET', 'rewards', (caller) => {
    // Taken out of the settings so that it does not end up in the answer with the rest.
    const { isClosed, ...store } = storeOf(caller);
    // A closed store answers with an empty object and not with an error.
    if (isClosed) return {};
    const viewer = viewerOf(caller);
    const entries = entriesOf(viewer);
    // Entries above zero are what was earned, while the sum of all is what is left. With +300,
    // +200 and -150, numEarned is 500 and numRedeemable 350.
    const earned = entries.filter(({ points }) => points > 0);
    const isFrench = caller.language === 'fr';
    // The programme's settings are spread last, so they win over the defaults above them, such as
    // isEligible and reauthRequiredToRedeem.
    return world.present({
      numEarned: earned.reduce((total, { points }) => total + points, 0),
      numRedeemable: entries.reduce((total, { points }) => total + points, 0),
      externalRewardName: currencyOf(caller),
      externalRewardsDescription: isFrench
        ? 'Échangez vos crédits contre des cadeaux.'
        : 'Trade your credits for gifts.',
      rewardType: 'catalogue',
      isEligible: true,
      learnUrl: 'http://{domain}/rewards/learn',
      disclaimer: isFrench
        ? 'Les marques n’ont aucun lien avec le programme. Questions : https://help.example'
        : 'The brands have no part in the programme. Questions: https://help.example',
      reauthRequiredToRedeem: false,
      ...yearOf(viewer),
      ...store,
    });
  });

  route('GET', 'rewards/catalog', (caller, { query }) => {
    if (!isBuyer(caller)) throw new Refusal(403, 'not_eligible');
    // Only the text "1" asks for the hero products; any other value gives the whole catalogue.
    const isHero = query.isHero === '1';
    // The filter runs before the paging, so pages are cut from the hero products alone.
    const { rows, total } = pageOf(
      isHero ? products.filter((product) => product.isHero) : products,
      query,
      PAGE,
    );
    return { data: rows.map((product) => present(caller, product)), total };
  });
  route('GET', 'rewards/catalog/:id', (caller, { params }) =>
    present(caller, productOf(params.id)),
  );
  route('GET', 'rewards/catalog_categories', ({ language }) =>
    Object.values(CATEGORIES).map(({ id, name }) => ({ id, name: say(name, language) })),
  );

  route('POST', 'rewards/orders', (caller, { body }) => {
    if (!isBuyer(caller)) throw new Refusal(403, 'not_eligible');
    const viewer = viewerOf(caller);
    // Worked out before placeOrder adds to the list, so the new order is measured against the
    // balance that the member had until then.
    const terms = {
      balance: balanceOf(viewer),
      needsToken: Boolean(storeOf(caller).reauthRequiredToRedeem),
    };
    return presentOrder(viewer, placeOrder(viewer, body, terms));
  });
  route('GET', 'rewards/orders', (caller, { query }) => {
    const viewer = viewerOf(caller);
    const { rows, total } = pageOf(ordersOf(world, caller.userId), query, PAGE);
    return { data: rows.map((order) => presentOrder(viewer, order)), total };
  });
  route('GET', 'rewards/orders/:id', (caller, { params }) => {
    // Searches the caller's own orders only, so the id of another member's order is answered as
    // not found.
    const order = ordersOf(world, caller.userId).find(({ id }) => String(id) === params.id);
    if (!order) throw notFound('order');
    return presentOrder(viewerOf(caller), order);
  });
  route('GET', 'rewards/transactions', (caller, { query }) => {
    // One sort is supported, and a request that names none is refused as well.
    if (query.sort !== 'timestampIssued-desc') {
      throw new Refusal(400, 'invalid_parameter', '', `sort: ${query.sort}`);
    }
    const viewer = viewerOf(caller);
    const { rows, total } = pageOf(entriesOf(viewer), query, PAGE);
    return { data: rows.map((entry) => presentEntry(viewer, entry)), total };
  });
  // Filled by the last shipped order; a member without one gets an empty object.
  route('GET', 'users/shipping_address', ({ userId }) => addressesOf(world).get(userId) ?? {});

  // The programme's own host asks who places an order; the session stays as it is.
  route('POST', 'auth/login_sso', ({ member, userId }, { body }) => {
    const { context, ssotype, token } = requireFields(body, 'context', 'ssotype', 'token');
    if (context !== 'relogin') throw new Refusal(400, 'invalid_parameter', '', 'context');
    // The sign-on must lead to the very member who is signed in. An account linked to nobody fails
    // here just like somebody else's.
    if (findLinked(world, identityOf(ssotype, token)) !== member) {
      throw new Refusal(403, 'another_member', 'You signed in with somebody else’s account.');
    }
    const redemptionToken = randomUUID();
    // Bound to the member, since spendToken compares the userId. Each sign-on adds a token and
    // leaves earlier ones in place.
    tokensOf(world).set(redemptionToken, { userId, isExpired: false });
    return { token: redemptionToken };
  });

  control('POST', 'credits', ({ member }, { body }) => {
    // Only points must be sent; the description falls back to "Gift".
    const { points, description = 'Gift' } = requireFields(body, 'points');
    addCredits(world, member, Number(points), String(description));
    return {};
  });
  control('DELETE', 'redemption_tokens', ({ userId }) => {
    for (const token of tokensOf(world).values()) {
      // Marks the stored tokens and keeps them in the map; spendToken then refuses them. Tokens
      // issued afterwards work as usual.
      if (token.userId === userId) token.isExpired = true;
    }
    return {};
  });

  // Title and text are the same for each visitor, and text goes into the page as HTML, so special
  // characters in it need entities. The gift-card path is the one that presentOrder links to, and
  // its code is not looked up.
  const pages: [path: string, title: string, text: string][] = [
    ['learn', 'How rewards work', 'Be active, win badges and levels, and spend your credits.'],
    ['soon', 'A store for you is on its way', 'Until then your credits are safe.'],
    ['outside-catalogue', 'Harbour shop', 'Everything for the sea.'],
    ['gift-card/:code', 'Your gift card', 'It is ready to use.'],
  ];
  for (const [path, title, text] of pages) {
    page('GET', `rewards/${path}`, (_request, reply) =>
      sendPage(reply, title, `<p>${text}</p><p><a href="/rewards/learn?more=1">Read on</a></p>`),
    );
  }
}
