import * as SecureStore from 'expo-secure-store';

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Some Android phones take up to half a second to decipher a secret, and nothing else runs meanwhile. */
const known = new Map<string, string>();

/** Key stores fail now and then, and the next try works. */
function read(name: string): string | null {
  try {
    return SecureStore.getItem(name, options);
  } catch {
    return SecureStore.getItem(name, options);
  }
}

/**
 * A secret that this phone's keychain keeps for the app; nothing when there is none, or when it came from another phone.
 * Fails when the phone can't say: then there may be one, which mustn't be written over.
 */
export function readSecret(name: string): string | undefined {
  const secret = known.get(name) ?? read(name) ?? undefined;
  if (secret) known.set(name, secret);
  return secret;
}

export function writeSecret(name: string, value: string): void {
  SecureStore.setItem(name, value, options);
  known.set(name, value);
}
