import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { PbmProvider } from '~/app/laboratory';
import { subscribeInPackage } from '../inPackage';
import { showSuccessMessage } from '../messages/showSuccessMessage';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import { subscribingEvents } from '../subscribingEvents';
import type { SignableProduct } from './SignableProduct';

interface Wish {
  product: SignableProduct;
  quantity: number;
  isBenvira: boolean;
}

/** Begins the product's subscription with the introduction that its discount asks for. */
export function openOnboarding({ product, quantity, isBenvira }: Wish): void {
  const { sku, skuString } = product;
  const params: SubscriptionFlowParams = {
    product: { ...product, qty: quantity },
    from: 'PDP',
    navigationPage: () => Navigation.navigate('ProductDetailPage', { sku, skuString }),
    successMessage: showSuccessMessage,
  };
  subscribingEvents.cardPressed(product);
  if (subscribeInPackage(params)) return;
  if (isBenvira) Navigation.navigate('SubscriptionOnboardingBenvira', params);
  else if (product.pbm) {
    const handleActivatePbmDiscount = Container.get(PbmProvider).handleActivatePbmDiscount;
    Navigation.navigate('SubscriptionOnboardingPbm', { ...params, handleActivatePbmDiscount });
  } else Navigation.navigate('SubscriptionOnboarding', params);
}
