import { Fragment } from 'react';
import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { ProductHeader } from '~/app/components/product-header';
import { Body, Bold, H2 } from '~/app/components/typography';
import { sellerIsZQ } from '~/app/core/address';
import { formatAddress } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { isPickUp, sellerOrders } from '~/app/orders/shared';
import { mapSellersMarketplaceSorted } from '~/app/payment/shared';
import type { CheckoutSuccessParams } from './CheckoutSuccessPage';

type DeliveryProps = Pick<CheckoutSuccessParams, 'order' | 'shippings' | 'schedule'> & { sellerId: string };

/** When a seller's products arrive, or the store where they wait. */
function Delivery({ sellerId, order, shippings, schedule }: DeliveryProps) {
  const quote = shippings.find(other => other.sellerId === sellerId);
  if (quote) {
    const { title, deadlineText, scheduleOptions } = quote;
    return (
      <Body>
        <Bold>{title}: </Bold>
        {scheduleOptions && schedule ? `${schedule.date}, ${schedule.hour}` : deadlineText}
      </Body>
    );
  }
  const store = sellerIsZQ(sellerId) && sellerOrders(order).find(isPickUp)?.buyAndPickUp?.store;
  if (!store) return null;
  return (
    <Body>
      <Bold>{Localized.strings.orderDetail.buyAndPickupSectionTitle}: </Bold>
      {store.name}
    </Body>
  );
}

/** What was bought, and where and when it arrives: each seller sends a parcel of their own. */
export function OrderContents(props: CheckoutSuccessParams) {
  const { purchasedProducts, shippingSectionTitle } = Localized.strings.orderDetail;
  const { order } = props;
  const address = order.shipping?.address;
  return (
    <Section>
      <H2>{purchasedProducts}</H2>
      {mapSellersMarketplaceSorted(order.products).map(({ id, products }, position) => (
        <Fragment key={id}>
          {products.map((product, index) => (
            <Fragment key={product.skuString ?? product.sku}>
              {position + index > 0 && <DividerGray />}
              <ProductHeader
                title={product.name}
                brandName={product.brand}
                imgUrl={product.image}
                qty={product.qty}
                description={product.packageQty}
              />
            </Fragment>
          ))}
          <Delivery sellerId={id} {...props} />
        </Fragment>
      ))}
      {address && (
        <View>
          <H2 mb>{shippingSectionTitle}</H2>
          <Body>{formatAddress(address)}</Body>
        </View>
      )}
    </Section>
  );
}

const Section = styled(View)(({ color, spacing }) => ({
  gap: spacing.medium,
  padding: spacing.gutter,
  backgroundColor: color.white,
}));
