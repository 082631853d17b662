import { memo } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { baseColors, editionPalette, spacing } from '@/theme';

import { Icon } from './Icon';
import { dimmed } from './press';
import { Text } from './Text';

const TYPES = {
  regular: 'regular',
  rounded: 'rounded',
  simple: 'simple',
  button: 'button',
  filled: 'filled',
} as const;

export type CheckboxType = keyof typeof TYPES;

export interface CheckboxProps {
  /** Asks the caller to flip `checked`. */
  onChange: () => void;
  checked?: boolean;
  label?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The checked glyph's colour. */
  color?: string | null;
  type?: CheckboxType;
  containerStyle?: StyleProp<ViewStyle>;
  /** The compact form of the goal cards. */
  onboardingNewDesign?: boolean;
  testID?: string;
}

interface Look {
  /** Without a glyph the box keeps its room. */
  unchecked?: string;
  checked: string;
  family: string;
}

const LOOKS: Record<CheckboxType, Look> = {
  regular: { unchecked: 'square-o', checked: 'check-square-o', family: 'FontAwesome' },
  rounded: {
    unchecked: 'checkbox-blank-circle-outline',
    checked: 'record-circle',
    family: 'MaterialCommunityIcons',
  },
  simple: { checked: 'check', family: 'FontAwesome' },
  button: { unchecked: 'chevron-right', checked: 'chevron-right', family: 'FontAwesome' },
  filled: { unchecked: 'square-o', checked: 'check-square', family: 'FontAwesome' },
};

const GLYPH_SIZE = spacing.s6;

function CheckboxView(props: CheckboxProps) {
  const {
    onChange,
    checked = false,
    label = ' ',
    color = editionPalette.secondary,
    testID,
  } = props;
  const { type = TYPES.regular, onboardingNewDesign } = props;
  const isButton = type === TYPES.button;
  const look = LOOKS[type] ?? LOOKS.regular;
  const glyph = checked ? look.checked : look.unchecked;
  const checkedColor = isButton ? baseColors.white : color || baseColors.secondary;
  return (
    <View
      style={onboardingNewDesign ? styles.compact : [styles.wrapper, !isButton && styles.spaced]}
    >
      <Pressable
        testID={testID}
        accessibilityRole="checkbox"
        accessibilityLabel={label.trim() || undefined}
        accessibilityState={{ checked }}
        aria-checked={checked}
        hitSlop={spacing.s1}
        onPress={onChange}
        style={({ pressed }) => [styles.control, props.containerStyle, pressed && dimmed]}
      >
        <View style={styles.glyph}>
          {glyph ? (
            <Icon
              iconSet={look.family}
              name={glyph}
              size={GLYPH_SIZE}
              color={checked || isButton ? checkedColor : baseColors.grey50}
            />
          ) : null}
        </View>
        <Text style={[styles.label, props.textStyle]}>{label}</Text>
      </Pressable>
    </View>
  );
}

/** A box to tick, with its label. */
export const Checkbox = Object.assign(memo(CheckboxView), { TYPES });

const styles = StyleSheet.create({
  wrapper: { flexDirection: 'column' },
  spaced: { paddingVertical: 5 },
  compact: { marginBottom: spacing.s0 },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    margin: spacing.s0,
    marginLeft: spacing.s1,
    borderWidth: 1,
    borderColor: baseColors.white,
    backgroundColor: baseColors.white,
  },
  glyph: { width: GLYPH_SIZE, height: GLYPH_SIZE, alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, marginHorizontal: spacing.s1 },
});
