import { constants as challenges } from '@/challenges/model';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { inPeriod } from '@/i18n';
import { selectors as rewards } from '@/rewards';

import { SAMPLE_TASK_SCREENS } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { getSpecificSampleTaskFromScreens } from '../../selectors';
import { useRewardsPass } from '../useRewardsPass';

export const WithLevelBreakdownBase = withLogic(function useLevelBreakdown(props: StepProps) {
  const i18n = useTranslator();
  const task = useAppSelector((state) =>
    getSpecificSampleTaskFromScreens(state, SAMPLE_TASK_SCREENS.levelBreakdown),
  );
  const currency = useAppSelector(rewards.getExternalRewardName) ?? '';
  return {
    isPassing: useRewardsPass(props),
    title: i18n.t('onboarding.levels.title'),
    bodyText: (task?.subtitle ?? '')
      .replace('{rewardCurrency}', () => currency)
      .replace('{reward_currency}', () => currency),
    achievements: useAppSelector(rewards.getAllRewardsAchievements),
    tableTitle: i18n.t('onboarding.levels.tableTitle'),
    earnedText: currency && `${currency} ${i18n.t('earned_lowercase')}`,
    getEarnMessage: (frequency: string) =>
      frequency === challenges.FREQUENCY.none
        ? i18n.t('earnOnce')
        : i18n.t('earnEvery', { frequency: inPeriod(frequency) }),
    onClick: () => props.onNext(props.step),
  };
});
