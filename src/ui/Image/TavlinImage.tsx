import {
  Image as Bitmap,
  ImageBackground,
  type ImageProps as BitmapProps,
  type ImageStyle,
} from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from '../Icon';

import { SvgPage } from './SvgPage';
import { useDrawing, type ImageSource } from './useDrawing';

export interface ImageLoadEvent {
  nativeEvent: { source: { width: number; height: number } };
}

export interface ImageProps extends Omit<BitmapProps, 'source' | 'onLoad' | 'style'> {
  source?: ImageSource | null;
  style?: StyleProp<ImageStyle>;
  /** For SVG pictures: further style of their container. */
  containerStyle?: StyleProp<ViewStyle>;
  /** For SVG pictures: the colour of their groups. */
  svgColor?: string;
  /** A white icon in the middle of the surrounding element. */
  thumbnailIconName?: string;
  /** Covers the surrounding element. */
  onImageContent?: ReactNode;
  /** Bitmaps report their natural size. */
  onLoad?: (event: ImageLoadEvent) => void;
  isFadeIn?: boolean;
  children?: ReactNode;
}

const FADE_IN = 200;

/** A picture of the app's own, or one from an address; the platform's SVG pictures too. */
export function TavlinImage(props: ImageProps) {
  const {
    source,
    style,
    containerStyle,
    svgColor,
    thumbnailIconName,
    onImageContent,
    onLoad,
    isFadeIn,
    children,
    ...rest
  } = props;
  const drawing = useDrawing(source);

  if (drawing?.svg !== undefined) {
    return (
      <SvgPage
        svg={drawing.svg}
        svgColor={svgColor}
        style={style as StyleProp<ViewStyle>}
        containerStyle={containerStyle}
        label={props.alt ?? props.accessibilityLabel}
      />
    );
  }

  const { key } = drawing ?? {};
  const bitmap: BitmapProps = {
    ...rest,
    source: typeof key === 'string' ? { uri: key } : key,
    transition: isFadeIn ? FADE_IN : props.transition,
    onLoad: onLoad && ((event) => onLoad({ nativeEvent: event })),
  };
  return (
    <>
      {children ? (
        <ImageBackground {...bitmap} style={style as StyleProp<ViewStyle>}>
          {children}
        </ImageBackground>
      ) : (
        <Bitmap {...bitmap} style={style} />
      )}
      {thumbnailIconName ? (
        <View pointerEvents="none" style={[styles.layer, styles.centred]}>
          <Icon name={thumbnailIconName} type="solid" size={spacing.s4} color={baseColors.white} />
        </View>
      ) : null}
      {onImageContent ? <View style={styles.layer}>{onImageContent}</View> : null}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, width: '100%', zIndex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
