/*
 * Draws the sign-up choices, or a failure text with a retry button when the programme couldn't be
 * loaded. Both the appearance of the screen and the retry button run clear, which loads the
 * programme afresh.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { BlockingLoading, Button, OnAppear, Text } from '@/ui';

import { Logo } from '../../screens/Logo';
import { SignOnChoices } from '../SignOnChoices';
import { StepPage } from '../StepPage';

import { WithSignUpSelectionBase } from './useSignUpSelection';

/** Every way in which a new member can create the account. */
export const SignUpSelection = WithSignUpSelectionBase(function SignUpSelection(props) {
  // hasFailed is false while a load runs. A retry therefore swaps the failure for the choices at
  // once, under the loading overlay, and the failure returns if the load ends with an error again.
  const { wait, isLoading, hasFailed, clear } = props;
  const i18n = useTranslator();
  return (
    <View style={styles.screen}>
      <OnAppear action={() => void clear()} />
      {!wait && (
        <StepPage>
          <Logo />
          {hasFailed ? (
            <>
              <Text role="alert" style={styles.failure}>
                {i18n.t('registration.generalError')}
              </Text>
              <Button label={i18n.t('core.noConnection.button')} onPress={() => void clear()} />
            </>
          ) : (
            <SignOnChoices
              kind="signup"
              onSocial={props.socialSignUp}
              onEmail={props.emailSignUp}
              onSaml={props.samlSignUp}
            />
          )}
        </StepPage>
      )}
      <BlockingLoading isLoading={isLoading && !wait} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { textAlign: 'center' },
});
