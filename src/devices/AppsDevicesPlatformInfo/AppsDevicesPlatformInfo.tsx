import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { baseColors, layoutStyle, spacing } from '@/theme';
import { Button, ScrollView } from '@/ui';

import { PlatformDevice } from '../PlatformDevice';
import { isConnecting } from '../selectors';

interface Props {
  navigation: AppNavigation;
  step?: string;
  onNext?: (step?: string) => void;
}

/** The onboarding's step that connects the phone's own health platform. */
export function AppsDevicesPlatformInfo({ navigation, step, onNext }: Props) {
  const i18n = useTranslator();
  const isBusy = useAppSelector(isConnecting);
  return (
    <View style={[layoutStyle.flex1, { backgroundColor: baseColors.white }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <PlatformDevice navigation={navigation} isOnboarding />
      </ScrollView>
      <Button
        testID="platformDevice:id/continue"
        type="text"
        label={i18n.t('appsDevices.platformDevice.continueMore')}
        disabled={isBusy}
        onPress={() => onNext?.(step)}
        style={styles.footer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: spacing.s5 },
  footer: { marginBottom: spacing.s5 },
});
