import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';

/** Lets the customer add the address that the delivery lacks. */
export function addDeliveryAddress(): void {
  const { handleAddressTap } = Container.get(CheckoutPageProvider);
  Navigation.showModal({
    name: 'AddressZipCodePage',
    params: { addresses: [], asDefault: false, handleSuccess: handleAddressTap, handleAddressTap },
  });
}

/** Lets the customer choose another of their addresses. */
export function changeDeliveryAddress(): void {
  const { handleAddressTap: onAddressTap, deliveryAddress } = Container.get(CheckoutPageProvider);
  Navigation.push({
    name: 'NewAddressListPage',
    params: {
      from: 'checkout',
      selectedAddress: deliveryAddress,
      onAddressTap,
      onCreateAddressSuccess: onAddressTap,
    },
  });
}
