import { useCallback } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../../actions';
import * as selectors from '../../selectors';
import type { CatalogProduct } from '../../types';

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
  const dispatch = useAppDispatch();
  const products = useProducts({ type });
  const isLoading = Boolean(useAppSelector(selectors.isLoadingProducts));
  const isAllListLoaded =
    useAppSelector(selectors.getProductsCurrentAmount) >=
    useAppSelector(selectors.getProductsAmount);
  return {
    title,
    products,
    isLoading,
    isEmpty: !products.length && !isLoading && isAllListLoaded,
    emptyText: i18n.t('rewardsNoAvailableProducts'),
    externalRewardName: useAppSelector(selectors.externalRewardName),
    loadMoreProducts: () => dispatch(actions.getMoreProducts()),
    // A reload of the preview loses the handler.
    goProductDetails: useCallback(
      (product: CatalogProduct) => {
        if (typeof onPressSingle === 'function') onPressSingle(product);
      },
      [onPressSingle],
    ),
  };
});
