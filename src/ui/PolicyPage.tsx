import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Platform } from '@/platform/os';
import { appFonts, baseColors, commonPadding, spacing, windowSize } from '@/theme';

import { GuardedPage } from './GuardedPage';
import { Text } from './Text';

// The block keeps the margins of its paragraphs inside, so that they count as height.
const HTMLStyle = `<style>
body { width: 90%; margin: 0 8px; font-family: "DM Sans", sans-serif; font-size: ${appFonts.mdRegular.fontSize}px; }
div { display: flow-root; }
</style>`;
// On iOS the page grows to its whole length inside the screen's own scrolling, on Android it scrolls by itself.
const isIos = Platform.OS === 'ios';

interface Props {
  title: string;
  /** The document, as HTML. */
  policy: string;
}

/** A programme's terms or policy. */
export function PolicyPage({ title, policy }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <ScrollView style={styles.screen}>
      <Text role="heading" size="xlBold" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.page, { height: isIos ? height : windowSize.height }]}>
        <GuardedPage
          text={policy}
          pageStyle={HTMLStyle}
          onHeight={setHeight}
          scrollEnabled={!isIos}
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
