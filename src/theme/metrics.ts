/*
 * Derives sizes of bars, headers and screen classes from the window and the system, and gathers
 * the navigation styles built on them. Nearly everything is computed once at load, so constants
 * that hold a palette colour keep the edition's value even after a company's brand is written.
 */
import { Dimensions, PixelRatio } from 'react-native';

import { Platform } from '@/platform/os';

import baseColors from './colors';
import appFonts, { fontSize, spacing } from './fonts';

// Read once: the app is locked to portrait, so the window keeps its size.
const { width, height } = Dimensions.get('window');
const isIos = Platform.OS === 'ios';
/**
 * Takes exactly 812 on either side, whereas `isBigScreen` accepts any height from 812 up.
 */
const isNotchedIphone = isIos && (height === 812 || width === 812);

export const windowSize = { width, height };
export const isBigScreen = height >= 812;
export const isIphoneX = isIos && isBigScreen;
export const IS_SMALL_SCREEN_HEIGHT = height <= 700;
export const IS_SMALL_SCREEN = width <= 375;
/**
 * Needs both limits: 375 × 667 is a small device, 375 × 812 is only narrow.
 */
export const IS_SMALL_DEVICE = IS_SMALL_SCREEN && IS_SMALL_SCREEN_HEIGHT;

export const getNavBarHeight = (): number => (isNotchedIphone ? 88 : isIos ? 64 : 54);
export const getTabBarHeight = (): number => (isNotchedIphone ? 88 : 54);
export const navbarHeight = getNavBarHeight();
export const tabbarHeight = getTabBarHeight();
export const contentTabbarHeight = isIos ? 49 : 54;
export const androidStatusBarHeight = 24;
export const androidStatusBarMaxHeight = 25;
export const statusBarHeight = isIos ? 0 : androidStatusBarHeight;
export const iPhoneXHomeButtonHeight = 34;
/**
 * A fifth of the window: 75 points at a width of 375.
 */
export const tabBarIconWidth = width / 5;

export const HEADER_IMAGE_HEIGHT = 10 * spacing.s4;
/**
 * 160 less the navigation bar: 72 on a notched iPhone, 96 on other iPhones, 106 elsewhere.
 */
export const FIXED_HEADER_MARGIN_TOP = 10 * spacing.s3 - navbarHeight;

export const statusBarTextColorSchemeDark = isIos ? 'dark' : 'light';

/**
 * Read at load, so a font scale changed while the app runs isn't followed. At scale 2 the badge
 * asks for 14 / 2 = 7, which the system draws as 14.
 */
const fontScale = PixelRatio.getFontScale();

/** Divided by the system's font scale, so that the badge keeps its drawn size. */
export const tabBarBadgeStyle = {
  fontSize: appFonts.smBold.fontSize / fontScale,
  lineHeight: appFonts.smBold.lineHeight / fontScale,
  top: 6,
  color: baseColors.white,
  backgroundColor: baseColors.danger,
};

/** The icon of the notifications tab, the one that carries the unread badge. */
export const BELL_ICON = 'bell';

export const DETAILS_NAVIGATOR_STYLE_DEFAULT = { headerTransparent: true };
export const DETAILS_NAVIGATOR_STYLE_DEFAULT_DARK = {
  headerTransparent: true,
  statusBarTextColorScheme: 'dark',
};
export const DETAILS_NAVIGATOR_STYLE_SCROLLED = {
  topBarElevationShadowEnabled: true,
  headerTransparent: false,
};
export const DETAILS_NAVIGATOR_STYLE = {
  tabBarHidden: true,
  navBarTranslucent: true,
  drawUnderNavBar: true,
  navBarBackgroundColor: baseColors.white,
  navBarHidden: false,
  headerTransparent: true,
};
export const DETAILS_NAVIGATOR_STYLE_DARK = {
  ...DETAILS_NAVIGATOR_STYLE,
  statusBarTextColorScheme: 'dark',
};
/**
 * The default is evaluated at each call, so unlike the constants around it this one picks up a
 * brand's secondary colour.
 */
export const DETAILS_NAVIGATOR_CUSTOM_COLOR = (color: string = baseColors.secondary) => ({
  ...DETAILS_NAVIGATOR_STYLE_DEFAULT,
  navBarButtonColor: color,
});
export const createEntityNavigatorStyle = {
  tabBarHidden: true,
  navBarNoBorder: false,
  navBarTextColor: baseColors.secondary,
  navBarTextFontWeight: '700',
  navBarTextFontSize: appFonts.lgBold.fontSize,
  navBarTextFontFamily: appFonts.lgBold.fontFamily,
  screenBackgroundColor: baseColors.white,
};
export const createEntityNavigatorRightButtonStyle = {
  buttonColor: baseColors.secondary,
  buttonFontSize: fontSize.small,
  buttonFontWeight: '700',
};
