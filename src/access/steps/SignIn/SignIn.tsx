/*
 * Lays out the sign-in page with its address and password entries, while WithSignInBase supplies
 * state and actions as props. PasswordEntry is given all of these props, so whatever the hook
 * returns reaches it too.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { spacing } from '@/theme';
import { Text, type InputHandle } from '@/ui';

import { EmailInput } from '../EmailInput';
import { PasswordEntry } from '../PasswordEntry';
import { StepPage } from '../StepPage';

import { WithSignInBase } from './useSignIn';

/** Asks for address and password at once, and signs in. */
export const SignIn = WithSignInBase(function SignIn(props) {
  // While isLogining holds, the address cannot be edited and so keeps matching the one that was
  // sent.
  const { username, isLogining } = props;
  const i18n = useTranslator();
  // Is null until the password entry has mounted, hence the optional call when the address field
  // passes focus on.
  const passwordField = useRef<InputHandle>(null);
  return (
    <StepPage>
      <Text role="heading" size="xxlBold" style={styles.heading}>
        {i18n.t('signin')}
      </Text>
      <EmailInput
        name={i18n.t('emailaddress')}
        value={username}
        onChangeText={props.setUsername}
        returnKeyType="next"
        blurOnSubmit={false}
        editable={!isLogining}
        error={props.errorMessageUsername}
        onSubmitEditing={() => passwordField.current?.focusField()}
      />
      <PasswordEntry {...props} ref={passwordField} label={i18n.t('signin')} />
    </StepPage>
  );
});

const styles = StyleSheet.create({ heading: { textAlign: 'center', marginVertical: spacing.s3 } });
