import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import type { Figures, Run } from './figures';

/** A line in which some runs stand back. */
export const Line = ({ runs, streak }: { runs: Run[]; streak?: string }) =>
  runs.length || streak ? (
    <Text style={styles.line}>
      {runs.map(({ text, isGrey }, index) => (
        <Text key={index} color={isGrey ? baseColors.grey50 : baseColors.grey20}>
          {text}
        </Text>
      ))}
      {streak ? <Text size="mdMedium" color={baseColors.primary}>{`  ${streak}`}</Text> : null}
    </Text>
  ) : null;

/** What the member has done today, or in the running period. */
export const FiguresBlock = ({ title, value, unit, result, streak, average }: Figures) => (
  <View style={styles.block}>
    {title ? (
      <Text role="heading" size="lgBold">
        {title}
      </Text>
    ) : null}
    {value === undefined ? null : (
      <Text style={styles.figure}>
        <Text size="xxxlBold">{value}</Text>
        {unit ? <Text size="lgRegular" color={baseColors.grey40}>{` ${unit}`}</Text> : null}
      </Text>
    )}
    <Line runs={result} streak={streak} />
    {average ? <Line runs={average} /> : null}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: commonPadding, marginTop: spacing.s4 },
  figure: { marginTop: spacing.s0 },
  line: { marginTop: spacing.s0 },
});
