import { useContext, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { holdFocus } from '@/platform/dialogFocus';
import { spacing } from '@/theme';

interface Props {
  children: ReactNode;
  /** The step back of a screen reader's own gesture. */
  onEscape?: () => void;
}

/** The frame of a dialog's card: in the middle of the screen, never higher than it, read out alone. */
export function Dialog({ children, onEscape }: Props) {
  const insets = useContext(SafeAreaInsetsContext);
  const frame = useRef<View>(null);
  useEffect(() => holdFocus(frame.current), []);
  return (
    <View
      ref={frame}
      role="dialog"
      accessibilityViewIsModal
      aria-modal
      tabIndex={-1}
      onAccessibilityEscape={onEscape}
      style={[
        styles.screen,
        {
          paddingTop: (insets?.top ?? 0) + spacing.s3,
          paddingBottom: (insets?.bottom ?? 0) + spacing.s3,
        },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // A browser's own ring has a style that takes no width.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
