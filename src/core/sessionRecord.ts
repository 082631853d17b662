import { settings } from '@/platform/settings';

import { findEnvironment, type SystemEnvironment } from './environments';

export interface SavedLogin {
  login_info: Record<string, unknown> & { token?: string; expirationDateTime?: string };
}

export interface SessionRecord {
  /** Subdomain of the signed-in member's programme; "" means none yet. */
  systemSubdomain: string;
  originalSystemSubdomain: string;
  /** "" means signed out. */
  token: string;
  subdomainRequired: boolean;
  pin: { required: boolean; numbers: number };
  seenNotificationPermissions: unknown;
  isHiddenPrivacyInformationText: { slug: string }[];
  savedLoginUser: SavedLogin | null;
  appStartedUserLoggedIn: boolean;
  pendingNotification: Record<string, unknown> | null;
  userSelectedLanguage: string | null;
  systemEnvironment: SystemEnvironment;
  programName?: string;
  savedRememberMe?: unknown;
  lastRatingRequestDate?: string;
}

/** The one session record of the process; every part of the app reads and writes its fields. */
export const global: SessionRecord = {
  systemSubdomain: '',
  originalSystemSubdomain: '',
  token: '',
  subdomainRequired: true,
  pin: { required: false, numbers: 4 },
  seenNotificationPermissions: false,
  isHiddenPrivacyInformationText: [],
  savedLoginUser: null,
  appStartedUserLoggedIn: false,
  pendingNotification: null,
  userSelectedLanguage: null,
  systemEnvironment: findEnvironment(settings.environment) ?? findEnvironment('live')!,
};

/** The address of a path on the signed-in programme's host, or on the login host while there is none. */
export function getBaseUrl(path: string, useV2Api = false): string {
  const base = global.systemEnvironment.TAVLIN_BASE_URL.replace(
    '{subdomain}',
    () => global.systemSubdomain || 'login',
  );
  return (useV2Api ? base.replace('/v1/', '/v2/') : base) + path;
}

type Value = string | number | null | undefined;

/** The address of a path whose values can't change what it means: url`challenges/${id}`. */
export const url = (parts: TemplateStringsArray, ...values: Value[]): string =>
  getBaseUrl(String.raw(parts, ...values.map((value) => encodeURIComponent(value ?? ''))));

/** The address of a path on the login host. */
export const getLoginUrl = (path: string): string =>
  global.systemEnvironment.TAVLIN_LOGIN_URL + path;
