/** A phone knows by itself that the end of a swipe is no press. */
export function ignoreSwipeEnd(): void {}
