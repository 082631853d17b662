/*
 * Draws a card with an icon, a title and a pressable subtitle that carries the action. The logic
 * wrapper turns the optional `onPress` into a handler that is always there, and the same handler
 * serves the subtitle and, if `isTouchable` is set, the whole card.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { dimmed } from './press';
import { Text } from './Text';

export interface InfoSectionProps {
  iconName: string;
  iconColor?: string;
  title?: string;
  /** Drawn in the title's place. */
  titleComponent?: ReactNode;
  /**
   * Serves as the label of the inner button, which is why it is required while the title is not.
   */
  subtitle: string;
  isTouchable?: boolean;
  onPress?: () => void;
}

export const ICON_SIZE = spacing.s7;

/**
 * The wrapper calls the caller's function without arguments, so the press event does not leak into
 * it, and a missing one makes the press do nothing.
 */
const WithInfoSectionBase = withLogic(({ onPress }: InfoSectionProps) => ({
  onPress: () => onPress?.(),
}));

/** A raised notice that calls for one action. */
export const InfoSection = WithInfoSectionBase(function InfoSection(props) {
  const { iconName, iconColor, title, titleComponent, subtitle, isTouchable, onPress } = props;
  // The subtitle stays pressable in both cases. In a touchable card a tap on it goes to the
  // innermost Pressable, so the action runs once, not twice. The role and handler are spread in
  // only for the Pressable frame.
  const Frame = isTouchable ? Pressable : View;
  return (
    <Frame
      {...(isTouchable && { onPress, accessibilityRole: 'button' as const })}
      style={styles.outer}
    >
      <View style={styles.card}>
        <Icon
          name={iconName}
          type="light"
          size={ICON_SIZE}
          color={iconColor ?? baseColors.colourBonus}
          style={styles.icon}
        />
        <View style={styles.texts}>
          {titleComponent ?? <Text size="lgMedium">{title}</Text>}
          <Pressable
            accessibilityRole="button"
            hitSlop={{ top: spacing.s0, bottom: spacing.s3, right: spacing.s3 }}
            onPress={onPress}
            style={({ pressed }) => [styles.subtitle, pressed && dimmed]}
          >
            <Text size="smMedium" color={baseColors.secondary}>
              {subtitle}
            </Text>
          </Pressable>
        </View>
      </View>
    </Frame>
  );
});

const styles = StyleSheet.create({
  outer: { padding: spacing.s3 },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: spacing.s3,
    borderRadius: spacing.s1,
    backgroundColor: baseColors.white,
    elevation: 5,
    shadowColor: baseColors.black,
    shadowRadius: spacing.s1,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.3,
  },
  icon: { marginTop: spacing.s0 },
  texts: { flex: 1, marginLeft: spacing.s3 },
  subtitle: { marginTop: spacing.s0, minHeight: spacing.s5 },
});
