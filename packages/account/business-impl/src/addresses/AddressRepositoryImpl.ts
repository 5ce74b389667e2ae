import type { CacheStore } from '@zq-bc/ports';
import type { AddressInput, AddressRecord, AddressRepository, CreatedAddress } from '../../contracts';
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
    return (await this.operations.run(key, { address })).createAddress;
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

  async updateAddress(addressId: string, address: AddressInput): Promise<void> {
    await this.operations.run('AddressEditRepository.updateAddress', { addressId, address });
  }

  async deleteAddress(addressId: string): Promise<void> {
    await this.operations.run('AddressRepository.deleteAddress', {
      addressIdString: addressId,
      enableCheckoutAddressEdit: true,
    });
  }

  async setAsDefault(id: string): Promise<void> {
    const held = await this.getCachedAddressById(id);
    if (!held) throw new Error(`No address "${id}"`);
    const { name, zipCode, street, number, district, city, uf: state, complement, phone } = held;
    const address = { name, zipCode, street, number, district, city, state, complement, phone };
    await this.updateAddress(id, { ...address, isDefault: true });
  }

  async isDuplicated(zipCode: string): Promise<string | undefined> {
    return (await this.getCached()).find(address => address.zipCode === zipCode)?.id;
  }

  private async getCached(): Promise<AddressRecord[]> {
    return (await this.cache.get<AddressRecord[]>(ADDRESSES)) ?? [];
  }
}
