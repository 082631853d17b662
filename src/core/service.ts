import axios from 'axios';

import { getBaseUrl, getLoginUrl } from './sessionRecord';
import { getAppVersion } from './version';

import type { CurrentUser, Filter } from './types';

export const getFilters = () => axios.get<Filter[]>(getBaseUrl('filters'));

export const retrieveCurrentUserInfo = () =>
  axios.get<CurrentUser>(getBaseUrl('auth/current_user'));

export const getUrlPreview = (text: string) =>
  axios.post<unknown>(getBaseUrl('stream_items/preview'), { text });

export const logMessage = (message: string) =>
  axios.post<unknown>(getLoginUrl('client_logs'), { message });

export const checkAppVersion = () =>
  axios.get<{ forceUpdate?: boolean }>(getLoginUrl('check_version'), {
    params: { currentAppVersion: getAppVersion() },
  });
