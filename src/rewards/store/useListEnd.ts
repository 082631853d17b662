import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useLatest } from '@/core/hooks/useLatest';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Milliseconds in which new rows take their places. */
const SETTLING = 200;
/** Milliseconds after which a scroll asks anew for a page that hasn't come. */
const PAUSE = 1000;

/**
 * Asks for more when a list's end comes within half a screen, and again after each page that leaves it there:
 * a page without rows for the open tab doesn't move the end, so no scrolling would ask for the next one.
 * `loadMore` answers whether a page has come; without one the asking ends until the member scrolls there again.
 */
export function useListEnd(
  loadMore: () => Promise<boolean>,
  /** Another one, such as an open tab, asks anew. */
  question: unknown,
  onScroll?: (event: ScrollEvent) => void,
) {
  const latest = useLatest(loadMore);
  const place = useRef({ offset: 0, height: 0, content: 0 });
  const isInView = useRef(false);
  const isGone = useRef(false);

  const check = async (hasNew = false): Promise<void> => {
    const { offset, height, content } = place.current;
    const wasInView = isInView.current;
    // Under another screen the list may have no size at all.
    const isShown = height > 0 && content > 0;
    isInView.current = isShown && content - offset - height <= height / 2;
    if (!isInView.current || (wasInView && !hasNew) || isGone.current) return;
    if (await latest.current()) {
      setTimeout(() => void check(true), SETTLING);
      return;
    }
    // A short list has no room to scroll its end out of view.
    setTimeout(() => {
      isInView.current = false;
    }, PAUSE);
  };
  const checkAnew = useEffectEvent(check);
  useEffect(() => {
    const timer = setTimeout(() => void checkAnew(true), SETTLING);
    return () => clearTimeout(timer);
  }, [question]);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  return {
    onScroll(event: ScrollEvent) {
      place.current.offset = event.nativeEvent.contentOffset.y;
      onScroll?.(event);
      void check();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      place.current.height = nativeEvent.layout.height;
      void check();
    },
    onContentSizeChange(_width: number, height: number) {
      place.current.content = height;
      void check();
    },
  };
}
