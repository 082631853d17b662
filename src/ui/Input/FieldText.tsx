/*
 * Turns a form field's properties into those of the native text input. It normalises the value and
 * limits, works out a text height from the box's height, and layers the styles for platform and
 * mode. If the field opens something instead of being typed in, the input is made inert and the
 * surrounding press area stands in for it.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { localFont } from '@/core/localFont';
import { Platform } from '@/platform/os';
import { appFonts, baseColors, fontSize, spacing } from '@/theme';

import { getScaledHeightOfInputs, MOST_SCALED } from './scaling';
import type { FormInputProps } from './types';

interface Props extends Omit<FormInputProps, 'ref' | 'onFocus' | 'onBlur'> {
  title?: string;
  fieldRef: Ref<TextInput>;
  onFocus: () => void;
  onBlur: TextInputProps['onBlur'];
}

const isAndroid = Platform.OS === 'android';

/** The native text field, which takes what it knows of a field's properties. */
export function FieldText({ disabled: _greysTheBox, fieldRef, title, ...props }: Props) {
  // `maxLength` is 2000 unless the caller gives another; `Infinity` is not finite, so it ends up
  // as undefined and lifts the limit.
  const { value, placeholder = '', editable = true, keyboardType, maxLength = 2000 } = props;
  const { iconMode, isSearchBar, onPressInput } = props;
  // The style may be an array or nested, so it is flattened before its height is read. Flattening
  // undefined gives undefined, hence the empty object.
  const { height } = StyleSheet.flatten(props.heightInputContainerStyle) ?? {};
  // Only a numeric height can be reduced: 100 becomes 100 minus `spacing.s4`, while a percentage
  // leaves the text without a height of its own.
  const textHeight = typeof height === 'number' ? height - spacing.s4 : undefined;
  // What stands before the props spread is a default that a caller may override; what stands after
  // it is fixed. `HIDDEN_FIELD` has to follow the spread, or a caller's own props could make the
  // inert field focusable again. A value of 0 is shown as "0", while null becomes undefined. In
  // the style list the caller's two styles come last and win over each platform and mode style.
  return (
    <TextInput
      accessibilityLabel={title || placeholder || undefined}
      accessibilityHint={props.error || undefined}
      blurOnSubmit
      underlineColorAndroid="transparent"
      placeholderTextColor={baseColors.grey50}
      {...props}
      {...(onPressInput && HIDDEN_FIELD)}
      ref={fieldRef}
      testID={onPressInput ? undefined : props.testID}
      value={value === undefined || value === null ? undefined : String(value)}
      placeholder={placeholder}
      editable={editable}
      keyboardType={keyboardType === 'default' ? undefined : keyboardType}
      maxLength={Number.isFinite(maxLength) ? maxLength : undefined}
      maxFontSizeMultiplier={MOST_SCALED}
      style={localFont([
        styles.text,
        props.multiline && styles.multiline,
        !editable && styles.faded,
        !isAndroid && props.secureTextEntry && styles.secure,
        props.fadedName && styles.faded,
        props.rightAlignText && styles.rightAligned,
        isAndroid ? { height: textHeight } : { maxHeight: textHeight },
        props.fromFeedPost && styles.feedText,
        isAndroid && iconMode === 'select' && styles.selectText,
        isSearchBar && styles.searchText,
        props.mainInputContainerStyle,
        props.inputTextStyle,
      ])}
    />
  );
}

/** A field that opens something gets its presses, and is read out, through the area around it. */
const HIDDEN_FIELD = {
  pointerEvents: 'none',
  showSoftInputOnFocus: false,
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
  tabIndex: -1,
} as const;

/**
 * The `feedText` and `selectText` heights come after the computed one in the list, so on Android
 * their 36 replaces it. On the other platforms `feedText` caps the height at 32 instead of setting
 * it.
 */
const styles = StyleSheet.create({
  text: {
    fontFamily: appFonts.mdRegular.fontFamily,
    fontSize: fontSize.medium,
    color: baseColors.black,
    // iOS sets a text field's letters too low in a line of its own height.
    minHeight: getScaledHeightOfInputs(appFonts.mdRegular.lineHeight),
    width: '100%',
    padding: 0,
    ...({ outlineStyle: 'none' } as object),
    ...(isAndroid && { textAlignVertical: 'top', margin: 0, borderWidth: 0 }),
  },
  multiline: { flex: 1, lineHeight: appFonts.mdRegular.lineHeight },
  faded: { color: baseColors.grey40 },
  // iOS draws the dots of a hidden text in its own font alone.
  secure: { fontFamily: undefined },
  rightAligned: { textAlign: 'right' },
  feedText: { marginRight: 0, ...(isAndroid ? { height: 36 } : { maxHeight: 32 }) },
  selectText: { height: 36 },
  searchText: {
    fontSize: fontSize.small,
    color: baseColors.grey40,
    marginLeft: spacing.s1,
    textAlignVertical: 'center',
  },
});
