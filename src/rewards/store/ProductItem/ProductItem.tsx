import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, imageSize, spacing } from '@/theme';
import { Text, TouchableItem } from '@/ui';

import { WithProductItemBase } from './useProductItem';

const MOST_LINES = 3;

/** A product as a row of the catalogue. */
export const ProductItem = memo(
  WithProductItemBase(function ProductItem(props) {
    const { product, separator = true } = props;
    if (!product) return null;
    return (
      <TouchableItem
        navigation={props.navigation}
        accessibilityTag={`product/${product.id}`}
        onPressSingle={props.onPress}
        separator={separator}
        hasShadow={false}
        hasImageContainMode
        image={product.smallImageUrl ? { uri: product.smallImageUrl } : false}
        imageWidth={imageSize.xs}
        imageHeight={imageSize.xs}
        imageAreaStyle={styles.picture}
        mainContainerStyle={props.mainContainerStyle}
        innerContainerStyle={styles.row}
      >
        <View style={styles.texts}>
          <Text size="mdBold" numberOfLines={MOST_LINES}>
            {product.productName}
          </Text>
          <Text size="smRegular" color={baseColors.primary}>
            {props.priceText}
          </Text>
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s3,
    paddingHorizontal: commonPadding,
  },
  picture: { width: imageSize.xs, height: imageSize.xs, justifyContent: 'center' },
  texts: { flex: 1, gap: spacing.s0 },
});
