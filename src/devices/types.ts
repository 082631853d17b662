/** An app, a wearable or a phone's health platform that the programme offers, connected or not. */
export interface AppsDevice {
  vendorId: number | string;
  /** Such as "healthKit". */
  vendor?: string;
  displayName?: string;
  description?: string;
  connected?: boolean;
  lastSyncDate?: string | null;
  iconUrl?: string;
  /** The partner's page that connects an account. */
  loginUrl?: string;
  troubleshootUrl?: string;
  /** The platform's own verdict, where it gives one. */
  notifyWarning?: unknown;
  /** "1" when the connection is broken. */
  notifyDisconnected?: unknown;
  categories?: string[];
  /** The names of the activities that it records. */
  syncedData?: string[];
  [field: string]: unknown;
}

/** Until when a device's warning or error stays hidden. */
export interface WarningDate {
  vendorId: number | string;
  /** "YYYY-MM-DD"; missing when nothing is hidden. */
  nextWarningDate?: string;
  /** Days; each dismissal adds some. */
  nextWarningInterval?: number;
}

export interface DevicesState {
  /** By `vendorId`. */
  items: Record<string, AppsDevice>;
  /** In the order in which they first came. */
  ids: (number | string)[];
  isConnecting: boolean;
  /** How the last connection ended. */
  isSuccessfullyConnected: boolean;
  isHiddenAppsDevicesInformationText: boolean;
  /** By `vendorId`. */
  warningDates: Record<string, WarningDate>;
}

declare module '@/core/state' {
  interface AppState {
    apps_devices: DevicesState;
  }
  interface Features {
    devices: typeof import('./index');
  }
}
