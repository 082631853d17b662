/*
 * Draws the page that asks for the e-mail address, with a continue button and a link to sign up.
 * The lookup and what follows from it come from WithSignInEmailBase; the view itself reads only
 * the edition from the store and sets the header title.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isQuarn } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { EmailInput } from '../EmailInput';
import { StepPage } from '../StepPage';

import { WithSignInEmailBase } from './useSignInEmail';

/** Asks for the e-mail address and finds out how it signs in. */
export const SignInEmail = WithSignInEmailBase(function SignInEmail(props) {
  // username can be undefined before anything is entered; the input gets an empty string instead,
  // which keeps it a controlled one throughout.
  const { navigation, username, isBusy, setUsername, checkEmail, onSignUp } = props;
  const i18n = useTranslator();
  const isQuarnEdition = useAppSelector(isQuarn);
  // Done in a layout effect, ahead of painting, so that the header does not first appear with
  // another title.
  useLayoutEffect(() => navigation.setOptions({ title: i18n.t('signin') }), [navigation, i18n]);
  // isBusy covers more than the lookup, so the address and the sign-up link also stay locked
  // during a sign-in or while an account is being created.
  return (
    <StepPage>
      <View style={styles.band} />
      <EmailInput
        name={i18n.t('emailaddress')}
        value={username ?? ''}
        onChangeText={setUsername}
        returnKeyType="next"
        editable={!isBusy}
        onSubmitEditing={checkEmail}
        testID="signin:id/emailInput"
      />
      <Button
        label={i18n.t('continue')}
        type={isBusy ? 'processing' : 'primary'}
        useQuarnColors={isQuarnEdition}
        onPress={checkEmail}
        testID="signin:id/continue"
      />
      <View style={styles.row}>
        <Text size="smRegular" color={baseColors.grey40}>
          {i18n.t('dontHaveAccount')}{' '}
        </Text>
        <Button
          type="text"
          size="small"
          label={i18n.t('signup')}
          onPress={onSignUp}
          disabled={isBusy}
          style={styles.link}
          testID="signin:id/signup"
        />
      </View>
    </StepPage>
  );
});

const styles = StyleSheet.create({
  band: { height: spacing.s3 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { paddingHorizontal: 0 },
});
