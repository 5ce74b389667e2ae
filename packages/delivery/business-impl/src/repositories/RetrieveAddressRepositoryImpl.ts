/*
 * Finds addresses in three ways: from a position through a geocoding service over REST, from a
 * postal code through the operations client, and from the customer's address book in the account
 * package. The geocoding endpoint is registered when the object is built and looked up again at
 * each call. All three ways report failure through failAs.
 */
import {
  type EndpointConfig,
  type EnvironmentConfig,
  type FetchAnswer,
  FetchConfig,
  type Networking,
  NotFoundError,
} from '@zq-bc/ports';
import type { AddressRecord, AddressRepository } from '@zq-bc-account/business-impl/contracts';
import {
  type DeliveryAddress,
  type GeocodedPlace,
  isKnownPlace,
  type RetrieveAddressRepository,
  type ZipCodeAnswer,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { failAs } from '../failAs';
import { formatGeocodeAddress } from './formatGeocodeAddress';

const BY_LOCATION = 'RetrieveAddressRepository.getAddressByLocation';

const UNKNOWN = 'Não encontramos este CEP. Confira os números e tente de novo.';

/** The address of a position, from the geocoding service; its caller gives the whole address of the service. */
const geocoding = {
  method: 'GET' as const,
  // Takes the first result as the place and ignores the others. An empty list is an error here, so
  // the fetch fails instead of giving an address without a place.
  mapResponse: ({ data }: FetchAnswer<{ results: GeocodedPlace[] }>) => {
    const [place] = data.results;
    if (!place) throw new Error('Nothing is known of this position');
    return formatGeocodeAddress(place);
  },
};

export class RetrieveAddressRepositoryImpl implements RetrieveAddressRepository {
  constructor(
    private readonly operations: Operations,
    private readonly rest: Networking,
    private readonly endpoints: EndpointConfig,
    private readonly environment: EnvironmentConfig,
    private readonly addressBook: AddressRepository,
  ) {
    // This has to happen before getAddressByLocation runs, because that method finds its endpoint
    // by the same key.
    endpoints.addEndpoint(BY_LOCATION, new FetchConfig(geocoding));
  }

  getAddressByLocation(latitude: number, longitude: number): Promise<DeliveryAddress> {
    return failAs('RetrieveAddressRepositoryImpl.getAddressByLocation', () => {
      const [url, key] = [
        this.environment.getByKey('GEOCODE_API_URL'),
        this.environment.getByKey('GEOCODE_API_KEY'),
      ];
      // The registry does not keep the type of this endpoint; the cast brings back mapResponse,
      // and with it the result type.
      const endpoint = this.endpoints.getEndpoint(BY_LOCATION) as typeof geocoding;
      // The coordinates are joined straight onto the configured address: latitude -23.5 and
      // longitude -46.6 add "-23.5,-46.6&key=" and the key. The configured address must therefore
      // end where the value of its position parameter begins.
      return this.rest.fetch(`${url}${latitude},${longitude}&key=${key}`, endpoint);
    });
  }

  getAddressByZipCode(zipCode: string): Promise<ZipCodeAnswer> {
    return failAs('RetrieveAddressRepositoryImpl.getAddressByZipCode', async () => {
      const key = 'RetrieveAddressRepository.getAddressByZipCode';
      const { addressByZipCode: found } = await this.operations.run(key, { zipCode });
      // An answer may hold a record whose fields are all blank, so presence alone is not enough.
      // The text for the customer ends up in the cause, since failAs puts its own error around
      // this one.
      if (!found || !isKnownPlace(found)) throw new NotFoundError(UNKNOWN);
      return found;
    });
  }

  getUserAddresses(): Promise<AddressRecord[]> {
    return failAs('RetrieveAddressRepositoryImpl.getUserAddresses', () => this.addressBook.getAddresses());
  }
}
