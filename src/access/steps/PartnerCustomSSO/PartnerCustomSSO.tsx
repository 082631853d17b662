import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { Logo } from '../../screens/Logo';
import { StepPage } from '../StepPage';

import { WithPartnerCustomSSOBase } from './usePartnerCustomSSO';

/** Asks whether the member belongs to the partner, whose members sign up through its own sign-on. */
export const PartnerCustomSSO = WithPartnerCustomSSOBase(function PartnerCustomSSO(props) {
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
});

const styles = StyleSheet.create({
  question: { textAlign: 'center', marginBottom: spacing.s3 },
  answers: { gap: spacing.s2 },
});
