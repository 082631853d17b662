import type { ConfigContext, ExpoConfig } from 'expo/config';

type Edition = 'tavlin' | 'vimbo' | 'myfernwise' | 'quarn';

interface EditionConfig {
  name: string;
  slug: string;
  /** Application id in both stores. */
  identifier: string;
  /** The edition's own scheme first; single sign-on pages return to "tavlinlabs" in three editions. */
  schemes: string[];
  webDomain: string;
  primary: string;
}

const EDITIONS: Record<Edition, EditionConfig> = {
  tavlin: {
    name: 'Tavlin',
    slug: 'tavlin',
    identifier: 'example.tavlinlabs.app',
    schemes: ['tavlinlabs'],
    webDomain: 'tavlinlabs.example',
    primary: '#2EBE68',
  },
  vimbo: {
    name: 'Vimbo',
    slug: 'vimbo',
    identifier: 'example.movalon.vimbo',
    schemes: ['tavlinlabs'],
    webDomain: 'tavlinlabs.example',
    primary: '#2EBE68',
  },
  myfernwise: {
    name: 'Fernwise',
    slug: 'fernwise',
    identifier: 'example.trelwick.fernwise',
    schemes: ['tavlinfernwise', 'tavlinlabs'],
    webDomain: 'trelwick.example',
    primary: '#D90432',
  },
  quarn: {
    name: 'Wellbeing',
    slug: 'quarn-wellbeing',
    identifier: 'example.quarn.wellbeing',
    schemes: ['quarnwellbeing'],
    webDomain: 'quarn.example',
    primary: '#4B286D',
  },
};

const edition = (process.env.EXPO_PUBLIC_EDITION ?? process.env.EDITION ?? 'tavlin') as Edition;

/** Keys that the native projects need as well; the app reads them in src/platform/settings.ts. */
const googleId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;
const facebookId = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID;
const facebookToken = process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN;

/** The packages' own plugins refuse to run without a key. */
function getSignInPlugins(displayName: string): [string, object][] {
  const plugins: [string, object][] = [];
  if (googleId) {
    const iosUrlScheme = googleId.split('.').reverse().join('.');
    plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }]);
  }
  if (facebookId) {
    // Without its token the SDK doesn't start on Android, and the sign-in would end the app.
    if (!facebookToken) throw new Error('EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN is missing');
    const facebook = {
      appID: facebookId,
      clientToken: facebookToken,
      displayName,
      scheme: `fb${facebookId}`,
      isAutoInitEnabled: true,
      autoLogAppEventsEnabled: false,
      advertiserIDCollectionEnabled: false,
      iosUserTrackingPermission: `${displayName} uses this permission only to log you in with Facebook.`,
    };
    plugins.push(['react-native-fbsdk-next', facebook]);
  }
  return plugins;
}

const font = (fontFamily: string, path: string, weight = 400) => ({
  fontFamily,
  fontDefinitions: [{ path, weight }],
});
const DM_SANS = './node_modules/@expo-google-fonts/dm-sans';
const PHOSPHOR = './node_modules/@phosphor-icons/web/src';
const FONTS = [
  font('DMSans-Regular', `${DM_SANS}/400Regular/DMSans_400Regular.ttf`),
  font('DMSans-Medium', `${DM_SANS}/500Medium/DMSans_500Medium.ttf`),
  font('DMSans-Bold', `${DM_SANS}/700Bold/DMSans_700Bold.ttf`),
  font('Phosphor', `${PHOSPHOR}/regular/Phosphor.ttf`),
  font('Phosphor-Light', `${PHOSPHOR}/light/Phosphor-Light.ttf`),
  font('Phosphor-Fill', `${PHOSPHOR}/fill/Phosphor-Fill.ttf`),
  font('icomoon', './assets/glyphs/icomoon.ttf'),
];

export default ({ config }: ConfigContext): ExpoConfig => {
  const app = EDITIONS[edition];
  if (!app)
    throw new Error(`There is no edition "${edition}": ${Object.keys(EDITIONS).join(', ')}`);
  const picture = (name: string) => `./assets/editions/${edition}/${name}.png`;
  const purpose = (what: string) => `${app.name} uses ${what}`;
  return {
    ...config,
    name: app.name,
    slug: app.slug,
    version: '1.0.0',
    scheme: app.schemes,
    orientation: 'portrait',
    userInterfaceStyle: 'light',
    icon: picture('icon'),
    ios: {
      bundleIdentifier: app.identifier,
      buildNumber: '1',
      usesAppleSignIn: true,
      supportsTablet: false,
      associatedDomains: [`applinks:*.${app.webDomain}`],
      infoPlist: {
        ITSAppUsesNonExemptEncryption: false,
        // The app asks whether links on its own schemes can be opened; iOS answers for these alone.
        LSApplicationQueriesSchemes: app.schemes,
        // Facebook's SDK starts with the app, also in builds without its keys.
        FacebookAutoLogAppEventsEnabled: false,
        FacebookAdvertiserIDCollectionEnabled: false,
      },
    },
    android: {
      package: app.identifier,
      versionCode: 1,
      adaptiveIcon: { foregroundImage: picture('adaptive'), backgroundColor: app.primary },
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
      // Packages bring them along; the app uses none.
      blockedPermissions: [
        'android.permission.ACCESS_ADSERVICES_AD_ID',
        'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
        'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
        'android.permission.ACCESS_ADSERVICES_TOPICS',
        'android.permission.READ_PHONE_STATE',
        'android.permission.RECORD_AUDIO',
        'android.permission.SYSTEM_ALERT_WINDOW',
        'com.google.android.gms.permission.AD_ID',
      ],
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme: 'https', host: `*.${app.webDomain}` }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
    web: { output: 'single', bundler: 'metro', favicon: picture('favicon') },
    // Expo takes any src/app for the routes of its own router, and says so at each start, unless it is given a folder.
    extra: { router: { root: 'app' } },
    plugins: [
      [
        'expo-font',
        {
          fonts: FONTS.map(({ fontDefinitions }) => fontDefinitions[0]!.path),
          android: { fonts: FONTS },
        },
      ],
      [
        'expo-splash-screen',
        { image: picture('splash'), imageWidth: 180, backgroundColor: '#FFFFFF' },
      ],
      [
        'expo-image-picker',
        {
          photosPermission: purpose('your photos for your profile and your posts.'),
          cameraPermission: purpose('the camera for your profile and your posts.'),
          microphonePermission: false,
        },
      ],
      [
        '@kingstinct/react-native-healthkit',
        {
          NSHealthShareUsageDescription: purpose('your health data to count your activities.'),
          // The store wants this text from every app that can read health data.
          NSHealthUpdateUsageDescription: `${app.name} writes nothing to your health data.`,
          background: true,
        },
      ],
      'expo-apple-authentication',
      'expo-localization',
      [
        'expo-notifications',
        { icon: picture('push'), color: app.primary, defaultChannel: app.identifier },
      ],
      'expo-screen-orientation',
      'expo-secure-store',
      'expo-sqlite',
      'expo-video',
      'expo-web-browser',
      '@react-native-community/datetimepicker',
      ...getSignInPlugins(app.name),
      './plugins/withGradleMemory',
      './plugins/withIntents',
      './plugins/withPortraitTablets',
      './plugins/withXcodeScript',
      ['./plugins/withXcodeValues', { edition }],
    ],
  };
};
