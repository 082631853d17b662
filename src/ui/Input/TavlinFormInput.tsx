import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { spacing } from '@/theme';

import { FieldError } from '../FieldError';

import { Box } from './Box';
import { FieldText } from './FieldText';
import { HelpButton } from './HelpButton';
import { RaisedLabel, useRaise } from './RaisedLabel';
import { INPUT_HEIGHT, SEARCH_BAR_HEIGHT } from './scaling';
import { SearchSigns } from './SearchSigns';
import type { FormInputProps } from './types';

/** Where the focus is, and what a press on the field does. */
function useFocus({ ref, editable = true, ...props }: FormInputProps) {
  const { onPressInput, focusCallback, returnRef, onBlur } = props;
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // Callers hold the native field from the first drawing on.
  const handOver = useEffectEvent(() => returnRef?.(field.current));
  useEffect(() => void handOver(), []);

  const answerFocus = () => {
    if (onPressInput) setTimeout(onPressInput, 0);
    focusCallback?.();
  };
  const focusField = () => {
    if (!editable) return;
    if (onPressInput) answerFocus();
    else field.current?.focus();
  };
  useImperativeHandle(ref, () => ({ focusField }));

  return {
    isFocused,
    focusField,
    textProps: {
      fieldRef: field,
      onFocus() {
        setFocused(true);
        // A form may hand the focus on to a field that opens something.
        if (onPressInput) field.current?.blur();
        answerFocus();
      },
      onBlur(event: Parameters<NonNullable<typeof onBlur>>[0]) {
        setFocused(false);
        onBlur?.(event);
      },
    },
  };
}

/** The form field: a label that makes room for the text, an adornment, and what is wrong with it. */
export function TavlinFormInput(props: FormInputProps) {
  const { ref: _handle, ...own } = props;
  const { value, placeholder = '', error, helperText, returnLayoutMeasurements } = props;
  const { isFocused, focusField, textProps } = useFocus(props);
  const title = props.name || props.label;
  const isEmpty = value === undefined || value === null || value === '';
  const hasText = value !== '' || placeholder !== '';
  const follow = useRaise(isFocused || hasText);

  const text = (
    <View style={[styles.column, props.multiline && styles.fromTop, props.biggerContainerStyle]}>
      {title ? (
        <RaisedLabel
          title={title}
          follow={follow}
          isSmallActiveLabel={props.isSmallActiveLabel}
          style={props.labelTextStyle}
        />
      ) : null}
      <FieldText {...own} {...textProps} title={title} />
    </View>
  );
  return (
    <View
      onLayout={
        returnLayoutMeasurements &&
        (({ nativeEvent: { layout } }) => returnLayoutMeasurements(layout.x, layout.y))
      }
      style={[!error && styles.spaced, props.containerStyle]}
    >
      {helperText ? <HelpButton text={helperText} navigation={props.navigation} /> : null}
      <Box {...own} {...{ title, isEmpty, isFocused, follow, focusField }}>
        {props.isSearchBar ? (
          <SearchSigns isEmpty={isEmpty} clear={props.clear}>
            {text}
          </SearchSigns>
        ) : (
          text
        )}
      </Box>
      {props.inputHelper}
      {error ? (
        <FieldError
          error={error}
          style={[
            props.noDefaultMargins && styles.noMargin,
            props.stylesss?.inputValidationError,
            props.errorStyle,
          ]}
        />
      ) : null}
    </View>
  );
}

TavlinFormInput.INPUT_HEIGHT = INPUT_HEIGHT;
TavlinFormInput.SEARCH_BAR_HEIGHT = SEARCH_BAR_HEIGHT;

const styles = StyleSheet.create({
  spaced: { paddingBottom: spacing.s5 },
  column: { flex: 1, minWidth: 0 },
  fromTop: { alignSelf: 'stretch', paddingVertical: spacing.s1 },
  noMargin: { marginRight: 0 },
});
