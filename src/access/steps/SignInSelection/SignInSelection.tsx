/*
 * Draws the sign-in choices from what useSignInSelection returns, and reads from the store just
 * what concerns the display: the edition, and the remember-me switch with its value. While wait
 * holds there is only the loading overlay; after that come the logo, the partner button, the
 * shared SignOnChoices, the switch and the advanced way, each optional one behind its own
 * condition.
 */
import { StyleSheet, View } from 'react-native';

import { isFernwise, rememberMeEnabled } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors } from '@/session';
import { spacing } from '@/theme';
import { BlockingLoading, Button, Switch, Text } from '@/ui';

import { Logo } from '../../screens/Logo';
import { SignOnChoices } from '../SignOnChoices';
import { StepPage } from '../StepPage';

import { WithSignInSelectionBase } from './useSignInSelection';

/** Every way in which members of the programme at hand can sign in. */
export const SignInSelection = WithSignInSelectionBase(function SignInSelection(props) {
  // Falsy when the partner has no sign-on, which leaves its button out. An empty object still
  // shows the button, and a missing or empty label for the member's language falls back to the
  // translated signin_with_trelwick.
  const { partnerLabels } = props;
  const i18n = useTranslator();
  const isFernwiseBuild = useAppSelector(isFernwise);
  const isRememberMeShown = useAppSelector(rememberMeEnabled);
  const rememberMe = useAppSelector(selectors.getRememberMe);
  // New hooks belong above this return: React counts on the same hooks running on each render, and
  // wait changes while the screen is mounted.
  if (props.wait) {
    return (
      <View style={styles.screen}>
        <BlockingLoading isLoading={props.isLoading} />
      </View>
    );
  }
  // The overlay comes after StepPage so that it lies over the choices while a SAML return is being
  // checked.
  return (
    <View style={styles.screen}>
      <StepPage>
        <Logo />
        {partnerLabels && (
          <Button
            label={partnerLabels[i18n.acceptLanguage()] || i18n.t('signin_with_trelwick')}
            onPress={props.signInPartnerSSO}
            testID="signin:id/partner"
          />
        )}
        {isFernwiseBuild && (
          <Text size="mdBold" style={styles.question}>
            {i18n.t('not_a_trelwick_member')}
          </Text>
        )}
        <SignOnChoices
          kind="signin"
          onSocial={props.socialSignIn}
          onEmail={props.signIn}
          onSaml={props.samlSignIn}
        />
        {isRememberMeShown && (
          <View style={styles.row}>
            <Text size="mdBold" style={styles.switchLabel}>
              {i18n.t('keep_me_signed_in')}
            </Text>
            <Switch
              value={rememberMe}
              onValueChange={props.toggleRemember}
              accessibilityLabel={i18n.t('keep_me_signed_in')}
            />
          </View>
        )}
        {props.isAdvancedOffered && (
          <Button
            type="text"
            label={i18n.t('advancedLogIn')}
            onPress={props.advancedSignIn}
            testID="signin:id/advanced"
          />
        )}
      </StepPage>
      <BlockingLoading isLoading={props.isLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  question: { marginTop: spacing.s4, marginBottom: spacing.s1, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  switchLabel: { flex: 1, textAlign: 'right' },
});
