/*
 * Exports a flat ESLint configuration: a list of blocks that starts from Expo's rules and then
 * narrows by folder. A file takes the blocks whose `files` match it and whose `ignores` don't, in
 * order from top to bottom. When two of them set the same rule, the later options replace the
 * earlier ones instead of joining them. Restrictions that several blocks share are therefore
 * constants, named again in each block that needs them.
 */
import { createRequire } from 'node:module';

import project from './scripts/lint-rules.mjs';

/**
 * The package is resolved the CommonJS way, starting from this file. The result is spread into the
 * list below, so it has to be an array.
 */
const expo = createRequire(import.meta.url)('eslint-config-expo/flat');

/**
 * Stands in both `no-restricted-syntax` blocks: a file in src/core matches both, and without
 * `client` in the second it could import axios.
 */
const client = {
  selector: 'ImportDeclaration[source.value="axios"]',
  message: 'src/core/http has the client that knows the session.',
};
/**
 * Forbids just the listed names, so `import { View } from 'react-native'` still passes.
 */
const native = (names, message) => ({ name: 'react-native', importNames: names, message });
const effectEvent = {
  name: 'react',
  importNames: ['useEffectEvent'],
  message: 'It goes stale inside `memo`; take the one of src/core/hooks.',
};

/**
 * Moving blocks changes the outcome: `project/bare-text` is turned on for src and off again for
 * tests by the last block, which must stay behind it.
 */
export default [
  { ignores: ['dist/**', 'android/**', 'ios/**', '.bench/**', '.expo/**', 'node_modules/**'] },
  ...expo,
  {
    files: ['**/*.{ts,tsx}'],
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', caughtErrors: 'none' },
      ],
      // Modules are loaded with `require` where that must wait until they are needed.
      '@typescript-eslint/no-require-imports': 'off',
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'react-hooks/exhaustive-deps': 'error',
      // The end of a request, seen in the state, changes what a screen shows.
      'react-hooks/set-state-in-effect': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { project },
    rules: {
      'project/layers': 'error',
      'project/bare-text': 'error',
      'no-restricted-imports': ['error', { paths: [effectEvent] }],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/theme/**', 'src/platform/**', 'src/**/*.test.*'],
    rules: { 'project/theme-colors': 'error' },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/ui/**', 'src/theme/**', 'src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            effectEvent,
            native(['Text', 'Button', 'TextInput', 'Switch', 'Image'], 'The kit has this element.'),
            native(
              ['Platform', 'Linking', 'Alert', 'BackHandler'],
              'Take it from src/platform or src/core.',
            ),
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/core/http.ts', 'src/**/*.test.*'],
    rules: {
      'no-restricted-syntax': ['error', client],
    },
  },
  {
    files: ['src/core/**/*.{ts,tsx}'],
    ignores: ['src/core/http.ts', 'src/**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        client,
        {
          selector: 'ArrowFunctionExpression[params.length=3][params.0.name=/dispatch/]',
          message: 'A thunk’s third argument are the features, which the core does not know.',
        },
      ],
    },
  },
  {
    // Those who work on the app read the kit's own page and the tests, not its members.
    files: ['src/ui/catalogue/**', 'src/**/*.test.*'],
    rules: { 'project/bare-text': 'off' },
  },
];
