import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { appFonts, baseColors, quarnColor, spacing } from '@/theme';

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

export interface ButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  label?: string;
  children?: ReactNode;
  /** The kind; null leaves the whole look to `style` and `textStyle`. */
  type?: ButtonKind | null;
  size?: ButtonSize;
  isSmall?: boolean;
  isMedium?: boolean;
  fullWidth?: boolean;
  halfOpacityButton?: boolean;
  isLoading?: boolean;
  spinnerLabel?: string;
  spinnerColor?: string;
  icon?: ReactNode;
  buttonContent?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  isNavigationButton?: boolean;
  useQuarnColors?: boolean;
}

interface Look {
  background: string;
  border: string;
  text: string;
}

function lookOf(kind: ButtonKind, primary: string): Look {
  const { white, secondary, grey50, grey70, dangerDarker } = baseColors;
  const filled = (color: string) => ({ background: color, border: color, text: white });
  switch (kind) {
    case 'secondary':
      return filled(secondary);
    case 'outlined':
      return { background: 'transparent', border: secondary, text: secondary };
    case 'whiteOutline':
      return { background: white, border: grey70, text: secondary };
    case 'text':
      return { background: 'transparent', border: 'transparent', text: secondary };
    case 'negative':
      return filled(dangerDarker);
    case 'disabled':
      return { background: grey70, border: grey70, text: grey50 };
    default:
      return filled(primary);
  }
}

const HEIGHTS: Record<ButtonSize, number> = { xsmall: 28, small: 36, medium: 44, large: 52 };
const FONTS = {
  xsmall: appFonts.xsMedium,
  small: appFonts.smMedium,
  medium: appFonts.mdMedium,
  large: appFonts.mdMedium,
};
const SMALLEST_TARGET = 44;

/** The kit's button. */
export function Button(props: ButtonProps) {
  const { label, children, type = 'primary', icon, isLoading, disabled, onPress, ...rest } = props;
  const { style, textStyle, buttonContent, fullWidth, halfOpacityButton, useQuarnColors } = props;
  const { activeOpacity = 0.6, spinnerColor, spinnerLabel, isSmall, isMedium } = props;
  const size = props.size ?? (isSmall ? 'small' : isMedium ? 'medium' : 'large');
  const isProcessing = type === 'processing' || isLoading;
  const isOff = Boolean(disabled) || type === 'disabled' || isProcessing;
  const primary = useQuarnColors ? quarnColor.primary : baseColors.primary;
  const look = type && lookOf(type, primary);
  const height = props.isNavigationButton ? SMALLEST_TARGET : HEIGHTS[size];
  const textColor = look ? look.text : undefined;
  const text = isProcessing ? spinnerLabel : label;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled: isOff, busy: isProcessing }}
      hitSlop={Math.max(0, (SMALLEST_TARGET - height) / 2)}
      {...rest}
      disabled={isOff}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { minHeight: height },
        look && { backgroundColor: look.background, borderColor: look.border },
        fullWidth && styles.fullWidth,
        ((disabled && !isProcessing) || halfOpacityButton) && styles.faded,
        style,
        pressed && { opacity: activeOpacity },
      ]}
    >
      <View style={[styles.content, buttonContent]}>
        {isProcessing && <ActivityIndicator color={spinnerColor ?? textColor} />}
        {!isProcessing && icon}
        {text ? (
          <Text
            numberOfLines={2}
            style={[FONTS[size], styles.label, { color: textColor }, textStyle]}
          >
            {text}
          </Text>
        ) : null}
        {!isProcessing && typeof children === 'string' ? (
          <Text style={[FONTS[size], { color: textColor }, textStyle]}>{children}</Text>
        ) : (
          !isProcessing && children
        )}
      </View>
    </Pressable>
  );
}

Button.SIZES = { small: 'small', medium: 'medium', large: 'large' } as const;

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    borderRadius: spacing.s1,
    borderWidth: 1,
    paddingHorizontal: spacing.s3,
  },
  fullWidth: { width: '100%' },
  faded: { opacity: 0.5 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
  },
  label: { textAlign: 'center', flexShrink: 1 },
});
