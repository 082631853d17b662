import { Platform } from '@/platform/os';
import { statusBarHeight, windowSize } from '@/theme';

/** Whether the screen is shorter than so many points; Android's status bar doesn't count. */
export const isShorterThan = (height: number): boolean =>
  windowSize.height - statusBarHeight < height;

const COMPACT = 0.576 * windowSize.width;
const LARGE = 0.88 * windowSize.width;

/** Height of the room for a slide's picture, and of the picture in it. */
export const areaHeight = isShorterThan(800) ? COMPACT : LARGE;
export const isCompact = Platform.OS === 'android' || isShorterThan(800);
export const pictureHeight = isCompact ? COMPACT : LARGE;
