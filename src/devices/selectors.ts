import dayjs from 'dayjs';

import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';

import { GET_APPS_DEVICES } from './actionTypes';
import type { AppsDevice } from './types';

export const isLoadingDevices = (state: AppState) => core.isLoading(state, GET_APPS_DEVICES.NAME);
export const isConnecting = (state: AppState) => state.apps_devices.isConnecting;
export const getItems = (state: AppState) => state.apps_devices.items;
export const getDeviceByVendorId = (
  state: AppState,
  vendorId?: number | string | null,
): AppsDevice | undefined => (vendorId ? getItems(state)[vendorId] : undefined);

const getConnected = (state: AppState) =>
  Object.values(getItems(state)).filter(({ connected }) => connected);
export const getNumberOfConnectedDevices = (state: AppState): number => getConnected(state).length;
/** When a connected device has last sent something. */
export function getLastSyncDate(state: AppState): string | undefined {
  const dates = getConnected(state).flatMap(({ lastSyncDate }) =>
    dayjs(lastSyncDate ?? '').isValid() ? [String(lastSyncDate)] : [],
  );
  return dates.sort((one, other) => dayjs(one).diff(other)).at(-1);
}
