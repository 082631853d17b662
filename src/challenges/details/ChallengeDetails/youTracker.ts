import type { ScrollView, View } from 'react-native';

import { isAndroid } from '@/core/constants';
import { isBigScreen, navbarHeight, statusBarHeight, windowSize } from '@/theme';

/** Where the button stands: the member's row lies above or below what is shown. */
export type YouPlace = 'above' | 'below';

/** So much of the row's place counts as seen. */
const ROW_ALLOWANCE = 60;
const CORRECTION = isBigScreen ? 25 : 0;

/** Knows where the member's row of the leaderboard lies, beside a page that scrolls. */
export function createYouTracker() {
  const listeners = new Set<() => void>();
  let place: YouPlace | null = null;
  let lastPlace: YouPlace = 'below';
  let offset = 0;
  let contentHeight = 0;
  /** How far the page scrolls until the row stands under the navigation bar, wherever it is now. */
  let rowTop: number | undefined;
  let row: View | null = null;
  let page: ScrollView | null = null;
  let isListed = false;

  const show = (next: YouPlace | null) => {
    if (next === place) return;
    place = next;
    listeners.forEach((listener) => listener());
  };
  const test = () => {
    if (rowTop === undefined || !isListed) return show(null);
    const bottom = offset + windowSize.height;
    if (rowTop < offset) lastPlace = 'above';
    else if (rowTop > bottom) lastPlace = 'below';
    const seen = rowTop + ROW_ALLOWANCE;
    show(seen > offset && seen < bottom ? null : lastPlace);
  };
  const measure = () =>
    row?.measureInWindow((_x, y) => {
      rowTop = y + offset - navbarHeight;
    });

  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getPlace: () => place,
    test,
    measure,
    setOffset(y: number) {
      offset = y;
    },
    setContentHeight(height: number) {
      contentHeight = height;
      // What stands above the row may have come later.
      measure();
    },
    setRow(next: View | null) {
      row = next;
      if (next) return;
      rowTop = undefined;
      show(null);
    },
    setPage(next: ScrollView | null) {
      page = next;
    },
    setListed(next: boolean) {
      isListed = next;
    },
    scrollToRow() {
      const bars = isAndroid ? statusBarHeight : 0;
      const last = contentHeight - windowSize.height + bars;
      page?.scrollTo({ y: Math.min(rowTop ?? 0, last) - CORRECTION, animated: true });
    },
  };
}

export type YouTracker = ReturnType<typeof createYouTracker>;
