import { Linking } from 'react-native';
import { captureException } from '../failures/captureException';

const isPhone = /^tel(prompt)?:/i;

/** Hands an address to whatever app is there for it. For those who say so when there is none: it fails then. */
export async function openOutside(address: string): Promise<void> {
  // Numbers and subjects are written with blanks, with which iOS 16 takes an address for the name of a file.
  await Linking.openURL(address.trim().replace(/\s/g, isPhone.test(address.trim()) ? '' : '%20'));
}

/** Hands an address to the phone's dialler, its mail or its browser. Not every device has one for it. */
export const openAddress = (address: string): void => void openOutside(address).catch(captureException);
