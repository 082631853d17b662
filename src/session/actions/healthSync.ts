import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { healthTask } from '@/platform/healthTask';
import { Platform } from '@/platform/os';

/** iOS only: lets the phone's health store upload its data while the app is closed. */
export const initiateAppleHealthBackgroundSync =
  (device: { vendorId: number | string }, url: string, deviceId: string): AppThunk<Promise<void>> =>
  async () => {
    const { token } = global;
    if (Platform.OS !== 'ios' || !token) return;
    const { vendorId } = device;
    const options = { token, url, vendorId, vendorName: 'iOS Health', deviceId };
    await healthTask.initTavlinBackgroundTask(options).catch(() => {});
  };

export const clearAppleHealthBackgroundSync = (): AppThunk<Promise<void>> => async () => {
  if (Platform.OS === 'ios') void healthTask.clearTavlinBackgroundTask().catch(() => {});
};
