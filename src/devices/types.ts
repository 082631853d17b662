export interface AppsDevice {
  vendorId: string;
  displayName?: string;
  iconUrl?: string;
  connected?: boolean;
  lastSyncDate?: string | null;
  [field: string]: unknown;
}

export interface DevicesState {
  /** By `vendorId`. */
  items: Record<string, AppsDevice>;
  isConnecting: boolean;
  isSuccessfullyConnected: boolean;
  isHiddenAppsDevicesInformationText: boolean;
}

declare module '@/core/state' {
  interface AppState {
    apps_devices: DevicesState;
  }
  interface Features {
    devices: typeof import('./index');
  }
}
