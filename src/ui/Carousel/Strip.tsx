import { useCallback, useEffect, useMemo, useRef, useState, type ReactElement } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type CellRendererProps,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useLatest } from '@/core/hooks/useLatest';

import { useHandle } from '../useHandle';

export interface CarouselHandle {
  snapToNext: () => void;
  snapToPrev: () => void;
  snapToItem: (index: number) => void;
}

export interface StripProps<T> {
  items: readonly T[];
  renderItem: (slide: { item: T; index: number }) => ReactElement | null;
  itemWidth: number;
  sliderWidth: number;
  firstItem: number;
  loop: boolean;
  autoplay: boolean;
  autoplayInterval: number;
  activeSlideAlignment: 'start' | 'center';
  inactiveSlideOpacity: number;
  removeClippedSubviews: boolean;
  style?: StyleProp<ViewStyle>;
  activeSlide: number;
  onBeforeSnap?: (index: number) => void;
  onSnap: (index: number) => void;
  onRef?: (handle: CarouselHandle) => void;
}

/** Without a scroll event for so long, the strip rests. */
const REST = 90;
/** After so long the strip has arrived, or somebody else has moved it. */
const LONGEST_MOVE = 1000;
const MOST_AT_ONCE = 12;

/** The browser wraps each slide once more; all are as high as the highest one there, too. */
const Cell = ({ style, ...rest }: CellRendererProps<number>) => (
  <View {...rest} style={[style, styles.cell]} />
);

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Slides in a row, of which one at a time snaps into its place. */
export function Strip<T>(props: StripProps<T>) {
  const { items, renderItem, itemWidth, sliderWidth, activeSlide, inactiveSlideOpacity } = props;
  const list = useRef<FlatList<number>>(null);
  const count = items.length;
  // An endless strip has a copy of the last slide before the first one, and the other way round.
  const isEndless = props.loop && count > 1;
  const before = isEndless ? 1 : 0;

  /** The index of the slide in each place. */
  const places = useMemo(
    () =>
      Array.from({ length: count + 2 * before }, (_, place) => (place - before + count) % count),
    [before, count],
  );
  const [firstPlace] = useState(Math.min(props.firstItem, Math.max(0, count - 1)) + before);
  const place = useRef(firstPlace);
  /** The slide that the caller knows to be shown. */
  const shown = useRef(firstPlace - before);
  /** The place that is nearest while the strip moves. */
  const heading = useRef(firstPlace);

  const moveTo = (next: number, animated: boolean) => {
    const wanted = Math.max(0, Math.min(places.length - 1, next));
    list.current?.scrollToOffset({ offset: wanted * itemWidth, animated });
  };

  /** Where the strip moves by itself, and until when it may be on its way. */
  const aim = useRef({ place: firstPlace, until: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** In the browser, a strip on a covered screen has no size: it doesn't move, and tells that it is at its start. */
  const isCovered = useRef(false);

  const isHeld = useRef(false);

  /** Answers whether the strip has come to rest there. */
  const rest = (x: number): boolean => {
    if (isCovered.current) return true;
    const reached = Math.max(0, Math.min(places.length - 1, Math.round(x / itemWidth)));
    const index = places[reached];
    if (index === undefined) return true;
    // A busy phone moves it in jerks, and a pause between two of them is no rest.
    if (reached !== aim.current.place && Date.now() < aim.current.until) return false;
    const own = index + before;
    place.current = own;
    // Slides that come or go as the strip moves leave it between two places.
    const isBetween = !isHeld.current && Math.abs(x - own * itemWidth) > 1;
    if (own !== reached || isBetween) moveTo(own, false);
    if (index !== shown.current) {
      shown.current = index;
      props.onSnap(index);
    }
    return true;
  };

  // The caller names another slide; or slides come and go, which moves the place of the active one.
  const lastCount = useRef(count + before);
  const follow = useEffectEvent(moveTo);
  useEffect(() => {
    const isSameStrip = lastCount.current === count + before;
    lastCount.current = count + before;
    const index = Math.max(0, Math.min(activeSlide, count - 1));
    if (!isSameStrip) shown.current = index;
    const own = index + before;
    // A browser goes along with the slide in view when others come before it.
    if (own === place.current && isSameStrip) return;
    place.current = own;
    heading.current = own;
    clearTimeout(timer.current);
    aim.current = { place: own, until: isSameStrip ? Date.now() + LONGEST_MOVE : 0 };
    follow(own, isSameStrip);
  }, [activeSlide, before, count]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasCovered = isCovered.current;
    isCovered.current = !nativeEvent.layout.width;
    if (wasCovered && !isCovered.current) moveTo(place.current, false);
  };

  const latestRest = useLatest(rest);

  const head = (x: number) => {
    const next = Math.round(x / itemWidth);
    const index = places[next];
    if (next === heading.current || index === undefined) return;
    heading.current = next;
    props.onBeforeSnap?.(index);
  };

  const waitForRest = (x: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (!latestRest.current(x)) waitForRest(x);
    }, REST);
  };
  const onScroll = (event: ScrollEvent) => {
    const { x } = event.nativeEvent.contentOffset;
    head(x);
    waitForRest(x);
  };
  const onMomentumScrollEnd = (event: ScrollEvent) => {
    const { x } = event.nativeEvent.contentOffset;
    clearTimeout(timer.current);
    if (!rest(x)) waitForRest(x);
  };

  const advance = () => {
    const isLast = !isEndless && place.current >= places.length - 1;
    moveTo(isLast ? 0 : place.current + 1, true);
  };
  useHandle(props.onRef, {
    snapToNext: () => moveTo(place.current + 1, true),
    snapToPrev: () => moveTo(place.current - 1, true),
    snapToItem: (index: number) => moveTo(index + before, true),
  });

  const advanceNow = useEffectEvent(advance);
  const { autoplay, autoplayInterval } = props;
  useEffect(() => {
    if (!autoplay || count < 2) return;
    const clock = setInterval(() => !isHeld.current && advanceNow(), autoplayInterval);
    return () => clearInterval(clock);
  }, [autoplay, autoplayInterval, count]);

  const renderPlace = useCallback(
    ({ item: index }: { item: number }) => (
      <View style={{ width: itemWidth, opacity: index === activeSlide ? 1 : inactiveSlideOpacity }}>
        {renderItem({ item: items[index]!, index })}
      </View>
    ),
    // Where all slides look alike, the active one needs no drawing of its own.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [items, renderItem, itemWidth, inactiveSlideOpacity < 1 && activeSlide],
  );

  // A slide that has a name keeps what it holds when others before it come or go.
  const keyOf = (index: number, at: number) => {
    const item = items[index];
    return typeof item === 'string' && !isEndless ? item : String(at);
  };

  const free = Math.max(0, sliderWidth - itemWidth);
  const left = props.activeSlideAlignment === 'center' ? free / 2 : 0;
  return (
    <FlatList
      ref={list}
      horizontal
      data={places}
      keyExtractor={keyOf}
      renderItem={renderPlace}
      CellRendererComponent={Cell}
      getItemLayout={(_, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
      initialScrollIndex={firstPlace || undefined}
      initialNumToRender={Math.min(places.length, MOST_AT_ONCE)}
      // The others come one by one, so that a swipe never waits for several.
      maxToRenderPerBatch={1}
      snapToInterval={itemWidth}
      pagingEnabled
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews={props.removeClippedSubviews}
      scrollEventThrottle={16}
      onLayout={onLayout}
      onScroll={onScroll}
      onMomentumScrollEnd={onMomentumScrollEnd}
      onScrollBeginDrag={() => {
        isHeld.current = true;
      }}
      onScrollEndDrag={() => {
        isHeld.current = false;
      }}
      style={{ width: sliderWidth, flexGrow: 0 }}
      contentContainerStyle={[{ paddingLeft: left, paddingRight: free - left }, props.style]}
    />
  );
}

const styles = StyleSheet.create({ cell: { minHeight: '100%' } });
