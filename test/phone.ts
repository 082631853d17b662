// The phone's facilities, replaced for module and screen tests. Everything else runs as it is.

jest.mock('@/platform/keyValueStore', () => {
  // Created inside the factory, so it belongs to the mocked module and keeps its entries from one
  // test to the next within a file unless they are removed. It is exposed as entries, which lets a
  // test fill or inspect it directly.
  const entries = new Map<string, string>();
  return {
    keyValueStore: {
      entries,
      // A map gives undefined for a missing key; this turns it into null, while an empty string is
      // kept as a stored value.
      get: async (key: string) => entries.get(key) ?? null,
      // The void drops the map that set returns, so the promise resolves to undefined.
      set: async (key: string, value: string) => void entries.set(key, value),
      remove: async (key: string) => void entries.delete(key),
      // Answers in the order of the keys asked for, with a pair for missing ones too, whose value
      // is null.
      multiGet: async (keys: string[]) => keys.map((key) => [key, entries.get(key) ?? null]),
      multiSet: async (pairs: [string, string][]) =>
        pairs.forEach(([key, value]) => entries.set(key, value)),
    },
  };
});

jest.mock('@/platform/secureItem', () => {
  // Separate from the key-value entries, so the same name in both stores doesn't collide, and
  // clearing one leaves the other.
  const items = new Map<string, string>();
  return {
    secureItem: {
      items,
      get: async (name: string) => items.get(name) ?? null,
      set: async (name: string, text: string) => void items.set(name, text),
      reset: async (name: string) => void items.delete(name),
    },
  };
});

// Fixed values keep whatever is built from them equal on every machine. Only isEmulator is a mock
// function, so a test can change its answer.
jest.mock('@/platform/device', () => ({
  DeviceInfo: {
    brand: 'Apple',
    model: 'Test phone',
    deviceId: 'test',
    systemName: 'iOS',
    systemVersion: '18.0',
    bundleId: 'test',
    version: '1.0.0',
    buildNumber: '1',
    readableVersion: '1.0.0.1',
    isTablet: false,
    // The same id for every store a test creates, so two sign-ins in one file look like the same
    // phone.
    getUniqueId: () => 'test-phone',
    isEmulator: jest.fn(async () => true),
    getCarrier: async () => '',
    getManufacturer: async () => 'Apple',
    getUserAgent: async () => 'test',
  },
}));

// Language and country are fixed, but the time zone is that of the machine running the tests, so
// expected local times mustn't assume a particular one.
jest.mock('@/platform/locale', () => ({
  getLocaleTags: () => ['en-CA'],
  getCountry: () => 'CA',
  getTimezone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
}));

// Records the calls without sending anything, so a test can check what was logged.
jest.mock('@/platform/analytics', () => ({
  analytics: { log: jest.fn(), setUserId: jest.fn(), setUserProperties: jest.fn() },
}));

jest.mock('@/platform/connectivity', () => ({
  // Takes the listener but never calls it, and returns an empty function for unsubscribing. A test
  // that needs a change of connection has to replace this.
  onConnectionChange: () => () => {},
  isConnected: jest.fn(async () => true),
}));

// By default no notification opened the app: getInitial gives null at once, not a promise, unlike
// the initial link below.
jest.mock('@/platform/push', () => ({
  push: {
    listen: jest.fn(),
    createChannel: jest.fn(async () => {}),
    register: jest.fn(async () => {}),
    unregister: jest.fn(async () => {}),
    getInitial: jest.fn(() => null),
    setBadge: jest.fn(async () => {}),
  },
}));

// Every link can be opened and none started the app. The function that onLink returns lets callers
// unsubscribe as usual.
jest.mock('@/platform/links', () => ({
  systemLinks: {
    canOpen: jest.fn(async () => true),
    open: jest.fn(async () => {}),
    openSettings: jest.fn(async () => {}),
    getInitial: jest.fn(async () => null),
    onLink: jest.fn(() => () => {}),
  },
}));

