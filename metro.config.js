const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

// A build that Xcode or Android Studio starts knows no shell's variables, and would quietly be of another edition.
const isPhoneBuild = process.argv.includes('export:embed');
if (isPhoneBuild && !process.env.EXPO_PUBLIC_EDITION && !process.env.EDITION)
  throw new Error(
    'EDITION is missing: start the build, or Android Studio, from a shell that has it',
  );

// The edition and the local platform's address are compiled into the bundle, so a cached module
// of another edition must not be taken up.
process.env.EXPO_PUBLIC_EDITION ??= process.env.EDITION ?? 'tavlin';
const settings = Object.keys(process.env)
  .filter((name) => name.startsWith('EXPO_PUBLIC_'))
  .sort()
  .map((name) => `${name}=${process.env[name]}`)
  .join('&');

const config = getDefaultConfig(__dirname);
config.cacheVersion = settings;
// Built files lie beside the sources.
const built = ['dist', 'android', 'ios', '.bench'].map(
  (folder) => new RegExp(`^${path.join(__dirname, folder).replace(/[.\\/]/g, '\\$&')}[\\\\/]`),
);
config.resolver.blockList = built.concat(config.resolver.blockList ?? []);
config.resolver.assetExts.push('woff2');
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
