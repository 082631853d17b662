import axios from 'axios';

import { getBaseUrl } from '@/core/sessionRecord';

import type { AppsDevice } from './types';

export const getAppsDevices = () => axios.get<AppsDevice[]>(getBaseUrl('users/apps_devices'));

/** The page that a vendor's sign-in returned to; it tells the outcome in its text. */
export const openReturnPage = (link: string) => axios.get<string>(link, { responseType: 'text' });
