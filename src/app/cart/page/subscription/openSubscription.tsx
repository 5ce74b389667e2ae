import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import {
  SubscriptionCartProvider,
  SubscriptionFlags,
  type SubscriptionFlowParams,
} from '~/app/subscriptions';
import {
  SubscriptionCustomizeBottomSheet,
  showSuccessToast,
  subscribeInPackage,
} from '~/app/subscriptions/shared';
import type { CartProduct } from '../CartProduct';
import { cartEvents } from '../cartEvents';

const from = 'CartPage';

const getParams = (product: CartProduct): SubscriptionFlowParams => ({
  product,
  from,
  navigationPage: () => Navigation.navigate(from),
  successMessage: showSuccessToast,
});

/** Leads to the subscription of a product that the cart holds, by the way that its discount asks for. */
export function handleSubscription(product: CartProduct): void {
  const cart = Container.get(SubscriptionCartProvider);
  const { benviraCheckout, pbmCheckout } = Container.get(SubscriptionFlags).state;
  const hasBenefit = benviraCheckout && Container.get(BenviraProvider).canShowBenviraTag(product);
  cartEvents.subscriptionWanted(hasBenefit);

  const params = getParams(product);
  if (subscribeInPackage(params)) return;
  const { handleActivatePbmDiscount } = cart;
  if (hasBenefit) Navigation.navigate('SubscriptionOnboardingBenvira', params);
  else if (pbmCheckout && product.pbm)
    Navigation.navigate('SubscriptionOnboardingPbm', { ...params, handleActivatePbmDiscount });
  else if (cart.isEmpty()) Navigation.showModal('SubscriptionOnboarding', params);
  else Navigation.navigate('CustomizeSubscriptionPage', params);
}

export function handleEditSubscription(product: CartProduct): void {
  const { handleActivatePbmDiscount } = Container.get(SubscriptionCartProvider);
  const children = (
    <SubscriptionCustomizeBottomSheet {...getParams(product)} {...{ handleActivatePbmDiscount }} />
  );
  Navigation.showModal('SubscriptionBottomSheet', { children });
}
