import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { selectors as rewards } from '@/rewards';

import type { StepProps } from '../OnboardingFlow/types';

/** A step about rewards passes by itself where a programme has none; answers whether it does. */
export function useRewardsPass({ navigation, step, onNext }: StepProps): boolean {
  const isEnabled = useAppSelector(rewards.isRewardsEnabled);
  const isLoading = useAppSelector(rewards.isLoadingRewards);
  const timers = useTimers();
  const hasPassed = useRef(false);
  const nextIfNotEnabled = () => {
    if (isEnabled) return;
    hasPassed.current = true;
    onNext(step);
  };
  const begin = useEffectEvent(() => {
    if (!isLoading) nextIfNotEnabled();
  });
  // The step itself may ask for the rewards as it opens.
  useEffect(() => void timers.setTimeout(() => begin()), [timers]);
  useRequestEnd(isLoading, nextIfNotEnabled);
  // The way back passes it, too.
  useEffect(
    () => navigation.addListener('focus', () => void (hasPassed.current && navigation.goBack())),
    [navigation],
  );
  return !isEnabled;
}
