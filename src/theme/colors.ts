/*
 * Builds the one palette object that the app draws from: shared colours first, then those of the
 * edition named in the settings, with tavlin for an unknown name. The choice is made once, when
 * the module loads. Afterwards `updateColors` changes the same object in place, so code that reads
 * a colour while drawing sees the brand, and code that copied it earlier does not.
 */
import { settings } from '@/platform/settings';

import { getLightenColor } from './shades';

const neutral = {
  black: '#1C1E24',
  grey20: '#3F4145',
  grey40: '#6D7178',
  grey50: '#8E949F',
  grey70: '#DFE1E6',
  grey80: '#EEEEEE',
  grey85: '#F6F6F7',
  grey90: '#FAFAFA',
  white: '#FFFFFF',
  contextLightest: '#E8F0FB',
  context: '#4C92F0',
  contextDarker: '#1970E6',
  contextDarkest: '#0D3773',
  modalBackgroundColor: 'rgba(0,0,0,0.5)',
  shadowHighest: '0px 8px 18px rgba(0, 0, 0, 0.15)',
  colourBonus: '#FFA200',
  dashboardProgressBackground: '#535B62',
  dashboardBackground: '#181D29',
  corporateImageLabel: 'rgba(0,0,0, 0.7)',
};

const status = {
  successLightest: '#D8FBE4',
  success: '#26A754',
  successDarker: '#1C7B3E',
  successDarkest: '#0D4520',
  gold: '#FFD910',
  dangerLightest: '#FBECEA',
  danger: '#EF5A4E',
  dangerDarker: '#D83E31',
  dangerDarkest: '#6F1911',
  warnLightest: '#FEEFBD',
  warn: '#D68000',
  warnDarker: '#A86500',
  warnDarkest: '#523200',
};

const pillars = {
  moveColor: '#41E8EC',
  moveIconColor: '#0C4348',
  mindColor: '#9A5DFB',
  mindIconColor: '#1E0B40',
  eatColor: '#FF2CAC',
  eatIconColor: '#5C0F41',
};

const social = { facebook: '#3B5998', google: '#EA4335', apple: '#212B35' };

const gradients = {
  gradientGreen: '#3DEE5A',
  gradientLightGreen: '#A9E952',
  gradientYellow: '#FFE54B',
  gradientRed: '#FF5353',
  gradientGolden_1: '#FFF9E5',
  gradientGolden_2: '#FFFCF1',
  gradientGolden_3: '#FFF9E3',
};

/**
 * Only the lighter shade is computed: #2EBE68 gives rgb(53,206,115). The image label is the
 * primary at 0.7 opacity written out by hand, so the two must be changed together.
 */
const editionSet = (primary: string, primaryImageLabel: string, secondary: string) => ({
  primary,
  primaryLighten: getLightenColor(primary, 0.1),
  primaryImageLabel,
  secondary,
});

/**
 * Shared by the tavlin and vimbo editions, and the source of the green pair's right side; a change
 * here reaches all of these.
 */
const tavlinColor = editionSet('#2EBE68', 'rgba(46,190,104, 0.7)', '#137AC9');
const fernwiseColor = editionSet('#D90432', 'rgba(217, 4, 50, 0.7)', '#2E92E9');
/** The Quarn edition's own colours. */
export const quarnColor = editionSet('#4B286D', 'rgba(75, 40, 109, 0.7)', '#4B286D');

const dashboardOf = (left: string, right: string) => ({
  dashboardLeftGradient: left,
  dashboardRightGradient: right,
});
// The Quarn edition keeps the green pair too.
const greenDashboard = dashboardOf('#1AB58F', tavlinColor.primary);

/** What sets each edition's palette apart. */
export const editionPalettes = {
  tavlin: { ...tavlinColor, ...greenDashboard },
  vimbo: { ...tavlinColor, ...greenDashboard },
  myfernwise: { ...fernwiseColor, ...dashboardOf(fernwiseColor.primary, fernwiseColor.primary) },
  quarn: { ...quarnColor, ...greenDashboard },
};

/** The edition's own colours, whatever a company's brand makes of the palette. */
export const editionPalette =
  editionPalettes[settings.edition as keyof typeof editionPalettes] ?? editionPalettes.tavlin;

/**
 * A copy of the edition's palette, so that a brand written into it leaves `editionPalette` as it
 * was. The edition is spread last and would win over a shared colour of the same name.
 */
const baseColors = {
  ...neutral,
  ...status,
  ...pillars,
  ...social,
  ...gradients,
  ...editionPalette,
  /** Set by a company's brand alone. */
  background: undefined as string | undefined,
};

export type ColorName = keyof typeof baseColors;

/** Writes a company's brand into the palette; what draws from then on has the new colours. */
export function updateColors(colors: Partial<Record<ColorName, string>>): void {
  // Replaces just the given names and derives nothing anew: a brand with only `primary` keeps the
  // edition's `primaryLighten`. A name passed as undefined overwrites the colour, too.
  Object.assign(baseColors, colors);
}

export default baseColors;
