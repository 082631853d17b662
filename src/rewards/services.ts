import type { CatalogProduct, ProductCategories } from './types';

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
