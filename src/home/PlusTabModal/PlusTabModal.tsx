import { useCallback, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigationRef';
import { useNativeDriver } from '@/platform/animation';
import { baseColors, contentTabbarHeight, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { menuState, Plus, plusPlace } from '../PlusTab';

import { WithPlusTabModalBase, type MenuEntry } from './usePlusTabModal';

const MOVE_TIME = 175;
const SHEET_OFFSET = 300;

/** 0 is the closed menu, 1 the open one. */
function useMovement(navigation: ScreenProps['navigation']) {
  const [progress] = useState(() => new Animated.Value(0));
  const move = useCallback(
    (toValue: number, onEnd: () => void) => {
      const how = { toValue, duration: MOVE_TIME, easing: Easing.linear, useNativeDriver };
      Animated.timing(progress, how).start(({ finished }) => finished && onEnd());
    },
    [progress],
  );
  useEffect(() => {
    move(1, menuState.hasOpened);
    return () => {
      progress.stopAnimation();
      menuState.hasGone();
    };
  }, [move, progress]);
  const between = <T extends string | number>(start: T, end: T) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] as string[] });
  return {
    close() {
      if (menuState.close()) move(0, () => navigation.goBack());
    },
    sheet: { transform: [{ translateY: between(SHEET_OFFSET, 0) }] },
    plus: { transform: [{ rotate: between('0deg', '135deg') }] },
  };
}

const Entry = ({ entry, isMiddle }: { entry: MenuEntry; isMiddle: boolean }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={entry.title}
    testID={`plus:id/${entry.type}`}
    onPress={entry.onPress}
    style={({ pressed }) => [
      styles.entry,
      isMiddle && [styles.middle, { borderColor: baseColors.grey80 }],
      pressed && { backgroundColor: baseColors.grey90 },
    ]}
  >
    <Icon name={entry.icon} type="light" size={spacing.s7} color={baseColors.secondary} />
    <Text size="smMedium" numberOfLines={2} style={styles.title}>
      {entry.title}
    </Text>
  </Pressable>
);

/** What a member can create, on a sheet above the tab bar. */
export const PlusTabModal = WithPlusTabModalBase(function PlusTabModal(props) {
  const { navigation, rows, closeText } = props;
  const { bottom } = useSafeAreaInsets();
  const { close, sheet, plus } = useMovement(navigation);
  return (
    <View style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={closeText}
        testID="plus:id/outside"
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[styles.sheet, { backgroundColor: baseColors.white }, sheet]}>
        {rows.map((entries, row) => (
          <View
            key={row}
            style={[styles.row, row > 0 && [styles.below, { borderColor: baseColors.grey80 }]]}
          >
            {entries.map((entry, index) => (
              <Entry key={entry.type} entry={entry} isMiddle={index === 1} />
            ))}
          </View>
        ))}
      </Animated.View>
      <View style={[plusPlace, styles.bar, { marginBottom: bottom }]}>
        <Plus onPress={close} style={plus} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    borderTopLeftRadius: spacing.s3,
    borderTopRightRadius: spacing.s3,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row' },
  below: { borderTopWidth: 1 },
  entry: {
    flex: 1,
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s1,
    paddingVertical: spacing.s4,
  },
  middle: { borderLeftWidth: 1, borderRightWidth: 1 },
  title: { textAlign: 'center' },
  bar: { height: contentTabbarHeight, marginTop: 0 },
});
