import { http } from './http';

import { getBaseUrl, getLoginUrl } from './sessionRecord';
import { getAppVersion } from './version';

import type { CurrentUser, Filter } from './types';

export const getFilters = () => http.get<Filter[]>(getBaseUrl('filters'));

export const retrieveCurrentUserInfo = () => http.get<CurrentUser>(getBaseUrl('auth/current_user'));

export const getUrlPreview = (text: string) =>
  http.post<unknown>(getBaseUrl('stream_items/preview'), { text });

export const logMessage = (message: string) =>
  http.post<unknown>(getLoginUrl('client_logs'), { message });

export const checkAppVersion = () =>
  http.get<{ forceUpdate?: boolean }>(getLoginUrl('check_version'), {
    params: { currentAppVersion: getAppVersion() },
  });
