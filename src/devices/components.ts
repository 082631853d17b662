import type { ComponentType, FunctionComponent } from 'react';

import { lazy } from '@/ui/lazy';

import type { DevicesModalsProps, useDevicesModals } from './DevicesModals';

/** Joins a view with what connects and syncs its device. Like all else here it loads when it is drawn. */
const WithDevicesModalsLogic = <Props extends object>(
  View: ComponentType<Props & ReturnType<typeof useDevicesModals>>,
) =>
  lazy(async () => {
    const { WithDevicesModalsLogic: join } = await import('./DevicesModals');
    return { Joined: join(View as never) };
  }, 'Joined') as FunctionComponent<Props & DevicesModalsProps>;

export const components = {
  // Screens
  AppsDevices: lazy(() => import('./AppsDevices'), 'AppsDevices'),
  AppsDevicesStatusAlert: lazy(() => import('./AppsDevicesStatusAlert'), 'AppsDevicesStatusAlert'),
  DeviceDetails: lazy(() => import('./DeviceDetails'), 'DeviceDetails'),
  DeviceSupportedActivitiesList: lazy(
    () => import('./DeviceSupportedActivitiesList'),
    'DeviceSupportedActivitiesList',
  ),
  // Widgets
  AppsDevicesDashboardStatus: lazy(
    () => import('./AppsDevicesDashboardStatus'),
    'AppsDevicesDashboardStatus',
  ),
  AppsDevicesPlatformInfo: lazy(
    () => import('./AppsDevicesPlatformInfo'),
    'AppsDevicesPlatformInfo',
  ),
  AppsDevicesPreview: lazy(() => import('./AppsDevicesPreview'), 'AppsDevicesPreview'),
  ChallengeRecommendedDevices: lazy(
    () => import('./ChallengeRecommendedDevices'),
    'ChallengeRecommendedDevices',
  ),
  PlatformDevice: lazy(() => import('./PlatformDevice'), 'PlatformDevice'),
  // Logic that others join with views of their own
  WithDevicesModalsLogic,
};
