import { Input, type InputProps } from '@/ui';

/** What the platform's refusals of an address say. */
const ERROR_KEYS = new Map([
  ['missing_field', 'resetPasswordMissingField'],
  ['invalid_parameter_value', 'resetPasswordInvalidValue'],
  ['resource_not_found', 'resetPasswordNotFound'],
]);

/** The key of the text under a refused address, if it is the address that is wrong. */
export const getAddressErrorKey = (errorCode = '') => ERROR_KEYS.get(errorCode);

export const EmailInput = (field: InputProps) => (
  <Input
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    {...field}
  />
);
