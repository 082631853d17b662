import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslator } from '@/app/useTranslator';
import { baseColors, spacing } from '@/theme';

import { GlyphButton } from './GlyphButton';
import { Text } from './Text';

export interface RemovableItemProps {
  text: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A chosen thing as a pill, with the glyph that takes it out again. */
export function RemovableItem({ text, onClose, style }: RemovableItemProps) {
  const i18n = useTranslator();
  return (
    <View style={[styles.pill, { backgroundColor: baseColors.grey80 }, style]}>
      <Text size="smRegular" style={styles.text}>
        {text}
      </Text>
      <GlyphButton
        name="times-circle"
        type="solid"
        size={spacing.s3}
        color={baseColors.grey40}
        label={`${i18n.t('remove')} ${text}`}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: spacing.s4,
  },
  text: { flexShrink: 1 },
});
