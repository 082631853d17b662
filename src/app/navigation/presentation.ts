import {
  CardStyleInterpolators,
  type StackCardInterpolationProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { Animated, type TextStyle } from 'react-native';

import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { SCREEN_ANIMATION } from '@/platform/animation';
import { baseColors, createEntityNavigatorStyle, spacing } from '@/theme';

import { localFont } from '@/core/localFont';
import { renderBackImage } from '@/ui';

/** Options of one route; a function for colours and texts that may change while the app runs. */
export type Presentation = StackNavigationOptions | (() => StackNavigationOptions);

export const HEADER_HIDDEN: Presentation = { headerShown: false };
export const HEADER_SHOWN: Presentation = { headerShown: true };
export const NO_TITLE: Presentation = { title: '' };
export const titled =
  (key: string): Presentation =>
  () => ({ title: t(key) });
export const NO_BACK_BUTTON: Presentation = { headerLeft: () => null };
export const GESTURES_OFF: Presentation = { gestureEnabled: false };
export const LEFT_INSET: Presentation = {
  headerLeftContainerStyle: { paddingLeft: spacing.s1 },
};
export const SHADOWLESS: Presentation = { headerShadowVisible: false };
export const BACK_TITLE_SHOWN: Presentation = { headerBackButtonDisplayMode: 'default' };

/** Transitions run on iOS; elsewhere a screen is there at once, its veil included. */
export const ANIMATION_ON_IOS: StackNavigationOptions = {
  animation: Platform.OS === 'ios' ? SCREEN_ANIMATION : 'none',
};
export const ANIMATION_ON: Presentation = { animation: SCREEN_ANIMATION };

const underlined = (): StackNavigationOptions => ({
  headerShadowVisible: true,
  headerStyle: {
    backgroundColor: baseColors.white,
    shadowColor: baseColors.grey50,
    borderBottomColor: baseColors.grey50,
  },
  headerBackButtonDisplayMode: 'minimal',
});

/** Runs from `start` to 0 with a transition. */
const comeIn = ({ current }: StackCardInterpolationProps, start: number) =>
  (current.progress as unknown as Animated.Value).interpolate({
    inputRange: [0, 1],
    outputRange: [start, 0],
  });

// Only the incoming screen moves: over its whole width or height, to its place.
const fromRight = (props: StackCardInterpolationProps) => ({
  cardStyle: { transform: [{ translateX: comeIn(props, props.layouts.screen.width) }] },
});
const fromBottom = (props: StackCardInterpolationProps) => ({
  cardStyle: { transform: [{ translateY: comeIn(props, props.layouts.screen.height) }] },
});

export const SLIDE_FROM_RIGHT: Presentation = () => ({
  gestureDirection: 'horizontal',
  cardStyleInterpolator: fromRight,
  ...underlined(),
});
export const SLIDE_FROM_BOTTOM: Presentation = () => ({
  cardStyleInterpolator: fromBottom,
  ...underlined(),
});

const forFade = ({ current }: StackCardInterpolationProps) => ({
  cardStyle: { opacity: current.progress },
});
export const FADE: Presentation = { cardStyleInterpolator: forFade };

/** Rises over the whole screen. An iPhone would else draw a card below its status bar, for which screens leave room. */
export const FULL_HEIGHT: StackNavigationOptions = {
  gestureDirection: 'vertical',
  ...(Platform.OS === 'ios' && { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS }),
};

/** As high as the window and no higher: in the browser, a screen would else grow with its content and never scroll. */
const on = (backgroundColor: string) => ({ cardStyle: { flex: 1, backgroundColor } });

/** The screen below stays drawn and shows through. */
const seeThrough = (backgroundColor: string): StackNavigationOptions => ({
  presentation: 'transparentModal',
  // Left out, the way of a swipe down would be measured by the screen's width.
  gestureDirection: 'vertical',
  cardStyleInterpolator: undefined,
  ...on(backgroundColor),
});

export const TRANSPARENT: Presentation = seeThrough('transparent');
export const dim = (opacity: number): Presentation => seeThrough(`rgba(0,0,0,${opacity})`);
export const veiled: Presentation = seeThrough(baseColors.modalBackgroundColor);
export const onBlack: Presentation = on(baseColors.black);

/** A black layer between the screen and the one below, rising to `opacity` with the transition. */
export const overlayTo = (opacity: number): Presentation => ({
  ...seeThrough('transparent'),
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current }) => ({
    overlayStyle: {
      opacity: (current.progress as unknown as Animated.Value).interpolate({
        inputRange: [0, 1],
        outputRange: [0, opacity],
        extrapolate: 'clamp',
      }),
    },
  }),
});

const HEADER_FONT: StackNavigationOptions = {
  // Read whenever options are put together: the font goes with the language.
  get headerTitleStyle() {
    const fontFamily = createEntityNavigatorStyle.navBarTextFontFamily;
    return localFont({ fontFamily, color: baseColors.black }) as TextStyle;
  },
  headerTitleAllowFontScaling: false,
  headerTitleAlign: 'center',
};

export const REWARDS_NAVBAR: Presentation = () => ({
  headerShown: true,
  headerBackButtonDisplayMode: 'minimal',
  headerTintColor: baseColors.secondary,
  ...HEADER_FONT,
  headerShadowVisible: false,
});

/** What every stack starts from. */
export const STACK_DEFAULTS = (): StackNavigationOptions => ({
  headerShadowVisible: false,
  headerBackButtonDisplayMode: 'minimal',
  headerBackAccessibilityLabel: t('back'),
  headerBackImage: renderBackImage,
  headerTintColor: baseColors.secondary,
  headerStyle: { backgroundColor: baseColors.white },
  // A long title would else begin right at the way back.
  headerTitleContainerStyle: { maxWidth: '75%' },
  ...on(baseColors.white),
  ...HEADER_FONT,
  ...ANIMATION_ON_IOS,
  // A screen that is covered keeps its size: its lists would else forget how far the member had scrolled.
  detachPreviousScreen: false,
});

/** The settings of a route in their order, later ones over earlier ones. */
export const combine = (presentation: Presentation[]) => (): StackNavigationOptions =>
  Object.assign({}, ...presentation.map((one) => (typeof one === 'function' ? one() : one)));
