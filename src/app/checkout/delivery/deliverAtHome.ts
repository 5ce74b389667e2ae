import { AccessAvailabilityProvider, type CartProduct } from '~/app/cart/shared';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { addDeliveryAddress } from '../address/addDeliveryAddress';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import type { ReceiveAtHomeParams } from './ReceiveAtHomeBottomSheet';

/** Back in the cart the customer sees what their place can't get. */
async function handleGoBackToCart(): Promise<void> {
  const region = Container.get(AccessAvailabilityProvider);
  await region.setDeliveryAtHome(true);
  await region.setShouldClearState(false);
  Navigation.navigate('CartPage');
}

/** Some products reach only some regions. */
async function isReachable(): Promise<boolean> {
  const region = Container.get(AccessAvailabilityProvider);
  const products: readonly CartProduct[] = Container.get(CartProvider).state.cart?.products ?? [];
  if (!(await region.isCartEligible(products))) return true;
  await region.checkProductsAvailability(products);
  return !region.hasUnavailableProductsOnCart();
}

/**
 * Leads from "at home" to the quotes, by the address where there is none at the place that counts. The region is asked
 * first, and the customer may want something else when it answers.
 */
export async function deliverAtHome(
  sellerId: string,
  isWanted: () => boolean,
  onChangeShipping?: ReceiveAtHomeParams['onChangeShipping'],
): Promise<void> {
  const address = Container.get(CheckoutPageProvider).deliveryAddress;
  if (!address) {
    addDeliveryAddress();
    return;
  }
  const canReach = await isReachable();
  if (!isWanted()) return;
  if (!canReach) {
    const { zipcode: zipCode } = Container.get(AccessAvailabilityProvider).state;
    Navigation.showOverlay('AccessAvailabilityInvalidCartBottomSheet', { zipCode, handleGoBackToCart });
    return;
  }
  Navigation.showOverlay('ReceiveAtHomeBottomSheet', {
    sellerId,
    addressName: address.name,
    onChangeShipping,
  });
}
