import { DeviceInfo } from '@/platform/device';
import { Platform } from '@/platform/os';

/** The installed version; on iOS with its build number. */
export const getFullAppVersion = (): string =>
  Platform.OS === 'ios' ? DeviceInfo.readableVersion : DeviceInfo.version;

/** The first three parts of the installed version. */
export const getAppVersion = (): string => getFullAppVersion().split('.').slice(0, 3).join('.');
