import { useEffect } from 'react';
import { View } from 'react-native';
import { type CartProduct, codeOf, useDisabledDelivery } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { LazySection } from '~/app/components/lazy-section';
import { ProductHeader } from '~/app/components/product-header';
import { Body } from '~/app/components/typography';
import { sellerIsZQ } from '~/app/core/address';
import type { Delivery } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { SellerGroup } from '~/app/payment/shared';
import { useSubscriptionMark } from '~/app/subscriptions';
import { DeliverySection } from '../delivery/DeliverySection';
import { CardDeliverySteps } from './CardDeliverySteps';
import { CheckoutPageProvider } from './CheckoutPageProvider';
import { checkoutEvents } from './checkoutEvents';

/** More rows than a screen has; the others are drawn when they come near. */
const ROWS_AT_ONCE = 8;
const ROW_HEIGHT = 125;

interface SellerStepProps {
  seller: SellerGroup<CartProduct>;
  position: number;
  count: number;
  deliveryList?: readonly Delivery[];
}

/** Only the own stores hand orders out. */
function BuyAndPickUpWarning() {
  useEffect(() => checkoutEvents.pickUpUnavailable(), []);
  return (
    <Warning>
      <AssetImage value="icon.custom.warning" size="xsmall" />
      <Body style={{ flex: 1 }}>
        {Localized.strings.components.cardFreight.buyAndPickUp.unavailableWarningText}
      </Body>
    </Warning>
  );
}

const Product = ({ product, divisor }: { product: CartProduct; divisor: boolean }) => (
  <ProductHeader
    title={product.name}
    brandName={product.brand}
    imgUrl={product.image}
    qty={product.qty}
    price={product.totalPrice.label}
    oldPrice={product.oldPrice}
    description={product.packageQty}
    divisor={divisor}
    {...useSubscriptionMark(product)}
  />
);

const goOn = () => Container.get(CheckoutPageProvider).setState({ hasNewDelivery: true });

/** One seller's part of the purchase: the products, and how they reach the customer. */
export function SellerStep({ seller, position, count, deliveryList }: SellerStepProps) {
  return (
    <View>
      <CardDeliverySteps
        currentStepIndex={position + 1}
        totalSteps={count}
        totalItens={seller.products.length}
        sellerName={seller.name}
      />
      <Products>
        {seller.products.map((product, index) => (
          <LazySection key={codeOf(product)} atOnce={index < ROWS_AT_ONCE} height={ROW_HEIGHT}>
            <Product product={product} divisor={index < seller.products.length - 1} />
          </LazySection>
        ))}
      </Products>
      {!sellerIsZQ(seller.id) && <BuyAndPickUpWarning />}
      <DeliverySection
        seller={seller}
        deliveryList={deliveryList}
        disabledDelivery={useDisabledDelivery()}
        onFormField={goOn}
      />
    </View>
  );
}

const Products = styled(View)(({ color, spacing }) => ({
  gap: spacing.medium,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
const Warning = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.warning2,
}));
