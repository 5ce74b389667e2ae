import { launchCameraAsync } from 'expo-image-picker';
import { awaitPicture } from './awaitedPicture';
import { askBackend } from './localBackend';
import { removeCopy } from './pictureFiles';

const TIME_LIMIT = 10_000;

export interface CardScannerSettings {
  skipsConfirmation: boolean;
  hidesLogo: boolean;
  locale: string;
  skipsManualEntry: boolean;
  instructions: string;
}

/** A month or year of 0 could not be read. */
interface CardReading {
  cardNumber: string;
  cardholderName?: string;
  expiryMonth: number;
  expiryYear: number;
}

/** Reads the card in front of the camera. Fails when the customer gave up. The photo never leaves the device. */
export async function scanCard(settings: CardScannerSettings): Promise<CardReading> {
  const { assets } = await awaitPicture(() => launchCameraAsync({ mediaTypes: ['images'] }));
  if (!assets) throw new Error('No card was scanned');
  for (const { uri } of assets) removeCopy(uri);
  return askBackend<CardReading>('card-scanner', { body: settings, timeout: TIME_LIMIT });
}
