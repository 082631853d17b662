import { useEffect } from 'react';

import { useLatest } from '@/core/hooks/useLatest';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { selectors as rewards } from '@/rewards';

/** A step about rewards passes by itself where a programme has none. */
export function useRewardsPass(onNext: () => void): void {
  const isEnabled = useAppSelector(rewards.isRewardsEnabled);
  const isLoading = useAppSelector(rewards.isLoadingRewards);
  const timers = useTimers();
  const latest = useLatest({ isLoading, nextIfNotEnabled: () => void (isEnabled || onNext()) });
  useEffect(() => {
    // The step itself may ask for the rewards as it opens.
    timers.setTimeout(() => {
      if (!latest.current.isLoading) latest.current.nextIfNotEnabled();
    });
  }, [latest, timers]);
  useRequestEnd(isLoading, () => latest.current.nextIfNotEnabled());
}
