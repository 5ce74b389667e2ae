import type { Navigator } from '@zq-bc/ports';
import type {
  AddressEditController,
  AddressInput,
  AddressRecord,
  AddressRepository,
  Observer,
  ZipCodeAddress,
  ZipCodeRepository,
} from '../../contracts';
import { messageOf, ReducerHolder } from '../ReducerHolder';

const NOT_FOUND = 'Erro ao pesquisar o endereço pelo CEP';
const NOT_UPDATED = 'Erro ao atualizar o endereço';

export class AddressEditControllerImpl extends ReducerHolder<AddressInput> implements AddressEditController {
  private reducerGetAddress?: Observer<AddressRecord>;
  private reducerGetZipCode?: Observer<ZipCodeAddress>;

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
      if (address?.zipCode) this.reducerGetAddress?.onSuccess(address);
      else this.reducer?.onError(NOT_FOUND);
    } catch {
      this.reducer?.onError(NOT_UPDATED);
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    try {
      this.reducerGetZipCode?.onSuccess(await this.zipCodes.findByZipCode(zipCode));
    } catch (error) {
      this.reducer?.onError(messageOf(error) || NOT_FOUND);
    }
  }

  async updateAddress(id: string, address: AddressInput): Promise<void> {
    try {
      await this.addresses.updateAddress(id, address);
      // The next form is filled from the addresses as they were last loaded.
      await this.addresses.getAddresses().catch(() => {});
      this.reducer?.onSuccess(address);
      this.navigateToAddressesScreen();
    } catch {
      this.reducer?.onError(NOT_UPDATED);
    }
  }

  navigateToAddressesScreen(): void {
    this.navigator.endFlow(['account/address/address-edition-screen'], 'account/address/addresses-screen');
  }

  navigateGoBack(): void {
    this.navigator.goBack();
  }

  subscribeGetAddress(reducer: Observer<AddressRecord>): void {
    this.reducerGetAddress = reducer;
  }

  unsubscribeGetAddress(): void {
    this.reducerGetAddress = undefined;
  }

  subscribeGetZipCode(reducer: Observer<ZipCodeAddress>): void {
    this.reducerGetZipCode = reducer;
  }

  unsubscribeGetZipCode(): void {
    this.reducerGetZipCode = undefined;
  }
}
