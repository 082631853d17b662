import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { healthTask } from '@/platform/healthTask';
import { Platform } from '@/platform/os';

/** iOS only: lets the phone's health store upload its data while the app is closed. */
export const initiateAppleHealthBackgroundSync =
  (device: { vendorId: string }, uploadUrl: string, deviceId: string): AppThunk<Promise<void>> =>
  async () => {
    if (Platform.OS !== 'ios') return;
    const { vendorId } = device;
    const upload = { token: global.token, uploadUrl, vendorId, vendorName: 'iOS Health', deviceId };
    await healthTask.start(upload).catch(() => {});
  };

export const clearAppleHealthBackgroundSync = (): AppThunk<Promise<void>> => async () => {
  if (Platform.OS === 'ios') void healthTask.stop().catch(() => {});
};
