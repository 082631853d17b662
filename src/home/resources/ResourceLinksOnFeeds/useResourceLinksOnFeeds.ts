import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';

import { getDashboardResourceLinks, isLoadingResourceLinks } from '../selectors';

interface Props {
  navigation: AppNavigation;
}

export const WithResourceLinksOnFeedsBase = withLogic(function useResourceLinksOnFeeds({
  navigation,
}: Props) {
  const i18n = useTranslator();
  return {
    items: useAppSelector(getDashboardResourceLinks),
    isLoading: useAppSelector(isLoadingResourceLinks),
    title: i18n.t('quickLinkTitle'),
    viewAllText: i18n.t('viewAllButton'),
    goToAll() {
      tracker.logEvent('resources', { event: 'goToAll', from: 'feeds' });
      navigation.push(ROUTES.resourcesList());
    },
  };
});
