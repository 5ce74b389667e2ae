import type {
  AddressInput,
  AddressRecord,
  AddressRepository,
  CreatedAddress,
} from '@zq-bc-account/business-impl/contracts';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { checkAddressIsFree, UserProvider } from '~/app/core/session';
import { SubscriptionCartProvider } from '~/app/subscriptions';

/** A change of the address book also changes the address that the app serves the customer at. */
export class AddressRepositoryDecorator implements AddressRepository {
  private readonly session = Container.get(UserProvider);
  private readonly selection = Container.get(GlobalAddressProvider);

  constructor(private readonly repository: AddressRepository) {}

  async createAddress(address: AddressInput): Promise<CreatedAddress> {
    const created = await this.repository.createAddress(address);
    this.follow(created.id);
    return created;
  }

  async updateAddress(id: string, address: AddressInput, opened?: AddressInput): Promise<void> {
    await this.repository.updateAddress(id, address, opened);
    this.follow(id);
  }

  async deleteAddress(id: string): Promise<void> {
    await checkAddressIsFree(id);
    await this.repository.deleteAddress(id);
    const subscriptions = Container.get(SubscriptionCartProvider);
    if (subscriptions.getAddress()?.id === id) subscriptions.setAddress();
    this.follow(id);
  }

  async setAsDefault(id: string): Promise<void> {
    await this.repository.setAsDefault(id);
    this.follow(id);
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

  private follow(id: string): void {
    this.selectAnew(id).catch(captureException);
  }

  private async selectAnew(id: string): Promise<void> {
    if (String(this.selection.getSelectedAddress()?.id) === id) {
      const changed = await this.repository.getAddressById(id);
      const type = SelectedAddressType.USER_ADDRESS;
      if (changed) await this.selection.setSelectedAddress({ ...changed, type });
      else await this.selection.clearGlobalAddress();
    }
    await this.session.setHasAddressDefault();
  }
}
