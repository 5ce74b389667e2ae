import { messageFor, type Navigator, Results } from '@zq-bc/ports';
import type {
  AddressRepository,
  SearchByZipCodeController,
  ZipCodeAddress,
  ZipCodeRepository,
} from '../../contracts';

export class SearchByZipCodeControllerImpl
  extends Results<ZipCodeAddress>
  implements SearchByZipCodeController
{
  constructor(
    private readonly zipCodes: ZipCodeRepository,
    private readonly navigator: Navigator,
    private readonly addresses: AddressRepository,
  ) {
    super();
  }

  async getAddressByZipCode(zipCode: string): Promise<void> {
    const asker = this.ask();
    try {
      asker.onSuccess(await this.zipCodes.findByZipCode(zipCode));
    } catch (error) {
      asker.onError(messageFor(error, ''));
    }
  }

  async add(zipCodeAddress: ZipCodeAddress): Promise<void> {
    const addressId = await this.addresses.isDuplicated(zipCodeAddress.zipCode ?? '');
    if (addressId)
      this.navigator.navigate('account/address/duplicated-address-screen', { zipCodeAddress, addressId });
    else this.navigator.navigate('account/address/address-creation-screen', zipCodeAddress);
  }
}