// Draws nothing, so tests can't look for a page's content.
jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
jest.mock('@/platform/inAppBrowser', () => {
  // Shared by open and signOn, so a sign-on address is recorded as a call of open as well.
  const open = jest.fn();
  return { inAppBrowser: { open, signOn: (url: string): void => open(url), close: jest.fn() } };
});
// Permission is granted, yet picking ends as cancelled; a test that needs a picture has to supply
// its own answer.
jest.mock('@/platform/photos', () => ({
  checkPermission: jest.fn(async () => 'granted'),
  requestPermission: jest.fn(async () => 'granted'),
  pickPhoto: jest.fn(async () => ({ didCancel: true })),
}));
jest.mock('@/platform/screen', () => ({
  hideSplash: jest.fn(),
  lockToPortrait: jest.fn(),
  followDevice: jest.fn(),
}));
jest.mock('@/platform/storeReview', () => ({ requestStoreReview: jest.fn(async () => true) }));
jest.mock('@/platform/oldDatabase', () => ({ migrateOldDatabase: jest.fn(async () => {}) }));
jest.mock('@/platform/watch', () => ({
  sendToWatch: jest.fn(async () => {}),
  onWatchNear: jest.fn(),
}));
jest.mock('@/platform/healthTask', () => ({
  healthTask: {
    define: jest.fn(),
    initTavlinBackgroundTask: jest.fn(async () => {}),
    clearTavlinBackgroundTask: jest.fn(async () => {}),
  },
}));
// The store is available but empty: lists come back as empty arrays and single values as
// undefined, so the default case is a member without health data.
jest.mock('@/platform/healthStore', () => ({
  healthStore: {
    isAvailable: jest.fn(async () => true),
    init: jest.fn(async () => {}),
    getDailySums: jest.fn(async () => []),
    getQuantities: jest.fn(async () => []),
    getLatest: jest.fn(async () => undefined),
    getSleep: jest.fn(async () => []),
    getMindfulSessions: jest.fn(async () => []),
    getWorkouts: jest.fn(async () => []),
    getBiologicalSex: jest.fn(async () => undefined),
    getDateOfBirth: jest.fn(async () => undefined),
  },
}));
jest.mock('@/platform/surveys', () => ({ surveys: { start: jest.fn(), event: jest.fn() } }));
// Signing in gives null unless a test sets a credential, although the credential state reads as
// authorized.
jest.mock('@/platform/appleSignIn', () => ({
  appleSignIn: {
    isAvailable: jest.fn(async () => true),
    signIn: jest.fn(async () => null),
    signOut: jest.fn(async () => {}),
    getCredentialState: jest.fn(async () => 'authorized'),
  },
}));

// Nobody scrolls here: a test says itself when a list's end is reached.
jest.mock('@shopify/flash-list/dist/recyclerview/hooks/useBoundDetection', () => ({
  useBoundDetection: () => ({ checkBounds: () => {} }),
}));

// Real random ids, so they differ between calls and runs and can't be compared with fixed text.
// The module is required inside the factory because Jest lifts mocks above the imports.
jest.mock('@/platform/uuid', () => ({
  createUuid: jest.requireActual<{ randomUUID: () => string }>('node:crypto').randomUUID,
}));

process.env.EXPO_PUBLIC_ENVIRONMENT = 'local';
// The same host as the control calls in test/platform.ts use; requests to it are answered within
// the process.
process.env.EXPO_PUBLIC_LOCAL_DOMAIN = 'localhost:4010';

// Said once by every test file that draws a screen: about the navigation package's own code, and about
// route parameters that carry functions, as the app's modals do by design.
const KNOWN = ['InteractionManager has been deprecated', 'Non-serializable values were found'];
/**
 * Keeps the original function, since calling console.warn from its own replacement would never
 * end.
 */
const warn = console.warn;
console.warn = (...words: unknown[]) => {
  // Compares only the start of the first argument, so a known phrase further on in a message
  // doesn't silence it.
  if (!KNOWN.some((known) => String(words[0]).startsWith(known))) warn(...words);
};

/**
 * Makes this a module for TypeScript, which keeps names such as warn and KNOWN out of the global
 * scope.
 */
export {};
