/** The health store of iOS, which the phone itself connects. */
export { HEALTH_KIT } from '@/core/constants';

export const NAME = 'apps_devices';
export const NOT_PERSISTED = false;

/** Android's health platform: an outside account like all others. */
export const GOOGLE_FIT = 'googlefit';

export const TABS = { all: 'all' } as const;

/** The state of the member's connected apps and devices. */
export const DEVICES_DASHBOARD_STATUS = {
  WARNING: 'warning',
  ERROR: 'error',
  NONE: 'none',
} as const;
