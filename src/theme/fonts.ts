import { withFallbacks } from '@/platform/fonts';

/** The faces of DM Sans under the names by which the app installs them. */
export const fontFaces = {
  regular: withFallbacks('DMSans-Regular'),
  medium: withFallbacks('DMSans-Medium'),
  bold: withFallbacks('DMSans-Bold'),
} as const;

export interface TextStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
}

/** Font size and line height of each size word. */
const SIZES = {
  xxs: [10, 14],
  xs: [12, 16],
  sm: [14, 20],
  md: [16, 22],
  lg: [18, 24],
  xl: [22, 28],
  xxl: [26, 32],
  xxxl: [30, 36],
  xxxxl: [38, 46],
  dmXxs: [11, 14],
  dmXs: [12, 16],
  dmSm: [14, 20],
  dmMd: [16, 22],
} as const;

type Size = keyof typeof SIZES;
type Weight = 'Regular' | 'Medium' | 'Bold';

const style = (size: Size, weight: Weight): TextStyle => ({
  fontFamily: fontFaces[weight.toLowerCase() as keyof typeof fontFaces],
  fontSize: SIZES[size][0],
  lineHeight: SIZES[size][1],
});

const series = Object.fromEntries(
  (Object.keys(SIZES) as Size[]).flatMap((size) =>
    (['Regular', 'Medium', 'Bold'] as const).map((weight) => [size + weight, style(size, weight)]),
  ),
) as Record<`${Size}${Weight}`, TextStyle>;

/** The named text styles: a size word and a weight word, and three that are named by their role. */
const appFonts = {
  ...series,
  lineXlRegular: { ...series.mdRegular, lineHeight: 28 },
  textParagraph: series.smRegular,
  programName: series.smMedium,
};

export const fontSize = {
  xxSmall: 10,
  xSmall: 12,
  small: 14,
  medium: 16,
  large: 18,
  xLarge: 22,
  xxxLarge: 30,
} as const;

export const spacing = {
  s0: 4,
  s1: 8,
  s2: 12,
  s3: 16,
  s4: 20,
  s5: 24,
  s6: 28,
  s7: 32,
  s8: 36,
  s9: 40,
  s10: 48,
  s11: 56,
  s12: 64,
  s13: 72,
  s14: 80,
  s15: 96,
  s16: 120,
  s17: 160,
} as const;

export const elements = {
  header1: { ...appFonts.xxxlBold },
  header2: { ...appFonts.xlBold },
  header3: { ...appFonts.lgBold },
  header4: { ...appFonts.smBold },
};

export default appFonts;
