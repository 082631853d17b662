/*
 * Draws the password step: the username in grey for the member to check, and PasswordEntry below
 * it. It keeps no state; what is typed, sent or refused comes in through props from
 * useSignInPassword and is spread into PasswordEntry as it is.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isQuarn } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { PasswordEntry } from '../PasswordEntry';
import { StepPage } from '../StepPage';

import { WithSignInPasswordBase } from './useSignInPassword';

/** Asks for the password of an address that has an account, and signs in. */
export const SignInPassword = WithSignInPasswordBase(function SignInPassword(props) {
  const { navigation, username } = props;
  const i18n = useTranslator();
  const isQuarnEdition = useAppSelector(isQuarn);
  // A layout effect runs before the screen is painted, so the header takes its title without a
  // visible change.
  useLayoutEffect(() => navigation.setOptions({ title: i18n.t('signin') }), [navigation, i18n]);
  return (
    <StepPage>
      <View style={styles.band} />
      <Text color={baseColors.grey40}>{username}</Text>
      <PasswordEntry {...props} label={i18n.t('continue')} useQuarnColors={isQuarnEdition} />
    </StepPage>
  );
});

const styles = StyleSheet.create({ band: { height: spacing.s3 } });
