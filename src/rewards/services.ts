import type { CatalogProduct, ProductCategories } from './types';

type Amount = number | string | null | undefined;

/** What an amount leaves of another, without the last digits that binary fractions add to cents. */
export const subtract = (from: Amount, amount: Amount): number =>
  Number((Number(from ?? 0) - Number(amount ?? 0)).toFixed(6));

/**
 * The ids of a page's products, by the names of their categories. They join those in the given map, which
 * changes with them, unless the page begins the list anew.
 */
export function getProductIdsByCategories(
  products: readonly CatalogProduct[],
  categories: ProductCategories,
  isReplace = false,
): ProductCategories {
  const result = isReplace ? {} : categories;
  for (const { id, category } of products) {
    if (category === undefined) continue;
    // A category may have the name of something that every record has.
    if (!Object.hasOwn(result, category)) result[category] = [];
    result[category]!.push(id);
  }
  return result;
}
