/*
 * Offers the ways to sign in to the current programme and reports the chosen one to the wizard
 * through callback, or starts an outside sign-on itself. The hook first waits for the programme to
 * be ready; then a timer lifts wait and the choices appear. Where SAML is the sole way in, its
 * sign-on starts by itself at that moment. The view only draws what the hook returns, with a
 * loading overlay over both of its states.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isFernwise, rememberMeEnabled } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';
import { spacing } from '@/theme';
import { BlockingLoading, Button, Switch, Text } from '@/ui';

import { Logo } from '../screens/Logo';
import { sso } from '../services/sso';
import { useSocialSignIn, type SocialService } from '../services/useSocialSignIn';
import { useSamlReturn, useUnfinishedRegistration } from '../wizards/signInEvents';
import { useEditionProgram } from '../wizards/useEditionProgram';
import type { StepProps } from '../wizards/wizard';

import { SignOnChoices } from './SignOnChoices';
import { StepPage } from './StepPage';

const { DELAY_RENDER_TIME, LOGIN_ITEM_IDS, SSO_CONTEXT } = constants;

interface Props extends StepProps {
  /** False on a step that the wizard has opened: the programme has been named by then. */
  isAdvancedShown?: boolean;
}

function useSignInSelection(props: Props) {
  const { navigation, step, callback, isAdvancedShown } = props;
  const dispatch = useAppDispatch();
  // Shadows the global setTimeout within this hook, so the timer below is one of useTimers.
  const { setTimeout } = useTimers();
  const { signIn: signInSocially } = useSocialSignIn();
  const partnerSso = useAppSelector(selectors.getPartner).sso;
  const company = useAppSelector(selectors.getCompany);
  const isOnlySamlEnabled = useAppSelector(selectors.isOnlySamlEnabled);
  const isRetail = useAppSelector(selectors.isRetail);
  // An omitted isAdvancedShown is undefined and counts as shown; an explicit false is needed to
  // turn it off. The same test decides isAdvancedOffered below.
  const isProgramReady = useEditionProgram(isAdvancedShown !== false, { isEachVisit: true });
  // Goes from true to false once and is never set back, so the choices stay on the screen after
  // they first appear.
  const [wait, setWait] = useState(true);
  const isCheckingSamlStatus = useSamlReturn(props);
  useUnfinishedRegistration(navigation);

  // Serves both the SAML button and the automatic start, so the two log the same event.
  const samlSignIn = () => {
    tracker.logEvent('login', { method: 'saml' });
    sso.triggerSamlSSO(company);
  };
  // Does nothing until the programme is ready. If readiness is lost and comes back after the
  // choices have appeared, wait is false and the early return keeps SAML from starting a second
  // time.
  useEffect(() => {
    if (!isProgramReady || !wait) return;
    // With SAML alone, the choices are held back for DELAY_RENDER_TIME while the sign-on starts at
    // once. Otherwise the delay is 0 and they appear on the next timer turn.
    setTimeout(() => setWait(false), isOnlySamlEnabled ? DELAY_RENDER_TIME : 0);
    if (isOnlySamlEnabled) samlSignIn();
    // What is known of the programme on arrival decides.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isProgramReady]);

  // partnerLabels carries two facts. Without a partner sign-on it is falsy and hides the button;
  // with one that has no labels it is {}, which is truthy and keeps the button.
  return {
    wait,
    isLoading: isCheckingSamlStatus || !isProgramReady,
    partnerLabels: partnerSso && (partnerSso.label_login ?? {}),
    isAdvancedOffered: isAdvancedShown !== false && !isRetail,
    samlSignIn,
    // The partner's sign-on leaves through sso and doesn't call the wizard's callback here.
    signInPartnerSSO() {
      tracker.logEvent('login', { method: 'partnerSSO' });
      sso.triggerSSO({ target: partnerSso?.uri ?? '' }, SSO_CONTEXT.signIn);
    },
    // The wizard hears of the choice once there is a token, not when the button is pressed. It
    // gets the service both as the chosen item and as ssotype, next to the token.
    socialSignIn: (service: SocialService) =>
      signInSocially(service, (token) => {
        // Logged in lower case: 'Facebook' becomes 'facebook', in line with 'saml' above.
        tracker.logEvent('login', { method: service.toLowerCase() });
        callback(step, service, { ssotype: service, token });
      }),
    // No item is named here, which is how the wizard can tell the address from a social service or
    // the advanced way.
    signIn: () => callback(step),
    advancedSignIn: () => callback(step, LOGIN_ITEM_IDS.advanced),
    toggleRemember: () => dispatch(actions.toggleRememberMe()),
  };
}

function SignInSelectionView(props: ReturnType<typeof useSignInSelection>) {
  const { partnerLabels } = props;
  const i18n = useTranslator();
  const isFernwiseBuild = useAppSelector(isFernwise);
  const isRememberMeShown = useAppSelector(rememberMeEnabled);
  const rememberMe = useAppSelector(selectors.getRememberMe);
  // The hooks all stand above this return, because React needs the same hooks in the same order on
  // each render. A new one must go above it too.
  if (props.wait) {
    return (
      <View style={styles.screen}>
        <BlockingLoading isLoading={props.isLoading} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <StepPage>
        <Logo />
        {partnerLabels && (
          <Button
            label={partnerLabels[i18n.acceptLanguage()] ?? Object.values(partnerLabels)[0] ?? ''}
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
}

export const WithSignInSelectionBase = withLogic(useSignInSelection);
/** Every way in which members of the programme at hand can sign in. */
export const SignInSelection = WithSignInSelectionBase(SignInSelectionView);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  question: { marginTop: spacing.s4, marginBottom: spacing.s1, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  switchLabel: { flex: 1, textAlign: 'right' },
});
