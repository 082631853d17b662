/*
 * Frames a strip of slides and keeps track of the active one. `Strip` does the moving and reports
 * where it came to rest; that index is stored here and goes back to the strip and to the dots, so
 * both show the same slide. A changed `firstItem` overrides the stored index. The heading, the
 * tabs and the info text stand above the strip, and the dots on either side of it.
 */
import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CAROUSEL_ITEM_TYPES } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, layoutStyle, spacing, windowSize } from '@/theme';

import { Text } from '../Text';
import { ViewAllButton } from '../ViewAllButton';

import { Dots } from './Dots';
import { Placeholder } from './Placeholder';
import { Strip, type CarouselHandle, type StripProps } from './Strip';

type ItemType = keyof typeof CAROUSEL_ITEM_TYPES;

export interface CarouselProps<T> {
  items: readonly T[];
  renderItem?: (slide: { item: T; index: number }) => ReactElement | null;
  itemWidth?: number;
  sliderWidth?: number;
  /** The slide shown first. When it changes, the strip moves to the slide that it names. */
  firstItem?: number;
  loop?: boolean;
  autoplay?: boolean;
  autoplayInterval?: number;
  activeSlideAlignment?: StripProps<T>['activeSlideAlignment'];
  inactiveSlideOpacity?: number;
  removeClippedSubviews?: boolean;
  /** Of the strip. */
  style?: StyleProp<ViewStyle>;
  /** While the strip moves: another slide is now the nearest. */
  onBeforeSnapToItem?: (index: number) => void;
  /**
   * `type` is the carousel's own `type`, or an empty string if it has none.
   */
  onSnapToItem?: (index: number, type: string, activeSlideType?: string) => void;
  /** Handed back to `onSnapToItem`. */
  activeSlideType?: string;
  onRef?: (handle: CarouselHandle) => void;
  /** Chooses the default title. */
  type?: ItemType | '';
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  /** Behind the view-all text. */
  count?: number;
  /**
   * Receives the `title` prop as given, so an empty string when the heading shows a default title.
   */
  viewAllPress?: (title: string, entityType: string) => void;
  viewAllText?: string;
  viewAllButtonStyle?: StyleProp<TextStyle>;
  entityType?: string;
  categoriesTabs?: ReactNode;
  infoText?: string;
  dots?: boolean;
  isTopPagination?: boolean;
  paginationStyle?: StyleProp<ViewStyle>;
  dotColor?: string;
  inactiveDotColor?: string;
  inactiveDotOpacity?: number;
  inactiveDotScale?: number;
  /**
   * Has no effect on its own: without `hasLoadingSkeleton` the strip stays in place during
   * loading.
   */
  isLoading?: boolean;
  /** Draws two empty cards while `isLoading`. */
  hasLoadingSkeleton?: boolean;
  separator?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
  /** Puts one slide into the middle of the window. */
  hasCenteredItems?: boolean;
}

/**
 * Translation keys, not texts. A type without an entry here gets an empty default title.
 */
const TITLES: Partial<Record<ItemType, string>> = {
  COMMUNITIES: 'communities',
  CONTENT_LIBRARY: 'contentLibrary',
  EVENTS: 'events',
  CHALLENGES: 'challenges',
  PRODUCTS: 'rewards',
  RESOURCES: 'quickLinkTitle',
};

const AUTOPLAY_INTERVAL = 3000;

function Heading<T>(props: CarouselProps<T>) {
  const { title = '', type, viewAllPress, entityType = '', viewAllText } = props;
  const i18n = useTranslator();
  // A default title needs the view-all link beside it: with `type` alone there is no heading. A
  // count of 0 is left out behind the link's text.
  if (!title && !viewAllPress) return null;
  const key = type && TITLES[type];
  return (
    <View style={[styles.heading, props.titleContainerStyle]}>
      <Text role="heading" size="xlBold" style={[styles.title, props.titleStyle]}>
        {title || (key ? i18n.t(key) : '')}
      </Text>
      {viewAllPress && (
        <ViewAllButton
          text={viewAllText || i18n.t('viewAllButton')}
          number={props.count || undefined}
          textStyles={props.viewAllButtonStyle}
          onPress={() => viewAllPress(title, entityType)}
        />
      )}
    </View>
  );
}

