/*
 * Passes the delivery address to and from its repository, with failures reported under the name of
 * the controller's method.
 */
import type { DeliveryAddress, DeliveryAddressController, DeliveryAddressRepository } from '../../contracts';
import { failAs } from '../failAs';

export class DeliveryAddressControllerImpl implements DeliveryAddressController {
  constructor(private readonly repository: DeliveryAddressRepository) {}

  /**
   * Null forgets the address; reading it afterwards gives null, and the availability check then
   * answers false.
   */
  setDeliveryAddress(address: DeliveryAddress | null): Promise<void> {
    return failAs('DeliveryAddressControllerImpl.setDeliveryAddress', () =>
      this.repository.setDeliveryAddress(address),
    );
  }

  getDeliveryAddress(): Promise<DeliveryAddress | null> {
    return failAs('DeliveryAddressControllerImpl.getDeliveryAddress', () =>
      this.repository.getDeliveryAddress(),
    );
  }
}
