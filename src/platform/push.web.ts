import { randomUUID } from 'expo-crypto';
import { openStore } from '~/platform/storage';
import type { RemoteMessage } from './push';

export async function isPermitted(): Promise<boolean> {
  return 'Notification' in globalThis && Notification.permission === 'granted';
}

export async function getPushToken(): Promise<string> {
  const store = openStore('push');
  const token = store.get('token') ?? randomUUID();
  store.set('token', token);
  return token;
}

/** No push service reaches a browser page here: `dispatchEvent(new CustomEvent('push', { detail }))` plays one. */
export function onMessage(listener: (message: RemoteMessage) => void): void {
  globalThis.addEventListener?.('push', event => listener((event as CustomEvent<RemoteMessage>).detail));
}

/** A page that isn't open hears nothing. */
export async function onBackground(): Promise<void> {}
