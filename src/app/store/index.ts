import { configureStore } from '@reduxjs/toolkit';

import * as challenges from '@/challenges/model';
import * as devices from '@/devices';
import { actions as feed } from '@/feed';
import * as notifications from '@/notifications';
import * as onboarding from '@/onboarding';
import { actions as rewards, sendAuthTokenAndSubdomainToWatch } from '@/rewards';
import { connectFeatures } from '@/session';
import { actions as settings } from '@/settings';
import { actions as social } from '@/social';

import { followChanges, restore } from '../persistence';
import { requestMiddleWare } from '../requests';
import type { AppDispatch, AppState } from '../state';
import { Storage } from '../storage';

import { initialize } from './initialize';
import { connectLinks } from './linkOwners';
import { rootReducer } from './reducers';

// Checks of the whole state after every action; a release has none.
const isChecked = process.env.NODE_ENV !== 'production';

export function createStore() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) =>
      getDefault({
        immutableCheck: isChecked && { warnAfter: 200 },
        serializableCheck: isChecked && { warnAfter: 200 },
      }).concat(requestMiddleWare),
  });
  const dispatch = store.dispatch as AppDispatch;
  const { pushService } = notifications;
  challenges.connectNeighbours({
    getUserLevels: rewards.getUserLevels,
    getAchievements: rewards.getAchievements,
    getStreamItem: feed.getStreamItem,
    setStreamViewerMember: feed.setStreamViewerMember,
    removeStreamViewerMember: feed.removeStreamViewerMember,
  });
  connectFeatures({
    getActivityUnits: challenges.actions.getActivityUnits,
    getActivityLogs: challenges.actions.getActivityLogs,
    getStarterGoals: challenges.actions.getStarterGoals,
    getReactionEmojis: social.getReactionEmojis,
    getRewards: rewards.getRewards,
    getAppsDevices: devices.actions.getAppsDevices,
    initNativeApps: devices.actions.initNativeApps,
    getUnreadCount: notifications.actions.getUnreadCount,
    getAllNotifications: notifications.actions.getAllNotifications,
    getUserTasks: onboarding.actions.getUserTasks,
    getHealthSurveyQuestions: onboarding.actions.getHealthSurveyQuestions,
    getCurrentUserPrivacySettings: settings.getCurrentUserPrivacySettings,
    getFeedbackMetadata: settings.getFeedbackMetadata,
    getOnboardingSteps: onboarding.selectors.getOnboardingSteps,
    getPushNotificationsDeviceId: notifications.selectors.getPushNotificationsDeviceId,
    requestPushPermissions: pushService.requestPushPermissions,
    resetPushNotificationPermissions: pushService.resetPushNotificationPermissions,
    registerDeviceForPush: notifications.actions.registerDeviceForPush,
    unregisterDeviceForPush: notifications.actions.unregisterDeviceForPush,
    sendAuthTokenAndSubdomainToWatch,
  });
  const getState = store.getState as () => AppState;
  connectLinks(dispatch, getState);
  return {
    getState,
    dispatch,
    subscribe: store.subscribe,
    replaceReducer: store.replaceReducer,
    [Symbol.observable]: store[Symbol.observable as never],
  };
}

export type AppStore = ReturnType<typeof createStore>;

/** The store of the process. */
export const store = createStore();

/** Brings the saved state back, then decides who is signed in. The app does this once, as it starts. */
export async function start(): Promise<void> {
  const backing = Storage.storageType();
  await restore(store, backing);
  followChanges(store, backing);
  await store.dispatch(initialize());
}
