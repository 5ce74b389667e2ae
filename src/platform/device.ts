import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { openStore } from '~/platform/storage';

export const appVersion = Constants.expoConfig?.version ?? '';
export const bundleId = Constants.expoConfig?.ios?.bundleIdentifier ?? '';

/** An id that stays the same for as long as the phone names none of its own. */
function installationId(): string {
  const store = openStore('device');
  const id = store.get('id') ?? randomUUID();
  store.set('id', id);
  return id;
}

export async function getDeviceId(): Promise<string> {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const vendorId = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : null;
  return vendorId ?? installationId();
}
