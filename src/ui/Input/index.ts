export { getScaledFontHeight, getScaledHeightOfInputs } from './scaling';
export {
  TavlinFormInput as Input,
  type FormInputHandle as InputHandle,
  type FormInputProps as InputProps,
} from './TavlinFormInput';
