import { localDomain } from './localDomain';

const environment = process.env.EXPO_PUBLIC_ENVIRONMENT || 'live';

/**
 * Values that a build brings along: which edition it is, where the local platform answers, and the
 * keys of outside services. They are compiled into the bundle, so each one is named in full here.
 */
export const settings = {
  edition: process.env.EXPO_PUBLIC_EDITION || 'tavlin',
  /** The environment that the app starts in, until a member's directory entry names another. */
  environment,
  localDomain,
  directoryUrl:
    process.env.EXPO_PUBLIC_DIRECTORY_URL ||
    (environment === 'local'
      ? `http://directory.${localDomain}/`
      : 'https://directory.tavlinlabs.example/'),
  /** Must equal the key with which the directory files its members. */
  directoryHashKey: process.env.EXPO_PUBLIC_DIRECTORY_HASH_KEY || 'kelmor',
  analyticsUrl: process.env.EXPO_PUBLIC_ANALYTICS_URL || '',
  crashReportsUrl: process.env.EXPO_PUBLIC_CRASH_REPORTS_URL || '',
  surveysKey: process.env.EXPO_PUBLIC_SURVEYS_KEY || '',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@tavlinlabs.example',
  documentViewerUrl:
    process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL || 'https://docs.tavlinlabs.example/viewer?url=',
};
