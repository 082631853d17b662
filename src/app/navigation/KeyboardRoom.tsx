import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Platform } from '@/platform/os';

/**
 * Ends the app above the keyboard on Android, whose windows reach from edge to edge and no longer make room
 * themselves. On iOS the screens have spacers of their own.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const subscriptions = [
      // The phone counts it from the navigation bar, for which screens leave room already.
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return <View style={[styles.room, { paddingBottom: height }]}>{children}</View>;
}

const styles = StyleSheet.create({ room: { flex: 1 } });
