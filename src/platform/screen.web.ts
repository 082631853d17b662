// A browser window has neither a splash screen nor an orientation to lock.
export const holdSplash = (): void => {};
export const hideSplash = (): void => {};
export const lockToPortrait = (): void => {};
export const followDevice = (): void => {};
