import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { ListHandle } from './List';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Another tab begins at its top, not as far down as the member had scrolled in the last one. */
export function useTabTop<Row>(onScroll: (event: ScrollEvent) => void) {
  const list = useRef<ListHandle<Row>>(null);
  const headerHeight = useRef(0);
  const place = useRef(0);
  return {
    list,
    onHeaderLayout({ nativeEvent }: LayoutChangeEvent) {
      headerHeight.current = nativeEvent.layout.height;
    },
    onScroll(event: ScrollEvent) {
      place.current = event.nativeEvent.contentOffset.y;
      onScroll(event);
    },
    scrollThere() {
      const offset = headerHeight.current;
      if (place.current > offset) list.current?.scrollToOffset({ offset, animated: false });
    },
  };
}
