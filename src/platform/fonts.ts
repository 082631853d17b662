// The build embeds every font in the app, so they are there before the first screen draws.
export const loadFonts = (): void => {};

/** The family to name in a style; the system fills in letters that the font lacks. */
export const withFallbacks = (family: string): string => family;
