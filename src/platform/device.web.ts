import { Platform } from './os';

const KEY = 'preview.deviceId';

function readUniqueId(): string {
  const kept = localStorage.getItem(KEY);
  if (kept) return kept;
  // randomUUID needs a secure context, which a phone's browser in the same network has not.
  const fresh = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  localStorage.setItem(KEY, fresh);
  return fresh;
}

/** The preview stands for a simulator: a phone on which the local environment can be chosen. */
export const DeviceInfo = {
  brand: Platform.OS === 'ios' ? 'Apple' : 'google',
  model: 'Browser preview',
  deviceId: 'preview',
  systemName: Platform.OS === 'ios' ? 'iOS' : 'Android',
  systemVersion: Platform.version,
  bundleId: 'preview',
  version: '1.0.0',
  buildNumber: '1',
  readableVersion: '1.0.0.1',
  isTablet: false,
  getUniqueId: readUniqueId,
  isEmulator: async (): Promise<boolean> => true,
  getCarrier: async (): Promise<string> => '',
  getManufacturer: async (): Promise<string> => (Platform.OS === 'ios' ? 'Apple' : 'Google'),
  getUserAgent: async (): Promise<string> => navigator.userAgent,
};
