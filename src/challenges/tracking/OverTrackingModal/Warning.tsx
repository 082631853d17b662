import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { baseColors, IS_SMALL_SCREEN, overlays, spacing } from '@/theme';
import { Text } from '@/ui';

import type { WarnedEntry } from './useOverTrackingModal';

interface Props {
  entries: WarnedEntry[];
  overTrackingDescBold: string;
  overTrackingDesc: string;
}

const LIST_HEIGHT = IS_SMALL_SCREEN ? 250 : 320;
/** Entries that fit without scrolling. */
const MOST_SHOWN = IS_SMALL_SCREEN ? 3 : 4;
/** Below so many points nothing worth a hint is hidden. */
const SLACK = 10;

/** The entries to confirm, and why. */
export function Warning({ entries, overTrackingDescBold, overTrackingDesc }: Props) {
  const [shadowVisible, setShadowVisible] = useState(entries.length > MOST_SHOWN);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    setShadowVisible(layoutMeasurement.height + contentOffset.y < contentSize.height - SLACK);
  };
  return (
    <View style={styles.body}>
      <View style={styles.frame}>
        <ScrollView scrollEventThrottle={100} onScroll={onScroll} style={styles.list}>
          {entries.map(({ day, amount }) => (
            <View key={day} style={[styles.entry, { backgroundColor: baseColors.warnLightest }]}>
              <Text size="smMedium" color={baseColors.warnDarkest}>
                {day}
              </Text>
              <Text size="mdRegular" color={baseColors.grey20}>
                {amount}
              </Text>
            </View>
          ))}
        </ScrollView>
        {shadowVisible && (
          <LinearGradient pointerEvents="none" colors={overlays.footShade} style={styles.shadow} />
        )}
      </View>
      <Text size="smBold" style={styles.text}>
        {overTrackingDescBold}
      </Text>
      <Text size="smRegular" color={baseColors.grey20} style={styles.text}>
        {overTrackingDesc}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, gap: spacing.s1 },
  frame: { flexShrink: 1, maxHeight: LIST_HEIGHT, marginBottom: spacing.s1 },
  list: { flexGrow: 0, flexShrink: 1 },
  entry: {
    alignItems: 'center',
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderRadius: spacing.s1,
    marginBottom: spacing.s1,
  },
  shadow: { position: 'absolute', left: 0, right: 0, bottom: 0, height: spacing.s3 },
  text: { textAlign: 'center' },
});
