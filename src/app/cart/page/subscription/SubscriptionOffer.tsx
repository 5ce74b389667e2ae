import { BRAND_TOKENS } from '@zq-bc/design-system';
import { BenviraProvider } from '~/app/benefits';
import { Body, Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { InformativeMessage } from '~/app/subscriptions/shared';
import type { CartProduct } from '../CartProduct';
import { handleEditSubscription, handleSubscription } from './openSubscription';
import { SubscribeProductCart } from './SubscribeProductCart';

/** Says when a subscribed product comes again, or offers to subscribe it. */
export function SubscriptionOffer({ product }: { product: CartProduct }) {
  const flags = useContainer(SubscriptionFlags, state => state);
  const benefits = Container.get(BenviraProvider);
  const hasBenefit = useContainer(benefits, () => benefits.canShowBenviraTag(product));
  const subscribed = useContainer(SubscriptionCartProvider, ({ items }) =>
    items.find(({ sku }) => sku === String(product.sku)),
  );
  const isOffered =
    product.signable &&
    flags.createSubscriptionInCart &&
    (flags.pbmCheckout || !product.pbm?.isApplied) &&
    (flags.adoSubscription || !product.accessAvailability);
  if (!isOffered) return null;
  if (!subscribed) {
    return (
      <SubscribeProductCart
        productName={product.name}
        onTap={() => handleSubscription(product)}
        isPbm={flags.pbmCheckout && Boolean(product.pbm)}
        isBenvira={flags.benviraCheckout && hasBenefit}
        subscriptionDiscount={product.subscriptionDiscountPercent}
        subscriptionDiscountExpirationDate={product.subscriptionDiscountExpirationDate}
        isBuyAndPickUpEnabled={flags.subscriptionBuyAndPick}
      />
    );
  }
  const { weekPrefix, weekSufix, editWeek } = Localized.strings.subscriptions.cart;
  return (
    <InformativeMessage
      centralized
      testID="subscription-cart-product-informative-message"
      icon="zqicon-calendar-month"
      iconColor={BRAND_TOKENS.colorSubscription500}
      backgroundColor={BRAND_TOKENS.colorSubscription100}
      suffixIcon="zqicon-edit"
      suffixIconColor={BRAND_TOKENS.colorContent700}
      suffixIconLabel={`${editWeek}: ${product.name}`}
      suffixIconOnTap={() => handleEditSubscription(product)}
      style={{ marginTop: 16 }}
    >
      <Body>
        {weekPrefix}
        <Bold>
          {subscribed.period}
          {weekSufix}
        </Bold>
      </Body>
    </InformativeMessage>
  );
}
