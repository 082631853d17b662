import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/app/useTranslator';
import { baseColors, spacing } from '@/theme';

import { GlyphButton } from './GlyphButton';
import { Text } from './Text';

export const REMOVE_ICON_NAME = 'times-circle';

/** A label in a field of several, with the glyph that deletes it. */
export function Chip({ label, onDelete }: { label?: string; onDelete: () => void }) {
  const i18n = useTranslator();
  return (
    <View style={[styles.chip, { backgroundColor: baseColors.grey70 }]}>
      {label ? (
        <Text size="smRegular" style={styles.label}>
          {label}
        </Text>
      ) : null}
      <GlyphButton
        name={REMOVE_ICON_NAME}
        type="solid"
        size={spacing.s3}
        color={baseColors.grey50}
        label={`${i18n.t('remove')} ${label ?? ''}`.trim()}
        onPress={onDelete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s0,
    borderRadius: spacing.s3,
  },
  label: { flexShrink: 1 },
});
