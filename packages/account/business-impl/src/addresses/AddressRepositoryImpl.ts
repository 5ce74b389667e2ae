import type { CacheStore } from '@zq-bc/ports';
import {
  type AddressInput,
  type AddressRecord,
  type AddressRepository,
  type CreatedAddress,
  correctAddress,
  isSameAddress,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

const ADDRESSES = '@account:addresses';

/** The customer's address book, kept on the back end; the list that was loaded last is at hand. */
export class AddressRepositoryImpl implements AddressRepository {
  constructor(
    private readonly operations: Operations,
    private readonly cache: CacheStore,
  ) {}

  async createAddress(address: AddressInput): Promise<CreatedAddress> {
    const key = 'AddressRepository.createAddress';
    const answer = await this.operations.change(key, { address }, async () => {
      const createAddress = (await this.getAddresses()).find(other => isSameAddress(other, address));
      return createAddress && { createAddress };
    });
    return answer.createAddress;
  }

  async getAddresses(): Promise<AddressRecord[]> {
    const { addresses } = await this.operations.run('AddressRepository.getAddresses', {
      primaryAddressFirst: true,
    });
    await this.cache.set(ADDRESSES, addresses);
    return addresses;
  }

  async getCachedAddressById(id: string): Promise<AddressRecord | undefined> {
    return (await this.getCached()).find(address => address.id === id);
  }

  async getAddressById(id: string): Promise<AddressRecord | undefined> {
    return (await this.getAddresses()).find(address => address.id === id);
  }

  async getDefaultAddress(): Promise<AddressRecord | undefined> {
    return (await this.getAddresses()).find(({ isDefault }) => isDefault);
  }

  async updateAddress(
    addressId: string,
    typed: AddressInput,
    known?: readonly AddressInput[],
  ): Promise<void> {
    const address = correctAddress(await this.getAddressById(addressId), typed, known);
    await this.operations.change('AddressEditRepository.updateAddress', { addressId, address }, 'repeat');
  }

  async deleteAddress(addressId: string): Promise<void> {
    const variables = { addressIdString: addressId, enableCheckoutAddressEdit: true };
    await this.operations.change('AddressRepository.deleteAddress', variables, async () =>
      (await this.getAddressById(addressId)) ? undefined : { removeAddress: true },
    );
  }

  async setAsDefault(id: string): Promise<void> {
    if (!(await this.getCachedAddressById(id))) throw new Error(`No address "${id}"`);
    await this.updateAddress(id, { isDefault: true });
  }

  async isDuplicated(zipCode: string): Promise<string | undefined> {
    return (await this.getCached()).find(address => address.zipCode === zipCode)?.id;
  }

  private async getCached(): Promise<AddressRecord[]> {
    return (await this.cache.get<AddressRecord[]>(ADDRESSES)) ?? [];
  }
}
