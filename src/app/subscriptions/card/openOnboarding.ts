import { formatAnalyticsProductItems } from '~/app/catalogue/shared';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { PbmProvider } from '~/app/laboratory';
import { subscribeInPackage } from '../inPackage';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';
import { showSuccessMessage } from '../showSuccessMessage';
import type { SignableProduct } from './SignableProduct';

interface Wish {
  product: SignableProduct;
  quantity: number;
  isBenvira: boolean;
}

function report(product: SignableProduct): void {
  const analytics = Container.get(AnalyticsService);
  const { SUBSCRIBE_AND_SAVE } = ANALYTICS_STRINGS.SUBSCRIPTION.PRODUCT_DETAIL_PAGE.SUBSCRIPTION_CARD;
  analytics.sendEvent('interaction', {
    screenName: SUBSCRIBE_AND_SAVE.SCREEN_NAME,
    eventCategory: SUBSCRIBE_AND_SAVE.EVENT_CATEGORY,
    eventAction: 'clicou',
    eventLabel: SUBSCRIBE_AND_SAVE.EVENT_LABEL,
  });
  const items = [formatAnalyticsProductItems({ product })];
  analytics.sendEvent('view_item', { screenName: '/produto', items });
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
  report(product);
  if (subscribeInPackage(params)) return;
  if (isBenvira) Navigation.navigate('SubscriptionOnboardingBenvira', params);
  else if (product.pbm) {
    const handleActivatePbmDiscount = Container.get(PbmProvider).handleActivatePbmDiscount;
    Navigation.navigate('SubscriptionOnboardingPbm', { ...params, handleActivatePbmDiscount });
  } else Navigation.navigate('SubscriptionOnboarding', params);
}
