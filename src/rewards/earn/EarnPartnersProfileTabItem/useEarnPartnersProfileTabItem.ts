import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

interface Props {
  navigation: AppNavigation;
}

export const WithEarnPartnersProfileTabItemBase = withLogic(function useEarnPartnersProfileTabItem({
  navigation,
}: Props) {
  const i18n = useTranslator();
  return {
    title: i18n.t('myLinkedPartners'),
    openList: () => navigation.push(ROUTES.earnPartnersList()),
  };
});
