import type {
  AddressInput,
  AddressRecord,
  AddressRepository,
  CreatedAddress,
} from '@zq-bc-account/business-impl/contracts';
import { followBook } from '~/app/address';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { dataOf } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { checkAddressIsFree, UserProvider } from '~/app/core/session';

/** A change of the address book also changes the address that the app serves the customer at. */
export class AddressRepositoryDecorator implements AddressRepository {
  private readonly session = Container.get(UserProvider);

  constructor(private readonly repository: AddressRepository) {}

  async createAddress(address: AddressInput): Promise<CreatedAddress> {
    const created = await this.repository.createAddress(address);
    this.follow();
    return created;
  }

  async updateAddress(id: string, address: AddressInput, known?: readonly AddressInput[]): Promise<void> {
    await this.repository.updateAddress(id, address, known);
    this.follow();
  }

  async deleteAddress(id: string): Promise<void> {
    await checkAddressIsFree(id);
    await this.repository.deleteAddress(id);
    this.follow();
  }

  async setAsDefault(id: string): Promise<void> {
    await this.repository.setAsDefault(id);
    this.follow();
  }

  getAddresses(): Promise<AddressRecord[]> {
    return this.repository.getAddresses();
  }

  getCachedAddressById(id: string): Promise<AddressRecord | undefined> {
    return this.repository.getCachedAddressById(id);
  }

  getAddressById(id: string): Promise<AddressRecord | undefined> {
    return this.repository.getAddressById(id);
  }

  getDefaultAddress(): Promise<AddressRecord | undefined> {
    return this.repository.getDefaultAddress();
  }

  isDuplicated(zipCode: string): Promise<string | undefined> {
    return this.repository.isDuplicated(zipCode);
  }

  private follow(): void {
    this.followBook().catch(captureException);
  }

  private async followBook(): Promise<void> {
    const isPlaced = Boolean(Container.get(GlobalAddressProvider).getSelectedAddress());
    const { addresses } = dataOf(await this.session.getAddresses());
    if (addresses) followBook(addresses);
    if (!isPlaced) await this.session.setHasAddressDefault();
  }
}
