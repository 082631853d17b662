import { StyleSheet, View } from 'react-native';

import { useReconnect } from '@/core/hooks/useReconnect';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Button } from './Button';
import { Text } from './Text';

interface Props {
  onRetry: () => void;
  /** For a screen that has a way of its own to load anew then. */
  onReconnect?: () => void;
}

/** Stands where something did not load. Asks for it again when the member says so, or the connection is back. */
export function LoadingFailed({ onRetry, onReconnect = onRetry }: Props) {
  const i18n = useTranslator();
  useReconnect(onReconnect);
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
