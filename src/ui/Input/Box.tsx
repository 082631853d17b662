/*
 * Frames a field: it draws the border and background, passes presses on to the text and places the
 * adornment. The label and text field come in as `children` inside the press area, while the
 * adornment is a sibling after it, so its presses stay its own. For a field with `onPressInput`
 * the press area also takes over the accessibility role, value and test ID, which `FieldText`
 * gives up in that case.
 */
import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Adornment } from './Adornment';
import type { Follow } from './RaisedLabel';
import { INPUT_HEIGHT, SEARCH_BAR_HEIGHT } from './scaling';
import type { FormInputProps } from './types';

interface Props extends Omit<FormInputProps, 'ref'> {
  title?: string;
  isEmpty: boolean;
  isFocused: boolean;
  /**
   * Takes the colour at rest and the colour in focus, in that order, and returns what the animated
   * border is to use.
   */
  follow: Follow;
  focusField: () => void;
  children: ReactNode;
}

/** The frame of a field: a press on it goes to the text, and an adornment stands at its end. */
export function Box(props: Props) {
  const { title, value, error, editable = true, iconMode, onPressInput, testID } = props;
  // The later assignments win: grey at rest, the animated colour in focus, and red over both. An
  // `error` without `showErrorBorder` leaves the border as it was.
  let borderColor: string | ReturnType<Follow> = baseColors.grey70;
  if (props.isFocused) borderColor = props.follow(baseColors.grey70, baseColors.secondary);
  if (error && props.showErrorBorder) borderColor = baseColors.danger;
  // The order of the styles matters. `heightInputContainerStyle` follows the search bar's style
  // and can change its height, and `warned` comes last, so its border replaces even the red one
  // and gives a select its full outline back.
  return (
    <Animated.View
      style={[
        styles.box,
        { borderColor },
        iconMode && styles.withIcon,
        iconMode === 'select' && styles.underlined,
        Boolean(props.helperText) && styles.belowHelp,
        props.disabled && styles.disabled,
        props.rightAlignText && styles.rightAligned,
        props.isSearchBar && styles.searchBar,
        props.heightInputContainerStyle,
        Boolean(props.inputHelper) && styles.warned,
      ]}
    >
      <Pressable
        testID={onPressInput && testID}
        // Only a field that opens something is a button; otherwise the text field speaks for itself.
        accessible={Boolean(onPressInput)}
        accessibilityRole={onPressInput && 'button'}
        accessibilityLabel={onPressInput && title}
        accessibilityValue={onPressInput && { text: String(value ?? '') }}
        accessibilityState={onPressInput && { disabled: !editable }}
        tabIndex={onPressInput && editable ? 0 : -1}
        onPress={props.focusField}
        style={[styles.pressArea, iconMode === 'unit' && styles.besideUnit]}
      >
        {props.children}
      </Pressable>
      {iconMode && <Adornment {...props} iconMode={iconMode} isEditable={editable} />}
    </Animated.View>
  );
}

/**
 * `withIcon` makes a row of press area and adornment; the press area's `flex: 1` then takes
 * whatever width the adornment leaves.
 */
const styles = StyleSheet.create({
  box: {
    height: INPUT_HEIGHT,
    marginTop: spacing.s3,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
  withIcon: { flexDirection: 'row', alignItems: 'flex-start' },
  underlined: { borderWidth: 0, borderBottomWidth: 1, borderRadius: 0 },
  belowHelp: { marginTop: 0 },
  disabled: { backgroundColor: baseColors.grey90 },
  rightAligned: { marginRight: spacing.s3 },
  searchBar: {
    height: SEARCH_BAR_HEIGHT,
    marginTop: 0,
    backgroundColor: baseColors.white,
  },
  warned: {
    backgroundColor: baseColors.warnLightest,
    borderColor: baseColors.warn,
    borderWidth: 1,
  },
  pressArea: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s3,
  },
  // The label may be long; the unit brings room of its own.
  besideUnit: { paddingRight: 0 },
});
