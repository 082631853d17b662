import type { CatalogProduct } from '../types';

/** The price as it comes, in the reward currency. */
export const getPriceText = ({ pointsRequired }: CatalogProduct, currencyName: string): string =>
  `${pointsRequired ?? 0} ${currencyName}`;
