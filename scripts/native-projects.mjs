// Generates the native projects of all four editions, each in a copy of what they are made from, and looks in
// them for what phones and stores ask for. Once more without keys, since such a build has to work, too.
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { bin, expo, run } from './run.mjs';

const EDITIONS = ['tavlin', 'vimbo', 'myfernwise', 'quarn'];
/**
 * Paths from the project's root, copied under the same names; whatever the config or a plugin
 * reads while generating has to be among them.
 */
const SOURCES = [
  ...['package.json', 'app.config.ts', 'tsconfig.json', 'babel.config.js'],
  ...['assets', 'plugins'],
];
/**
 * Two of these values come back in HELD_WITH_KEYS and must change together with it: 12345 as
 * fb12345, and the client id with its parts reversed, as com.googleusercontent.apps.1-sample.
 */
const KEYS = {
  // It is only copied here.
  GOOGLE_SERVICES_FILE: 'package.json',
  EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: '1-sample.apps.googleusercontent.com',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '12345',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'sample',
};

/**
 * Pieces of the generated files, compared letter by letter, so the order of attributes and the
 * blanks count. They are sought in the Android and iOS projects taken together, not in a
 * particular file.
 */
const HELD = [
  'android.permission.ACCESS_ADSERVICES_TOPICS" tools:node="remove"',
  'android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"',
  'com.google.android.gms.permission.AD_ID" tools:node="remove"',
  'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
  'default_notification_icon" android:resource="@drawable/notification_icon"',
  'default_notification_color" android:resource="@color/notification_icon_color"',
  'default_notification_channel_id" android:value="example.',
  'name="expo_system_ui_user_interface_style" translatable="false">light<',
  'setIntent(Intent(Intent.ACTION_MAIN))',
  'override fun onNewIntent(intent: Intent)',
  '-XX:MaxMetaspaceSize=1024m',
  '<key>NSHealthShareUsageDescription</key>',
  '<key>NSHealthUpdateUsageDescription</key>',
  '<key>com.apple.developer.healthkit.background-delivery</key>',
  'export NODE_BINARY=',
];
const HELD_WITH_KEYS = [
  "apply plugin: 'com.google.gms.google-services'",
  'com.facebook.sdk.ApplicationId" android:value="@string/facebook_app_id"',
  'com.facebook.sdk.AutoLogAppEventsEnabled" android:value="false"',
  '<key>FacebookAppID</key>',
  '<key>NSUserTrackingUsageDescription</key>',
  '<string>fb12345</string>',
  '<string>com.googleusercontent.apps.1-sample</string>',
];
/** Only iPhones need them; Gradle would compile them all the same, and fail. */
const UNLINKED_ON_ANDROID = ['react-native-nitro-modules', 'react-native-watch-connectivity'];

/**
 * Keeps pictures and other binary files out of the search; a piece in a file with another ending
 * would count as missing.
 */
const isText = (name) => /\.(xml|kt|gradle|properties|plist|entitlements|local)$/.test(name);
const readProject = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter(isText)
    .map((name) => readFileSync(path.join(folder, name), 'utf8'))
    .join('\n');

/**
 * Generates one edition in a temporary folder of its own, since the runs go side by side and each
 * writes its own android and ios folders. True only if the command succeeded and every expected
 * piece was found.
 */
async function generate(edition, keys) {
  const name = keys ? edition : `${edition} without keys`;
  const folder = mkdtempSync(path.join(tmpdir(), `${edition}-`));
  for (const source of SOURCES) cpSync(source, path.join(folder, source), { recursive: true });
  // A link spares copying the packages. The command's path is relative as well, so it is found
  // through this link when it runs in the copy.
  symlinkSync(path.resolve('node_modules'), path.join(folder, 'node_modules'));
  const args = ['prebuild', '--no-install', '--clean'];
  // Without keys the spread adds nothing, and only the edition is set.
  const { isGood } = await expo(name, args, { EDITION: edition, ...keys }, folder);
  const held = [
    ...HELD,
    `export EXPO_PUBLIC_EDITION='${edition}'`,
    ...(keys ? HELD_WITH_KEYS : []),
  ];
  // After a failed run nothing is read or listed: its output is already printed, and a line for
  // every piece would bury it.
  const project = isGood ? ['android', 'ios'].map((it) => readProject(path.join(folder, it))) : [];
  const missing = isGood ? held.filter((text) => !project.join('\n').includes(text)) : [];
  for (const text of missing) console.log(`✗ ${name}: nothing holds ${text}`);
  // Takes away the link, not the packages it points to.
  rmSync(folder, { recursive: true, force: true });
  return isGood && !missing.length;
}

/**
 * Asks the autolinking tool which packages an Android build would take in. The quotes around a
 * name keep a longer one that merely contains it from matching.
 */
async function checkLinks() {
  const args = ['react-native-config', '--platform', 'android', '--json'];
  const { isGood, output } = await run('Android packages', bin('expo-modules-autolinking'), args);
  const linked = UNLINKED_ON_ANDROID.filter((name) => output.includes(`"${name}"`));
  for (const name of linked) console.log(`✗ Android packages: ${name} is among them`);
  return isGood && !linked.length;
}

/**
 * Six jobs at once: the links, four editions with keys and one without. A failing command resolves
 * to false instead of rejecting, so the others still finish and report.
 */
const results = await Promise.all([
  checkLinks(),
  ...EDITIONS.map((edition) => generate(edition, KEYS)),
  generate('tavlin'),
]);
process.exitCode = results.every(Boolean) ? 0 : 1;
