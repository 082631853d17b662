export const NAME = 'apps_devices';
export const NOT_PERSISTED = false;

/** The state of the member's connected apps and devices. */
export const DEVICES_DASHBOARD_STATUS = {
  WARNING: 'warning',
  ERROR: 'error',
  NONE: 'none',
} as const;
