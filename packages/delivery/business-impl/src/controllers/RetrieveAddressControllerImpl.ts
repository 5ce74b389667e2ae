/*
 * Finds an address by position, by postal code or among the customer's own. Only the position
 * needs the phone's permission, and only its errors skip `failAs`, so that their text reaches the
 * customer.
 */
import { CustomerError, type LocationPermission, type Locations } from '@zq-bc/ports';
import type { AddressRecord } from '@zq-bc-account/business-impl/contracts';
import type {
  DeliveryAddress,
  RetrieveAddressController,
  RetrieveAddressRepository,
  ZipCodeAnswer,
} from '../../contracts';
import { failAs } from '../failAs';

export class RetrieveAddressControllerImpl implements RetrieveAddressController {
  constructor(
    private readonly repository: RetrieveAddressRepository,
    private readonly permission: LocationPermission,
    private readonly locations: Locations,
  ) {}

  /** Its failures are told to the customer as they are. */
  async getAddressByLocation(): Promise<DeliveryAddress> {
    try {
      // Permission comes first; without it the position is never requested.
      if (!(await this.permission.isEnabled()))
        throw new CustomerError('Desculpe, ocorreu um problema ao ativar a localização');
      const { latitude, longitude } = await this.locations.getCurrentPosition();
      // The `await` keeps a rejection of the repository inside this `try`; without it the `catch`
      // would be passed by.
      return await this.repository.getAddressByLocation(latitude, longitude);
    } catch (error) {
      // An `Error` goes on unchanged, a `CustomerError` included. Anything else thrown is
      // replaced, so callers can count on a message.
      throw error instanceof Error ? error : new Error('getAddressByLocation');
    }
  }

  getAddressByZipCode(zipCode: string): Promise<ZipCodeAnswer> {
    return failAs('getAddressByZipCode', () => this.repository.getAddressByZipCode(zipCode));
  }

  getUserAddresses(): Promise<AddressRecord[]> {
    return failAs('getUserAddresses', () => this.repository.getUserAddresses());
  }
}
