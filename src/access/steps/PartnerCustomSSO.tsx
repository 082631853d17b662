import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors } from '@/session';
import { spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { Logo } from '../screens/Logo';
import { sso } from '../services/sso';
import type { StepProps } from '../wizards/wizard';

import { StepPage } from './StepPage';

function usePartnerCustomSSO({ step, callback }: StepProps) {
  const i18n = useTranslator();
  const { sso: partnerSSO = {} } = useAppSelector(selectors.getPartner);
  const { uri, logout, partnerSSOTitle, partnerSSOMemberLabel, partnerSSONonMemberLabel } =
    partnerSSO;

  const language = i18n.acceptLanguage();
  const isMember = i18n.t('registration.signup.isTrelwickMember');
  const isNotMember = i18n.t('registration.signup.isNotTrelwickMember');
  return {
    hasSignOn: Boolean(uri),
    // Neither a question nor its answers may be blank in a language that the partner has no words for.
    subtitle: partnerSSOTitle?.[language] || i18n.t('registration.signup.areYouTrelwickMember'),
    label: partnerSSOMemberLabel?.[language] || isMember,
    noSsoLabel: partnerSSONonMemberLabel?.[language] || isNotMember,
    signUpPartnerSSO() {
      tracker.logEvent('Registration_isTRW');
      if (uri) sso.triggerSSO({ target: uri, logout }, constants.SSO_CONTEXT.signUp);
    },
    signUp() {
      tracker.logEvent('Registration_isNotTRW');
      callback(step);
    },
  };
}

function PartnerCustomSSOView(props: ReturnType<typeof usePartnerCustomSSO>) {
  const { hasSignOn, subtitle, label, noSsoLabel, signUpPartnerSSO, signUp } = props;
  const i18n = useTranslator();
  return (
    <StepPage>
      <Logo />
      <Text role="heading" size="xlBold" style={styles.question}>
        {hasSignOn ? subtitle : i18n.t('auth.createYourAccount').trim()}
      </Text>
      <View style={styles.answers}>
        {hasSignOn ? (
          <>
            <Button label={label} onPress={signUpPartnerSSO} testID="signup:id/partnerMember" />
            <Button
              type="whiteOutline"
              label={noSsoLabel}
              onPress={signUp}
              testID="signup:id/notPartnerMember"
            />
          </>
        ) : (
          // Nobody signs on with this partner, so there is nothing to ask.
          <Button label={i18n.t('signup')} onPress={signUp} testID="signup:id/notPartnerMember" />
        )}
      </View>
    </StepPage>
  );
}

export const WithPartnerCustomSSOBase = withLogic(usePartnerCustomSSO);
/** Asks whether the member belongs to the partner, whose members sign up through its own sign-on. */
export const PartnerCustomSSO = WithPartnerCustomSSOBase(PartnerCustomSSOView);

const styles = StyleSheet.create({
  question: { textAlign: 'center', marginBottom: spacing.s3 },
  answers: { gap: spacing.s2 },
});
