/*
 * Supplies a product list with its rows, paging state, texts and press handler. The optional
 * `type` goes straight to `useProducts`, and the number of products that come back drives
 * `useProductPages`.
 */
import { useCallback } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';

import * as selectors from '../../selectors';
import type { CatalogProduct } from '../../types';
import { useProductPages } from '../useProductPages';

import { useProducts } from './useProducts';

interface Props {
  navigation: AppNavigation;
  type?: string;
  title?: string;
  onPressSingle?: (product: CatalogProduct) => void;
}

export const WithProductsListBase = withLogic(function useProductsList(props: Props) {
  const { type, title = '', onPressSingle } = props;
  const i18n = useTranslator();
  const products = useProducts({ type });
  return {
    title,
    products,
    pages: useProductPages(products.length, true),
    emptyText: i18n.t('rewardsNoAvailableProducts'),
    externalRewardName: useAppSelector(selectors.externalRewardName),
    // A reload of the preview loses the handler.
    goProductDetails: useCallback(
      (product: CatalogProduct) => {
        // The handler arrives as a route param and may no longer be a function, so its type is
        // tested. A press without one does nothing instead of throwing.
        if (typeof onPressSingle === 'function') onPressSingle(product);
      },
      [onPressSingle],
    ),
  };
});
