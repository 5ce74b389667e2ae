import { isSessionOver, LatestOnly, messageFor, type Observer, Results } from '@zq-bc/ports';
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

/** The app puts its own `AddressCreationControllerImplWrapper` in place of this. */
export class AddressCreationControllerImpl
  extends Results<CreatedAddress>
  implements AddressCreationController
{
  private readonly zipCode = new Results<ZipCodeAddress>();
  private readonly question = new LatestOnly();

  constructor(
    private readonly zipCodes: ZipCodeRepository,
    private readonly addresses: AddressRepository,
    private readonly strategy: CallbackNavigationStrategy,
  ) {
    super();
  }

  async createAddress(address: AddressInput, screen?: string): Promise<void> {
    const asker = this.ask();
    try {
      const created = await this.addresses.createAddress(address);
      asker.onSuccess(created);
      this.navigate(created.id, screen);
    } catch (error) {
      asker.onError(isSessionOver(error) ? '' : messageFor(error, 'Erro ao cadastrar o novo endereço'));
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    const asker = this.ask();
    const seeker = this.zipCode.ask();
    const isLast = this.question.begin();
    try {
      const address = await this.zipCodes.findByZipCode(zipCode);
      if (!isLast()) return;
      if (address.zipCode) seeker.onSuccess(address);
      else asker.onError(NOT_FOUND);
    } catch (error) {
      if (isLast()) asker.onError(messageFor(error, NOT_FOUND));
    }
  }

  navigate(addressId: string, screen?: string): void {
    this.strategy.execute(addressId, screen);
  }

  subscribeZipCode(reducer: Observer<ZipCodeAddress>): () => void {
    return this.zipCode.subscribe(reducer);
  }

  unsubscribeZipCode(): void {
    this.zipCode.unsubscribe();
  }
}
