import { type GeocodedPlace, partOf, toAddressFields } from '@zq-bc-delivery/business-impl/contracts';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';

type AddressPart = GeocodedPlace['address_components'][number];

const TIME_LIMIT = 10_000;

/** Asks the geocoding service which address is at a place. */
export class GeocodeProvider {
  private readonly url = Container.get(EnvironmentService).getString('GEOCODE_API_URL');
  private readonly apiKey = Container.get(EnvironmentService).getString('GEOCODE_API_KEY');

  /** Nothing where there is no address. Rejects when nobody can be asked. */
  async getGeocode(place: { latitude: string; longitude: string }): Promise<GeocodedPlace | undefined> {
    const signal = AbortSignal.timeout(TIME_LIMIT);
    const address = `${this.url}${place.latitude},${place.longitude}&key=${this.apiKey}`;
    const answer = await fetch(address, { signal });
    const { results }: { results: GeocodedPlace[] } = await answer.json();
    return results[0];
  }

  formatGeocodeAddress(place: GeocodedPlace) {
    return toAddressFields(place);
  }

  getAddressComponent(parts: readonly AddressPart[], type: string, short = false): string {
    return partOf({ address_components: parts }, type, short);
  }
}
