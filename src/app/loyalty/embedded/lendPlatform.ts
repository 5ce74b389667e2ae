import { lendPlatform as lend, type TextStore } from '@zq-bc/loyalty-app/src/platform';
import { setMember } from '@zq-bc/loyalty-app/src/services';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { captureException, logException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { LocalDataSource, TokenCipher } from '~/app/core/storage';
import { onBackButton } from '~/platform/backButton';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { getIpAddress, isConnected, onConnectivityChange } from '~/platform/connectivity';
import { getDeviceId } from '~/platform/device';
import { report } from '~/platform/events';
import { WebView } from '~/platform/WebView';
import { ZoltProvider } from '../ZoltProvider';
import { noteScreens } from './openScreens';
import { paintStatusBar } from './statusStrip';

const plain = Container.get(LocalDataSource);
const cipher = () => Container.get(TokenCipher);

const toKey = (key: string) => `loyalty:${key}` as const;

const store: TextStore = {
  get: async key => (await plain.get<string>(toKey(key))) ?? undefined,
  set: async (key, text) => void (await plain.set(toKey(key), text)),
  remove: key => plain.remove(toKey(key)),
};

/** Ciphered like the session, and gone with it. */
const secrets: TextStore = {
  ...store,
  async get(key) {
    try {
      return cipher().decryptTokenData(await store.get(key)) ?? undefined;
    } catch {
      // Ciphered with a key that is gone: as good as not there.
      return undefined;
    }
  },
  set: (key, text) => store.set(key, cipher().encryptTokenData(text)),
};

const forgetMember = () => setMember(undefined);

/** Gives the loyalty programme's app what it needs of this one. Call it before anything else of the programme. */
export function lendPlatform(): void {
  resetWithCustomer(forgetMember);
  lend({
    settings: buildEnvironment,
    store,
    secrets,
    WebView,
    onBackButton: listener =>
      onBackButton(() => {
        if (Navigation.isOnTop('EmbeddedZolt')) return listener();
        if (Platform.OS !== 'android') return false;
        // Else the programme's own navigator beneath would go back, unseen.
        Navigation.ref?.goBack();
        return true;
      }),
    onScreens: noteScreens,
    getFingerprint: () => getDeviceId(),
    createId: randomUUID,
    getIpAddress,
    isConnected,
    onConnectivityChange,
    paintStatusBar,
    onTokenRefused: () => Container.get(ZoltProvider).refuseZoltToken(),
    reportAnalytics: record => report('loyalty', record),
    reportCrash: (message, data) => {
      logException({ errorName: 'loyalty', data });
      captureException(new Error(message));
    },
  });
}
