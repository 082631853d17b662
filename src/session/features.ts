/*
 * Lets the session use other features without importing them: the interface names what it needs,
 * and the connection at the end gives one function to supply it and one to fetch it.
 */
import { createConnection } from '@/app/connection';
import type { AppState, AppThunk } from '@/app/state';

type Load = () => AppThunk<unknown>;
type Id = number | string | null;

/** What a session's start and end ask of the features above this one. */
export interface SessionFeatures {
  getActivityUnits: Load;
  getActivityLogs: Load;
  getStarterGoals: Load;
  getReactionEmojis: Load;
  getRewards: Load;
  getAppsDevices: Load;
  initNativeApps: Load;
  getUnreadCount: Load;
  getAllNotifications: Load;
  getUserTasks: Load;
  getHealthSurveyQuestions: Load;
  getCurrentUserPrivacySettings: (userId: Id) => AppThunk<unknown>;
  getFeedbackMetadata: (partnerId: Id) => AppThunk<unknown>;
  /**
   * Reads the state and answers directly, so it is called and not dispatched, like the device id
   * below.
   */
  getOnboardingSteps: (state: AppState) => string[];
  getPushNotificationsDeviceId: (state: AppState) => string;
  requestPushPermissions: () => void;
  resetPushNotificationPermissions: () => void;
  registerDeviceForPush: (deviceId: string, platform: string) => AppThunk<Promise<unknown>>;
  unregisterDeviceForPush: (deviceId: string) => AppThunk<Promise<unknown>>;
  sendAuthTokenAndSubdomainToWatch: () => void;
}

export const [connectFeatures, features] = createConnection<SessionFeatures>();
