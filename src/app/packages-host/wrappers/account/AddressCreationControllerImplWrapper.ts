import { changeFailed, type Observer, Results } from '@zq-bc/ports';
import type {
  AddressCreationController,
  AddressInput,
  AddressRepository,
  CallbackNavigationStrategy,
  CreatedAddress,
  ZipCodeAddress,
  ZipCodeRepository,
} from '@zq-bc-account/business-impl/contracts';

/** Creates an address, and says the same of every failure but a doubt. */
export class AddressCreationControllerImplWrapper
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
      this.onError(changeFailed(error, 'Erro ao cadastrar o novo endereço'));
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    const address = await this.zipCodes.findByZipCode(zipCode);
    this.zipCode.onSuccess(address);
  }

  navigate(addressId: string): void {
    this.strategy.execute(addressId);
  }

  subscribeZipCode(observer: Observer<ZipCodeAddress>): () => void {
    return this.zipCode.subscribe(observer);
  }

  unsubscribeZipCode(): void {
    this.zipCode.unsubscribe();
  }
}
