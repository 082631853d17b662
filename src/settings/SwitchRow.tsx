/*
 * Draws a label and a switch on one line. The row keeps no state: it shows `isOn` and hands the
 * requested position to `onTurn`, so the caller has to pass the new `isOn` back.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Switch, Text } from '@/ui';

interface Props {
  label: string;
  isOn: boolean;
  /** Gets the position that the member asks for. */
  onTurn: (isOn: boolean) => void;
  testID?: string;
}

/** A line that is switched on or off. */
export const SwitchRow = ({ label, isOn, onTurn, testID }: Props) => (
  <View style={[styles.row, { borderBottomColor: baseColors.grey70 }]}>
    <Text style={styles.label}>{label}</Text>
    <Switch value={isOn} onValueChange={onTurn} accessibilityLabel={label} testID={testID} />
  </View>
);

/**
 * The label takes the width left over, which keeps the switch at the end of the line; minHeight
 * lets a wrapped label make the row taller.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: spacing.s11,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginHorizontal: commonPadding,
    paddingVertical: spacing.s2,
    borderBottomWidth: 1,
  },
  label: { flex: 1 },
});
