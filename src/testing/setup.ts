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
}));

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// An animation is at its end at once, else it would still be drawing after its test.
Object.defineProperty(require('react-native').Platform, 'isDisableAnimations', { value: true });
