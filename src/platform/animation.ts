/** Whether animations run outside JavaScript, as their setting of this name asks. */
export const useNativeDriver = true;

/** How a screen comes in that has no way of its own: as the phone's own screens do. */
export const SCREEN_ANIMATION = 'default';
