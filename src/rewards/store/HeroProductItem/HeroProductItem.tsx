import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, listItemImageSize, overlays, spacing } from '@/theme';
import { Image, Text } from '@/ui';

import { WithHeroProductItemBase } from './useHeroProductItem';

const MOST_LINES = 3;

/** A product that is shown for what it is, and leads nowhere. */
export const HeroProductItem = memo(
  WithHeroProductItemBase(function HeroProductItem({ product, priceText }) {
    if (!product) return null;
    return (
      <View style={styles.row}>
        <View style={[styles.box, { backgroundColor: baseColors.white }]}>
          {product.smallImageUrl ? (
            <Image
              source={{ uri: product.smallImageUrl }}
              contentFit="contain"
              style={styles.picture}
            />
          ) : null}
        </View>
        <View style={styles.texts}>
          <Text size="mdBold" numberOfLines={MOST_LINES}>
            {product.productName}
          </Text>
          <Text size="smRegular" color={baseColors.primary}>
            {priceText}
          </Text>
        </View>
      </View>
    );
  }),
);

const RADIUS = 6;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s3 },
  box: {
    width: listItemImageSize,
    height: listItemImageSize,
    borderRadius: RADIUS,
    shadowColor: overlays.black,
    shadowRadius: 4,
    shadowOpacity: 0.15,
    shadowOffset: { width: 4, height: 8 },
    elevation: 1,
  },
  picture: { width: '100%', height: '100%', borderRadius: RADIUS },
  texts: { flex: 1, justifyContent: 'center' },
});
