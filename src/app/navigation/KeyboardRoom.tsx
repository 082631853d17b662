import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useKeyboardHeight } from '@/core/hooks/useKeyboardHeight';

/**
 * Ends the app above the keyboard on Android, whose windows reach from edge to edge and no longer make room
 * themselves. On iOS the screens have spacers of their own.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  // The phone counts it from the navigation bar, for which screens leave room already.
  const paddingBottom = useKeyboardHeight('android');
  return <View style={[styles.room, { paddingBottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ room: { flex: 1 } });
