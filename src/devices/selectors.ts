import type { AppState } from '@/core/state';

import type { AppsDevice } from './types';

export const isConnecting = (state: AppState) => state.apps_devices.isConnecting;
export const getItems = (state: AppState) => state.apps_devices.items;
export const getDeviceByVendorId = (
  state: AppState,
  vendorId?: number | string | null,
): AppsDevice | undefined => (vendorId ? getItems(state)[vendorId] : undefined);
