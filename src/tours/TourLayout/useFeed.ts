import { useRef } from 'react';

import { spacing, windowSize } from '@/theme';

import { ProductTour } from '../definitions/ProductTour';
import type { TargetPosition, TourView } from '../types';

import { measureAtRest, measureView } from './measure';

/** How far the feed scrolls while it doesn't show the card of the member's tasks. */
const SOT_HEIGHT = 360;

/** Of a target at the window's foot, this much has to be seen. */
const HEADING = spacing.s13;

/** How far to scroll for a target. It may stand above the task card, and would leave the window with it. */
function offsetFor(pageY: number, SOTHeight: number, lowest: number): number {
  const top = pageY - SOTHeight;
  return top > 0 && top < lowest ? SOTHeight : pageY - windowSize.height / 2;
}

/** How far the task card lies below the top of the feed. */
async function measureSOTHeight(): Promise<number> {
  const { SOT, scrollView } = ProductTour.REFS;
  const list = scrollView?.getNativeScrollRef?.() as TourView | undefined;
  if (!SOT || !list) return SOT_HEIGHT;
  const [card, frame] = await Promise.all([measureView(SOT), measureView(list)]);
  return card && frame ? card.pageY - frame.pageY : SOT_HEIGHT;
}

/** Scrolls the home feed so that the product tour's targets come into view. */
export function useFeed(fold: number) {
  const SOTHeight = useRef(0);
  const isScrolled = useRef(false);

  /** Where the target stands once it can be seen; `isOver` tells that nobody waits any more. */
  return async function reveal(
    target: TourView,
    isOver: () => boolean,
  ): Promise<TargetPosition | undefined> {
    SOTHeight.current ||= await measureSOTHeight();
    const position = await measureView(target);
    const { dashboard, rewards, scrollView } = ProductTour.REFS;
    if (!position || !scrollView || isOver()) return position;

    const { pageY } = position;
    const lowest = fold - HEADING;
    const isBelow = pageY > lowest;
    // These stand at the top of the feed, which a later step, or the member, may have scrolled away.
    const isAtTop = target === dashboard || target === rewards;
    if (!isBelow && !(isAtTop && (isScrolled.current || pageY < 0))) return position;

    isScrolled.current = isBelow;
    scrollView.scrollToOffset?.({
      offset: isBelow ? offsetFor(pageY, SOTHeight.current, lowest) : 0,
      animated: true,
    });
    return measureAtRest(target);
  };
}
