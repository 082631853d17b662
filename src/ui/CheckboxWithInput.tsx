import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type TextInput } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { getScaledFontHeight, Input } from './Input';
import { Text } from './Text';

export interface CheckboxWithInputProps {
  checked: boolean;
  onPress: () => void;
  label?: ReactNode;
  value: string;
  onChangeText: (text: string) => void;
  inputUnit: string;
  maxLength?: number;
  /** A warning under the field. */
  inputHelper?: ReactNode;
  inputRef?: (field: TextInput | null) => void;
  accessibilityLabel?: string;
  accessibilityTestId?: string;
}

/** A row that asks for a number once it is ticked. */
export function CheckboxWithInput(props: CheckboxWithInputProps) {
  const { checked, onPress, label, inputUnit, inputHelper } = props;
  const { accessibilityLabel = 'checkbox', accessibilityTestId = 'checkbox' } = props;
  return (
    <View>
      <Pressable accessible={false} onPress={onPress} style={styles.row}>
        <View
          accessible
          accessibilityRole="checkbox"
          aria-checked={checked}
          accessibilityLabel={accessibilityLabel}
          testID={`checkbox/${accessibilityTestId}`}
          onAccessibilityTap={onPress}
        >
          <Icon
            name={checked ? 'check-square' : 'square'}
            type={checked ? 'solid' : 'light'}
            size={spacing.s7}
            color={checked ? baseColors.secondary : baseColors.grey50}
          />
        </View>
        <View style={styles.label}>{label}</View>
      </Pressable>
      {checked && (
        <View style={styles.field}>
          <Input
            accessibilityLabel={`${accessibilityLabel} (${inputUnit})`}
            testID={`quantity/${accessibilityTestId}`}
            value={props.value}
            onChangeText={props.onChangeText}
            maxLength={props.maxLength}
            keyboardType="numeric"
            returnKeyType="done"
            autoFocus
            returnRef={props.inputRef}
            iconMode="text"
            textIcon={
              <Text color={inputHelper ? baseColors.warnDarker : baseColors.grey40}>
                {inputUnit}
              </Text>
            }
            inputHelper={inputHelper}
            heightInputContainerStyle={{ height: getScaledFontHeight(spacing.s10) }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.s5 },
  label: { flex: 1 },
  field: { width: 200, marginLeft: spacing.s11 },
});
