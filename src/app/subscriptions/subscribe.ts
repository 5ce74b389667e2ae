import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { type SubscriptionCartItem, SubscriptionCartProvider } from './cart/SubscriptionCartProvider';
import { countUnits } from './countUnits';
import { showNotice } from './messages/showNotice';
import { showSuccessToast } from './messages/showSuccessToast';
import { SubscriptionFlags } from './SubscriptionFlags';
import type { SubscriptionFlowParams } from './SubscriptionFlowParams';
import { type SubscribingOrigin, subscribingEvents } from './subscribingEvents';

/** Whether the customer's benefit lowers the product's price in a subscription too. */
export const hasBenefit = (product: Parameters<BenviraProvider['canShowBenviraTag']>[0]): boolean =>
  Container.get(SubscriptionFlags).state.benviraCheckout &&
  Container.get(BenviraProvider).canShowBenviraTag(product);

/** Above the foot of the customise pages */
const FOOT = 125;

/** The subscription could not be saved. */
export const renderToastError = (): void => {
  const { toastErrorText } = Localized.strings.subscriptions.customizeSubscription;
  showNotice(FlashMessageType.Error, toastErrorText, false, FOOT);
};

/** The laboratory gives no discount. The product's page, which has just been opened, tells it. */
export const renderToastPbmResultError = (): void => {
  const { toastPbmResultErrorText } = Localized.strings.subscriptions.customizeSubscription;
  showNotice(FlashMessageType.Error, toastPbmResultErrorText, true, FOOT);
};

interface Subscribed {
  params: SubscriptionFlowParams;
  /** The customise page's; the package's closes itself. */
  routeKey?: string;
  /** Under which the addition is reported */
  origin: SubscribingOrigin;
  onError?: () => void;
}

/** Brings what is subscribed now into the cart too, tells the customer, and leads back if they are still here. */
export async function finishSubscription({ params, routeKey, origin, onError }: Subscribed): Promise<void> {
  const { product, from, navigationPage, successMessage } = params;
  const { added } = countUnits(params);
  const leadBack = () => {
    if (routeKey && Navigation.isOpen(routeKey)) navigationPage();
    // The product's page tells of units that have come into the cart.
    if (from === 'PDP' && !added) showSuccessToast();
    else successMessage();
  };
  if (!added) {
    leadBack();
    return;
  }
  const { sku, skuString } = product;
  const { error } = await Container.get(CartProvider).addItems([{ sku, skuString, qty: added }]);
  if (error) {
    // Nothing comes again that isn't bought now.
    void Container.get(SubscriptionCartProvider).deleteItemSubscriptionCart(String(sku));
    onError?.();
  } else leadBack();
  subscribingEvents.addedToCart(product, origin);
}

/** Takes the product into the subscription cart, or what has changed of it, and goes on as above. */
export async function subscribe(item: SubscriptionCartItem, subscribed: Subscribed): Promise<void> {
  const { error } = await Container.get(SubscriptionCartProvider).saveItem(item);
  if (error) renderToastError();
  else await finishSubscription(subscribed);
}
