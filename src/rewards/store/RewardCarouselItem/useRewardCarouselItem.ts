/*
 * Turns a catalogue product into what its card shows: an image source, a title and a price in the
 * store's reward currency.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { getImageProp } from '@/core/utils/images';

import * as selectors from '../../selectors';
import type { CatalogProduct } from '../../types';
import { getPriceText } from '../priceText';

interface Props {
  item: CatalogProduct;
  navigation: AppNavigation;
  onPressSingle?: (product: CatalogProduct) => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

export const WithRewardCarouselItemBase = withLogic(function useRewardCarouselItem({
  item,
  onPressSingle,
}: Props) {
  const currencyName = useAppSelector(selectors.externalRewardName);
  // With `||`, an empty `productName` gives way to `name` just as a missing one does.
  return {
    image: getImageProp(item.largeImageUrl),
    title: item.productName || item.name,
    priceText: getPriceText(item, currencyName),
    // The closure adds the product to the press; without a handler nothing happens.
    onPress: () => onPressSingle?.(item),
  };
});
