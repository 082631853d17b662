import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { NetInfo } from '@/core/netInfo';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Button } from './Button';
import { Icon } from './Icon';
import { Text } from './Text';

const ICON_SIZE = 96;

interface Props {
  navigation: AppNavigation;
}

const WithNoConnectionBase = withLogic(function useNoConnection({ navigation }: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const [isChecking, setChecking] = useState(false);
  const getText = (part: string) => i18n.t(`core.noConnection.${part}`);
  return {
    getText,
    isChecking,
    async onRetry() {
      setChecking(true);
      // A test that fails tells as much as one that finds nothing.
      const isConnected = await NetInfo.isConnected().catch(() => false);
      setChecking(false);
      // The member may have left in the meantime.
      if (!navigation.isFocused()) return;
      if (isConnected) navigation.goBack();
      else dispatch(addToast(TOAST_TYPES.INFO, undefined, getText('title'), getText('button')));
    },
  };
});

interface ViewProps {
  getText: (part: string) => string;
  isChecking: boolean;
  onRetry: () => void;
}

/** Tells that the phone is offline, until it is connected again. */
export const NoConnection = WithNoConnectionBase(function NoConnection(props: Props & ViewProps) {
  const { getText, isChecking, onRetry } = props;
  return (
    <ScrollView
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
      accessibilityViewIsModal
    >
      <Icon name="wifi-slash" type="light" size={ICON_SIZE} color={baseColors.warn} />
      <Text role="heading" size="xlBold" style={styles.text}>
        {getText('title')}
      </Text>
      <Text color={baseColors.grey40} style={[styles.text, styles.description]}>
        {getText('description')}
      </Text>
      <Button
        type={isChecking ? 'processing' : 'primary'}
        testID="noConnection:id/retry"
        label={getText('button')}
        onPress={onRetry}
        style={styles.button}
      />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
  },
  text: { textAlign: 'center' },
  description: { maxWidth: 320 },
  button: { alignSelf: 'stretch', marginTop: spacing.s3 },
});
