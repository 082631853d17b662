// A browser window has neither a splash screen nor an orientation to lock.
export const holdSplash = (): void => {};
export const hideSplash = (): void => {};
export const lockToPortrait = (): void => {};
export const followDevice = (): void => {};

/** Nothing covers a window. Left to measure that itself, the app would draw its first screen in two goes. */
export const initialWindowMetrics = {
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
