/*
 * Draws a form field whose label rests inside the box until the field has focus or text, then sits
 * above the text. The text itself belongs to the caller through `value`; only the focus is kept
 * here. Focus and `value` together place the label, while focus and `error` colour the border.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';

import { Text } from './Text';

export interface InputProps extends Omit<TextInputProps, 'style'> {
  /** The label, which moves above the text once there is some. */
  name: string;
  /**
   * A non-empty text colours the border and the label and appears below as an alert; an empty one
   * counts as no error.
   */
  error?: string;
  /** An element at the field's right end. */
  right?: ReactNode;
}

/** The kit's form field: a label, the typed text and, under it, what is wrong with it. */
export function Input({ name, error, right, value, editable = true, ...rest }: InputProps) {
  // Lets a press on the label or the padding focus the text field, which may fill only part of the
  // box.
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // A field with the value "a" keeps its label raised after blur; one with "" lets it drop back.
  const isRaised = isFocused || Boolean(value);
  // An error outranks focus, so a wrong field stays red while it is being corrected.
  const border = error ? baseColors.danger : isFocused ? baseColors.secondary : baseColors.grey70;
  return (
    <View style={styles.outer}>
      <Pressable
        accessible={false}
        onPress={() => field.current?.focus()}
        style={[styles.box, { borderColor: border }, !editable && styles.locked]}
      >
        <View style={styles.texts}>
          <Text
            size={isRaised ? 'xsRegular' : 'mdRegular'}
            color={error ? baseColors.dangerDarker : baseColors.grey40}
            style={!isRaised && styles.restingLabel}
          >
            {name}
          </Text>
          <TextInput
            ref={field}
            accessibilityLabel={name}
            {...rest}
            value={value}
            editable={editable}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={[styles.input, !isRaised && styles.hiddenInput]}
          />
        </View>
        {right}
      </Pressable>
      {error ? (
        <Text
          size="smRegular"
          color={baseColors.dangerDarker}
          accessibilityRole="alert"
          style={styles.error}
        >
          {error}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The resting label is positioned absolutely and takes no room, so the input can fill the box: 56
 * minus two borders of 1 gives the 54 of `hiddenInput`. Change these numbers together.
 */
const styles = StyleSheet.create({
  outer: { alignSelf: 'stretch' },
  box: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: spacing.s1,
    paddingHorizontal: spacing.s3,
    backgroundColor: baseColors.white,
  },
  locked: { backgroundColor: baseColors.grey90 },
  texts: { flex: 1 },
  restingLabel: { position: 'absolute', top: 17 },
  input: {
    ...appFonts.mdRegular,
    color: baseColors.black,
    padding: 0,
    outlineWidth: 0,
  } as object,
  hiddenInput: { minHeight: 54 },
  error: { marginTop: spacing.s0 },
});
