/*
 * Lays a see-through scrolling page over a picture and moves the picture by the scroll offset. One
 * animated value, y, drives the picture, the play icon and the fading header, while the same
 * scroll events are passed on to the caller's callbacks. The page scrolls either in the
 * component's own scroll view, which feeds y through an animated event, or in a list drawn by
 * renderList, which must call the onScroll it is given. In the list case the picture is part of
 * the list's header and scrolls with it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import {
  useContext,
  useEffect,
  useMemo,
  useState,
  type ComponentProps,
  type ReactElement,
  type ReactNode,
} from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useNativeDriver } from '@/platform/animation';
import { baseColors, detailsImageSize, navbarHeight, overlays, spacing, windowSize } from '@/theme';

import { Icon } from './Icon';
import { Image } from './Image';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Further scroll view props are passed through, but style is overridden by the component's own.
 * With renderList none of them reach the list, nor do refScrollView and onContentSizeChange.
 */
export interface HeaderImageStretchableViewProps extends Omit<ScrollViewProps, 'onScroll'> {
  imageSource: ComponentProps<typeof Image>['source'];
  imageHeight?: number;
  imageResizeMode?: 'cover' | 'contain';
  /** Drawn over the picture; fades as the content rises. */
  header?: ReactNode;
  children: ReactNode;
  drawsImageBackground?: boolean;
  isNavBarWhite?: boolean;
  onImagePress?: () => void;
  onPlayVideo?: () => void;
  isVideoPlaying?: boolean;
  /** The screen's title header, which follows the scrolling. */
  headerRef?: { onScroll: (event: ScrollEvent) => void } | null;
  setOnScrollHeight?: (offset: number) => void;
  youButtonShow?: () => void;
  refScrollView?: (view: ScrollView | null) => void;
  /**
   * Draws a long list that is the page, with what stands above it as its header: in a scrolling page the
   * list would draw every row.
   */
  renderList?: (page: {
    header: ReactElement;
    onScroll: (event: ScrollEvent) => void;
  }) => ReactElement;
}

const NAVBAR = 45;

/** How the picture and what lies on it follow the offset y, for a picture of height H. */
const follow = (y: Animated.Value, height: number) => ({
  picture: [
    {
      translateY: y.interpolate({
        inputRange: [-height, 0, height],
        outputRange: [height / 2, 0, -height / 3],
      }),
    },
    {
      scale: y.interpolate({
        inputRange: [-height, 0],
        outputRange: [2, 1],
        extrapolateRight: 'clamp',
      }),
    },
  ],
  header: y.interpolate({
    inputRange: [0, height / 1.2],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  }),
});

