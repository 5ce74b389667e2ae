import { Fragment } from 'react';
import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { ProductHeader } from '~/app/components/product-header';
import { Body, Bold, H2 } from '~/app/components/typography';
import { formatAddress } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { CheckoutSuccessParams } from './CheckoutSuccessPage';

/** What was bought, and where and when it arrives. */
export function OrderContents({ order, shippings, schedule }: CheckoutSuccessParams) {
  const { purchasedProducts, shippingSectionTitle } = Localized.strings.orderDetail;
  const address = order.shipping?.address;
  return (
    <Section>
      <H2>{purchasedProducts}</H2>
      {order.products.map((product, index) => (
        <Fragment key={product.skuString ?? product.sku}>
          {index > 0 && <DividerGray />}
          <ProductHeader
            title={product.name}
            brandName={product.brand}
            imgUrl={product.image}
            qty={product.qty}
            description={product.packageQty}
          />
        </Fragment>
      ))}
      {address && (
        <View>
          <H2 mb>{shippingSectionTitle}</H2>
          {shippings.map(({ id, title, deadlineText, scheduleOptions }) => (
            <Body key={id}>
              <Bold>{title}: </Bold>
              {scheduleOptions && schedule ? `${schedule.date}, ${schedule.hour}` : deadlineText}
            </Body>
          ))}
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
