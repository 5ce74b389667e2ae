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
import { openStore } from '~/platform/storage';
import { WebView } from '~/platform/WebView';
import { signInPages } from './signInPages';

const KEY_NAME = 'zolt-secrets';
/** The longest value in a crash report */
const LONGEST = 5000;

function open(name: string, key?: string): TextStore {
  const store = openStore(name, key);
  return {
    get: async key => store.get(key),
    set: async (key, text) => store.set(key, text),
    remove: async key => store.remove(key),
  };
}

/** What lasts as long as the app runs */
function openMemory(): TextStore {
  const held = new Map<string, string>();
  return {
    get: async key => held.get(key),
    set: async (key, text) => void held.set(key, text),
    remove: async key => void held.delete(key),
  };
}

/** The key of this phone's own that the tokens are ciphered with; nothing where the phone refuses to keep one */
function findKey(): string | undefined {
  const known = readSecret(KEY_NAME);
  if (known) return known;
  const key = randomUUID().replaceAll('-', '');
  try {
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
  const ciphered = key ? open(KEY_NAME, key) : openMemory();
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
  const store = open('zolt');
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
