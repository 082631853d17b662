/*
 * Shows a policy page under its title, with a button in the footer that goes back to the screen
 * before. The texts come through the hook in useRenderPolicy.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors } from '@/theme';
import { Button, Layout, PolicyPage } from '@/ui';

import { WithRenderPolicyBase } from './useRenderPolicy';

/** The terms of service or the privacy policy of a programme. */
export const RenderPolicy = WithRenderPolicyBase(function RenderPolicy({
  navigation,
  policyType,
  title,
}) {
  const i18n = useTranslator();
  // Reads the context directly, which gives null without a provider, where useSafeAreaInsets would
  // throw. The top padding is then simply left out.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <View style={[styles.screen, { paddingTop: insets?.top }]}>
      <PolicyPage title={title} policy={policyType} />
      <Layout.FixedModalFooterButton>
        <Button
          type="secondary"
          label={i18n.t('back')}
          onPress={() => navigation.goBack()}
          testID="renderPolicy:id/back"
        />
      </Layout.FixedModalFooterButton>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
});
