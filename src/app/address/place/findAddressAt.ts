import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { GeocodeProvider } from './GeocodeProvider';

/** The address at a place; nothing where there is none, or nobody knows. */
export async function findAddressAt(place: { latitude: string; longitude: string }) {
  const geocode = Container.get(GeocodeProvider);
  try {
    const found = await geocode.getGeocode(place);
    return found && geocode.formatGeocodeAddress(found);
  } catch (error) {
    captureException(error);
    return undefined;
  }
}
