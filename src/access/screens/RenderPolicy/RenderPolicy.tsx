import { useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useTranslator } from '@/core/hooks/useTranslator';
import { Platform } from '@/platform/os';
import { WebView } from '@/platform/WebView';
import { appFonts, baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Button, Layout, Text } from '@/ui';

import { WithRenderPolicyBase } from './useRenderPolicy';

// The block keeps the margins of its paragraphs inside, so that they count as height.
const HTMLStyle = `<style>
body { width: 90%; margin: 0 8px; font-family: "DM Sans", sans-serif; font-size: ${appFonts.mdRegular.fontSize}px; }
div { display: flow-root; }
</style>`;
const toPage = (policy: string) =>
  `<html><head><meta name="viewport" content="width=device-width, initial-scale=1.0">${HTMLStyle}</head><body><div>${policy}</div></body></html>`;

const TELL_HEIGHT =
  'window.ReactNativeWebView.postMessage(String(Math.max(document.body.offsetHeight, document.body.scrollHeight))); true;';

// On iOS the page grows to its whole length inside the screen's own scrolling, and has to tell that
// length. On Android it scrolls by itself, and needs no script.
const isIos = Platform.OS === 'ios';

/** The terms of service or the privacy policy of a programme. */
export const RenderPolicy = WithRenderPolicyBase(function RenderPolicy({
  navigation,
  policyType,
  title,
}) {
  const i18n = useTranslator();
  const insets = useContext(SafeAreaInsetsContext);
  const [webViewHeight, setWebViewHeight] = useState(0);
  const onMessage = (message: string) => {
    const height = Number(message);
    if (Number.isFinite(height) && height >= 0) setWebViewHeight(height);
  };
  return (
    <View style={[styles.screen, { paddingTop: insets?.top }]}>
      <ScrollView style={styles.screen}>
        <Text role="heading" size="xlBold" style={styles.title}>
          {title}
        </Text>
        <View style={[styles.page, { height: isIos ? webViewHeight : windowSize.height }]}>
          <WebView
            html={toPage(policyType)}
            injectedJavaScript={isIos ? TELL_HEIGHT : undefined}
            onMessage={onMessage}
            scrollEnabled={!isIos}
            scalesPageToFit={false}
            nestedScrollEnabled
          />
        </View>
      </ScrollView>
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
  title: { margin: commonPadding, marginBottom: spacing.s2 },
  page: { marginHorizontal: spacing.s1, backgroundColor: baseColors.white },
});
