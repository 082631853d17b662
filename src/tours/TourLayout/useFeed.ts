import { useRef } from 'react';

import { ProductTour } from '../definitions/ProductTour';
import type { TargetPosition, TourView } from '../types';

import { measureAtRest, measureView } from './measure';

/** How far the feed scrolls while it doesn't show the card of the member's tasks. */
const SOT_HEIGHT = 360;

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
    const isBelow = position && position.pageY > fold;
    // These stand at the top of the feed, which a later step may have scrolled away.
    const isAtTop = isScrolled.current && (target === dashboard || target === rewards);
    if (!position || !scrollView || !(isBelow || isAtTop) || isOver()) return position;

    isScrolled.current = Boolean(isBelow);
    scrollView.scrollToOffset?.({ offset: isBelow ? SOTHeight.current : 0, animated: true });
    return measureAtRest(target);
  };
}
