import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { localFont } from '@/core/localFont';
import { Platform } from '@/platform/os';
import { appFonts, baseColors } from '@/theme';

/** For the focus that a screen gives to the field. */
export type TextAreaHandle = TextInput;

/** A text of several lines without a frame, as a page of its own or in a bar. */
export const TextArea = ({
  style,
  editable = true,
  ...rest
}: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    multiline
    accessibilityLabel={rest.placeholder}
    placeholderTextColor={baseColors.grey40}
    underlineColorAndroid="transparent"
    editable={editable}
    {...rest}
    style={[styles.field, localFont([appFonts.mdRegular, { color: baseColors.black }]), style]}
  />
);

const styles = StyleSheet.create({
  field: {
    padding: 0,
    // A browser's field has a ring, and stays at two lines.
    ...({ outlineStyle: 'none', fieldSizing: 'content' } as object),
    ...(Platform.OS === 'android' && { textAlignVertical: 'top' }),
  },
});
