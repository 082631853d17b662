/*
 * Draws the number of priority notifications in a disc beside a title and a subtitle, with a
 * bordered line of text below that reads like a button. The card is one single Pressable, so a
 * press anywhere on it runs onPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { Circle } from './Circle';

/** How many important updates there are, and the way to them. */
export function SummaryCard({ count, onPress }: { count: number; onPress?: () => void }) {
  const i18n = useTranslator();
  // The count also goes to the translator, so 2 gives "You have 2 important updates". Font scaling
  // is off for the figure because the disc has a fixed size.
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <View style={styles.top}>
        <Circle>
          <Text size="lgBold" color={baseColors.white} allowFontScaling={false}>
            {String(count)}
          </Text>
        </Circle>
        <View style={styles.texts}>
          <Text size="mdBold" color={baseColors.dangerDarker}>
            {i18n.t('notification.modalTitle', { count })}
          </Text>
          <Text size="smRegular" color={baseColors.grey40}>
            {i18n.t('notification.priorityNotification.subtitle')}
          </Text>
        </View>
      </View>
      <View style={[styles.action, { borderColor: baseColors.grey80 }]}>
        <Text size="smMedium" color={baseColors.secondary}>
          {i18n.t('notification.priorityModalTitle.defaultTitle')}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The flex on texts gives them the width that the disc leaves, so long words wrap within the card.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, padding: spacing.s3 },
  texts: { flex: 1 },
  action: { alignItems: 'center', borderTopWidth: 1, padding: spacing.s2 },
});
