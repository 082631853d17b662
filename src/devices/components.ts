import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  AppsDevices: notBuilt,
  AppsDevicesStatusAlert: notBuilt,
  DeviceDetails: notBuilt,
  DeviceSupportedActivitiesList: notBuilt,
  // Widgets
  AppsDevicesDashboardStatus: notBuilt,
  AppsDevicesPlatformInfo: notBuilt,
  ChallengeRecommendedDevices: notBuilt,
  PlatformDevice: notBuilt,
};
