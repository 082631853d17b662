/*
 * Reads the stored progress and hands the ring's view two numbers, the overall score and an
 * average to set beside it; the score is 0 while there is no progress.
 */
import type { ReactNode } from 'react';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { intOrZero } from '@/core/utils/numbers';
import { selectors as settings } from '@/settings';

export interface WellbeingProgressIndicatorProps {
  /** Stands in the middle of the ring. */
  children?: ReactNode;
}

export const WithWellbeingProgressIndicatorBase = withLogic(function useWellbeingProgressIndicator(
  _properties: WellbeingProgressIndicatorProps,
) {
  const progress = useAppSelector(settings.getProgress);
  return {
    score: Number(progress?.score ?? 0),
    genderAverage: intOrZero(progress?.age_gender_avg),
  };
});
