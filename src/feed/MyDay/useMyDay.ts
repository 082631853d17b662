import { useEffect } from 'react';

import { selectors as core } from '@/core';
import { useRefreshable, type OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { numberWithCommas } from '@/core/utils/numbers';
import { formatPointsValue } from '@/core/utils/pointsHelper';

import * as actions from '../actions';
import * as selectors from '../selectors';

export interface MyDayProps {
  navigation: AppNavigation;
  onRef?: OnRefreshable;
}

export const WithMyDayBase = withLogic(function useMyDay({ navigation, onRef }: MyDayProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { points, metrics } = useAppSelector(selectors.getDailyMetrics);
  const isLoading = useAppSelector(selectors.isLoadingDailyMetrics);
  const unit = useAppSelector(core.getCustomPointsUnit);
  const score = useAppSelector((state) => state.rewards.levels.scoreForPeriod);

  // What is tracked changes the score, and with it the day.
  useEffect(() => {
    void dispatch(actions.getDailyMetrics());
  }, [dispatch, score]);
  useRefreshable(onRef, () => void dispatch(actions.getDailyMetrics()));

  const steps = metrics?.find((metric) => metric.unit === 'steps')?.value ?? 0;
  return {
    title: i18n.t('yourDaySummary'),
    isLoading,
    figures: [
      {
        icon: 'stars',
        value: numberWithCommas(formatPointsValue(Math.round(points?.day ?? 0))),
        label: `${i18n.t('total')} ${unit}`,
      },
      {
        icon: 'shoe-prints',
        value: numberWithCommas(Math.round(steps)),
        label: i18n.t('steps'),
      },
    ],
    buttonText: i18n.t('trackActivity.text'),
    onTrackActivity() {
      tracker.logEvent('YourDay_TrackActivity');
      navigateFrom(navigation, ROUTES.trackActivityForm(), { customizePost: true });
    },
  };
});
