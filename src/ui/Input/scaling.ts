import { PixelRatio } from 'react-native';

import { spacing } from '@/theme';

// Read once: fields keep the height with which the app started.
const fontScale = PixelRatio.getFontScale();

/** A field's height at the phone's text size, up to `cap` times as high. */
export const getScaledHeightOfInputs = (height: number, cap = 2): number =>
  height * Math.min(fontScale, cap);

/** The same, but never lower than it was. */
export const getScaledFontHeight = (height: number, cap?: number): number =>
  fontScale <= 1 ? height : getScaledHeightOfInputs(height, cap);

export const INPUT_HEIGHT = getScaledHeightOfInputs(56);
export const SEARCH_BAR_HEIGHT = getScaledHeightOfInputs(spacing.s9, 1.5);
/** No text of a field grows further with the phone's font size. */
export const MOST_SCALED = 2;
