/*
 * Signs a member in with address and password on a single page. The hook holds both entries,
 * checks that neither is empty and leaves the request to usePasswordSignIn. withLogic joins it to
 * the view, which receives the hook's results as props.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors } from '@/session';
import { spacing } from '@/theme';
import { Text, type InputHandle } from '@/ui';

import type { StepProps } from '../wizards/wizard';

import { EmailInput } from './EmailInput';
import { PasswordEntry } from './PasswordEntry';
import { StepPage } from './StepPage';
import { usePasswordSignIn } from './usePasswordSignIn';

/**
 * Each error code leads to the field concerned and the key of its text. The code missing_field has
 * no entry here.
 */
const ERRORS = {
  wrong_password: { password: 'signIn.invalidLogin' },
  missing_email_address: { username: 'signIn.missingEmail' },
};

function useSignIn({ navigation }: StepProps) {
  const remembered = useAppSelector((state) => selectors.getUser(state).username);
  const query = useAppSelector(selectors.getLoginQueryParams);
  // The query wins over the remembered name. Both serve as a starting value only, so later changes
  // in the store do not overwrite what is typed.
  const [username, setUsername] = useState(query.username ?? remembered);
  // A query that carries both username and token fills the form completely, and signIn can be
  // pressed at once.
  const [password, setPassword] = useState(query.token ?? '');
  // refuse and send are held back from the view, which gets signIn in their place.
  const { refuse, send, ...request } = usePasswordSignIn(ERRORS);
  return {
    ...request,
    username,
    password,
    setUsername,
    setPassword,
    signIn() {
      // The address is checked first: with both entries empty, only missing_email_address is
      // reported, and nothing is sent.
      if (!username) refuse('missing_email_address');
      else if (!password) refuse('missing_field');
      else send(username, password);
    },
    onForgotPassword: () => navigation.push(ROUTES.resetPassword()),
  };
}

function SignInView(props: ReturnType<typeof useSignIn>) {
  const { username, isLogining } = props;
  const i18n = useTranslator();
  // Lets the return key of the address field move focus to the password; blurOnSubmit is off there
  // so that the keyboard stays open in between.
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
}

export const WithSignInBase = withLogic(useSignIn);
/** Asks for address and password at once, and signs in. */
export const SignIn = WithSignInBase(SignInView);

const styles = StyleSheet.create({ heading: { textAlign: 'center', marginVertical: spacing.s3 } });
