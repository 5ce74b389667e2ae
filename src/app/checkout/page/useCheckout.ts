import { type CartProduct, useDisabledDelivery } from '~/app/cart/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { type Address, UserProvider } from '~/app/core/session';
import { mapSellersMarketplaceSorted, type SellerGroup } from '~/app/payment/shared';
import { isDeliverySettled, isPickedUp } from '../delivery/deliveryChoice';
import { CheckoutPageProvider, findDeliveryAddress } from './CheckoutPageProvider';

const noProducts: readonly CartProduct[] = [];

/** The cart's products by seller, in the order of the page's steps. */
export function useSellers(): SellerGroup<CartProduct>[] {
  return mapSellersMarketplaceSorted(useContainer(CartProvider, state => state.cart?.products) ?? noProducts);
}

export function useDeliveryAddress(): Address | undefined {
  const zipCode = useContainer(PlaceProvider, state => state.zipCode);
  const selected = useContainer(GlobalAddressProvider, state => state.selectedAddress);
  const found = useContainer(CheckoutPageProvider, state => state.found);
  const byDefault = useContainer(UserProvider, state => state.defaultAddress);
  return findDeliveryAddress(zipCode, selected, found, byDefault);
}

/** Whether there is nothing to ask about where the purchase goes. */
export function useIsAddressPlain(): boolean {
  const unconfirmed = useContainer(CheckoutPageProvider, state => state.unconfirmedAddresses);
  return Boolean(useDeliveryAddress()) && unconfirmed === 0;
}

export function useIsPickedUp(): boolean {
  const disabledDelivery = useDisabledDelivery();
  return useContainer(CartProvider, state => isPickedUp(state, disabledDelivery));
}

/** Whether it is settled how everything in the cart reaches the customer. */
export function useIsEverythingSettled(): boolean {
  const sellers = useSellers();
  const choices = useContainer(CartProvider, state => state);
  return sellers.length > 0 && sellers.every(({ id }) => isDeliverySettled(choices, id));
}
