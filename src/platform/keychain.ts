import * as SecureStore from 'expo-secure-store';

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** A secret that this phone's keychain keeps for the app. One that came from another phone can't be read. */
export function readSecret(name: string): string | undefined {
  try {
    return SecureStore.getItem(name, options) ?? undefined;
  } catch {
    return undefined;
  }
}

export function writeSecret(name: string, value: string): void {
  SecureStore.setItem(name, value, options);
}
