import { Linking } from 'react-native';
import { captureException } from '../failures/captureException';

async function open(address: string): Promise<void> {
  try {
    // An empty address throws before there is a promise. Telephone numbers are written with blanks, which iOS 16 can't read.
    await Linking.openURL(address.startsWith('tel:') ? address.replace(/\s/g, '') : address);
  } catch (error) {
    captureException(error);
  }
}

/** Hands an address to the phone's dialler, its mail or its browser. Not every device has one for it. */
export const openAddress = (address: string): void => void open(address);
