export { SelectField } from './SelectField';
export {
  LOGO_SIZE,
  SELECT_HEIGHT,
  WithSelectFieldBase,
  type SelectFieldProps,
  type Selection,
  type SelectOption,
} from './useSelectField';
