import {
  captureException,
  changeFailed,
  LatestOnly,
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
  private readonly question = new LatestOnly();

  constructor(
    private readonly addresses: AddressRepository,
    private readonly zipCodes: ZipCodeRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async getAddressById(id: string): Promise<void> {
    const asker = this.ask();
    const seeker = this.held.ask();
    try {
      const address = await this.addresses.getCachedAddressById(id);
      if (address?.zipCode) seeker.onSuccess(address);
      else asker.onError(NOT_FOUND);
    } catch (error) {
      captureException(error);
      asker.onError(NOT_UPDATED);
    }
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    const asker = this.ask();
    const seeker = this.zipCode.ask();
    const isLast = this.question.begin();
    try {
      const address = await this.zipCodes.findByZipCode(zipCode);
      if (isLast()) seeker.onSuccess(address);
    } catch (error) {
      if (isLast()) asker.onError(messageFor(error, NOT_FOUND));
    }
  }

  async updateAddress(id: string, address: AddressInput, known?: readonly AddressInput[]): Promise<unknown> {
    const screen = this.navigator.topKey();
    const asker = this.ask();
    try {
      await this.addresses.updateAddress(id, address, known);
      // The next form is filled from the addresses as they were last loaded.
      await this.addresses.getAddresses().catch(() => {});
      asker.onSuccess(address);
      this.navigateToAddressesScreen(screen);
      return undefined;
    } catch (error) {
      asker.onError(changeFailed(error, NOT_UPDATED));
      return error;
    }
  }

  navigateToAddressesScreen(screen = this.navigator.topKey()): void {
    this.navigator.endFlow(
      screen,
      ['account/address/address-edition-screen'],
      'account/address/addresses-screen',
    );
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
