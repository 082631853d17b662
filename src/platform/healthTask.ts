import { requireOptionalNativeModule } from 'expo';

export interface HealthUpload {
  token: string;
  uploadUrl: string;
  vendorId: string;
  vendorName: string;
  deviceId: string;
}

interface HealthTask {
  start(upload: HealthUpload): Promise<void>;
  stop(): Promise<void>;
}

const task = requireOptionalNativeModule<HealthTask>('HealthBackgroundTask');

/** The background upload of the phone's health data; only iOS builds with the health store have it. */
export const healthTask = {
  start: async (upload: HealthUpload): Promise<void> => task?.start(upload),
  stop: async (): Promise<void> => task?.stop(),
};
