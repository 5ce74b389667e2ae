import { openStore } from '~/platform/storage';
import { getDeviceId } from './device';
import { report } from './events';

const store = openStore('analytics');
let isCollecting = store.get('collecting') !== 'false';

function collect(event: object): void {
  if (isCollecting) report('analytics', event);
}

/** The customer's choice also holds for later starts. */
export function setCollectionEnabled(isEnabled: boolean): void {
  isCollecting = isEnabled;
  store.set('collecting', String(isEnabled));
}

export function logEvent(name: string, params: object = {}): void {
  collect({ name, params });
}

export function logPurchase(params: object): void {
  collect({ name: 'purchase', params });
}

export function setUserId(id: string | null): void {
  collect({ userId: id });
}

export function setUserProperty(name: string, value: string): void {
  collect({ userProperty: name, value });
}

/** The id by which the analytics service knows this installation. */
export const getAppInstanceId = (): Promise<string> => getDeviceId();

const sessionId = Math.floor(Date.now() / 1000);

/** The visit that goes on. */
export async function getSessionId(): Promise<number | null> {
  return sessionId;
}
