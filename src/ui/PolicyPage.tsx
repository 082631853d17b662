import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Platform } from '@/platform/os';
import { WebView } from '@/platform/WebView';
import { appFonts, baseColors, commonPadding, spacing, windowSize } from '@/theme';

import { Text } from './Text';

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

interface Props {
  title: string;
  /** The document, as HTML. */
  policy: string;
}

/** A programme's terms or policy, in a frame of its own that reaches nothing of the app's. */
export function PolicyPage({ title, policy }: Props) {
  const [height, setHeight] = useState(0);
  const onMessage = (message: string) => {
    const told = Number(message);
    if (Number.isFinite(told) && told >= 0) setHeight(told);
  };
  return (
    <ScrollView style={styles.screen}>
      <Text role="heading" size="xlBold" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.page, { height: isIos ? height : windowSize.height }]}>
        <WebView
          html={toPage(policy)}
          injectedJavaScript={isIos ? TELL_HEIGHT : undefined}
          onMessage={onMessage}
          scrollEnabled={!isIos}
          scalesPageToFit={false}
          nestedScrollEnabled
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
  title: { margin: commonPadding, marginBottom: spacing.s2 },
  page: { marginHorizontal: spacing.s1, backgroundColor: baseColors.white },
});
