import { Container } from '../container';
import { Localized } from '../texts';
import { showSettingsAlert } from '../validation';
import { type DeviceLocation, LocationProvider } from './LocationProvider';

/** Asks for the device's place. Phones ask the customer only once or twice; after that their settings alone can help. */
export async function askForLocation(): Promise<DeviceLocation['location']> {
  const answer = await Container.get(LocationProvider)
    .getLocation(true, 6)
    .catch(() => undefined);
  if (!answer?.location)
    showSettingsAlert(Localized.strings.storesList.noGps, Localized.strings.stores.openSettings);
  return answer?.location;
}
