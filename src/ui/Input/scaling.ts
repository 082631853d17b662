import { PixelRatio } from 'react-native';

// Read once: fields keep the height with which the app started.
const fontScale = PixelRatio.getFontScale();

/** A field's height at the phone's text size, up to `cap` times as high. */
export const getScaledHeightOfInputs = (height: number, cap = 2): number =>
  height * Math.min(fontScale, cap);

/** The same, but never lower than it was. */
export const getScaledFontHeight = (height: number, cap?: number): number =>
  fontScale <= 1 ? height : getScaledHeightOfInputs(height, cap);
