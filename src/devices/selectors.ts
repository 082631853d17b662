import type { AppState } from '@/app/state';

export const isConnecting = (state: AppState) => state.apps_devices.isConnecting;
export const getItems = (state: AppState) => state.apps_devices.items;
