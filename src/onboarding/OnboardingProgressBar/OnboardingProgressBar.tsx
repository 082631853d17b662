import { baseColors, spacing } from '@/theme';
import { ProgressBar } from '@/ui';

import { WithOnboardingProgressBarBase } from './useOnboardingProgressBar';

/** How far the member is through the group of a step. */
export const OnboardingProgressBar = WithOnboardingProgressBarBase(function OnboardingProgressBar({
  percentage,
}) {
  return (
    <ProgressBar
      height={spacing.s0}
      backgroundColor={baseColors.grey80}
      filledColor={baseColors.primary}
      filledPercentage={percentage}
    />
  );
});
