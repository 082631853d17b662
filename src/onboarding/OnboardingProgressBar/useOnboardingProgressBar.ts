import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';

import { getOnboardingStepsFlow } from '../selectors';

interface Props {
  step: string;
}

export const WithOnboardingProgressBarBase = withLogic(function useOnboardingProgressBar({
  step,
}: Props) {
  const sections = useAppSelector(getOnboardingStepsFlow);
  const section = Object.values(sections).find((steps) => steps.includes(step));
  return { percentage: section ? ((section.indexOf(step) + 1) / section.length) * 100 : 0 };
});
