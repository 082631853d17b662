/*
 * Lets a member ask for a mail that leads to a new password. The hook keeps the typed address and
 * sends the request, while the loading flag and the error come from the store. When the request
 * ends without an error the screen goes back; otherwise it stays and shows the message under the
 * field. Typing again removes that message.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors } from '@/session';
import { commonPadding, spacing } from '@/theme';
import { Button, ScrollView, Text } from '@/ui';

import { EmailInput, getAddressErrorKey } from '../steps/EmailInput';

interface Props extends ScreenProps {
  /** The address that the member has typed before. */
  email?: string;
}

const MAX_LENGTH = 200;

function useResetPassword({ navigation, email: given = '' }: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectors.isResetingPassword);
  const error = useAppSelector(selectors.getResetPasswordError) as
    { errorCode?: string } | undefined;
  const [email, setEmail] = useState(given);
  // Starts false because the store may still hold an error from an earlier visit, and the effect
  // that clears it runs only after the first render.
  const [showError, setShowError] = useState(false);

  useEffect(() => {
    // What was said of an earlier address is not true of this one.
    dispatch(actions.clearResetPasswordError());
  }, [dispatch]);
  // Runs for failed requests too, so the error decides: with one the member stays here and can
  // correct the address.
  useRequestEnd(isLoading, () => {
    if (!error) navigation.goBack();
  });

  // An error code without a text of its own, or no code at all, falls back to the general message.
  const errorKey = getAddressErrorKey(error?.errorCode) ?? 'resetPasswordNotCompleted';
  return {
    i18n,
    email,
    isLoading,
    errorMessage: showError && error ? i18n.t(errorKey) : '',
    // Without an error only the text changes. With one, the stored error and the flag are both
    // reset, as the message spoke of the address before this edit.
    onChangeEmail(text: string) {
      setEmail(text);
      if (!error) return;
      dispatch(actions.clearResetPasswordError());
      setShowError(false);
    },
    // The flag goes up before the request, so that an error from this attempt is shown as soon as
    // it is in the store.
    sendResetEmail() {
      setShowError(true);
      void dispatch(actions.resetPassword(email));
    },
  };
}

function ResetPasswordView(props: ReturnType<typeof useResetPassword>) {
  const { i18n, email, isLoading, errorMessage, onChangeEmail, sendResetEmail } = props;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text role="heading" size="xlBold" style={styles.title}>
        {i18n.t('reset_password')}
      </Text>
      <EmailInput
        name={i18n.t('email')}
        value={email}
        onChangeText={onChangeEmail}
        error={errorMessage}
        maxLength={MAX_LENGTH}
        testID="resetPassword:id/email"
      />
      <Button
        label={i18n.t('sendResetEmail')}
        type={isLoading ? 'processing' : 'primary'}
        disabled={isLoading}
        onPress={sendResetEmail}
        style={styles.send}
        testID="resetPassword:id/send"
      />
    </ScrollView>
  );
}

export const WithResetPasswordBase = withLogic(useResetPassword);
/** Has the way to a new password mailed. */
export const ResetPassword = WithResetPasswordBase(ResetPasswordView);

const styles = StyleSheet.create({
  content: { padding: commonPadding },
  title: { textAlign: 'center', marginBottom: spacing.s3 },
  send: { marginTop: spacing.s1 },
});
