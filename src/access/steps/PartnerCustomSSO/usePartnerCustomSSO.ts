import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors } from '@/session';

import { sso } from '../../services/sso';
import type { StepProps } from '../../wizards/wizard';

export const WithPartnerCustomSSOBase = withLogic(function usePartnerCustomSSO({
  step,
  callback,
}: StepProps) {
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
});
