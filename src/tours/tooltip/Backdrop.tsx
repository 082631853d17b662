import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Platform } from '@/platform/os';
import { overlays } from '@/theme';

/** The window behind a tooltip. Cards cast no shadow on Android, so it is dimmed there. */
export const Backdrop = ({ children }: { children: ReactNode }) => (
  <View pointerEvents="box-none" style={styles.window}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    ...(Platform.OS === 'android' && { backgroundColor: overlays.haze }),
  },
});
