import { useEffect, useRef, useState } from 'react';
import {
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { spacing } from '@/theme';

import { Text } from './Text';
import { useHandle } from './useHandle';

export interface FixedHeaderHandle {
  /** Takes every scroll event of the screen. */
  onScroll: (event: Pick<NativeSyntheticEvent<NativeScrollEvent>, 'nativeEvent'>) => void;
}

export interface FixedHeaderProps {
  title?: string;
  navigation?: AppNavigation;
  onRef?: (handle: FixedHeaderHandle) => void;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** What the navigation bar shows once the title is out of view; the title itself by default. */
  navbarTitle?: string;
  /** What it shows before. */
  defaultTitle?: string;
  headerTitleStyle?: StyleProp<TextStyle>;
  /** 0 or less: by how much the title starts lower than the scrolled content. */
  offsetBottom?: number;
  /** Told when the title passes out of view (true) and when it comes back (false). */
  stateChanged?: (isPassed: boolean) => void;
  /** Takes the bar's title where the screen lies inside another one's bar. */
  headerCallback?: (title: string) => void;
  /** Draws no title of its own: the screen shows it elsewhere. */
  isComponent?: boolean;
}

const TWO_LINES = 80;

/** The large title of a scrolling screen; it moves into the navigation bar as the screen scrolls. */
export function FixedHeader(props: FixedHeaderProps) {
  const { title = '', navigation, offsetBottom = 0, headerCallback, headerTitleStyle } = props;
  const { defaultTitle = '', stateChanged, isComponent } = props;
  const height = useRef(0);
  // Below a picture the bar changes while the picture still lies under it, however long the title is.
  const highest = offsetBottom ? TWO_LINES : Infinity;
  const wasPassed = useRef(false);
  const [isPassed, setPassed] = useState(false);

  useHandle(props.onRef, {
    onScroll({ nativeEvent }) {
      const { y } = nativeEvent.contentOffset;
      const isNowPassed = y > 0 && y >= Math.min(height.current, highest) - offsetBottom;
      if (isNowPassed === wasPassed.current) return;
      wasPassed.current = isNowPassed;
      setPassed(isNowPassed);
      stateChanged?.(isNowPassed);
    },
  });

  const barTitle = isPassed ? props.navbarTitle || title : defaultTitle;
  const shown = useRef('');
  useEffect(() => {
    if (barTitle === shown.current) return;
    shown.current = barTitle;
    if (headerCallback) headerCallback(barTitle);
    else navigation?.setOptions({ title: barTitle, ...(headerTitleStyle && { headerTitleStyle }) });
  }, [barTitle, headerCallback, headerTitleStyle, navigation]);

  if (isComponent || !title) return null;
  return (
    <View
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
      style={[styles.header, props.style]}
    >
      <Text role="heading" size="xxlBold" style={props.titleStyle}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: spacing.s1, paddingBottom: spacing.s3 },
});
