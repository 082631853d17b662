import { useMemo } from 'react';

import { useAppSelector } from '@/core/state';

import { PRODUCT_TYPES } from '../../constants';
import * as selectors from '../../selectors';
import type { CatalogProduct, Id } from '../../types';

interface Choice {
  /** The name of a category; it wins over the type. */
  category?: string;
  type?: string;
}

const NONE: CatalogProduct[] = [];

/** The held products of a category or a type, each once: pages may bring one again. */
export function useProducts({ category, type }: Choice): CatalogProduct[] {
  const products = useAppSelector((state) => {
    if (category) return selectors.getProductByCategory(state, category);
    if (type === PRODUCT_TYPES.FEATURED) return selectors.getFeaturedProducts(state);
    return type === PRODUCT_TYPES.ALL ? selectors.getProducts(state) : NONE;
  });
  return useMemo(() => {
    const seen = new Set<Id>();
    return products.filter(({ id }) => !seen.has(id) && seen.add(id));
  }, [products]);
}
