import {
  FlashList,
  useFlashListContext,
  type FlashListProps,
  type FlashListRef,
} from '@shopify/flash-list';
import {
  Fragment,
  useCallback,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, View, type ScrollViewProps, type ViewProps } from 'react-native';

export type ListHandle<T> = Pick<
  FlashListRef<T>,
  'getNativeScrollRef' | 'scrollToOffset' | 'getAbsoluteLastScrollOffset' | 'getFirstItemOffset'
>;

export interface ListProps<T> extends Omit<
  FlashListProps<T>,
  'renderItem' | 'keyExtractor' | 'ListHeaderComponent' | 'scrollEventThrottle'
> {
  ref?: Ref<ListHandle<T>>;
  keyExtractor: (item: T, index: number) => string;
  /** A row isn't drawn again when only its place changes, so that it can't depend on that. */
  renderItem: (row: { item: T }) => ReactElement | null;
  /** For a first page alone: a phone moves the rows down for it, wherever the member reads. */
  refreshing?: boolean;
  /** Scrolls with the rows, above them. */
  ListHeaderComponent?: ReactNode;
  /** Below the header; stays on top while the rows scroll. */
  pinned?: ReactElement;
  /** Between what is pinned and the first row. */
  belowPinned?: ReactNode;
}

/** The list asks where its first row lies when it is drawn, and has to hear when that changes by itself. */
function AboveRows({ children }: { children: ReactNode }) {
  const list = useFlashListContext();
  return <View onLayout={() => list?.layout()}>{children}</View>;
}

/**
 * The place of a row. It tells of its size a moment late, when the list may hold fewer rows, and the list throws
 * where it knows no such place any more.
 */
function Place({ index, onLayout, ...props }: ViewProps & { index: number }) {
  const list = useFlashListContext();
  const isThere = () => index < (list?.getRef()?.props.data?.length ?? 0);
  return <View {...props} onLayout={(event) => isThere() && onLayout?.(event)} />;
}

type PageProps = ScrollViewProps &
  Pick<ListProps<unknown>, 'pinned' | 'belowPinned'> & { header?: ReactNode };

const PINNED = [1];

/** The list's own way to pin a row draws it a second time, with a state of its own. */
const PageWithPinned = ({ header, pinned, belowPinned, children, ...rest }: PageProps) => (
  <ScrollView {...rest} stickyHeaderIndices={PINNED}>
    <AboveRows>{header}</AboveRows>
    {pinned}
    <AboveRows>{belowPinned}</AboveRows>
    {children}
  </ScrollView>
);

/** The former array while it holds the same rows: another one counts as a list with an end of its own. */
function useSameRows<T>(next: ListProps<T>['data']) {
  const [held, hold] = useState(next);
  if (held === next) return held;
  if (held && held.length === next?.length && held.every((row, index) => row === next[index])) {
    return held;
  }
  hold(next);
  return next;
}

/** How far ahead rows are drawn, in points: in the browser as on phones, where a long way ahead costs time. */
const AHEAD = 250;

/** New rows appear where they belong, and the page stays where the member has scrolled it. */
const AS_SCROLLED = { disabled: true };

/** A vertical list that draws only the rows near the screen. */
export function List<T>(props: ListProps<T>) {
  const { data, renderItem, keyExtractor, ref, pinned, belowPinned, ...rest } = props;
  const { ListHeaderComponent: header } = props;
  const renderRow = useCallback(
    ({ item, index }: { item: T; index: number }) => (
      // The list uses its rows again: what one record's row remembers ends with it.
      <Fragment key={keyExtractor(item, index)}>{renderItem({ item })}</Fragment>
    ),
    [keyExtractor, renderItem],
  );
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      drawDistance={AHEAD}
      maintainVisibleContentPosition={AS_SCROLLED}
      CellRendererComponent={Place}
      {...rest}
      // Rows are drawn as these events come: with fewer of them, a flick ends on a blank screen.
      scrollEventThrottle={16}
      {...(pinned
        ? {
            renderScrollComponent: PageWithPinned,
            overrideProps: { header, pinned, belowPinned },
            ListHeaderComponent: undefined,
          }
        : { ListHeaderComponent: header ? <AboveRows>{header}</AboveRows> : undefined })}
      ref={ref as Ref<FlashListRef<T>>}
      data={useSameRows(data)}
      keyExtractor={keyExtractor}
      renderItem={renderRow}
    />
  );
}