/**
 * Kept outside the component, so the strip receives the same function in each render when
 * `renderItem` is missing.
 */
const renderNothing = () => null;

/** A horizontal strip of slides, with its heading, its view-all link and its dots. */
export function Carousel<T>(props: CarouselProps<T>) {
  const {
    items,
    itemWidth = 300 + spacing.s3,
    firstItem = 0,
    isTopPagination,
    type = '',
    activeSlideType,
    onSnapToItem,
  } = props;
  const [activeSlide, setActiveSlide] = useState(firstItem);
  // The `firstItem` that was last taken over. Comparing with it tells a new wish of the parent
  // from a slide the user has moved to since.
  const [named, setNamed] = useState(firstItem);
  // State is set during the render, so React repeats it at once and the old slide isn't drawn
  // first. Storing `firstItem` makes the condition false on the repeat; without that, the render
  // would loop. Passing the same `firstItem` again moves nothing.
  if (named !== firstItem) {
    setNamed(firstItem);
    setActiveSlide(firstItem);
  }
  // The last slide may have gone while it was in view.
  const inView = Math.max(0, Math.min(activeSlide, items.length - 1));
  // Shown unless `dots` is explicitly false, so leaving the prop out keeps them.
  const dots = props.dots !== false && (
    <Dots
      count={items.length}
      active={inView}
      color={props.dotColor}
      inactiveColor={props.inactiveDotColor}
      inactiveOpacity={props.inactiveDotOpacity}
      inactiveScale={props.inactiveDotScale}
      style={[isTopPagination ? styles.dotsAbove : styles.dotsBelow, props.paginationStyle]}
    />
  );
  // Half of the room beside one slide goes to its left: a window of 390 and a slide of 300 give 90
  // / 2 + 1 = 46. It comes last in the style list, so it wins over a left padding in
  // `mainContainerStyle`.
  const centred = props.hasCenteredItems && {
    paddingLeft: (windowSize.width - itemWidth || 300) / 2 + 1,
  };
  // The placeholder takes the place of the strip, its tabs and its dots, while the heading stays.
  // The active index lives in this component and so outlasts the exchange.
  return (
    <View style={[{ backgroundColor: baseColors.white }, props.mainContainerStyle, centred]}>
      <Heading {...props} />
      {props.hasLoadingSkeleton && props.isLoading ? (
        <Placeholder />
      ) : (
        <>
          {props.categoriesTabs}
          {props.infoText ? (
            <Text size="dmMdRegular" color={baseColors.grey40} style={styles.info}>
              {props.infoText}
            </Text>
          ) : null}
          {isTopPagination && dots}
          <Strip
            items={items}
            renderItem={props.renderItem ?? renderNothing}
            itemWidth={itemWidth}
            sliderWidth={props.sliderWidth ?? windowSize.width}
            firstItem={firstItem}
            loop={props.loop ?? false}
            autoplay={props.autoplay ?? false}
            autoplayInterval={props.autoplayInterval ?? AUTOPLAY_INTERVAL}
            activeSlideAlignment={props.activeSlideAlignment ?? 'start'}
            inactiveSlideOpacity={props.inactiveSlideOpacity ?? 1}
            removeClippedSubviews={props.removeClippedSubviews ?? true}
            style={[styles.strip, props.style]}
            activeSlide={inView}
            onBeforeSnap={props.onBeforeSnapToItem}
            onSnap={(index) => {
              // The own state is updated first, so the dots follow even when the parent passes no
              // `onSnapToItem`.
              setActiveSlide(index);
              onSnapToItem?.(index, type, activeSlideType);
            }}
            onRef={props.onRef}
          />
          {!isTopPagination && dots}
          {props.separator && <View style={[layoutStyle.separator, styles.line]} />}
        </>
      )}
    </View>
  );
}

/**
 * `heading` may wrap, so a long title pushes the view-all link to a second line instead of
 * squeezing it.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    padding: commonPadding,
  },
  title: { flexShrink: 1 },
  info: { marginBottom: spacing.s5, marginHorizontal: spacing.s3 },
  strip: { paddingBottom: spacing.s3 },
  dotsAbove: { paddingTop: spacing.s3 },
  dotsBelow: { paddingBottom: spacing.s3 },
  line: { marginHorizontal: commonPadding },
});
