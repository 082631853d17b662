/*
 * Decides whether the earn bar is visible, logs its first appearance, and opens the rewards
 * details when it is pressed.
 */
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';

import { DETAILS_TABS } from '../../constants';
import * as selectors from '../../selectors';

interface Props {
  navigation: AppNavigation;
  /** The screen around it has loaded its data. */
  isFirstLoaded?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export const WithRewardsBalanceBase = withLogic(function useRewardsBalance({
  navigation,
  isFirstLoaded = false,
}: Props) {
  const i18n = useTranslator();
  const currencyName = useAppSelector(selectors.externalRewardName);
  const isRewardsEnabled = useAppSelector(selectors.isRewardsEnabled);
  // Needs both conditions. `isFirstLoaded` defaults to false, so a caller that leaves it out stays
  // on the placeholder.
  const isShown = isFirstLoaded && isRewardsEnabled;
  // Remembers across renders that the view was logged, without causing a render itself. If
  // `isShown` goes true, false and true again, the event is still sent once per mount.
  const isSeen = useRef(false);
  useEffect(() => {
    if (!isShown || isSeen.current) return;
    isSeen.current = true;
    tracker.logEvent('Dashboard_View_EarnPoints');
  }, [isShown]);
  return {
    isFirstLoaded,
    isShown,
    rewardsButtonText: i18n.t('rewardsHowDoIEarn', { currencyName }),
    onPress() {
      tracker.logEvent('Dashboard_Click_EarnPoints');
      navigation.push(ROUTES.rewardsDetails(), { activeTab: DETAILS_TABS.earn });
    },
  };
});
