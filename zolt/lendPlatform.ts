import { lendPlatform as lend, type TextStore } from '@zq-bc/loyalty-app/src/platform';
import { randomUUID } from 'expo-crypto';
import { captureException, logException } from '~/app/core/logging';
import { onBackButton } from '~/platform/backButton';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { getIpAddress, isConnected, onConnectivityChange } from '~/platform/connectivity';
import { setAttribute, setUserId } from '~/platform/crashReporting';
import { getDeviceId } from '~/platform/device';
import { report } from '~/platform/events';
import { readSecret, writeSecret } from '~/platform/keychain';
import { openMemory } from '~/platform/secretStore';
import { openStore } from '~/platform/storage';
import { WebView } from '~/platform/WebView';
import { signInPages } from './signInPages';

const KEY_NAME = 'zolt-secrets';
/** The longest value in a crash report */
const LONGEST = 5000;

const toLent = (store: ReturnType<typeof openStore>): TextStore => ({
  get: async key => store.get(key),
  set: async (key, text) => store.set(key, text),
  remove: async key => store.remove(key),
});

/** The key of this phone's own that the tokens are ciphered with; nothing where the phone can't read or keep it */
function findKey(): string | undefined {
  try {
    const known = readSecret(KEY_NAME);
    if (known) return known;
    const key = randomUUID().replaceAll('-', '');
    writeSecret(KEY_NAME, key);
    return key;
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/** Ciphers what it keeps. What earlier versions left in the clear is still read. */
function openSecrets(earlier: TextStore): TextStore {
  const key = findKey();
  const ciphered = toLent(key ? openStore(KEY_NAME, key) : openMemory());
  return {
    get: async key => (await ciphered.get(key)) ?? earlier.get(key),
    async set(key, text) {
      await ciphered.set(key, text);
      await earlier.remove(key);
    },
    async remove(key) {
      await ciphered.remove(key);
      await earlier.remove(key);
    },
  };
}

/** Gives the loyalty programme's app what it needs of the phone. Call it before anything else of the programme. */
export function lendPlatform(): void {
  setAttribute('environment', buildEnvironment.ENV);
  const store = toLent(openStore('zolt'));
  lend({
    settings: buildEnvironment,
    store,
    secrets: openSecrets(store),
    WebView,
    onBackButton,
    // `SingleTaps` sees for itself.
    onScreens: () => {},
    getFingerprint: () => getDeviceId(),
    createId: randomUUID,
    getIpAddress,
    isConnected,
    onConnectivityChange,
    // Its own tokens are renewed.
    onTokenRefused: () => {},
    reportAnalytics: record => report('loyalty', record),
    reportCrash(message, fields) {
      const data = Object.entries(fields).map(([name, value]) => [name, value.slice(0, LONGEST)]);
      logException({ errorName: 'loyalty', data: Object.fromEntries(data) });
      captureException(new Error(message));
    },
    signInPages,
    tagCrashReports: setAttribute,
    identifyCrashReports: setUserId,
  });
}
