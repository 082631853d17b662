import { withLogic } from '@/core/logic';

import type { CatalogProduct } from '../../types';
import { getPriceText } from '../priceText';

interface Props {
  product?: CatalogProduct;
  externalRewardName?: string;
}

export const WithHeroProductItemBase = withLogic(function useHeroProductItem({
  product,
  externalRewardName = '',
}: Props) {
  return { priceText: product ? getPriceText(product, externalRewardName) : '' };
});
