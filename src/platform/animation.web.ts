export const useNativeDriver = false;

/** A screen would else grow into its place, and its lists measure themselves meanwhile. */
export const SCREEN_ANIMATION = 'fade';
