import { useAppSelector } from '@/core/state';
import { isFernwise as isFernwiseEdition } from '@/core/selectors';

import type { StepProps } from '../../OnboardingFlow/types';
import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';
import { getAppsDevicesFromScreens } from '../../selectors';

export function AppsDevicesIntro({ navigation, step, onNext, onSkip }: StepProps) {
  const isFernwise = useAppSelector(isFernwiseEdition);
  return (
    <OnboardingInfoScreen
      navigation={navigation}
      screen={useAppSelector(getAppsDevicesFromScreens)}
      hasEarnPart={isFernwise}
      onboardingNewDesign={!isFernwise}
      hasSkipGoBtns
      skip={isFernwise ? onSkip : () => onNext(step)}
      go={() => onNext(step)}
    />
  );
}
