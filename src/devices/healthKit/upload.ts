import axios, { isAxiosError } from 'axios';

import { getTimezoneHeader } from '@/core/timezone';
import type { HealthBackgroundTaskOptions } from '@/platform/healthTask';

import { getHealthKitData } from './reader';

/**
 * Sends the phone's health data while nobody uses the app, with the token that the task was started with.
 * Answers false when the platform takes it no longer.
 */
export async function uploadInBackground(options: HealthBackgroundTaskOptions): Promise<boolean> {
  const { token, url, vendorId, deviceId } = options;
  const data = await getHealthKitData();
  // A locked phone hides its health data, and so nothing is known of these days.
  if (!data.activity.length && !data.sleep?.length && !data.heartRate) return true;
  const headers = { ...getTimezoneHeader(), Authorization: `tavlin-token ${token}` };
  const body = { vendorId, serviceUserId: deviceId, data };
  try {
    // Not the session's client: the app may have been started for this alone, with nobody signed in.
    await axios.create().put(`${url}users/apps_devices`, body, { headers });
    return true;
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === 401) return false;
    throw error;
  }
}
