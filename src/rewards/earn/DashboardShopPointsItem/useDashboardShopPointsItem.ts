import { useEffect, useRef } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useFirstLoaded } from '@/core/utils/firstLoading';

import * as selectors from '../../selectors';

interface Props {
  navigation: AppNavigation;
}

export const WithDashboardShopPointsItem = withLogic(function useDashboardShopPointsItem({
  navigation,
}: Props) {
  const i18n = useTranslator();
  const { numRedeemable = 0, externalRewardName = '' } = useAppSelector(selectors.getRewards);
  const isLoadingRewards = Boolean(useAppSelector(selectors.isLoadingRewards));
  const isRewardsEnabled = useAppSelector(selectors.isRewardsEnabled);
  const isFirstLoadedRewards = useFirstLoaded(isLoadingRewards);

  const isShown = isLoadingRewards || isRewardsEnabled;
  const seenByUser = useRef(false);
  useEffect(() => {
    if (!isShown || seenByUser.current) return;
    seenByUser.current = true;
    tracker.logEvent('Dashboard_View_RewardsCart');
  }, [isShown]);

  return {
    isShown,
    isLoadingRewards,
    numRedeemable,
    rewardName: externalRewardName,
    label: i18n.t('rewards'),
    /** Until a load of the balance has ended, it isn't known whether there is a store. */
    onPress: isFirstLoadedRewards
      ? () => {
          tracker.logEvent('Dashboard_Click_RewardsCart');
          navigation.push(ROUTES.rewards());
        }
      : undefined,
  };
});
