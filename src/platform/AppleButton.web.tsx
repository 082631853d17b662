/*
 * Draws the Apple button for the browser out of a pressable, an inline SVG and a text. It takes
 * the same props as the native button, so callers need not know which one they get. The corner
 * radius is capped at half the height: at a height of 44, a radius of 30 becomes 22.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import type { AppleButtonKind, AppleButtonProps } from './AppleButton';

/**
 * The record type demands a label for each kind, so adding a kind breaks compilation until it has
 * one.
 */
const LABELS: Record<AppleButtonKind, string> = {
  signIn: 'Sign in with Apple',
  signUp: 'Sign up with Apple',
  continue: 'Continue with Apple',
};

/**
 * Drawn in a box of 24 by 24 units, which the SVG scales to 20 pixels.
 */
const APPLE =
  'M12 7.6c1-.7 2.3-1.2 3.7-1 1.6.1 2.9.8 3.7 2-2.9 1.8-2.4 5.9.6 7.1-.9 2.6-2.8 5.5-4.7 5.5-1.3 0-1.8-.8-3.3-.8s-2 .8-3.3.8C6 21.2 3.400 16.300 3.400 12.700c0-3.800 2.400-6 4.900-6 1.500 0 2.700.900 3.700.900Zm-.1-1.800c-.2-2 1.500-4.200 3.700-4.500.300 2.300-1.500 4.400-3.700 4.500Z';

/** Looks like the button that iOS draws. */
export const AppleButton = ({ kind, cornerRadius, height, onPress }: AppleButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.button, { height, borderRadius: Math.min(cornerRadius, height / 2) }]}
  >
    <svg width={20} height={20} viewBox="0 0 24 24" aria-hidden>
      <path d={APPLE} fill="#FFFFFF" />
    </svg>
    <Text style={styles.label}>{LABELS[kind]}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: '#000000',
  },
  label: { color: '#FFFFFF', fontSize: 19, fontWeight: '500', fontFamily: 'system-ui' },
});
