/*
 * Draws one featured product as a pressable card with image, title and price. The wrapped hook
 * turns the product into display props, and `memo` skips a redraw while the parent passes the same
 * item, handler and style.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { baseColors, exploreImageHeight, exploreImageWidth, spacing } from '@/theme';
import { Text, TouchableItem } from '@/ui';

import { WithRewardCarouselItemBase } from './useRewardCarouselItem';

/** A featured product as a card. */
export const RewardCarouselItem = memo(
  WithRewardCarouselItemBase(function RewardCarouselItem(props) {
    return (
      <TouchableItem
        navigation={props.navigation}
        accessibilityTag={`featured/${props.item.id}`}
        onPressSingle={props.onPress}
        image={props.image as { uri: string }}
        imageWidth={exploreImageWidth}
        imageHeight={exploreImageHeight}
        mainContainerStyle={props.mainContainerStyle}
      >
        <Text size="mdBold" style={styles.title}>
          {props.title}
        </Text>
        <Text size="smRegular" color={baseColors.primary}>
          {props.priceText}
        </Text>
      </TouchableItem>
    );
  }),
);

/**
 * The title takes the image's width, so a long name can't make the card wider than its picture.
 */
const styles = StyleSheet.create({
  title: { width: exploreImageWidth, paddingTop: spacing.s1 },
});
