import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

export interface RemovableItemProps {
  text?: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  glyphColor?: string;
}

export const REMOVE_ICON_NAME = 'times-circle';

/** A chosen thing as a pill, with the glyph that takes it out again. */
export function RemovableItem({ text, onClose, style, glyphColor }: RemovableItemProps) {
  const i18n = useTranslator();
  return (
    <View style={[styles.pill, { backgroundColor: baseColors.grey80 }, style]}>
      {text ? (
        <Text size="smRegular" style={styles.text}>
          {text}
        </Text>
      ) : null}
      <Icon
        name={REMOVE_ICON_NAME}
        type="solid"
        size={spacing.s3}
        color={glyphColor ?? baseColors.grey40}
        accessibilityLabel={`${i18n.t('remove')} ${text ?? ''}`.trim()}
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
