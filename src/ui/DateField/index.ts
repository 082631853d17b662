export { DATE_MODES, DateField, type DateFieldProps } from './DateField';
