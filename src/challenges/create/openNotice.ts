import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { t } from '@/i18n';

/** Tells the member what a step lacks. */
export const openNotice = (navigation: AppNavigation, title: string, text: string): void =>
  navigation.push(ROUTES.infoModal(), {
    title,
    text,
    isButtonVisible: false,
    buttons: [{ text: t('ok') }],
  });
