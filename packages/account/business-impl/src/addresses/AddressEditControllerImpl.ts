import {
  captureException,
  changeFailed,
  messageFor,
  type Navigator,
  type Observer,
  Results,
} from '@zq-bc/ports';
import type {
  AddressEditController,
  AddressInput,
  AddressRecord,
  AddressRepository,
  ZipCodeAddress,
  ZipCodeRepository,
} from '../../contracts';

const NOT_FOUND = 'Erro ao pesquisar o endereço pelo CEP';
const NOT_UPDATED = 'Erro ao atualizar o endereço';

export class AddressEditControllerImpl extends Results<AddressInput> implements AddressEditController {
  private readonly held = new Results<AddressRecord>();
  private readonly zipCode = new Results<ZipCodeAddress>();

  constructor(
    private readonly addresses: AddressRepository,
    private readonly zipCodes: ZipCodeRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async getAddressById(id: string): Promise<void> {
    try {
      const address = await this.addresses.getCachedAddressById(id);
      if (address?.zipCode) this.held.onSuccess(address);
      else this.onError(NOT_FOUND);
    } catch (error) {
      captureException(error);
      this.onError(NOT_UPDATED);
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    try {
      this.zipCode.onSuccess(await this.zipCodes.findByZipCode(zipCode));
    } catch (error) {
      this.onError(messageFor(error, NOT_FOUND));
    }
  }

  async updateAddress(id: string, address: AddressInput): Promise<void> {
    try {
      await this.addresses.updateAddress(id, address);
      // The next form is filled from the addresses as they were last loaded.
      await this.addresses.getAddresses().catch(() => {});
      this.onSuccess(address);
      this.navigateToAddressesScreen();
    } catch (error) {
      this.onError(changeFailed(error, NOT_UPDATED));
    }
  }

  navigateToAddressesScreen(): void {
    this.navigator.endFlow(['account/address/address-edition-screen'], 'account/address/addresses-screen');
  }

  navigateGoBack(): void {
    this.navigator.goBack();
  }

  subscribeGetAddress(reducer: Observer<AddressRecord>): () => void {
    return this.held.subscribe(reducer);
  }

  unsubscribeGetAddress(): void {
    this.held.unsubscribe();
  }

  subscribeGetZipCode(reducer: Observer<ZipCodeAddress>): () => void {
    return this.zipCode.subscribe(reducer);
  }

  unsubscribeGetZipCode(): void {
    this.zipCode.unsubscribe();
  }
}
