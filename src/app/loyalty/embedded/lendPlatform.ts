import { lendPlatform as lend, type TextStore } from '@zq-bc/loyalty-app/src/platform';
import { randomUUID } from 'expo-crypto';
import { Container } from '~/app/core/container';
import { captureException, logException } from '~/app/core/logging';
import { Navigation, noteClosing } from '~/app/core/navigation';
import { LocalDataSource, SecureStorageService } from '~/app/core/storage';
import { onBackButton } from '~/platform/backButton';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { getIpAddress } from '~/platform/connectivity';
import { getDeviceId } from '~/platform/device';
import { report } from '~/platform/events';
import { WebView } from '~/platform/WebView';
import { ZoltProvider } from '../ZoltProvider';

const plain = Container.get(LocalDataSource);
const ciphered = Container.get(SecureStorageService);

const store: TextStore = {
  get: async key => (await plain.get<string>(`loyalty:${key}`)) ?? undefined,
  set: async (key, text) => void (await plain.set(`loyalty:${key}`, text)),
  remove: key => plain.remove(`loyalty:${key}`),
};

const secrets: TextStore = {
  get: async key => ciphered.getString(`loyalty:${key}`),
  set: async (key, text) => ciphered.setKeyValuePair(`loyalty:${key}`, text),
  remove: async key => ciphered.remove(`loyalty:${key}`),
};

/** Gives the loyalty programme's app what it needs of this one. Call it before anything else of the programme. */
export function lendPlatform(): void {
  lend({
    settings: buildEnvironment,
    store,
    secrets,
    WebView,
    onBackButton: listener => onBackButton(() => Navigation.isOnTop('EmbeddedZolt') && listener()),
    onScreenClosed: noteClosing,
    getFingerprint: () => getDeviceId(),
    createId: randomUUID,
    getIpAddress,
    onTokenRefused: () => Container.get(ZoltProvider).refuseZoltToken(),
    reportAnalytics: record => report('loyalty', record),
    reportCrash: (message, data) => {
      logException({ errorName: 'loyalty', data });
      captureException(new Error(message));
    },
  });
}
