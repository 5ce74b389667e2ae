import type { DeliveryPlace, PlaceOrigin } from '@zq-bc/ports';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';

const types: Record<PlaceOrigin, SelectedAddressType> = {
  zipCode: SelectedAddressType.ZIPCODE_SEARCH,
  position: SelectedAddressType.USER_LOCATION,
  addressBook: SelectedAddressType.USER_ADDRESS,
};

export class DeliveryPlaceImpl implements DeliveryPlace {
  choose(address: { zipCode: string }, origin: PlaceOrigin): void {
    const selected = { ...address, type: types[origin] };
    Container.get(GlobalAddressProvider).setSelectedAddress(selected).catch(captureException);
  }
}
