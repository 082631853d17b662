/*
 * Scrolls a list by the shortest distance that brings one row into view. Scroll and layout events
 * write positions into refs, so they cause no render, and a new height of the list or a new layout
 * of a row starts the check. Scrolling itself does not, so the member can still move away from the
 * row.
 */
import { useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

interface Place {
  y: number;
  height: number;
}

/**
 * Keeps the row in which the member types in view while the keyboard takes room, or rows grow. `getActive`
 * names that row.
 */
export function useKeepInView(getActive: () => string | undefined) {
  const list = useRef<ScrollView>(null);
  const places = useRef(new Map<string, Place>());
  const shown = useRef<Place>({ y: 0, height: 0 });

  const show = () => {
    const place = places.current.get(getActive() ?? '');
    if (!place) return;
    const { y, height } = shown.current;
    const end = place.y + place.height;
    // With the list at 100 and 400 high, a row at 500 with height 60 ends at 560, past 500, so the
    // list goes to 160.
    if (end > y + height) list.current?.scrollTo({ y: end - height });
    else if (place.y < y) list.current?.scrollTo({ y: place.y });
  };

  return {
    scrollProps: {
      ref: list,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        shown.current.y = nativeEvent.contentOffset.y;
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        shown.current.height = nativeEvent.layout.height;
        show();
      },
    },
    placeOf:
      (key: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        places.current.set(key, nativeEvent.layout);
        show();
      },
  };
}
