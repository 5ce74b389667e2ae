import type {
  AddressCreationController,
  AddressInput,
  AddressRepository,
  CallbackNavigationStrategy,
  CreatedAddress,
  Observer,
  ZipCodeAddress,
  ZipCodeRepository,
} from '../../contracts';
import { messageOf, ReducerHolder } from '../ReducerHolder';

const NOT_FOUND = 'Erro ao pesquisar o endereço pelo CEP';

export class AddressCreationControllerImpl
  extends ReducerHolder<CreatedAddress>
  implements AddressCreationController
{
  private reducerZipCode?: Observer<ZipCodeAddress>;

  constructor(
    private readonly zipCodes: ZipCodeRepository,
    private readonly addresses: AddressRepository,
    private readonly strategy: CallbackNavigationStrategy,
  ) {
    super();
  }

  async createAddress(address: AddressInput): Promise<void> {
    try {
      const created = await this.addresses.createAddress(address);
      this.reducer?.onSuccess(created);
      this.navigate(created.id);
    } catch (error) {
      this.reducer?.onError(messageOf(error) || 'Erro ao cadastrar o novo endereço');
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    try {
      const address = await this.zipCodes.findByZipCode(zipCode);
      if (address.zipCode) this.reducerZipCode?.onSuccess(address);
      else this.reducer?.onError(NOT_FOUND);
    } catch (error) {
      this.reducer?.onError(messageOf(error) || NOT_FOUND);
    }
  }

  navigate(addressId: string): void {
    this.strategy.execute(addressId);
  }

  subscribeZipCode(reducer: Observer<ZipCodeAddress>): void {
    this.reducerZipCode = reducer;
  }

  unsubscribeZipCode(): void {
    this.reducerZipCode = undefined;
  }
}
