import { useEffect, useState } from 'react';

import { useLatest } from '@/core/hooks/useLatest';
import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { getCustomPointsName } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { today } from '@/core/utils/days';
import { useTimers } from '@/core/utils/timers';
import { t } from '@/i18n';

import { SAMPLE_TASK } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { getScreens } from '../../selectors';

/** In milliseconds: from the dialog to the check mark, and from there to the next page. */
const REST = 1200;
const QUANTITY = 3;

const getActivity = () => ({
  quantity: QUANTITY,
  unitName: t('onboarding.sample_task.activityUnit'),
  activityName: t('onboarding.sample_task.modalActivityTitle'),
  day: 'day',
  date: today(),
  unitPoints: 10,
});

export const WithSampleBreatheTaskBase = withLogic(function useSampleBreatheTask(props: StepProps) {
  const { navigation, step } = props;
  const group = useAppSelector(getScreens)?.[SAMPLE_TASK];
  const pointsName = useAppSelector(getCustomPointsName) ?? '';
  const timers = useTimers();
  const [stage, setStage] = useState<'open' | 'waiting' | 'tracked'>('open');
  const [{ resetState }] = useState(() => ({
    // The dialog's closing is no return: then the entry still waits for its mark.
    resetState: () => setStage((now) => (now === 'tracked' ? 'open' : now)),
  }));
  // Whoever comes back may try once more, whichever way they left.
  useEffect(() => navigation.addListener('focus', resetState), [navigation, resetState]);

  const latest = useLatest(props);
  const next = () => latest.current.onNext(step, { resetState });
  const activityTrackedCallback = () => {
    setStage('waiting');
    timers.setTimeout(() => {
      setStage('tracked');
      timers.setTimeout(next, REST);
    }, REST);
  };
  return {
    title: group?.main_title,
    subtitle: (group?.main_description ?? '').replace('{{point_name}}', () => pointsName),
    goalIconTitle: group?.title,
    goalTitle: group?.subtitle,
    goalSubtitle: group?.description,
    isTracked: stage === 'tracked',
    /** The dialog tracks nothing: it hands the entry back. */
    onTrackToday() {
      if (stage !== 'open') return;
      navigateFrom(navigation, ROUTES.activityTrackingModal(), {
        mode: 'modal',
        fromSampleTask: true,
        activity: getActivity(),
        activityIndex: 0,
        callback: activityTrackedCallback,
      });
    },
  };
});
