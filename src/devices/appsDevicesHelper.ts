import dayjs from 'dayjs';

import { Platform } from '@/platform/os';

import { HEALTH_KIT } from './constants';
import type { AppsDevice, WarningDate } from './types';

/** Without a verdict of the platform's own, a device that was silent for so long has a warning. */
const SILENT_HOURS = 72;

export function deviceHasWarning(device?: AppsDevice): boolean {
  if (!device) return false;
  if ('notifyWarning' in device) return Boolean(device.notifyWarning);
  return dayjs().diff(dayjs(device.lastSyncDate ?? ''), 'hour') >= SILENT_HOURS;
}

export const deviceHasError = (device?: AppsDevice): boolean => device?.notifyDisconnected === '1';

/** A dismissed warning is back the day before its date. */
export function deviceStatusMuteHasExpired(entry?: WarningDate): boolean {
  if (!entry?.nextWarningDate) return true;
  return dayjs().diff(dayjs(entry.nextWarningDate), 'day') >= 0;
}

/** Whether the member is to be told of a device's warning or error. */
export const getShowDeviceErrorWarning = (device?: AppsDevice, entry?: WarningDate): boolean =>
  (deviceHasError(device) || deviceHasWarning(device)) && deviceStatusMuteHasExpired(entry);

/** Only iOS has the health store. */
export const filterUnsupportedDevices = <Device extends { vendor?: string }>(
  devices: readonly Device[] = [],
): Device[] => devices.filter(({ vendor }) => Platform.OS !== 'android' || vendor !== HEALTH_KIT);
