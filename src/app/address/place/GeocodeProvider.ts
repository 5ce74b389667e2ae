import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';

interface AddressPart {
  types: string[];
  long_name: string;
  short_name: string;
}

interface GeocodedPlace {
  address_components: readonly AddressPart[];
}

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

  formatGeocodeAddress({ address_components: parts }: GeocodedPlace) {
    return {
      name: this.getAddressComponent(parts, 'route'),
      street: this.getAddressComponent(parts, 'route'),
      district: this.getAddressComponent(parts, 'sublocality'),
      city: this.getAddressComponent(parts, 'administrative_area_level_2'),
      state: this.getAddressComponent(parts, 'administrative_area_level_1'),
      uf: this.getAddressComponent(parts, 'administrative_area_level_1', true),
      zipCode: this.getAddressComponent(parts, 'postal_code'),
    };
  }

  getAddressComponent(parts: readonly AddressPart[], type: string, short = false): string {
    const part = parts.find(({ types }) => types.includes(type));
    return (short ? part?.short_name : part?.long_name) ?? '';
  }
}
