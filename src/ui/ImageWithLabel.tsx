/*
 * Draws a picture clipped to a given size, with a coloured strip over its lower edge. The logic
 * hook works out the strip's colour and returns it under the name of the prop it started from, and
 * the props that the view does not use itself go on to Image.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { hexToRgba } from '@/core/utils/color';
import { isFernwise } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Image } from './Image';
import { Text } from './Text';

export const MAX_LABEL_COMPANY_LENGTH = 25;
const OPACITY = 0.7;

type ImageProps = ComponentProps<typeof Image>;

export interface ImageWithLabelProps extends ImageProps {
  /**
   * Sizes the frame and the picture alike. The style prop is applied after it, so it can resize
   * the picture but not the frame.
   */
  imageSize: { width: number; height: number };
  /** Shows the texts in the label, and not its glyph alone. */
  isCarouselItem?: boolean;
  labelTitle: string;
  labelText: string;
  labelIconName?: string;
  /**
   * A style object, not a bare colour.
   */
  labelBackgroundColor?: ViewStyle;
}

/** The insurer's edition has labels in colours of its own; elsewhere they are the company's. */
const WithImageWithLabel = withLogic(({ labelBackgroundColor }: ImageWithLabelProps) => {
  // With own colours the caller's style is taken whole, and the neutral one only stands in when
  // none is given.
  const hasOwnColors = useAppSelector(isFernwise);
  if (hasOwnColors) {
    const neutral = { backgroundColor: baseColors.corporateImageLabel };
    return { labelBackgroundColor: labelBackgroundColor ?? neutral };
  }
  // Here a caller's colour counts only if it is exactly "transparent"; red, for instance, still
  // gives the primary colour at 0.7 opacity.
  const isClear = labelBackgroundColor?.backgroundColor === 'transparent';
  const color = isClear ? 'transparent' : hexToRgba(baseColors.primary, OPACITY);
  return { labelBackgroundColor: { backgroundColor: color ?? undefined } };
});

/**
 * A title of 25 characters stays whole; one of 26 becomes its first 25 and three dots, 28 in all.
 */
const shorten = (title: string) =>
  title.length > MAX_LABEL_COMPANY_LENGTH
    ? `${title.slice(0, MAX_LABEL_COMPANY_LENGTH)}...`
    : title;

/** A picture with a strip across its foot that says whose it is. */
export const ImageWithLabel = WithImageWithLabel(function ImageWithLabel({
  imageSize,
  style,
  isCarouselItem = true,
  labelTitle,
  labelText,
  labelIconName = 'briefcase',
  labelBackgroundColor,
  ...image
}) {
  // The picture is positioned absolutely and takes no room, so the frame needs imageSize for its
  // own extent. An icon name left out gives the briefcase, while an empty one gives no icon.
  return (
    <View style={[styles.frame, imageSize]}>
      <Image {...image} style={[styles.image, imageSize, style]} />
      <View
        style={[
          styles.label,
          { justifyContent: isCarouselItem ? 'flex-end' : 'center' },
          labelBackgroundColor,
        ]}
      >
        {labelIconName ? (
          <Icon name={labelIconName} type="light" size={spacing.s3} color={baseColors.white} />
        ) : null}
        {isCarouselItem && (
          <>
            <Text size="xsMedium" color={baseColors.white} numberOfLines={1} style={styles.title}>
              {shorten(labelTitle)}
            </Text>
            <Text size="xsMedium" color={baseColors.white} numberOfLines={1}>
              {labelText}
            </Text>
          </>
        )}
      </View>
    </View>
  );
});

/**
 * Only the title may shrink, so in a narrow strip it gives way before labelText does.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  image: { position: 'absolute', top: 0, left: 0 },
  label: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: spacing.s7,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    paddingHorizontal: spacing.s3,
  },
  title: { flexShrink: 1 },
});
