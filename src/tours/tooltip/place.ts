import { spacing, windowSize } from '@/theme';

import { ARROW_SIZE, ARROWS } from '../constants';
import type { Arrow, TargetPosition } from '../types';

export const CONTAINER_HORIZONTAL_PADDING = spacing.s1;
export const BORDER_RADIUS = spacing.s1;
const { width: windowWidth, height: windowHeight } = windowSize;
const ARROW_LEFT_BORDER = CONTAINER_HORIZONTAL_PADDING + BORDER_RADIUS;
export const ARROW_RIGHT_BORDER = windowWidth - ARROW_LEFT_BORDER - ARROW_SIZE - spacing.s3;

const MIDDLE: TargetPosition = {
  width: windowWidth,
  height: 0,
  pageX: 0,
  pageY: windowHeight / 2,
};

interface Options {
  /** What the tooltip points at; without it, the middle of the window. */
  position?: TargetPosition;
  arrow?: Arrow;
  cardHeight: number;
  /** How far right of the target's middle an arrow on top stands. */
  shift?: number;
}

/** Where the card and its arrow stand. The card never leaves the window, nor the arrow the card. */
export function placeTooltip(options: Options) {
  const { position = MIDDLE, arrow = ARROWS.UP, cardHeight, shift = 0 } = options;
  const { width, height, pageX, pageY } = position;
  const hasArrowOnTop =
    arrow === ARROWS.UP
      ? pageY + height + ARROW_SIZE + cardHeight < windowHeight
      : pageY - ARROW_SIZE - cardHeight < 0;
  const middle = pageX + width / 2 - ARROW_SIZE + (hasArrowOnTop ? shift : 0);
  return {
    hasArrowOnTop,
    /** Where the card begins, or with the arrow below where it ends, from the top of the window. */
    edge: hasArrowOnTop
      ? Math.min(pageY + height, windowHeight - cardHeight)
      : Math.max(pageY + ARROW_SIZE / 2, cardHeight),
    arrowLeft: Math.min(Math.max(middle, ARROW_LEFT_BORDER), ARROW_RIGHT_BORDER),
  };
}

export type TooltipPlace = ReturnType<typeof placeTooltip>;
