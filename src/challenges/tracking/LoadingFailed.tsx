import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/app/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Button, Text } from '@/ui';

/** Stands where something did not load, and asks for it again. */
export function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const i18n = useTranslator();
  return (
    <View style={styles.notice}>
      <Text color={baseColors.grey40} accessibilityLiveRegion="polite" style={styles.text}>
        {i18n.t('dangerToastMessage')}
      </Text>
      <Button
        type="outlined"
        size="small"
        testID="loadingFailed:id/retry"
        label={i18n.t('core.noConnection.button')}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: spacing.s3, padding: spacing.s5 },
  text: { textAlign: 'center' },
});
