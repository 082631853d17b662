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
  /** Both belong to the account of the satisfaction survey. */
  promoterScoreClientId: process.env.EXPO_PUBLIC_PROMOTER_SCORE_CLIENT_ID || '',
  promoterScoreToken: process.env.EXPO_PUBLIC_PROMOTER_SCORE_TOKEN || '',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  /** The maker's public site, with or without "www.", and its edition for phones. */
  webHost: process.env.EXPO_PUBLIC_WEB_HOST || 'tavlinlabs.example',
  mobileWebHost: process.env.EXPO_PUBLIC_MOBILE_WEB_HOST || 'm.tavlinlabs.example',
  /** The Quarn edition's virtual-care service; its test pages serve every environment but "live". */
  quarnCareUrl: process.env.EXPO_PUBLIC_QUARN_CARE_URL || 'https://care.quarn.example/',
  quarnTestCareUrl:
    process.env.EXPO_PUBLIC_QUARN_TEST_CARE_URL ||
    (environment === 'local'
      ? `http://${localDomain}/outside/quarn/`
      : 'https://test.care.quarn.example/'),
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@tavlinlabs.example',
  /** Public services that show a PDF file inside a page, and that serve plain images securely. */
  documentViewerHost: process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_HOST || 'docs.tavlinlabs.example',
  imageProxyHost: process.env.EXPO_PUBLIC_IMAGE_PROXY_HOST || 'images.tavlinlabs.example',
};
