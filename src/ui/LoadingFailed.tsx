import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Button } from './Button';
import { Text } from './Text';

/** Stands where something did not load, and asks for it again. */
export function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const i18n = useTranslator();
  return (
    <View style={styles.notice}>
      <Text color={baseColors.grey40} accessibilityRole="alert" style={styles.text}>
        {i18n.t('dangerToastMessage')}
      </Text>
      <Button
        type="whiteOutline"
        size="medium"
        testID="loadingFailed:id/retry"
        label={i18n.t('core.noConnection.button')}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
    backgroundColor: baseColors.white,
  },
  text: { textAlign: 'center' },
});
