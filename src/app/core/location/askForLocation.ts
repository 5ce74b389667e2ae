import { Container } from '../container';
import { type DeviceLocation, LocationProvider } from './LocationProvider';
import { offerLocationSettings } from './offerLocationSettings';

/** Asks for the device's place. */
export async function askForLocation(): Promise<DeviceLocation['location']> {
  const answer = await Container.get(LocationProvider)
    .getLocation(true, 6)
    .catch(() => undefined);
  if (!answer?.location) offerLocationSettings();
  return answer?.location;
}
