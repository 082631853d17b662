const preset = require('jest-expo/jest-preset');

// The time zone that the test phone names: one whose clocks change.
process.env.TZ = 'America/Toronto';

// These packages ship modules that Node can't load as they are.
const MODERN = 'immer|@reduxjs|react-redux|cookie|@shopify';

const SOURCES = '\\.[jt]sx?$';
const [transformer, options] = preset.transform[SOURCES];

module.exports = {
  ...preset,
  transform: {
    ...preset.transform,
    [SOURCES]: [transformer, { ...options, plugins: [require.resolve('./test/metroModules')] }],
  },
  setupFiles: [
    ...preset.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '@shopify/flash-list/jestSetup',
    '<rootDir>/test/phone.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/test/platform.ts'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${MODERN}|`),
  ),
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/server/**/*.test.ts'],
  modulePathIgnorePatterns: ['<rootDir>/(dist|\\.bench|android|ios)/'],
  clearMocks: true,
  // Machines that are busy with other work are slow, not wrong.
  testTimeout: 60000,
};