/** A page under a large picture, which grows when pulled down and rises slowly when scrolled. */
export function HeaderImageStretchableView({
  imageSource,
  imageHeight = detailsImageSize,
  imageResizeMode = 'cover',
  header,
  children,
  drawsImageBackground = true,
  isNavBarWhite = false,
  onImagePress,
  onPlayVideo,
  isVideoPlaying = true,
  headerRef,
  setOnScrollHeight,
  youButtonShow,
  onContentSizeChange,
  refScrollView,
  renderList,
  ...scrollView
}: HeaderImageStretchableViewProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const [y] = useState(() => new Animated.Value(0));
  // Without a source, or with height 0, the whole pressable area is left out, and the header with
  // it.
  const hasImage = Boolean(imageSource && imageHeight);
  // With height 300, pulling down to y = -300 doubles the picture and shifts it by 150, so it
  // spans 0 to 600 and fills the gap above the content. Scrolled to 150 it has risen by only 50
  // and the header is at opacity 0.4; at 250 the header is gone. The fallback of 1 keeps the input
  // ranges from shrinking to no width.
  const motion = useMemo(() => follow(y, imageHeight || 1), [y, imageHeight]);
  // Logos stand a little higher than photos.
  const rise = imageResizeMode === 'contain' ? spacing.s2 : 0;
  // Shared by the picture and the play icon, so that the two move as one. The pressable area is
  // shorter by the same rise, which keeps the content starting at the picture's lower edge.
  const layer = [styles.picture, { height: imageHeight, top: -rise, transform: motion.picture }];

  const tell = (event: ScrollEvent) => {
    setOnScrollHeight?.(event.nativeEvent.contentOffset.y);
    youButtonShow?.();
    headerRef?.onScroll(event);
  };
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y } } }], {
    useNativeDriver,
    listener: tell,
  });
  // A list need not be an Animated component, so it gets a plain function that sets y by hand and
  // then tells the same listeners.
  const onListScroll = (event: ScrollEvent) => {
    y.setValue(event.nativeEvent.contentOffset.y);
    tell(event);
  };
  // The page and a list in its place each begin at their top.
  const isList = Boolean(renderList);
  // A fresh scroll container sends no event until it moves, so y and the title header would keep
  // the offset of the one before. This made-up event holds nothing but contentOffset: a headerRef
  // handler that reads other fields would find them undefined.
  const begin = useEffectEvent(() =>
    onListScroll({ nativeEvent: { contentOffset: { x: 0, y: 0 } } } as ScrollEvent),
  );
  // Depends on whether there is a list, not on renderList itself, which may be a new function at
  // every render and would then reset the offset each time.
  useEffect(() => void begin(), [isList]);

  const press = () => {
    if (!onImagePress) return;
    onPlayVideo?.();
    onImagePress();
  };

  // Stays fixed behind a scrolling page, even one without a picture; in a list it lies on the
  // picture and leaves with it.
  const shade = drawsImageBackground && (
    <LinearGradient colors={overlays.headerShade} style={styles.shade} />
  );
  const page = (
    <>
      {hasImage && (
        <Pressable
          accessible={Boolean(onImagePress)}
          accessibilityRole="imagebutton"
          disabled={!onImagePress}
          onPress={press}
          style={({ pressed }) => [{ height: imageHeight - rise }, pressed && styles.pressed]}
        >
          {isList && (
            // The rows of a list may be see-through, so that the picture goes with its header.
            <>
              <Image source={imageSource} contentFit={imageResizeMode} style={styles.image} />
              {shade}
            </>
          )}
          <Animated.View style={[styles.header, { opacity: motion.header }]}>
            {header}
          </Animated.View>
        </Pressable>
      )}
      <View style={[styles.content, styles.white]}>{children}</View>
    </>
  );

  // The order is the stacking: picture, shade and play icon lie below the scrolling page, whose
  // transparent top lets them show through and takes the presses for them. The white bar comes
  // last to cover what scrolls beneath it.
  return (
    <View style={styles.frame}>
      {hasImage && !isList && (
        <Animated.View style={[layer, styles.white]}>
          <Image source={imageSource} contentFit={imageResizeMode} style={styles.image} />
        </Animated.View>
      )}
      {!isList && shade}
      {hasImage && onPlayVideo && (
        <Animated.View style={[layer, styles.play]}>
          <Icon
            name={isVideoPlaying ? 'pause' : 'play'}
            type="solid"
            size={spacing.s4}
            color={baseColors.white}
          />
        </Animated.View>
      )}
      {renderList ? (
        renderList({ header: page, onScroll: onListScroll })
      ) : (
        <Animated.ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          {...scrollView}
          ref={refScrollView}
          style={styles.scroll}
          onScroll={onScroll}
          scrollEventThrottle={14}
          onContentSizeChange={onContentSizeChange}
        >
          {page}
        </Animated.ScrollView>
      )}
      {isNavBarWhite && (
        <View
          style={[
            styles.navBar,
            styles.white,
            { height: (insets?.top ?? 0) + NAVBAR, borderBottomColor: baseColors.grey70 },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: baseColors.white },
  white: { backgroundColor: baseColors.white },
  picture: { position: 'absolute', left: 0, width: windowSize.width },
  image: { width: '100%', height: '100%' },
  shade: { position: 'absolute', top: 0, width: windowSize.width, height: 2 * navbarHeight },
  play: { alignItems: 'center', justifyContent: 'center' },
  scroll: { flex: 1, backgroundColor: 'transparent' },
  header: { flex: 1 },
  content: { flexGrow: 1 },
  pressed: { opacity: 0.9 },
  navBar: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomWidth: 1 },
});
