import { useTranslator } from '@/core/hooks/useTranslator';
import { getCurrentUser } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { capitalized } from '@/core/utils/capitalized';
import { selectors as session } from '@/session';

import { FIREBASE_NAMES } from '../../constants';
import type { StepProps } from '../../OnboardingFlow/types';
import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';
import { getPersonalizeFromScreens } from '../../selectors';

/** What the member's choices are for, before the lists. */
export function PersonalizeIntro({ navigation, step, onNext, onSkip }: StepProps) {
  const i18n = useTranslator();
  const screen = useAppSelector(getPersonalizeFromScreens);
  const programName = useAppSelector(session.getProgramName) ?? i18n.t('appname');
  const firstName = useAppSelector(getCurrentUser).firstNameDisplay || i18n.t('youLowercase');
  const title = (screen?.main_title ?? '')
    .replace('{{programName}}', () => capitalized(programName))
    .replace('{{firstName}}', () => firstName);
  return (
    <OnboardingInfoScreen
      navigation={navigation}
      screen={screen}
      title={title}
      hasEarnPart
      hasSkipGoBtns
      leftButtonLabel={i18n.t('later')}
      rightButtonLabel={i18n.t('letsGo')}
      skip={onSkip}
      go={() => onNext(step)}
      skipEventName="Onboarding_Personalize_FullSkip"
      startTimeName={FIREBASE_NAMES.personalize}
    />
  );
}
