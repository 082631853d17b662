import baseColors from './colors';
import { spacing } from './fonts';

export const imageSize = Object.freeze({
  xxxl: 370,
  xxl: 300,
  xl: 280,
  xlg: 240,
  lg: 210,
  xmd: 160,
  md: 150,
  smd: 100,
  sm: 80,
  xs: 50,
  xxs: 40,
  xxxs: 30,
});

export const challengeDetailsImageSize = imageSize.xxxl;
export const exploreImageWidth = imageSize.xxl;
export const detailsImageSize = imageSize.xl;
export const exploreTopImageHeight = imageSize.xlg;
export const libraryContentImageWidth = imageSize.xmd;
export const invitationItemWidth = imageSize.xmd;
export const exploreImageHeight = imageSize.md;
export const libraryContentImageHeight = imageSize.smd;
export const feedContentImageWidth = imageSize.smd;
export const invitationItemHeight = imageSize.smd;
export const listItemImageSize = imageSize.sm;

export const commonPadding = spacing.s3;
export const commonPaddingVertical = spacing.s3;
export const modalPadding = spacing.s3;
export const navButtonSize = spacing.s5;
export const cardBorderRadius = spacing.s1;
export const headerHeight = 64;
export const subHeaderMinHeight = 54;
export const footerHeight = 65;
export const largeFooterHeight = 83;
export const syncIconSize = 10;

/** The glyph of each icon colour group in the general icon set. */
export const ICONS = {
  eat: 'utensils',
  move: 'walking',
  mind: 'brain',
  breathe: 'wind',
  company: 'building',
  program: 'address-card',
  users: 'users',
  leaf: 'leaf',
  clipboard: 'clipboard-check',
  goal: 'bullseye-arrow',
  challenge: 'trophy-alt',
} as const;

export type IconGroup = keyof typeof ICONS;

export interface IconColors {
  bgr?: string;
  icon: string;
  iconName: string;
}

const group = (name: IconGroup, icon: string, bgr?: string): IconColors => ({
  bgr,
  icon,
  iconName: ICONS[name],
});

const { white, black, grey70, primary, colourBonus } = baseColors;

export const baseIconColors: Record<IconGroup, IconColors> = {
  eat: group('eat', white, '#009E8C'),
  move: group('move', white, '#2E92E9'),
  mind: group('mind', white, '#5E50A1'),
  breathe: group('breathe', white, '#5E50A1'),
  company: group('company', white, '#137AC9'),
  program: group('program', white, '#137AC9'),
  users: group('users', white, '#137AC9'),
  leaf: group('leaf', black, grey70),
  clipboard: group('clipboard', primary, white),
  goal: group('goal', grey70),
  challenge: group('challenge', colourBonus),
};
