import axios from 'axios';

import { t } from '@/i18n';

/** The HTTP client's words for a time-out are not for members. */
export const getToastMessage = (message: string): string =>
  message === `timeout of ${axios.defaults.timeout}ms exceeded` ? t('timeoutError') : message;
