import { CartProvider } from '~/app/cart';
import { sellerIsZQ } from '~/app/core/address';
import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { Navigation } from '~/app/core/navigation';
import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';
import { CheckoutPageProvider, type PickUpPerson } from '../page/CheckoutPageProvider';
import { chooseDelivery } from './deliveryChoice';

/** Leads to the stores that can hand the order out. */
export function openStoreChoice(): void {
  const event = {
    eventCategory: 'compre_e_retire',
    eventAction: 'clicou',
    eventLabel: 'selecionar loja',
    screenName: '/checkout',
  };
  Container.get(AnalyticsService).sendEvent('select_store', event, PriorityLevelEvent.LEVEL_5);
  Navigation.push('BuyAndPickUpPage');
}

/** Takes the store, and who goes there when it isn't the customer: the own sellers' products wait there. */
export function pickUpAt(store: PickUpStoreFragment, pickUpPerson?: PickUpPerson): void {
  const cart = Container.get(CartProvider);
  const own = cart.state.cart?.products.find(({ seller }) => sellerIsZQ(seller.id));
  if (!own) return;
  chooseDelivery({ type: DeliveryType.compreretire_compreretire, title: 'Retirar na loja' }, own.seller.id);
  cart.setState({ store });
  Container.get(CheckoutPageProvider).setState({ pickUpPerson });
}
