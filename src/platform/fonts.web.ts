import { loadAsync } from 'expo-font';

const ICONS = ['Phosphor', 'Phosphor-Light', 'Phosphor-Fill'];

// A browser fetches a font with its first letter. An icon that comes up offline would be an empty box.
const loadIcons = () =>
  ICONS.forEach((family) => void document.fonts.load(`1em ${family}`).catch(() => {}));

/** Loads the fonts that a phone build embeds; text shows in a system font until they are there. */
export const loadFonts = (): void =>
  void loadAsync({
    'DMSans-Regular': require('@expo-google-fonts/dm-sans/400Regular/DMSans_400Regular.ttf'),
    'DMSans-Medium': require('@expo-google-fonts/dm-sans/500Medium/DMSans_500Medium.ttf'),
    'DMSans-Bold': require('@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf'),
    Phosphor: require('@phosphor-icons/web/src/regular/Phosphor.woff2'),
    'Phosphor-Light': require('@phosphor-icons/web/src/light/Phosphor-Light.woff2'),
    'Phosphor-Fill': require('@phosphor-icons/web/src/fill/Phosphor-Fill.woff2'),
    icomoon: require('../../assets/glyphs/icomoon.ttf'),
  }).finally(loadIcons);

/** The system's own font, which has the letters of every language. */
export const systemFont: string | undefined =
  'system-ui, "Noto Sans", "Noto Sans Thai", "Noto Sans CJK SC", sans-serif';

// A browser takes no letters from fonts that a style doesn't name.
export const withFallbacks = (family: string): string => `${family}, ${systemFont}`;
