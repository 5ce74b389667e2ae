import { captureException, type Navigator, Results } from '@zq-bc/ports';
import type { AddressRecord, AddressRepository } from '../../contracts';

/** Base of the controllers that show the customer's addresses. */
export abstract class AddressListController extends Results<AddressRecord[]> {
  constructor(
    protected readonly addresses: AddressRepository,
    protected readonly navigator: Navigator,
  ) {
    super();
  }

  async getAddresses(): Promise<void> {
    const asker = this.ask();
    asker.onLoading();
    try {
      asker.onSuccess(await this.addresses.getAddresses());
    } catch (error) {
      captureException(error);
      asker.onError();
    }
  }

  navigateToSearchByZipCodeScreen(): void {
    this.navigator.navigate('account/address/search-by-zip-code-screen');
  }
}
