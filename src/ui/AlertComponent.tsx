import { useEffect } from 'react';

import { Alert, type AlertButton, type AlertOptions } from '@/app/alert';
import { goBack, navigate } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { useTranslator } from '@/app/useTranslator';

/** Draws nothing; from its first drawing on, `Alert.alert` opens alerts. */
export function AlertComponent() {
  const i18n = useTranslator();
  useEffect(() => {
    Alert.alert = (
      title?: string,
      text?: string,
      buttons: AlertButton[] = [],
      options: AlertOptions = {},
    ) => {
      const isSingle = buttons.length <= 1;
      const entries: AlertButton[] = buttons.length ? buttons : [{}];
      navigate(ROUTES.infoModal(), {
        title,
        text,
        isAlert: true,
        isCancelable: options.cancelable !== false,
        buttons: entries.map((button) => ({
          text: button.text ?? i18n.t('ok'),
          isBoldText: isSingle || button.isPrimary || button.isDangerButton,
          isDangerText: button.isDangerButton,
          onPress: () => {
            button.onPress?.();
            goBack();
          },
        })),
      });
    };
  }, [i18n]);
  return null;
}
