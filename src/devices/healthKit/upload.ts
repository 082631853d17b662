import { createPlainClient } from '@/core/http';
import type { RequestError } from '@/core/requests';
import { getTimezoneHeader } from '@/core/timezone';
import type { HealthBackgroundTaskOptions } from '@/platform/healthTask';

import { getHealthKitData } from './reader';
import type { HealthStoreData } from './types';

/** A locked phone hides its health data, and then nothing is known of these days. */
export const hasNothing = ({ activity, sleep, heartRate }: HealthStoreData): boolean =>
  !activity.length && !sleep?.length && !heartRate;

/**
 * Sends the phone's health data while nobody uses the app, with the token that the task was started with.
 * Answers false when the platform takes it no longer.
 */
export async function uploadInBackground(options: HealthBackgroundTaskOptions): Promise<boolean> {
  const { token, url, vendorId, deviceId } = options;
  const data = await getHealthKitData();
  if (hasNothing(data)) return true;
  const headers = { ...getTimezoneHeader(), Authorization: `tavlin-token ${token}` };
  const body = { vendorId, serviceUserId: deviceId, data };
  try {
    // Not the session's client: the app may have been started for this alone, with nobody signed in.
    await createPlainClient().put(`${url}users/apps_devices`, body, { headers });
    return true;
  } catch (error) {
    // The session is over, or the member has disconnected the store elsewhere. The app's next start tells.
    const status = (error as RequestError).response?.status ?? 0;
    if (status >= 400 && status < 500) return false;
    throw error;
  }
}
