const preset = require('jest-expo/jest-preset');

// These packages ship modules that Node can't load as they are.
const MODERN = 'immer|@reduxjs|react-redux|cookie';

module.exports = {
  ...preset,
  setupFiles: [
    ...preset.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/test/phone.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/test/platform.ts'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${MODERN}|`),
  ),
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/server/**/*.test.ts'],
  modulePathIgnorePatterns: ['<rootDir>/(dist|\\.bench|android|ios)/'],
  clearMocks: true,
};
