import { Linking } from 'react-native';
import { captureException } from '../failures/captureException';

/** What an address holds only in its coded form: blanks, accents and a few signs. */
const uncoded = /[^!-~]|["<>\\^`{|}]/gu;

/** Hands an address to whatever app is there for it. For those who say so when there is none: it fails then. */
export async function openOutside(address: string): Promise<void> {
  const written = address.trim();
  const isPhone = /^tel(prompt)?:/i.test(written);
  // iOS 16 takes one that isn't coded for the name of a file, or codes it a second time.
  await Linking.openURL(
    (isPhone ? written.replace(/\s/g, '') : written).replace(uncoded, encodeURIComponent),
  );
}

/** Hands an address to the phone's dialler, its mail or its browser. Not every device has one for it. */
export const openAddress = (address: string): void => void openOutside(address).catch(captureException);
