import type {
  AddressCreationController,
  AddressInput,
  AddressRepository,
  CallbackNavigationStrategy,
  CreatedAddress,
  Observer,
  ZipCodeAddress,
  ZipCodeRepository,
} from '@zq-bc-account/business-impl/contracts';

/** Creates an address, and says the same of every failure. */
export class AddressCreationControllerImplWrapper implements AddressCreationController {
  private observer?: Observer<CreatedAddress>;
  private zipCodeObserver?: Observer<ZipCodeAddress>;

  constructor(
    private readonly zipCodes: ZipCodeRepository,
    private readonly addresses: AddressRepository,
    private readonly strategy: CallbackNavigationStrategy,
  ) {}

  async createAddress(address: AddressInput): Promise<void> {
    try {
      const created = await this.addresses.createAddress(address);
      this.observer?.onSuccess(created);
      this.navigate(created.id);
    } catch {
      this.observer?.onError('Erro ao cadastrar o novo endereço');
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    const address = await this.zipCodes.findByZipCode(zipCode);
    this.zipCodeObserver?.onSuccess(address);
  }

  navigate(addressId: string): void {
    this.strategy.execute(addressId);
  }

  subscribe(observer: Observer<CreatedAddress>): void {
    this.observer = observer;
  }

  unsubscribe(): void {
    this.observer = undefined;
  }

  subscribeZipCode(observer: Observer<ZipCodeAddress>): void {
    this.zipCodeObserver = observer;
  }

  unsubscribeZipCode(): void {
    this.zipCodeObserver = undefined;
  }
}
