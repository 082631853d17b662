import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCustomPointsUnit } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { numberWithCommas } from '@/core/utils/numbers';
import { inPeriod } from '@/i18n';
import { actions, selectors as rewards } from '@/rewards';
import { windowSize } from '@/theme';

import { SAMPLE_TASK_SCREENS } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { getSpecificSampleTaskFromScreens } from '../../selectors';

export const SIZE = windowSize.width * 0.67;
export const LEVEL_RING_WIDTH = windowSize.width * 0.04;
/** Degrees by which the ring is open at the bottom, … */
export const CROP_DEGREE = 110;
/** … where the box ends. */
export const HEIGHT = SIZE - (SIZE / 3) * (1 - Math.cos((CROP_DEGREE / 2) * 0.0175));
export const ICON_SIZE = 14;

const FIRST_SCORE = 100;

export const WithPointsDescriptionBase = withLogic(function usePointsDescription({
  navigation,
  step,
  onNext,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const levels = useAppSelector(rewards.getLevels);
  const level = useAppSelector(rewards.getNotCompletedLevelsOrLast)?.[0];
  const isRewardsEnabled = useAppSelector(rewards.isRewardsEnabled);
  const rewardName = useAppSelector(rewards.getExternalRewardName) ?? '';
  const customPoints = useAppSelector(getCustomPointsUnit) ?? '';
  const task = useAppSelector((state) =>
    getSpecificSampleTaskFromScreens(state, SAMPLE_TASK_SCREENS.taskTracked),
  );
  useEffect(() => void dispatch(actions.getUserLevels('week')), [dispatch]);

  const score = Number(levels.scoreForPeriod ?? 0) || 0;
  const needed = Number(level?.score ?? FIRST_SCORE);
  const frequency = inPeriod(levels.frequency ?? 'quarter');
  const days = Number(levels.remainingDays ?? 0);
  const progressSubtitle = i18n.t('onboarding.progress_subtitle', { customPoints, frequency });
  const reward = `${i18n.t('earn')} ${level?.externalRewardPoints ?? 0} ${rewardName}`;
  return {
    isLevelShown: !useAppSelector(rewards.isWithoutLevels),
    title: task?.title,
    bodyText: (task?.subtitle ?? '').replace('{total_points}', String(score)),
    levelName: level?.name || 'Bronze Level',
    percentage: needed ? Math.max(0, Math.min(100, Math.floor((score / needed) * 100))) : 0,
    scoreForPeriod: numberWithCommas(score),
    neededPoints: `${numberWithCommas(needed)} ${customPoints}`,
    daysLeft: days > 1 ? i18n.t('number_days', { num: days }) : i18n.t('one_day'),
    leftText: i18n.t('left'),
    levelStatus: level?.name && (isRewardsEnabled ? `${level.name}: ${reward}` : level.name),
    progressSubtitle,
    learnMoreText: i18n.t('learnMorePeriods'),
    showLevelAlert: () =>
      navigateFrom(navigation, ROUTES.infoModal(), {
        text: rewardName
          ? i18n.t('rewardsPointsAdditionalInfo', {
              reward_currency: rewardName,
              period: level?.period ? inPeriod(level.period) : frequency,
              customPoints,
            })
          : progressSubtitle,
        buttonTitle: i18n.t('ok'),
      }),
    onClick: () => onNext(step),
  };
});
