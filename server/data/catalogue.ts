import type { Words } from './activities';

const words = (en: string, fr: string): Words => ({ en, fr });

export interface CategoryPlan {
  id: number;
  /** Products name it. */
  name: Words;
}

export const CATEGORIES: Record<string, CategoryPlan> = {
  cards: { id: 1, name: words('GIFT CARDS', 'CARTES-CADEAUX') },
  outdoors: { id: 2, name: words('OUTDOORS', 'PLEIN AIR') },
  home: { id: 3, name: words('HOME AND KITCHEN', 'MAISON ET CUISINE') },
  giving: { id: 4, name: words('GIVING', 'DONS') },
};

export interface ProductPlan {
  name: string;
  brand: string;
  category: keyof typeof CATEGORIES;
  price: number;
  /** What its picture shows. */
  symbol: string;
  isFeatured?: boolean;
  isHero?: boolean;
}

const shops = ['Greenleaf Market', 'Fitness Hub', 'Harvest Box', 'Corner Books', 'Northern Rail'];
const things: [name: string, brand: string, price: number, symbol: string][] = [
  ['Steel water bottle', 'Fjordline', 40, 'bottle'],
  ['Yoga mat', 'Stillform', 60, 'mat'],
  [
    'Day backpack for long walks, with a rain cover, a place for a bottle and room for lunch',
    'Fjordline',
    150,
    'bag',
  ],
  ['Running belt', 'Quickstep', 35, 'bag'],
  ['Camping mug', 'Fjordline', 20, 'mug'],
];
const household: typeof things = [
  ['Tea for two', 'Hearth & Co', 25, 'mug'],
  ['Salad bowl', 'Hearth & Co', 70, 'bowl'],
  ['Herb garden', 'Windowsill', 55, 'plant'],
  ['Soup mug', 'Hearth & Co', 15, 'mug'],
];

/** In the order of the catalogue: the last category begins on the last of four pages. */
export const PRODUCTS: ProductPlan[] = [
  ...shops.flatMap((brand, index) =>
    [10, 25, 50].map((price): ProductPlan => {
      const name = `${brand}: $${price} gift card`;
      const isFeatured = price !== 25;
      const isHero = index === 0 && price === 50;
      return { name, brand, category: 'cards', price, symbol: 'card', isFeatured, isHero };
    }),
  ),
  ...[things, things].flatMap((list, round) =>
    list.map(([name, brand, price, symbol], index): ProductPlan => ({
      name: round ? `${name} (large)` : name,
      brand,
      category: 'outdoors',
      price: price + round * 15,
      symbol,
      isFeatured: !round && index < 4,
    })),
  ),
  ...household.map(([name, brand, price, symbol]): ProductPlan => {
    return { name, brand, category: 'home', price, symbol };
  }),
  ...household.map(([name, brand, price, symbol]): ProductPlan => {
    return { name: `${name}, blue`, brand, category: 'home', price: price + 5, symbol };
  }),
  ...['Trees for the river bank', 'Breakfast at school'].map((name): ProductPlan => {
    return { name, brand: 'Good Neighbours', category: 'giving', price: 10, symbol: 'plant' };
  }),
];

export const COUNTRY = { value: 'CA', label: 'Canada' };
export const REGIONS = [
  { value: 'AB', label: 'Alberta' },
  { value: 'BC', label: 'British Columbia' },
  { value: 'ON', label: 'Ontario' },
  { value: 'QC', label: 'Québec' },
];

/** How each programme's store differs; the others have the catalogue. */
export const STORES: Record<string, { isClosed?: boolean; [field: string]: unknown }> = {
  solstice: { isClosed: true },
  // An outside catalogue.
  harbour: {
    rewardType: '',
    catalogUrl: 'http://{domain}/rewards/outside-catalogue',
    catalogLabel: 'Open the Harbour shop',
  },
  // Members who may not buy: with a page for them, and without one.
  maple: { isEligible: false, marketingUrl: 'http://{domain}/rewards/soon' },
  aurora: { isEligible: false, marketingUrl: '' },
  // A sign-on before each order.
  fernwise: { reauthRequiredToRedeem: true },
  trelwick: { reauthRequiredToRedeem: true },
};
