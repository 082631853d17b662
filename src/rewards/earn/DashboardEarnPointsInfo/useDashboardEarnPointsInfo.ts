/*
 * Prepares the levels and wording for the page that explains how points are earned. Whether
 * rewards are enabled decides most of the text: with them it speaks of the reward by name, without
 * them of healthy habits and plain levelling up. It reads the store and translates, but loads
 * nothing.
 */
import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { inSentence } from '@/i18n';

import { QUARTER } from '../../constants';
import * as selectors from '../../selectors';

/** Width and height of a level's icon. */
export const ICON_SIZE = 50;

interface Props {
  navigation: AppNavigation;
}

export const WithDashboardEarnPointsInfoBase = withLogic(function useDashboardEarnPointsInfo(
  _props: Props,
) {
  const i18n = useTranslator();
  const levels = useAppSelector(selectors.getCompanyLevels);
  const levelsFrequency = useAppSelector(selectors.getLevelsFrequency);
  const externalRewardName = useAppSelector(selectors.getExternalRewardName) ?? '';
  const isRewardsEnabled = useAppSelector(selectors.isRewardsEnabled);
  const customPoints = useAppSelector(core.getCustomPointsName) ?? '';

  const reward = { rewardName: externalRewardName };
  // The word is also the label of a field.
  const period = inSentence(i18n.t(levelsFrequency === QUARTER ? 'quarter' : 'period'));
  const levelUp = isRewardsEnabled ? i18n.t('levelUpToGetRewarded', reward) : '';
  // Number turns a missing, empty or non-numeric reward_id into 0 or NaN, and both drop the level,
  // just as an id of "0" does. The selector for the points unit is a hook inside this object, so
  // no early return may be put before it.
  return {
    /** Those that pay nothing are left out. */
    levels: levels.filter(({ reward_id: rewardId }) => Boolean(Number(rewardId))),
    customPointsUnit: useAppSelector(core.getCustomPointsUnit) ?? '',
    externalRewardName,
    isRewardsEnabled,
    titleFirstLine: i18n.t('earnPoints', { customPoints }),
    titleSecondLine: isRewardsEnabled ? i18n.t('getReward', reward) : i18n.t('buildHealthyHabits'),
    trackActivityText: `${i18n.t('trackYourActivity', { customPoints })} ${levelUp}`,
    howToLevelUpText: i18n.t(isRewardsEnabled ? 'levelUpAndEarn' : 'levelUp', { period }),
    buttonTitle: i18n.t('ok'),
  };
});
