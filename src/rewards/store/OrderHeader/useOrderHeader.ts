import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';

import type { CatalogProduct } from '../../types';
import { getPriceText } from '../priceText';

interface Props {
  product?: CatalogProduct;
  externalRewardName: string;
}

export const WithOrderHeaderBase = withLogic(function useOrderHeader({
  product,
  externalRewardName,
}: Props) {
  const i18n = useTranslator();
  return {
    infoTextObject: {
      confirmYourOrder: i18n.t('confirmYourOrder'),
      item: i18n.t('item'),
      productName: product?.productName ?? '',
      redeemFor: i18n.t('redeemFor'),
      reward: product ? getPriceText(product, externalRewardName) : '',
    },
  };
});
