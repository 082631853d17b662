import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { CalculatingCircles, Text } from '@/ui';

/** Says what is being waited for. */
export function LoadingText({ text }: { text?: string }) {
  const i18n = useTranslator();
  return (
    <View style={styles.box}>
      <Text size="mdBold" color={baseColors.grey40} style={styles.text}>
        {text ?? i18n.t('onboarding.loadingText')}
      </Text>
      <CalculatingCircles />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s5 },
  text: { textAlign: 'center', paddingHorizontal: spacing.s7 },
});
