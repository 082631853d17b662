import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { tracker } from '@/core/tracker';

import type { CatalogProduct } from '../../types';
import { getPriceText } from '../priceText';

export interface ProductItemProps {
  product?: CatalogProduct;
  externalRewardName: string;
  navigation: AppNavigation;
  onPressSingle?: (product: CatalogProduct) => void;
  separator?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const WithProductItemBase = withLogic(function useProductItem({
  product,
  externalRewardName,
  onPressSingle,
}: ProductItemProps) {
  return {
    priceText: product ? getPriceText(product, externalRewardName) : '',
    onPress() {
      if (!product) return;
      tracker.logEvent('rewards', { event: 'product_details', item: product.productName });
      onPressSingle?.(product);
    },
  };
});
