import { i18n, t } from '@/i18n';
import { Platform } from '@/platform/os';
import { settings } from '@/platform/settings';

export const BUILDS = Object.freeze({
  tavlin: 'tavlin',
  vimbo: 'vimbo',
  myfernwise: 'myfernwise',
  quarn: 'quarn',
} as const);

export type Edition = keyof typeof BUILDS;

/** The running edition, fixed when the app is built. */
export const BUILD: Edition = Object.hasOwn(BUILDS, settings.edition)
  ? (settings.edition as Edition)
  : BUILDS.tavlin;

interface EditionValues {
  nameKey: string;
  storeNameKey: string;
  storeUrlKeys: { ios: string; android: string };
  appleAppStoreId: string;
  googleAppStoreId: string;
  /** Platform names under which the server knows this edition's devices. */
  pushPlatforms: { ios: string; android: string };
  pushSenderId: string;
  gaConfig: string;
  partnerSubdomain: string;
  APP_PREFIX: string;
  /** Domain whose links, on any subdomain, open the app. */
  webDomain: string;
}

const VALUES: Record<Edition, EditionValues> = {
  tavlin: {
    nameKey: 'appname',
    storeNameKey: 'appStoreNameTavlin',
    storeUrlKeys: { ios: 'appleStoreUrlTavlin', android: 'playStoreUrlTavlin' },
    appleAppStoreId: '1000000001',
    googleAppStoreId: 'example.tavlinlabs.app',
    pushPlatforms: { ios: 'APNS', android: 'GCM3' },
    pushSenderId: '100000000001',
    gaConfig: 'UA-00000000-1',
    partnerSubdomain: '',
    APP_PREFIX: 'tavlinlabs://',
    webDomain: 'tavlinlabs.example',
  },
  vimbo: {
    nameKey: 'appnameVimbo',
    storeNameKey: '',
    storeUrlKeys: { ios: 'appleStoreUrlVimbo', android: 'playStoreUrlVimbo' },
    appleAppStoreId: '',
    googleAppStoreId: '',
    pushPlatforms: { ios: 'IOS-PRODUCTION-VIMBO', android: 'GCM-VIMBO' },
    pushSenderId: '100000000003',
    gaConfig: 'UA-00000000-1',
    partnerSubdomain: 'vimbo',
    APP_PREFIX: '',
    webDomain: 'tavlinlabs.example',
  },
  myfernwise: {
    nameKey: 'appnameFernwise',
    storeNameKey: 'appStoreNameFernwise',
    storeUrlKeys: { ios: 'appleStoreUrlFernwise', android: 'playStoreUrlFernwise' },
    appleAppStoreId: '1000000002',
    googleAppStoreId: 'example.trelwick.fernwise',
    pushPlatforms: { ios: 'APNS-FERNWISE', android: 'GCM-FERNWISE' },
    pushSenderId: '100000000002',
    gaConfig: 'UA-00000000-2',
    partnerSubdomain: 'fernwise',
    APP_PREFIX: 'tavlinfernwise://',
    webDomain: 'trelwick.example',
  },
  quarn: {
    nameKey: 'appnameQuarn',
    storeNameKey: 'appStoreNameQuarn',
    storeUrlKeys: { ios: 'appleStoreUrlQuarn', android: 'playStoreUrlQuarn' },
    appleAppStoreId: '1000000003',
    googleAppStoreId: 'example.quarn.wellbeing',
    pushPlatforms: { ios: 'IOS-PRODUCTION-QUARN', android: 'GCM-QUARN' },
    pushSenderId: '100000000003',
    gaConfig: 'UA-00000000-1',
    partnerSubdomain: 'qmzk',
    APP_PREFIX: 'quarnwellbeing://',
    webDomain: 'quarn.example',
  },
};

const textsOf = (keyOf: (values: EditionValues) => string) =>
  Object.freeze(
    Object.fromEntries(
      Object.entries(VALUES).map(([edition, values]) => [
        edition,
        keyOf(values) && t(keyOf(values)),
      ]),
    ) as Record<Edition, string>,
  );

// Names and store pages stay in the language of the start.
export const appNames = textsOf(({ nameKey }) => nameKey);
export const appStoreAppNames = textsOf(({ storeNameKey }) => storeNameKey);
export const appStoreUrls = {
  ios: textsOf(({ storeUrlKeys }) => storeUrlKeys.ios),
  android: textsOf(({ storeUrlKeys }) => storeUrlKeys.android),
};

const values = VALUES[BUILD];

export const appName = appNames[BUILD];
export const appStoreName = appStoreAppNames[BUILD];
export const appStoreUrl = appStoreUrls[Platform.OS][BUILD];
export const { appleAppStoreId, googleAppStoreId, gaConfig, partnerSubdomain } = values;
export const { APP_PREFIX, webDomain } = values;
/** Where outside pages come back to the app: three editions share the maker's scheme. */
export const RETURN_SCHEME =
  BUILD === BUILDS.quarn ? VALUES.quarn.APP_PREFIX : VALUES.tavlin.APP_PREFIX;
export const rememberMeEnabled = false;
export const pushNotificationsConfig = {
  senderID: Platform.OS === 'android' ? values.pushSenderId : '',
  platform: values.pushPlatforms[Platform.OS],
};

// After the names above, which stay those of the general default.
if (BUILD === BUILDS.myfernwise) i18n.defaultLocale = 'en-AU';
