/*
 * Introduces the health survey and passes the member on to it or past it. The texts and the reward
 * come from the survey's task group, which may be undefined. Starting hands this step's own back
 * function and the button settings to onNext along with the step; skipping goes straight to
 * onSkip.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { useAppSelector } from '@/core/state';

import { FIREBASE_NAMES } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';
import { getHealthSurveyFromScreens } from '../../selectors';

/** What the wellbeing survey is about, before it begins. */
export function HealthSurveyIntro({ navigation, step, onNext, onSkip, back }: StepProps) {
  const i18n = useTranslator();
  return (
    <OnboardingInfoScreen
      navigation={navigation}
      screen={useAppSelector(getHealthSurveyFromScreens)}
      hasEarnPart
      hasSkipGoBtns
      leftButtonLabel={i18n.t('later')}
      rightButtonLabel={i18n.t('letsGo')}
      skip={onSkip}
      go={() =>
        onNext(step, {
          taskFlowBack: back,
          rightButtonLabel: i18n.t('skip'),
          showQuit: true,
          showNextButton: true,
        })
      }
      skipEventName="Onboarding_HRA_FullSkip"
      startTimeName={FIREBASE_NAMES.health_survey}
    />
  );
}
