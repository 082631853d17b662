import { Platform } from '@/platform/os';
import { spacing, windowSize } from '@/theme';

import { ARROW_SIZE, ARROWS } from '../constants';
import type { Arrow, TargetPosition } from '../types';

export const CONTAINER_HORIZONTAL_PADDING = spacing.s1;
export const BORDER_RADIUS = spacing.s1;
/** The window's system bar, which the height of the screen leaves out. */
const BOTTOM_ALLOWANCE = Platform.OS === 'android' ? 24 : 0;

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
  const furthest = windowHeight - cardHeight;
  const middle = pageX + width / 2 - ARROW_SIZE + (hasArrowOnTop ? shift : 0);
  return {
    hasArrowOnTop,
    edge: hasArrowOnTop
      ? { top: Math.min(pageY + height, furthest) }
      : {
          bottom: Math.min(windowHeight - pageY - ARROW_SIZE / 2 - BOTTOM_ALLOWANCE, furthest),
        },
    arrowLeft: Math.min(Math.max(middle, ARROW_LEFT_BORDER), ARROW_RIGHT_BORDER),
  };
}

export type TooltipPlace = ReturnType<typeof placeTooltip>;
