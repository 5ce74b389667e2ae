import { Linking } from 'react-native';

/** Hands an address to the phone. False when there is none, or nothing that opens it. */
export async function openLink(address?: string): Promise<boolean> {
  if (!address) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
