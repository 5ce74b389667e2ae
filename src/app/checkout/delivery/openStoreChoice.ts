import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';
import { type CheckoutForm, CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { chooseStore } from './deliveryChoice';
import { deliveryEvents } from './deliveryEvents';

/** Leads to the stores that can hand the order out. */
export function openStoreChoice(): void {
  deliveryEvents.storesOpened();
  const selectedAddress = Container.get(CheckoutPageProvider).deliveryAddress;
  Navigation.push('BuyAndPickUpPage', { selectedAddress });
}

/** Takes the store, and who goes there where that was asked. */
export function pickUpAt(store: PickUpStoreFragment, checkoutForm?: CheckoutForm): void {
  chooseStore(store);
  Container.get(CheckoutPageProvider).setState({ checkoutForm, hasNewDelivery: true });
}
