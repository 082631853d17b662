/*
 * Lays out a settings page: a ScrollView with the title and the children, then the footer, then
 * the loading indicator. useFixedHeader links the title with the scrolling, so its onScroll has to
 * go to the ScrollView and its onRef to the title.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, commonPadding, layoutStyle, spacing } from '@/theme';
import { BlockingLoading, FixedHeader, ScrollView, useFixedHeader } from '@/ui';

interface Props {
  navigation: AppNavigation;
  title: string;
  isLoading?: boolean;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  /** Keeps the first child at the top while the rest scrolls under it. */
  isFirstSticky?: boolean;
  /**
   * Applied after the page's own style, so a paddingBottom given here replaces spacing.s7.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * In milliseconds: about one scroll event per frame at 60 frames a second, as 1000 / 60 is 16.7.
 */
const SCROLL_INTERVAL = 16;

/** A scrolling page under its large title. */
export function SettingsPage(props: Props) {
  // isFirstSticky makes index 1 sticky, because the title is child 0 of the ScrollView and the
  // page's first child follows it.
  const { navigation, title, isLoading, footer, isFirstSticky, contentStyle, children } = props;
  const header = useFixedHeader();
  return (
    <View style={[layoutStyle.flex1, { backgroundColor: baseColors.white }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={SCROLL_INTERVAL}
        onScroll={header.onScroll}
        stickyHeaderIndices={isFirstSticky ? [1] : undefined}
        contentContainerStyle={[styles.content, contentStyle]}
      >
        <FixedHeader
          title={title}
          navigation={navigation}
          onRef={header.onRef}
          style={styles.title}
        />
        {children}
      </ScrollView>
      {footer}
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  title: { paddingHorizontal: commonPadding },
});
