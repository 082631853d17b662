/*
 * Asks for the password that goes with a username settled before this step, then signs in. The
 * hook keeps the username and the typed password, and takes the request and its error texts from
 * usePasswordSignIn. The view gets that result merged with the step's own props and passes the lot
 * on to PasswordEntry.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isQuarn } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { useUnfinishedRegistration } from '../wizards/signInEvents';
import type { StepProps } from '../wizards/wizard';

import { PasswordEntry } from './PasswordEntry';
import { StepPage } from './StepPage';
import { usePasswordSignIn } from './usePasswordSignIn';

interface Props extends StepProps {
  username?: string;
}

/**
 * Laid over the texts that usePasswordSignIn holds for every sign-in, where an entry here wins
 * over a common one with the same code.
 */
const ERRORS = { wrong_password: { password: 'signIn.wrongPassword' } };

function useSignInPassword({ navigation, route, username: given }: Props) {
  // The prop wins over the route parameter, and with neither the name is ''. useState keeps the
  // value of the first render, so a later change of either can't swap the name under a half-typed
  // password.
  const [username] = useState(given ?? String(route.params?.username ?? ''));
  const [password, setPassword] = useState('');
  const { isLogining, errorMessage, refuse, send } = usePasswordSignIn(ERRORS);
  useUnfinishedRegistration(navigation);
  return {
    username,
    password,
    isLogining,
    errorMessage,
    setPassword,
    // An empty password sends no request: refuse looks up missing_field and puts
    // signIn.missingPassword under the field.
    signIn: () => (password ? send(username, password) : refuse('missing_field')),
    onForgotPassword: () => navigation.push(ROUTES.resetPassword(), { email: username }),
  };
}

function SignInPasswordView(props: Props & ReturnType<typeof useSignInPassword>) {
  const { navigation, username } = props;
  const i18n = useTranslator();
  const isQuarnEdition = useAppSelector(isQuarn);
  useLayoutEffect(() => navigation.setOptions({ title: i18n.t('signin') }), [navigation, i18n]);
  return (
    <StepPage>
      <View style={styles.band} />
      <Text color={baseColors.grey40}>{username}</Text>
      <PasswordEntry {...props} label={i18n.t('continue')} useQuarnColors={isQuarnEdition} />
    </StepPage>
  );
}

export const WithSignInPasswordBase = withLogic(useSignInPassword);
/** Asks for the password of an address that has an account, and signs in. */
export const SignInPassword = WithSignInPasswordBase(SignInPasswordView);

const styles = StyleSheet.create({ band: { height: spacing.s3 } });
