import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';

import type { AdornmentProps } from './Adornment';

type NativeProps = Omit<TextInputProps, 'value' | 'style' | 'onFocus'>;

export interface FormInputProps extends NativeProps, AdornmentProps {
  ref?: Ref<FormInputHandle>;
  value?: string | number | null;
  /** The label; it wins over `label`. */
  name?: string;
  label?: string;
  error?: string;
  showErrorBorder?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  stylesss?: { inputValidationError?: StyleProp<TextStyle> };
  noDefaultMargins?: boolean;
  /** An explanation behind a help icon; it opens with `navigation`. */
  helperText?: string | null;
  navigation?: AppNavigation;
  isSearchBar?: boolean;
  /** Makes the field a press target, which never keeps the focus. */
  onPressInput?: () => void;
  focusCallback?: () => void;
  /** Gets the native text field once, for the focus that goes from field to field. */
  returnRef?: (field: TextInput | null) => void;
  returnLayoutMeasurements?: (x: number, y: number) => void;
  /** Greys the box; `editable` alone decides about typing. */
  disabled?: boolean;
  rightAlignText?: boolean;
  fadedName?: boolean;
  /** A warning under the box. */
  inputHelper?: ReactNode;
  heightInputContainerStyle?: StyleProp<ViewStyle>;
  mainInputContainerStyle?: StyleProp<TextStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  isSmallActiveLabel?: boolean;
  biggerContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface FormInputHandle {
  focusField(): void;
}
