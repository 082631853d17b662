import { t } from '@/i18n';

import { http } from '../http';

/** The HTTP client's words for a time-out are not for members. */
export const getToastMessage = (message: string): string =>
  message === `timeout of ${http.defaults.timeout}ms exceeded` ? t('timeoutError') : message;
