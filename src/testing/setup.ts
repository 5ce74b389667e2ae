// What a phone gives and Jest's stand-ins for the native modules leave out.
jest.mock('expo-constants', () => {
  const { readBuildEnvironment } = require('../../environment');
  const { version } = require('../../package.json');
  const expoConfig = {
    version,
    ios: { bundleIdentifier: 'br.example.calmitov' },
    extra: { environment: readBuildEnvironment({}) },
  };
  return { __esModule: true, default: { expoConfig } };
});

jest.mock('expo-crypto', () => ({
  randomUUID: () => crypto.randomUUID(),
  getRandomBytes: (size: number) => crypto.getRandomValues(new Uint8Array(size)),
  getRandomValues: (values: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(values),
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  CryptoEncoding: { BASE64: 'base64' },
  digestStringAsync: async (algorithm: string, text: string, { encoding }: { encoding: 'base64' }) =>
    require('node:crypto').createHash(algorithm).update(text).digest(encoding),
}));

jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions() {},
  hide() {},
}));

jest.mock('expo-location', () => {
  const refused = () => jest.fn(async () => ({ granted: false, canAskAgain: true }));
  return {
    getForegroundPermissionsAsync: refused(),
    requestForegroundPermissionsAsync: refused(),
    getCurrentPositionAsync: jest.fn(),
    hasServicesEnabledAsync: async () => true,
  };
});

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => require('./nativeViews').nativeMaps);
jest.mock('react-native-pdf', () => require('./nativeViews').nativePdfs);

// A window says when it is there and when it has gone.
jest.mock('react-native/Libraries/Modal/Modal', () => ({ default: require('./nativeViews').NativeWindow }));

// What the app puts off would begin when its test is over.
jest.mock('~/app/core/session/afterLogin', () => ({ afterLogin: () => {} }));

// The toolkit sets it when an app starts, and the GraphQL client asks it for the browser's name.
Object.assign(globalThis, { navigator: { product: 'ReactNative' } });

// Nothing is laid out in a test.
require('react-native').View.prototype.getBoundingClientRect = () => ({ top: 0, bottom: 0, height: 0 });

// An animation is at its end at once, else it would still be drawing after its test.
Object.defineProperty(require('react-native').Platform, 'isDisableAnimations', { value: true });

// The app listens and reports for as long as it lives; that must not keep a finished test waiting.
const { setTimeout } = globalThis;
globalThis.setTimeout = ((...call: Parameters<typeof setTimeout>) =>
  setTimeout(...call).unref()) as typeof setTimeout;

// No test goes out to the network: `~/testing` has the back end.
globalThis.fetch = async () => {
  throw new TypeError('Network request failed');
};

// Tests open no page first, with which the texts and icons would come. They load what reads the settings above.
require('../app/core/texts').addStrings(require('../app/core/texts/laterStrings'));
const icons = '../../packages/design-system/src/icon';
require(`${icons}/glyphs`).addGlyphs(require(`${icons}/icoMoonConfig.json`).icons);
require('../app/data/graphql/documents').addDocuments(require('../app/data/graphql/documentText'));
