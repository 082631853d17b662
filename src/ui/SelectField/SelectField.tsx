import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { t } from '@/i18n';
import { baseColors, spacing } from '@/theme';

import { FieldError } from '../FieldError';
import { Icon } from '../Icon';
import { getScaledHeightOfInputs } from '../Input';
import { dimmed } from '../press';
import { Text } from '../Text';

import { LOGO_SIZE, SELECT_HEIGHT, WithSelectFieldBase, type Selection } from './useSelectField';

type Props = ViewProps<typeof WithSelectFieldBase>;

const labelOf = (selected?: Selection) =>
  selected && typeof selected === 'object' && !Array.isArray(selected) ? selected.label : '';

function FilterPill({ fieldName, onPress, allowFontScaling }: Props) {
  const color = baseColors.secondary;
  return (
    <Pressable
      testID={fieldName}
      accessibilityRole="button"
      hitSlop={spacing.s1}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, { borderColor: color }, pressed && dimmed]}
    >
      <Text size="smRegular" color={color} allowFontScaling={allowFontScaling}>
        {fieldName}
      </Text>
      <Icon name="angle-down" type="light" size={spacing.s3} color={color} />
    </Pressable>
  );
}

function EndIcon({ isLoading, icon, disabled, isModifiedDesign }: Props) {
  if (isLoading) return <ActivityIndicator size="small" color={baseColors.secondary} />;
  if (icon) return icon;
  return (
    <View testID="arrow">
      <Icon
        name="angle-down"
        type={isModifiedDesign ? 'light' : 'regular'}
        size={isModifiedDesign ? spacing.s6 : LOGO_SIZE}
        color={disabled ? baseColors.grey70 : baseColors.secondary}
      />
    </View>
  );
}

/** A choice in a form; the options open in a screen of their own. */
export const SelectField = WithSelectFieldBase(function SelectField(props) {
  const { fieldName, selected, message, translateOptions, disabled = false, options } = props;
  const { isModifiedDesign, isFocused, isVisibleOnFilter = true, allowFontScaling = true } = props;
  if (props.isFilter) return <FilterPill {...props} />;

  const text = labelOf(selected) || message;
  const value = text && translateOptions ? t(text) : text;
  const isActive = !disabled && Boolean(selected || isFocused || isModifiedDesign);
  const valueColor = isModifiedDesign ? baseColors.grey20 : baseColors.black;

  const line = { numberOfLines: 1, allowFontScaling, maxFontSizeMultiplier: 2 };

  // The rhythm of the other fields of a form.
  const isInForm = !props.children && !props.postEditor;

  return (
    <View
      style={[isInForm && styles.outer, isInForm && !props.error && styles.spaced, props.style]}
    >
      <Pressable
        testID={fieldName}
        accessibilityRole="button"
        accessibilityLabel={fieldName}
        accessibilityValue={{ text: value }}
        accessibilityHint={props.error || undefined}
        accessibilityState={{ disabled, busy: props.isLoading }}
        disabled={(disabled || !options?.length) && !isModifiedDesign}
        onPress={props.press}
        style={({ pressed }) => pressed && dimmed}
      >
        {props.children ?? (
          <View
            style={[
              styles.box,
              { borderColor: baseColors.grey70 },
              disabled && { backgroundColor: baseColors.grey90 },
              props.wrapperStyle,
            ]}
          >
            <View style={!props.postEditor && styles.texts}>
              {value ? (
                <>
                  {fieldName && isVisibleOnFilter ? (
                    <Text {...line} size="xsRegular" color={baseColors.grey40}>
                      {fieldName}
                    </Text>
                  ) : null}
                  <Text
                    {...line}
                    numberOfLines={isModifiedDesign ? undefined : 1}
                    size={isModifiedDesign ? 'smRegular' : 'mdRegular'}
                    color={isActive ? valueColor : baseColors.grey40}
                    style={props.valueTextStyle}
                  >
                    {value}
                  </Text>
                </>
              ) : (
                <Text {...line} color={baseColors.grey40}>
                  {fieldName}
                </Text>
              )}
            </View>
            <View style={[styles.end, props.iconWrapperStyle]}>
              <EndIcon {...props} />
            </View>
          </View>
        )}
      </Pressable>
      {props.error ? <FieldError error={props.error} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  outer: { marginTop: spacing.s3 },
  spaced: { paddingBottom: spacing.s5 },
  box: {
    minHeight: getScaledHeightOfInputs(SELECT_HEIGHT),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s3,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
  texts: { flex: 6 },
  end: { flex: 1, alignItems: 'flex-end' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.s1,
    minHeight: spacing.s7,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: spacing.s3,
  },
});
