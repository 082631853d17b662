/*
 * Lays out the form for resetting a password: a heading, the address field with its message, and
 * the button that sends. It keeps no state; the hook in useResetPassword supplies the values and
 * handlers.
 */
import { StyleSheet } from 'react-native';

import { commonPadding, spacing } from '@/theme';
import { Button, ScrollView, Text } from '@/ui';

import { EmailInput } from '../../steps/EmailInput';

import { WithResetPasswordBase } from './useResetPassword';

/**
 * Limits what can be typed into the field. The hook does not check the length again before
 * sending.
 */
const MAX_LENGTH = 200;

/** Has the way to a new password mailed. */
export const ResetPassword = WithResetPasswordBase(function ResetPassword(props) {
  const { i18n, email, isLoading, errorMessage, onChangeEmail, sendResetEmail } = props;
  // While a request runs the button is disabled, so a second press cannot send another mail.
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
});

const styles = StyleSheet.create({
  content: { padding: commonPadding },
  title: { textAlign: 'center', marginBottom: spacing.s3 },
  send: { marginTop: spacing.s1 },
});
