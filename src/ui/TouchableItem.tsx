import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { withLogic, type ViewProps } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { CARD_ROLE } from '@/platform/cardRole';
import { baseColors, overlays, spacing } from '@/theme';

import { Image, type ImageLoadEvent, type ImageProps } from './Image';
import { dimmed } from './press';

export interface TouchableItemProps {
  onPressSingle?: () => void;
  /** Opens the video player. */
  navigation: AppNavigation;
  image?: ImageProps['source'] | false;
  imageWidth?: DimensionValue;
  imageHeight?: DimensionValue;
  /** Fits the picture whole, in an area that follows its shape. */
  hasImageContainMode?: boolean;
  separator?: boolean;
  hasShadow?: boolean;
  imageStyle?: ImageProps['style'];
  imageAreaStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  headerComponent?: ReactNode;
  children?: ReactNode;
  imageInnerComponent?: ReactNode;
  featuredTag?: ReactNode;
  /** Puts the featured tag into the corner, above everything. */
  isLibraryPage?: boolean;
  isFadedImage?: boolean;
  isGradientFadedImage?: boolean;
  /** Lets the gradient run from the left. */
  topChallengeGradient?: boolean;
  onImageContent?: ReactNode;
  videoUrl?: string;
  isVideoPlayable?: boolean;
  underlayColor?: string;
  /** Ends the test ids. */
  accessibilityTag?: string;
  /** Reads the whole item as one button. */
  accessibleElement?: boolean;
}

export const WithTouchableItemBase = withLogic(function useTouchableItem(
  props: TouchableItemProps,
) {
  const { imageWidth = '100%', imageHeight = '100%', hasImageContainMode } = props;
  const [isImageTaller, updateIsImageTaller] = useState<boolean>();
  const isFixed = !hasImageContainMode || isImageTaller;
  const imageSize: ViewStyle = isFixed
    ? { height: imageHeight, width: imageWidth }
    : { width: imageWidth };
  return { imageSize, updateIsImageTaller };
});

type Props = ViewProps<typeof WithTouchableItemBase>;

function Picture(props: Props & { source: ImageProps['source'] }) {
  const { source, hasImageContainMode, updateIsImageTaller, imageSize, onImageContent } = props;
  const { isGradientFadedImage, topChallengeGradient } = props;
  const [shape, setShape] = useState(1);
  const measure = ({ nativeEvent }: ImageLoadEvent) => {
    const { width, height } = nativeEvent.source;
    if (!width || !height) return;
    updateIsImageTaller(height > width);
    setShape(width / height);
  };
  const isOwnHeight = hasImageContainMode && imageSize.height === undefined;
  const { borderRadius = RADIUS } = StyleSheet.flatten(props.imageStyle) ?? {};
  return (
    <>
      <Image
        source={source}
        contentFit={hasImageContainMode ? 'contain' : undefined}
        onLoad={hasImageContainMode ? measure : undefined}
        onImageContent={onImageContent}
        style={[
          styles.image,
          isOwnHeight ? { aspectRatio: shape } : styles.fullImage,
          props.imageStyle,
        ]}
      />
      {isGradientFadedImage && (
        <LinearGradient
          pointerEvents="none"
          {...(topChallengeGradient ? FROM_LEFT : FROM_TOP)}
          style={[styles.gradient, { borderRadius: borderRadius as number }]}
        />
      )}
    </>
  );
}

/** A card or a row with a picture, the whole of which answers one press. */
export const TouchableItem = WithTouchableItemBase(function TouchableItem(props) {
  const { image, navigation, videoUrl = '', isVideoPlayable = true, accessibilityTag = '' } = props;
  const { featuredTag, underlayColor = 'transparent', hasShadow = true, separator } = props;

  const isVideoPlaying = useRef(false);
  const flip = () => {
    isVideoPlaying.current = !isVideoPlaying.current;
    const statusBarTextColorScheme = isVideoPlaying.current ? 'light' : 'dark';
    navigation.setOptions({ statusBarTextColorScheme });
  };
  const playVideo = () => {
    flip();
    const posterUrl = image && typeof image === 'object' ? image.uri : undefined;
    navigateFrom(navigation, ROUTES.videoPlayer(), { videoUrl, onClose: flip, posterUrl });
  };

  const containerStyle = [styles.container, hasShadow && styles.shadow, props.imageContainerStyle];
  const picture = (
    <>
      {props.isLibraryPage && featuredTag ? (
        <View style={styles.cornerTag}>{featuredTag}</View>
      ) : (
        featuredTag
      )}
      {image ? <Picture {...props} source={image} /> : null}
      {props.imageInnerComponent}
      {props.isFadedImage && <View pointerEvents="none" style={styles.veil} />}
    </>
  );

  return (
    <Pressable
      testID={`touchable:id/${accessibilityTag}`}
      accessible={Boolean(props.accessibleElement)}
      accessibilityRole={CARD_ROLE}
      onPress={props.onPressSingle}
      style={({ pressed }) => [
        styles.item,
        props.mainContainerStyle,
        { borderBottomColor: separator ? baseColors.grey80 : 'transparent' },
        pressed && { ...dimmed, backgroundColor: underlayColor },
      ]}
    >
      {props.headerComponent}
      <View testID={`touchable:id/wrapper/${accessibilityTag}`} style={props.innerContainerStyle}>
        <View style={[styles.area, props.imageSize, props.imageAreaStyle]}>
          {videoUrl && isVideoPlayable ? (
            <Pressable accessibilityRole="button" onPress={playVideo} style={containerStyle}>
              {picture}
            </Pressable>
          ) : (
            <View style={containerStyle}>{picture}</View>
          )}
        </View>
        {props.children}
      </View>
    </Pressable>
  );
});

const FROM_LEFT = {
  colors: [overlays.shade, 'transparent'],
  locations: [0.45, 0.85],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;
const FROM_TOP = { colors: ['transparent', overlays.deepShade, overlays.black] } as const;

const RADIUS = 8;

const styles = StyleSheet.create({
  item: { flex: 1, borderBottomWidth: 1 },
  area: { marginRight: spacing.s3 },
  container: { width: '100%', height: '100%', borderRadius: RADIUS },
  shadow: {
    shadowColor: overlays.black,
    shadowOpacity: 0.15,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 8 },
  },
  image: { width: '100%', borderRadius: RADIUS },
  fullImage: { flex: 1, height: '100%' },
  gradient: { ...StyleSheet.absoluteFill, opacity: 0.85 },
  cornerTag: { position: 'absolute', top: spacing.s3, left: spacing.s3, zIndex: 1 },
  veil: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, backgroundColor: overlays.veil },
});
