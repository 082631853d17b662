/*
 * Draws one registration field according to its type: a labelled switch for a boolean, a password
 * input, or a plain text input for everything else. It keeps no state of its own: value, error and
 * the shown-password flag come in as props, and edits go out through the callbacks. Both text
 * branches start from the same set of input props, so errors, locking and the return key are
 * passed to them alike.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/session';
import { spacing } from '@/theme';
import { FieldError, Input, Switch, Text, type InputHandle, type InputProps } from '@/ui';

import { PasswordInput } from '../PasswordInput';

import type { Field, Value } from './rules';

const { POSSIBLE_TYPES } = constants;

interface Props {
  field: Field;
  value: Value;
  error: string;
  isDisabled: boolean;
  onChangeText: (text: string) => void;
  /**
   * Carries no value, because the receiver flips what it has stored; the switch's own new state is
   * not handed on.
   */
  onChangeBool: () => void;
  /** Of a password, and of every other one on the form. */
  isPasswordShown: boolean;
  togglePassword: () => void;
  isLast: boolean;
  onSubmitEditing: () => void;
  inputRef: Ref<InputHandle>;
}

/** What the phone offers to fill in. */
const AUTO_COMPLETE: Record<string, InputProps['autoComplete']> = {
  firstName: 'given-name',
  lastName: 'family-name',
  email: 'email',
  password: 'new-password',
};

/** Programmes name the employee id in two ways. */
const getLabelKey = (name: string) => (name === 'employee_id' ? 'employeeId' : name);

/** One entry of the registration form, drawn by its type. */
export function RegistrationField({ inputRef, ...props }: Props) {
  const { field, value, error, isDisabled, isPasswordShown, isLast } = props;
  const i18n = useTranslator();
  const label = i18n.t(getLabelKey(field.name));
  const testID = `register:id/${field.name}`;

  // Returns before the text props are built, so a switch gets neither inputRef nor
  // onSubmitEditing, and its ref stays unset for a caller that moves focus along the form.
  if (field.type === POSSIBLE_TYPES.bool) {
    return (
      <View style={styles.spaced}>
        <View style={styles.row}>
          <Text size="smRegular" style={styles.label}>
            {label}
          </Text>
          <Switch
            value={value === true}
            onValueChange={props.onChangeBool}
            disabled={isDisabled}
            accessibilityLabel={label}
            testID={testID}
          />
        </View>
        {error ? <FieldError error={error} /> : null}
      </View>
    );
  }

  // On the last field the return key says done and the keyboard closes; on the others it says next
  // and the keyboard stays up while focus can move on. Names without an entry in AUTO_COMPLETE
  // leave autoComplete undefined.
  const input: InputProps = {
    name: label,
    value: String(value),
    onChangeText: props.onChangeText,
    error,
    showErrorBorder: true,
    autoComplete: AUTO_COMPLETE[field.name],
    editable: !isDisabled,
    returnKeyType: isLast ? 'done' : 'next',
    blurOnSubmit: isLast,
    onSubmitEditing: props.onSubmitEditing,
    ref: inputRef,
    testID,
  };
  if (field.type === POSSIBLE_TYPES.password) {
    return <PasswordInput {...input} isShown={isPasswordShown} toggle={props.togglePassword} />;
  }
  return (
    <Input
      {...input}
      autoCapitalize={(field.autoCapitalize ?? 'none') as InputProps['autoCapitalize']}
      autoCorrect={false}
      keyboardType={(field.keyboardType ?? 'default') as InputProps['keyboardType']}
    />
  );
}

const styles = StyleSheet.create({
  spaced: { marginTop: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  label: { flex: 1 },
});
