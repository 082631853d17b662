import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';

import { Button } from './Button';

export interface RowButton {
  id: string | number;
  label: string;
}

export interface MultiRowButtonsProps<T extends RowButton> {
  buttons: readonly T[];
  /** The id of the chosen one. */
  selected?: T['id'];
  onPress?: (button: T) => void;
}

/** A choice among short words, in as many rows as they need. */
export const MultiRowButtons = <T extends RowButton>(props: MultiRowButtonsProps<T>) => (
  <View style={styles.rows}>
    {props.buttons.map((button) => (
      <Button
        key={button.id}
        size="small"
        type={button.id === props.selected ? 'secondary' : 'whiteOutline'}
        accessibilityState={{ selected: button.id === props.selected }}
        label={button.label}
        onPress={() => props.onPress?.(button)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 },
});
