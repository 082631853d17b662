import { useEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { getCurrentUser, isFernwise as isFernwiseEdition } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { selectors as session } from '@/session';

import type { StepProps } from '../../OnboardingFlow/types';
import { getSampleTaskFromScreens, isLoadingTasks, tasksOf } from '../../selectors';

export const WithOnboardingWelcomeUser = withLogic(function useOnboardingWelcomeUser({
  onWelcomeUserButton,
}: StepProps) {
  const i18n = useTranslator();
  const isFernwise = useAppSelector(isFernwiseEdition);
  const [task] = tasksOf(useAppSelector(getSampleTaskFromScreens));
  const { firstNameDisplay = '', fullProgramName } = useAppSelector(getCurrentUser);
  const programName = useAppSelector(session.getProgramName);
  const isWhitelabel = useAppSelector(session.isWhitelabel);
  useEffect(() => tracker.logEvent('Onboarding_FreshRegistrsation'), []);

  const insurersTitle = (task?.title ?? '').replace('{userFirstName}', () => firstNameDisplay);
  const shownProgram = programName && isWhitelabel ? programName : fullProgramName;
  return {
    isFernwise,
    isLoading: useAppSelector(isLoadingTasks),
    title: isFernwise
      ? insurersTitle
      : i18n.t('onboarding.initialScreen.title', {
          programName: String(shownProgram || programName || ''),
          username: firstNameDisplay,
        }),
    bodyText: task?.subtitle,
    disclaimerTitle: i18n.t('onboarding.welcome.disclaimerTitle'),
    disclaimerText: task?.description ?? '',
    goLabel: i18n.t(isFernwise ? 'letsGo' : 'onboarding.lets_get_started'),
    skipLabel: i18n.t('skipAll'),
    go: () => onWelcomeUserButton(false),
    skip() {
      tracker.logEvent('Onboarding_SkipAll');
      onWelcomeUserButton(true);
    },
  };
});
