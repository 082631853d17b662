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
      },
    },
    android: {
      package: app.identifier,
      versionCode: 1,
      adaptiveIcon: { foregroundImage: picture('adaptive'), backgroundColor: app.primary },
      blockedPermissions: [
        'android.permission.READ_PHONE_STATE',
        'android.permission.RECORD_AUDIO',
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
          NSHealthUpdateUsageDescription: false,
          background: false,
        },
      ],
      'expo-apple-authentication',
      'expo-localization',
      'expo-notifications',
      'expo-screen-orientation',
      'expo-secure-store',
      'expo-sqlite',
      'expo-video',
      'expo-web-browser',
      '@react-native-community/datetimepicker',
    ],
  };
};
