import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';

const version = Application.nativeApplicationVersion ?? '0.0.0';
const buildNumber = Application.nativeBuildVersion ?? '0';

let uniqueId: string | undefined;

function readUniqueId(): string {
  const kept = SecureStore.getItem('deviceId');
  if (kept) return kept;
  const fresh = randomUUID();
  // Reports of what goes wrong behind the lock name it, too.
  SecureStore.setItem('deviceId', fresh, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  return fresh;
}

/** Facts about the phone and the installed app; the first group answers at once. */
export const DeviceInfo = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  deviceId: Device.modelId ?? Device.productName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  bundleId: Application.applicationId ?? '',
  version,
  buildNumber,
  /** The version with its build number; it changes with every released build. */
  readableVersion: `${version}.${buildNumber}`,
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  /** An id that stays the same for this phone, made on first use. */
  getUniqueId: (): string => (uniqueId ??= readUniqueId()),

  isEmulator: async (): Promise<boolean> => !Device.isDevice,
  getCarrier: async (): Promise<string> =>
    (await Cellular.getCarrierNameAsync().catch(() => null)) ?? '',
  getManufacturer: async (): Promise<string> => Device.manufacturer ?? '',
  getUserAgent: async (): Promise<string> =>
    (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '',
};
