import { Linking } from 'react-native';
import { captureException } from '../failures/captureException';

/** Hands an address to the phone's dialler, its mail or its browser. Not every device has one for it. */
export const openAddress = (address: string): void => void Linking.openURL(address).catch(captureException);
