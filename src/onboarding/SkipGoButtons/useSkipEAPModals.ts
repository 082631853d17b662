import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { baseColors } from '@/theme';
import type { InfoModalParams } from '@/ui';

import { EAP } from '../constants';
import { isShowingOnboarding } from '../selectors';

import type { SkipGoProps } from './useSkipGoButtons';

/** Asks whether the employee assistance is really to be skipped. */
export const WithSkipEAPModalsLogic = withLogic(function useSkipEAPModals(props: SkipGoProps) {
  const { skip, navigation } = props;
  const i18n = useTranslator();
  const isOnboarding = useAppSelector(isShowingOnboarding);
  return {
    showInfoModal() {
      const params: InfoModalParams = {
        iconName: 'exclamation-circle',
        iconBackgroundColor: baseColors.primary,
        title: i18n.t('eap.skipModal.title'),
        text: i18n.t('eap.skipModal.description'),
        isButtonVisible: false,
        buttons: [
          {
            text: i18n.t('ok'),
            isBoldText: true,
            onPress() {
              if (!isOnboarding) tracker.logEvent('CompleteProfile_FinishTask', { task: EAP });
              void skip?.();
            },
          },
          { text: i18n.t('button_cancel') },
        ],
      };
      navigateFrom(navigation, ROUTES.infoModal(), { ...params });
    },
  };
});
