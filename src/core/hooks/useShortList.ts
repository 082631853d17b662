import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * For a list that loads page by page: asks for the next page where the rows don't fill the screen. Nobody can
 * scroll such a list, and so it may never tell that its end is reached.
 */
export function useShortList(loadMore: (() => void) | undefined) {
  const visibleHeight = useRef(0);
  return {
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      visibleHeight.current = nativeEvent.layout.height;
    },
    onContentSizeChange(_width: number, height: number) {
      if (visibleHeight.current && height <= visibleHeight.current) loadMore?.();
    },
  };
}
