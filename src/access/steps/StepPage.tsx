import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { commonPadding, spacing } from '@/theme';
import { IOSKeyboardSpacer, ScrollView, Text } from '@/ui';

interface Props {
  title?: string;
  children: ReactNode;
  /** The button that goes on. It stands at the bottom, and above the keyboard while that shows. */
  footer?: ReactNode;
}

/** A step with little on it, which fits above the keyboard on most phones and scrolls on the others. */
export function StepPage({ title, children, footer }: Props) {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <ScrollView automaticallyAdjustKeyboardInsets={false} contentContainerStyle={styles.page}>
      <View style={styles.body}>
        {title ? (
          <Text role="heading" size="xxlBold">
            {title}
          </Text>
        ) : null}
        {children}
      </View>
      {footer && <View style={{ paddingBottom: Math.max(bottom, spacing.s3) }}>{footer}</View>}
      <IOSKeyboardSpacer hasMargin={false} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: commonPadding },
  body: { flexGrow: 1, paddingTop: spacing.s1, paddingBottom: spacing.s3, gap: spacing.s2 },
});
