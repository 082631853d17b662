import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useAppDispatch } from '@/core/state';
import { windowSize } from '@/theme';

import { markAsReadWatched } from '../actions';
import type { ContentItem } from '../types';

/** After a failure a later scroll tries again, not each of the many events of this one. */
const PAUSE = 2000;

/**
 * An article counts as read half a window down, or at its end when that comes sooner. It pays once the
 * platform has taken the report.
 */
export function useReading(item?: ContentItem) {
  const dispatch = useAppDispatch();
  const [hasMarkedAsRead, setMarked] = useState(false);
  const offset = useRef(0);
  const viewHeight = useRef(windowSize.height);
  const end = useRef(Infinity);
  const nextTry = useRef(0);

  const check = async () => {
    const isRead =
      offset.current >= windowSize.height / 2 || offset.current + viewHeight.current >= end.current;
    if (!isRead || !item || item.already_read === '1' || Date.now() < nextTry.current) return;
    nextTry.current = Infinity;
    if (await dispatch(markAsReadWatched(item.id))) setMarked(true);
    else nextTry.current = Date.now() + PAUSE;
  };

  return {
    hasMarkedAsRead,
    onReadingScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
      void check();
    },
    onViewLayout({ nativeEvent }: LayoutChangeEvent) {
      viewHeight.current = nativeEvent.layout.height;
    },
    /** Of the article, which has no height until its text has come. */
    onArticleLayout({ nativeEvent }: LayoutChangeEvent) {
      const { y, height } = nativeEvent.layout;
      end.current = height ? y + height : Infinity;
      void check();
    },
  };
}
