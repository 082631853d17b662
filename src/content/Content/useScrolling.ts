import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTimers } from '@/core/utils/timers';
import type { ListHandle } from '@/ui';

import type { ContentItem } from '../types';

/** What stays in view above the topics. */
const ABOVE_TOPICS = 80;
const SCROLL_TIME = 500;

/** The library's scrolling. With `toTopics` it opens there, and keeps them in place while its list comes. */
export function useScrolling(toTopics: boolean, isLoading: boolean) {
  const timers = useTimers();
  const list = useRef<ListHandle<ContentItem>>(null);
  const isFollowing = useRef(toTopics);
  const topicsTop = useRef<number>(undefined);
  const follow = () => {
    if (!isFollowing.current || topicsTop.current === undefined) return;
    list.current?.scrollToOffset({ offset: topicsTop.current - ABOVE_TOPICS, animated: true });
  };
  const leave = () => {
    isFollowing.current = false;
  };
  useRequestEnd(isLoading, () => timers.setTimeout(leave, SCROLL_TIME));
  return {
    list,
    follow,
    leave,
    /** Of all that stands above the topics: a browser tells sizes, but not that something has moved. */
    onTopLayout({ nativeEvent }: LayoutChangeEvent) {
      topicsTop.current = nativeEvent.layout.height;
      follow();
    },
    toTop() {
      leave();
      list.current?.scrollToOffset({ offset: 0, animated: false });
    },
  };
}
