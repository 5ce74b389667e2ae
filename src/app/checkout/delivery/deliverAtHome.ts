import { CartProvider, type Delivery } from '~/app/cart';
import { AccessAvailabilityProvider, type CartProduct } from '~/app/cart/shared';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { addDeliveryAddress } from '../address/addDeliveryAddress';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { chooseDelivery } from './deliveryChoice';

/** Back in the cart the customer sees what their place can't get. */
async function handleGoBackToCart(): Promise<void> {
  const region = Container.get(AccessAvailabilityProvider);
  await region.setDeliveryAtHome(true);
  await region.setShouldClearState(false);
  Navigation.navigate('CartPage');
}

/** Some products reach only some regions. False when the cart can't go to the customer's place. */
async function isReachable(): Promise<boolean> {
  const region = Container.get(AccessAvailabilityProvider);
  const products: readonly CartProduct[] = Container.get(CartProvider).state.cart?.products ?? [];
  if (!(await region.isCartEligible(products))) return true;
  await region.checkProductsAvailability(products);
  if (!region.hasUnavailableProductsOnCart()) return true;
  const { zipcode: zipCode } = region.state;
  Navigation.showOverlay('AccessAvailabilityInvalidCartBottomSheet', { zipCode, handleGoBackToCart });
  return false;
}

/** Leads from "at home" to the quotes, by the address where there is none at the place that counts. */
export async function deliverAtHome(delivery: Delivery, sellerId: string): Promise<void> {
  const address = Container.get(CheckoutPageProvider).deliveryAddress;
  if (!address) {
    addDeliveryAddress();
    return;
  }
  if (!(await isReachable())) return;
  chooseDelivery(delivery, sellerId);
  Navigation.showOverlay('ReceiveAtHomeBottomSheet', { sellerId, addressName: address.name });
}
