/*
 * Maps a kind, a size and a few flags to the colours, measures and states of one pressable
 * element. `lookOf` gives the colours and `SIZES` the measures, and the caller's styles are laid
 * over both. A loading button is also switched off, and its content is either replaced by a
 * labelled spinner or hidden beneath a bare one. Text content is wrapped in the kit's `Text`,
 * while elements are drawn as they come.
 */
import { useEffect, useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { appFonts, baseColors, commonPadding, quarnColor, spacing } from '@/theme';

import { dimmed, reachBeyond, SMALLEST_TARGET } from './press';
import { Text } from './Text';

export type ButtonKind =
  | 'primary'
  | 'secondary'
  | 'outlined'
  | 'whiteOutline'
  | 'text'
  | 'negative'
  | 'processing'
  | 'disabled';

export type ButtonSize = 'xsmall' | 'small' | 'medium' | 'large';

/**
 * Whatever isn't named here goes on to `Pressable` unchanged, such as `testID` or `onLongPress`.
 */
export interface ButtonProps extends Omit<PressableProps, 'style' | 'children' | 'id'> {
  /** The text, or an element in its place; children do the same. */
  label?: ReactNode;
  children?: ReactNode;
  /** The kind; null leaves the whole look to `style` and `textStyle`. */
  type?: ButtonKind | null;
  size?: ButtonSize;
  isSmall?: boolean;
  isMedium?: boolean;
  fullWidth?: boolean;
  halfOpacityButton?: boolean;
  /**
   * Keeps the colours of the current `type`, while the type 'processing' brings its own.
   */
  isLoading?: boolean;
  /**
   * Replaces the content while processing; without it the spinner is drawn over the hidden
   * content.
   */
  spinnerLabel?: string;
  spinnerColor?: string;
  /** Drawn before the text; a reversed `buttonContent` puts it behind. */
  icon?: ReactNode;
  buttonContent?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** While pressed. */
  activeOpacity?: number;
  isFadeInText?: boolean;
  isNavigationButton?: boolean;
  useQuarnColors?: boolean;
  id?: string;
}

interface Look {
  background: string;
  border: string;
  text: string;
}

/**
 * `useQuarnColors` swaps the primary and secondary colours alone; the white, the greys and the
 * danger colour stay those of the base palette.
 */
function lookOf(kind: ButtonKind, { useQuarnColors, spinnerColor }: ButtonProps): Look {
  const { white, grey40, grey70, dangerDarker } = baseColors;
  const { primary, secondary } = useQuarnColors ? quarnColor : baseColors;
  const filled = (color: string) => ({ background: color, border: color, text: white });
  const outlined = (color: string) => ({ background: white, border: color, text: color });
  switch (kind) {
    case 'secondary':
      return filled(secondary);
    case 'outlined':
      return outlined(secondary);
    case 'whiteOutline':
      return { ...outlined(secondary), border: grey70 };
    case 'text':
      return { background: 'transparent', border: 'transparent', text: secondary };
    case 'negative':
      return filled(dangerDarker);
    case 'disabled':
      // The later `text` overrides the white that `filled` sets, so the label is grey on grey.
      return { ...filled(grey70), text: grey40 };
    case 'processing':
      // A coloured spinner belongs to a button that was an outline before the press.
      return spinnerColor && spinnerColor !== white ? outlined(spinnerColor) : filled(primary);
    default:
      return filled(primary);
  }
}

/**
 * The heights are minimums: a label may run to three lines, and the button grows with it.
 */
const SIZES: Record<ButtonSize, { height: number; padding: number; font: TextStyle }> = {
  xsmall: { height: 28, padding: spacing.s2, font: appFonts.xsMedium },
  small: { height: 36, padding: spacing.s3, font: appFonts.smMedium },
  medium: { height: 44, padding: spacing.s4, font: appFonts.mdMedium },
  large: { height: 52, padding: spacing.s5, font: appFonts.mdMedium },
};
// With the border, the margin of the screen below the navigation bar.
const NAVIGATION_PADDING = commonPadding - 1;
const FADE_IN = 400;

/** Draws its content in slowly, each time that `mark` changes. */
function FadeIn({ mark, children }: { mark: unknown; children: ReactNode }) {
  // Created once and kept, so a new render doesn't replace the value that a running animation
  // drives.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Without this reset, a second run would go from 1 to 1 and show no fade.
    opacity.setValue(0);
    Animated.timing(opacity, { toValue: 1, duration: FADE_IN, useNativeDriver }).start();
  }, [mark, opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}

/** A text, also one that markup such as "{count} steps" gives in pieces. */
const isText = (content: ReactNode): boolean =>
  typeof content === 'string' ||
  typeof content === 'number' ||
  (Array.isArray(content) && content.every(isText));

/** The kit's button. */
export function Button(props: ButtonProps) {
  // `useQuarnColors` is taken out so that it doesn't reach `Pressable` with `rest`. In the element
  // below, `rest` comes after the accessibility props, so callers can override those, but before
  // `disabled` and `onPress`, which are decided here.
  const {
    label,
    children,
    type,
    size: sizeName,
    isSmall,
    isMedium,
    fullWidth,
    halfOpacityButton,
    isLoading,
    spinnerLabel,
    spinnerColor,
    icon,
    buttonContent,
    style,
    textStyle,
    activeOpacity = dimmed.opacity,
    isFadeInText,
    isNavigationButton,
    useQuarnColors: _useQuarnColors,
    disabled,
    onPress,
    ...rest
  } = props;
  // An explicit `size` wins over the flags, and `isSmall` over `isMedium`; with none of them the
  // button is large.
  const size = SIZES[sizeName ?? (isSmall ? 'small' : isMedium ? 'medium' : 'large')];
  const isProcessing = type === 'processing' || Boolean(isLoading);
  // Processing counts as off, so a second press can't start the same work again.
  const isOff = Boolean(disabled) || type === 'disabled' || isProcessing;
  // The type 'disabled' has grey colours already and a processing button shows its spinner, so
  // `disabled` fades neither. `halfOpacityButton` fades in every state.
  const isFaded = halfOpacityButton || (disabled && !isProcessing && type !== 'disabled');
  // Null and undefined differ: null means no colours at all, undefined means 'primary'.
  const look = type === null ? null : lookOf(type ?? 'primary', props);
  const ink = look && { color: look.text };
  // Serves both as the minimum height and as the input for `hitSlop`, so the touch area follows
  // the size that is drawn.
  const height = isNavigationButton ? SMALLEST_TARGET : size.height;
  const padding = isNavigationButton ? NAVIGATION_PADDING : size.padding;

  // A `label` wins over children. The fade watches `label` alone: changed children don't restart
  // it, while an element created anew in each render does.
  const content = label ?? children;
  const drawText = (text: ReactNode) => (
    <Text numberOfLines={3} style={[size.font, ink, styles.text, textStyle]}>
      {text}
    </Text>
  );
  // An empty string draws no `Text`, but the number 0 is drawn. While processing, the same text
  // also becomes the accessibility label, with its pieces joined: 3 and " steps" give "3 steps".
  const drawn = isText(content) ? (content === '' ? null : drawText(content)) : content;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled: isOff, busy: isProcessing }}
      hitSlop={reachBeyond(height)}
      {...(isProcessing && isText(content) && { accessibilityLabel: [content].flat().join('') })}
      {...rest}
      disabled={isOff}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { minHeight: height, paddingHorizontal: padding },
        look && { backgroundColor: look.background, borderColor: look.border },
        fullWidth && styles.fullWidth,
        isFaded && styles.faded,
        style,
        pressed && { opacity: activeOpacity },
      ]}
    >
      {isProcessing && spinnerLabel ? (
        <View style={styles.content}>
          <ActivityIndicator color={spinnerColor ?? look?.text} />
          {drawText(spinnerLabel)}
        </View>
      ) : (
        // The content keeps its room under the spinner, so that nothing jumps.
        <View style={[styles.content, buttonContent, isProcessing && styles.hidden]}>
          {icon}
          {isFadeInText ? <FadeIn mark={label}>{drawn}</FadeIn> : drawn}
        </View>
      )}
      {isProcessing && !spinnerLabel && (
        <View style={styles.spinner}>
          <ActivityIndicator color={spinnerColor ?? look?.text} />
        </View>
      )}
    </Pressable>
  );
}

// Names for callers to pass as `size`, separate from the measures in the module's own `SIZES`.
Button.SIZES = { small: 'small', medium: 'medium', large: 'large' } as const;

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    borderRadius: spacing.s1,
    borderWidth: 1,
    borderColor: 'transparent',
    paddingVertical: spacing.s0,
  },
  fullWidth: { width: '100%' },
  faded: { opacity: 0.5 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
  },
  hidden: { opacity: 0 },
  text: { textAlign: 'center', flexShrink: 1 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
