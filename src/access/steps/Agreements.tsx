import { useEffect } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { openUrl } from '@/core/utils/links';
import { replacePDFLinks } from '@/core/utils/parsers';
import { Platform } from '@/platform/os';
import { actions, constants, selectors } from '@/session';
import { baseColors } from '@/theme';
import { Text } from '@/ui';

const { PRIVACY_POLICY, TERMS_OF_SERVICE } = constants;

/** Loads the agreements of the programme at hand. */
function useAgreements(): void {
  const dispatch = useAppDispatch();
  const isRetail = useAppSelector(selectors.isRetail);
  const { companyId, partnerId } = useAppSelector(selectors.getCompany);
  useEffect(() => {
    if (!(isRetail ? partnerId : companyId)) return;
    const owner = isRetail ? { partnerId, isRetail } : { companyId };
    void dispatch(actions.getTermsOfService(owner));
    void dispatch(actions.getPrivacyPolicy(owner));
  }, [dispatch, isRetail, companyId, partnerId]);
}

interface Props {
  /** What the member does with them, before their names. */
  introduction: string;
  navigation: AppNavigation;
  style?: React.ComponentProps<typeof Text>['style'];
}

/** Names the terms of service and the privacy policy; a press shows them. */
export function Agreements({ introduction, navigation, style }: Props) {
  const i18n = useTranslator();
  const termsOfService = useAppSelector(selectors.getTermsOfService);
  const privacyPolicy = useAppSelector(selectors.getPrivacyPolicy);
  useAgreements();

  const showPage = (policyType: string, title: string) =>
    navigation.push(ROUTES.renderPolicy(), { policyType, title });
  const openPolicy = {
    [TERMS_OF_SERVICE]() {
      const { terms_url, content = '' } = termsOfService;
      if (terms_url) openUrl(terms_url);
      else {
        const text = Platform.OS === 'android' ? replacePDFLinks(content) : content;
        showPage(text, i18n.t('auth.signUp.termsOfService'));
      }
    },
    [PRIVACY_POLICY]: () =>
      showPage(privacyPolicy.content ?? '', i18n.t('auth.signUp.privacyPolicy')),
  };

  const link = (kind: keyof typeof openPolicy) => (
    <Text
      {...getAttributes(i18n.t(kind), `register/id:${kind}`, 'link', true)}
      color={baseColors.secondary}
      onPress={openPolicy[kind]}
    >
      {i18n.t(kind)}
    </Text>
  );
  return (
    <Text size="smRegular" style={style}>
      {introduction} {link(TERMS_OF_SERVICE)} {i18n.t('and')} {link(PRIVACY_POLICY)}
    </Text>
  );
}
