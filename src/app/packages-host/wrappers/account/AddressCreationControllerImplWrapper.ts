import { changeFailed, LatestOnly, type Observer, Results } from '@zq-bc/ports';
import type {
  AddressCreationController,
  AddressInput,
  AddressRepository,
  CallbackNavigationStrategy,
  CreatedAddress,
  ZipCodeAddress,
  ZipCodeRepository,
} from '@zq-bc-account/business-impl/contracts';
import { Localized } from '~/app/core/texts';

/** Creates an address, and says the same of every failure but a doubt. */
export class AddressCreationControllerImplWrapper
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
      asker.onError(changeFailed(error, Localized.strings.addressCreate.failed));
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    const asker = this.zipCode.ask();
    const isLast = this.question.begin();
    try {
      const address = await this.zipCodes.findByZipCode(zipCode);
      if (isLast()) asker.onSuccess(address);
    } catch (error) {
      if (isLast()) throw error;
    }
  }

  navigate(addressId: string, screen?: string): void {
    this.strategy.execute(addressId, screen);
  }

  subscribeZipCode(observer: Observer<ZipCodeAddress>): () => void {
    return this.zipCode.subscribe(observer);
  }

  unsubscribeZipCode(): void {
    this.zipCode.unsubscribe();
  }
}
