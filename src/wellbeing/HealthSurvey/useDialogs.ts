import { useTranslator } from '@/core/hooks/useTranslator';
import { goBack, navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { constants, selectors, services } from '@/onboarding';
import type { InfoModalParams } from '@/ui';

import type { HealthSurveyProps } from './useHealthSurvey';

/** Runs an action at the first press; a second one may come while the dialog goes. */
function once<Values extends unknown[]>(action: (...values: Values) => void) {
  let isDone = false;
  return (...values: Values) => {
    if (isDone) return;
    isDone = true;
    action(...values);
  };
}

/** What the survey opens above itself. */
export function useDialogs(
  { navigation, onSkip }: Pick<HealthSurveyProps, 'navigation' | 'onSkip'>,
  place: { isOnboarding: boolean; index: number },
) {
  const i18n = useTranslator();
  const startTime = useAppSelector((state) =>
    selectors.getStartTime(state, constants.FIREBASE_NAMES.health_survey),
  );
  const skip = () => {
    const time = services.getDwellTime(startTime);
    tracker.logEvent('Onboarding_HRA_DwellTime', { time });
    tracker.logEvent('Onboarding_HRA_QuitSurvey', place);
    navigation.goBack();
    onSkip?.();
  };

  return {
    /** Explains an answer, which counts once that has been read. */
    openActionTextModal: (text: string, onRead: () => void) =>
      navigateFrom(navigation, ROUTES.helperModal(), {
        text,
        isSmall: false,
        buttonStyle: { width: '100%' },
        onButtonPress: once((_event: unknown, modal: AppNavigation) => {
          modal.goBack();
          onRead();
        }),
      }),
    onSkipSurvey() {
      let isConfirmed = false;
      const params: InfoModalParams = {
        iconName: 'exclamation-circle',
        title: i18n.t('healthSurveySkipAllTitle'),
        text: i18n.t('healthSurveySkipAllAlert'),
        isButtonVisible: false,
        buttons: [
          { text: i18n.t('ok'), isBoldText: true, onPress: () => (isConfirmed = true) },
          { text: i18n.t('button_cancel') },
        ],
        // The dialog has to be gone first: closing after the next step has opened, it would take that along.
        onButtonPress: once(() => {
          goBack();
          if (isConfirmed) skip();
        }),
      };
      navigateFrom(navigation, ROUTES.infoModal(), { ...params });
    },
  };
}
