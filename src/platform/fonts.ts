// The build embeds every font in the app, so they are there before the first screen draws.
export const loadFonts = (): void => {};

/** The family to name in a style; the system fills in letters that the font lacks. */
export const withFallbacks = (family: string): string => family;

/** The system's own font, which has the letters of every language. */
export const systemFont: string | undefined = undefined;
