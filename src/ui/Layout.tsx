import { useContext, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { baseColors, commonPadding, layoutStyle, spacing } from '@/theme';

interface FooterProps {
  children?: ReactNode;
  buttonContainer?: StyleProp<ViewStyle>;
  /** The form of the onboarding's goals page: no line above, and more room. */
  goalsPageNew?: boolean;
}

/** Holds the buttons at the bottom of a modal or of a wizard's page. */
function FixedModalFooterButton({ children, buttonContainer, goalsPageNew }: FooterProps) {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <View
      style={[
        layoutStyle.fixedFooterModalContainer,
        styles.footer,
        { backgroundColor: baseColors.white },
        bottom > 0 && { paddingBottom: Math.max(bottom, spacing.s3) },
        goalsPageNew && styles.roomy,
        buttonContainer,
      ]}
    >
      {children}
    </View>
  );
}

/** Pieces of a screen's layout. */
export const Layout = { FixedModalFooterButton };

const styles = StyleSheet.create({
  footer: {
    flexShrink: 0,
    flexBasis: 'auto',
    paddingHorizontal: commonPadding,
    gap: spacing.s1,
  },
  roomy: { borderTopWidth: 0, paddingTop: spacing.s5, paddingBottom: spacing.s5 },
});
