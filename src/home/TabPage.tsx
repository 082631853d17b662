import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, ScrollView, useFixedHeader } from '@/ui';

interface Props {
  navigation: AppNavigation;
  title: string;
  /** Told when the title passes out of view, and when it comes back. */
  stateChanged?: (isPassed: boolean) => void;
  /** What follows draws the title itself; only the bar takes it up. */
  isTitleBelow?: boolean;
  children?: ReactNode;
}

/** A tab's scrolling page under its large title. */
export function TabPage({ navigation, title, stateChanged, isTitleBelow, children }: Props) {
  const header = useFixedHeader();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={header.onScroll}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    >
      <FixedHeader
        title={title}
        navigation={navigation}
        stateChanged={stateChanged}
        isComponent={isTitleBelow}
        onRef={header.onRef}
        style={styles.title}
      />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  title: { paddingHorizontal: commonPadding },
});
