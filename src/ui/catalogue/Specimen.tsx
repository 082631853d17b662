import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';

import { Text } from '../Text';

/** A page of the kit: the specimens of one group, below each other. */
export function Specimens({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.page}
    >
      {children}
    </ScrollView>
  );
}

interface SpecimenProps {
  /** The element's name in the kit's index. */
  name: string;
  /** When to take it. */
  about?: string;
  children: ReactNode;
}

/** One element of the kit in its states. */
export function Specimen({ name, about, children }: SpecimenProps) {
  return (
    <View style={styles.specimen}>
      <View style={styles.head}>
        <Text role="heading" size="lgBold">
          {name}
        </Text>
        {about ? (
          <Text size="smRegular" color={baseColors.grey40}>
            {about}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  );
}

interface StateProps {
  /** What sets this state apart: "disabled", "long text". */
  name: string;
  children: ReactNode;
  /** For elements that stand on dark surfaces. */
  isDark?: boolean;
  /** For elements that span the screen. */
  isWide?: boolean;
}

/** An element in one state. */
export function State({ name, children, isDark, isWide }: StateProps) {
  return (
    <View style={styles.state}>
      <Text size="xsRegular" color={baseColors.grey50}>
        {name}
      </Text>
      <View
        style={[
          isWide && styles.wide,
          isDark && [styles.dark, { backgroundColor: baseColors.dashboardBackground }],
        ]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: spacing.s5, gap: spacing.s10 },
  specimen: { gap: spacing.s4, paddingHorizontal: commonPadding },
  head: { gap: spacing.s0 },
  state: { gap: spacing.s1 },
  wide: { marginHorizontal: -commonPadding },
  dark: { padding: spacing.s3, borderRadius: spacing.s1 },
});
