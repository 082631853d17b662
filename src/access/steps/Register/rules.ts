import { isEmail } from '@/core/utils/validation';
import { constants } from '@/session';

const { POLICY_FIELD_NAME, POSSIBLE_TYPES } = constants;

export type Field = constants.RegistrationField;
export type Value = string | boolean;
/** A registration as the platform takes it. */
export type Account = Record<string, unknown>;

export const NAMES = ['firstName', 'lastName'];

/** Some keyboards add a blank to an address that they suggest. */
const withoutBlanks = (name: string, value: Value): Value =>
  name === 'email' ? String(value).trim() : value;

/** The key of the text that says what is wrong with a field; "" when it is right. */
export function findMistake(name: string, typed: Value): string {
  const value = withoutBlanks(name, typed);
  if (name === 'email' && value && !isEmail(String(value))) return 'resetPasswordInvalidValue';
  if (name === POLICY_FIELD_NAME && value !== true) return 'policyAgreeError';
  return String(value).trim() ? '' : 'required';
}

/** What the form sends of its fields. */
export const collect = (fields: Field[], fieldValue: (name: string) => Value): Account =>
  Object.fromEntries(
    fields.map(({ name, type }) => {
      const value = withoutBlanks(name, fieldValue(name));
      return [name, type === POSSIBLE_TYPES.bool ? Number(Boolean(value)) : value];
    }),
  );

/** Whether the account is the one that was created, but perhaps for the member's names. */
export const isCreated = (account: Account, created?: Account): boolean =>
  Boolean(created) &&
  Object.keys(account).every((name) => NAMES.includes(name) || account[name] === created?.[name]);
