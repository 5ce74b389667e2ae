import type { Navigator } from '@zq-bc/ports';
import type { AddressRecord, AddressRepository } from '../../contracts';
import { ReducerHolder } from '../ReducerHolder';

/** Base of the controllers that show the customer's addresses. */
export abstract class AddressListController extends ReducerHolder<AddressRecord[]> {
  constructor(
    protected readonly addresses: AddressRepository,
    protected readonly navigator: Navigator,
  ) {
    super();
  }

  async getAddresses(): Promise<void> {
    this.reducer?.onLoading?.();
    try {
      this.reducer?.onSuccess(await this.addresses.getAddresses());
    } catch {
      this.reducer?.onError();
    }
  }

  navigateToSearchByZipCodeScreen(): void {
    this.navigator.navigate('account/address/search-by-zip-code-screen');
  }
}
