export { getScaledFontHeight, getScaledHeightOfInputs } from './scaling';
export { TavlinFormInput as Input } from './TavlinFormInput';
export type { FormInputHandle as InputHandle, FormInputProps as InputProps } from './types';
