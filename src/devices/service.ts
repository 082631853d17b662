import { http } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';
import type { Id } from '@/core/types';
import { fetchBlob } from '@/core/utils/fetchBlob';

import type { HealthStoreData } from './healthKit';
import type { AppsDevice } from './types';

/** The phone's health store as the platform knows it. */
export interface IosDevice {
  vendorId: Id;
  /** The phone's own id. */
  serviceUserId: string;
}

export interface HealthStoreSubmission extends IosDevice {
  data: HealthStoreData;
}

/** What the platform needs of a record to sync it. */
export type SyncedDevice = Pick<AppsDevice, 'data' | 'deviceId' | 'vendorId' | 'vendorName'>;

const SHORT_TIMEOUT = 12000;
const getPath = () => getBaseUrl('users/apps_devices');

export const getAppsDevices = () => http.get<AppsDevice[]>(getPath());
export const addIosDevice = (device: IosDevice) => http.post<unknown>(getPath(), device);
export const submitHealthKitData = (submission: HealthStoreSubmission) =>
  http.put<AppsDevice[]>(getPath(), submission);
export const syncDevice = (device: SyncedDevice) => http.put<AppsDevice[]>(getPath(), device);
export const disconnectDevice = (vendorId: Id) =>
  http.delete<unknown>(url`users/apps_devices/${vendorId}`, { timeout: SHORT_TIMEOUT });

/** The page that a partner's sign-in returned to; it tells the outcome in its text. */
export const openReturnPage = (link: string) => fetchBlob.fetch('GET', link);
