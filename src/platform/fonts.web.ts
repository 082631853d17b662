const FONTS: Record<string, string> = {
  'DMSans-Regular': require('@expo-google-fonts/dm-sans/400Regular/DMSans_400Regular.ttf'),
  'DMSans-Medium': require('@expo-google-fonts/dm-sans/500Medium/DMSans_500Medium.ttf'),
  'DMSans-Bold': require('@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf'),
  Phosphor: require('@phosphor-icons/web/regular/Phosphor.woff2'),
  'Phosphor-Light': require('@phosphor-icons/web/light/Phosphor-Light.woff2'),
  'Phosphor-Fill': require('@phosphor-icons/web/fill/Phosphor-Fill.woff2'),
  icomoon: require('../../assets/glyphs/icomoon.ttf'),
};

/** Loads the fonts that a phone build embeds; text shows in a system font until they are there. */
export function loadFonts(): void {
  for (const [family, file] of Object.entries(FONTS)) {
    const face = new FontFace(family, `url(${file})`);
    (document.fonts as unknown as Set<FontFace>).add(face);
    // A browser fetches a font with its first letter. An icon that comes up offline would be an empty box.
    void face.load().catch(() => {});
  }
}

/** The system's own font, which has the letters of every language. */
const systemFont: string | undefined =
  'system-ui, "Noto Sans", "Noto Sans Thai", "Noto Sans CJK SC", sans-serif';

// A browser takes no letters from fonts that a style doesn't name.
export const withFallbacks = (family: string): string => `${family}, ${systemFont}`;
