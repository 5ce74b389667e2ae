import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { captureException } from '~/app/core/logging';

interface AddressPart {
  types: string[];
  long_name: string;
  short_name: string;
}

const TIME_LIMIT = 10_000;

const partOf = (
  parts: readonly AddressPart[],
  type: string,
  name: 'long_name' | 'short_name' = 'long_name',
) => parts.find(({ types }) => types.includes(type))?.[name] ?? '';

export const formatGeocodeAddress = (parts: readonly AddressPart[]) => ({
  name: partOf(parts, 'route'),
  street: partOf(parts, 'route'),
  district: partOf(parts, 'sublocality'),
  city: partOf(parts, 'administrative_area_level_2'),
  state: partOf(parts, 'administrative_area_level_1'),
  uf: partOf(parts, 'administrative_area_level_1', 'short_name'),
  zipCode: partOf(parts, 'postal_code'),
});

/** The address at a place, as the geocoding service knows it; nothing where there is none. */
export async function findAddressAt({ latitude, longitude }: { latitude: string; longitude: string }) {
  const environment = Container.get(EnvironmentService);
  const url = environment.getString('GEOCODE_API_URL');
  const key = environment.getString('GEOCODE_API_KEY');
  try {
    const signal = AbortSignal.timeout(TIME_LIMIT);
    const answer = await fetch(`${url}${latitude},${longitude}&key=${key}`, { signal });
    const { results }: { results: { address_components: AddressPart[] }[] } = await answer.json();
    const [place] = results;
    return place && formatGeocodeAddress(place.address_components);
  } catch (error) {
    captureException(error);
    return undefined;
  }
}
