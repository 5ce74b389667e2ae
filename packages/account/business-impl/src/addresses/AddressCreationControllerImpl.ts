import { messageFor, type Observer, Results } from '@zq-bc/ports';
import type {
  AddressCreationController,
  AddressInput,
  AddressRepository,
  CallbackNavigationStrategy,
  CreatedAddress,
  ZipCodeAddress,
  ZipCodeRepository,
} from '../../contracts';

const NOT_FOUND = 'Erro ao pesquisar o endereço pelo CEP';

export class AddressCreationControllerImpl
  extends Results<CreatedAddress>
  implements AddressCreationController
{
  private readonly zipCode = new Results<ZipCodeAddress>();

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
      this.onSuccess(created);
      this.navigate(created.id);
    } catch (error) {
      this.onError(messageFor(error, 'Erro ao cadastrar o novo endereço'));
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    try {
      const address = await this.zipCodes.findByZipCode(zipCode);
      if (address.zipCode) this.zipCode.onSuccess(address);
      else this.onError(NOT_FOUND);
    } catch (error) {
      this.onError(messageFor(error, NOT_FOUND));
    }
  }

  navigate(addressId: string): void {
    this.strategy.execute(addressId);
  }

  subscribeZipCode(reducer: Observer<ZipCodeAddress>): () => void {
    return this.zipCode.subscribe(reducer);
  }

  unsubscribeZipCode(): void {
    this.zipCode.unsubscribe();
  }
}
