import { useEffect } from 'react';

import { Alert, type OpenAlert } from '@/core/alert';
import { navigate } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { t } from '@/i18n';
import { appFonts, baseColors, spacing } from '@/theme';

import type { InfoModalParams } from './InfoModal';

const titleStyle = (hasTopPadding: boolean) => ({
  ...appFonts.lgMedium,
  color: baseColors.black,
  textAlign: 'center' as const,
  marginVertical: 0,
  paddingHorizontal: spacing.s3,
  paddingTop: hasTopPadding ? spacing.s7 : 0,
  paddingBottom: spacing.s3,
});

const textStyle = (hasTitle: boolean) => ({
  ...appFonts.smRegular,
  color: baseColors.grey20,
  textAlign: 'center' as const,
  marginBottom: 0,
  paddingHorizontal: spacing.s3,
  paddingTop: hasTitle ? 0 : spacing.s3,
  paddingBottom: spacing.s7,
});

/** Opens the info modal as an alert; each button closes it after its own action. */
const open: OpenAlert = (title, text, buttons = [], options = {}) => {
  const entries = buttons.length ? buttons : [{}];
  const params: InfoModalParams = {
    title,
    text,
    hasModalPadding: false,
    isButtonVisible: false,
    isAlert: true,
    isCancelable: options.cancelable !== false,
    titleStyle: titleStyle(!options.titleNoTopPadding),
    textStyle: textStyle(Boolean(title)),
    buttons: entries.map((button) => ({
      text: button.text ?? t('ok'),
      isBoldText: button.isPrimary || entries.length === 1,
      isDangerText: button.isDangerButton,
      onPress: button.onPress,
    })),
  };
  navigate(ROUTES.infoModal(), { ...params });
};

/** Draws nothing; from its first drawing on, `Alert.alert` opens alerts. */
export function AlertComponent() {
  useEffect(() => {
    Alert.alert = open;
  }, []);
  return null;
}
