import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { addToast, TOAST_TYPES } from '@/app/requests';
import { ROUTES } from '@/app/routes';
import { useAppDispatch, useAppSelector } from '@/app/state';
import { tracker } from '@/app/tracker';
import { useRequestEnd } from '@/app/useRequestEnd';
import { useTranslator } from '@/app/useTranslator';
import { actions, selectors } from '@/session';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Input, Text } from '@/ui';

import type { StepProps } from './types';

/** What the server's refusal says under the password field. */
const FIELD_ERRORS: Record<string, string | undefined> = {
  wrong_password: 'signIn.wrongPassword',
  account_not_found: 'signIn.invalidLogin',
  account_lock: 'signIn.accountLocked',
  missing_field: 'signIn.missingPassword',
};

/** Asks for the password of an address that has an account, and signs in. */
export function SignInPassword({ navigation, route }: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const username = String(route.params?.username ?? '');
  const isLogining = useAppSelector(selectors.isLogining);
  const loginError = useAppSelector(selectors.getLoginError);
  const [password, setPassword] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const [obfuscate, setObfuscate] = useState(true);

  useLayoutEffect(() => navigation.setOptions({ title: i18n.t('signin') }), [navigation, i18n]);

  useRequestEnd(isLogining, () => {
    if (!loginError) return;
    const body = loginError as { errorCode?: string; displayMessage?: string };
    const key = FIELD_ERRORS[body.errorCode ?? ''];
    if (key) {
      setErrorMessage(i18n.t(key));
      return;
    }
    const title =
      body.errorCode === 'invalid_password'
        ? 'registration.login.resetPasswordHeading'
        : 'registration.login.errorHeading';
    const message = body.displayMessage || i18n.t('registration.generalError');
    dispatch(addToast(TOAST_TYPES.DANGER, undefined, message, i18n.t(title)));
  });

  const signIn = () => {
    if (!password) {
      setErrorMessage(i18n.t('signIn.missingPassword'));
      return;
    }
    setErrorMessage('');
    dispatch(actions.clearLoginError());
    dispatch(actions.updateRememberEmail(username, true));
    tracker.logEvent('login', { method: 'tavlin' });
    void dispatch(actions.login({ username, password, rememberMe: true }));
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Text color={baseColors.grey40}>{username}</Text>
      <Input
        name={i18n.t('password')}
        value={password}
        onChangeText={setPassword}
        secureTextEntry={obfuscate}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        editable={!isLogining}
        error={errorMessage}
        onSubmitEditing={signIn}
        testID="signin:id/passwordInput"
        iconMode="custom"
        icon={{
          iconName: obfuscate ? 'eye-outline' : 'eye-off-outline',
          iconType: 'material-community',
          callback: () => setObfuscate(!obfuscate),
          accessibilityLabel: `${i18n.t('password')}: ${i18n.t(obfuscate ? 'show' : 'hide')}`,
        }}
      />
      <Button
        label={i18n.t('continue')}
        type={isLogining ? 'processing' : 'primary'}
        onPress={signIn}
        testID="signin:id/signIn"
      />
      <Button
        type="text"
        label={i18n.t('forgotpassword')}
        onPress={() => navigation.push(ROUTES.resetPassword(), { email: username })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: commonPadding, paddingTop: spacing.s7, gap: spacing.s4 },
});
