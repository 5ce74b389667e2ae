/*
 * Draws one found product as a row with its image, discount badge, name, prices and a button to
 * add it. The prices come from describePrices, which is told by PbmProvider whether lists show the
 * laboratory's price. The row keeps no state and passes the whole product to onTap; preventing a
 * double addition is left to the page.
 */
import { asOldPrice, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import type { Product } from '~/app/catalogue';
import { Button } from '~/app/components/button';
import { Container } from '~/app/core/container';
import { formatDiscountLabel } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { PbmProvider } from '~/app/laboratory';
import { Label } from '../../components/Label';
import { ProductImage } from '../../components/ProductImage';
import { describePrices } from './describePrices';

interface SubscriptionProductItemProps {
  product: Product;
  onTap: (product: Product) => void;
  testID?: string;
}

/** A found product that can be added to the subscription. */
export const SubscriptionProductItem = memo(function SubscriptionProductItem({
  product,
  onTap,
  testID,
}: SubscriptionProductItemProps) {
  // The test ids of the parts are built on this one, with the page's id in front where there is
  // one.
  const id = testID ? `${testID}-product-item` : 'product-item';
  const texts = Localized.strings.subscriptions.addProducts.productItem;
  // With a price of 2.99, an old price of 5 and a laboratory price of 1.01, the row shows 1.01
  // with 2.99 struck through if lists show laboratory prices, and otherwise 2.99 with 5 struck
  // through. Without a struck price, spoken is undefined and the label gets no wording of its own.
  const { from, at, spoken } = describePrices(
    product,
    Container.get(PbmProvider).isPriceOnProductListEnable(),
  );
  // The laboratory's percentage goes first, and the product's own counts only where that one is
  // null or undefined. A value of 0 is kept as it is and hides the badge. For the spoken text it
  // is rounded down, so 12.7 is read as 12.
  const saving = (product.pbm?.savingPercentage ?? product.savingPercentage)?.value;
  return (
    <Row testID={`${id}-container`}>
      <View style={{ alignSelf: 'flex-start' }}>
        <ProductImage image={product.image} size={90} />
        {Boolean(saving) && (
          <Badge>
            <Label
              accessibilityLabel={texts.discountLabel.accessibilityLabel(Math.floor(saving ?? 0))}
              fontWeight={tokens.fontWeightBold}
              fontSize={tokens.fontSizeNano}
              fontColor={tokens.colorContentWhite}
              testID={`${id}-descount`}
            >
              {`${formatDiscountLabel(saving).replace('-', '')} OFF`}
            </Label>
          </Badge>
        )}
      </View>
      <View style={{ flex: 1, alignItems: 'flex-start' }}>
        <Label
          accessibilityLabel={product.name}
          numberOfLines={2}
          fontWeight={tokens.fontWeightBold}
          testID={`${id}-description`}
        >
          {product.name}
        </Label>
        {from && (
          <Label
            fontSize={tokens.fontSizeNano}
            fontColor={tokens.colorContent500}
            style={{ textDecorationLine: 'line-through' }}
            testID={`${id}-price-from`}
            {...asOldPrice(from)}
          />
        )}
        <Label accessibilityLabel={spoken} fontWeight={tokens.fontWeightBold} testID={`${id}-price-at`}>
          {at}
        </Label>
        <Button.Subscription
          small
          text={texts.addButton.label}
          accessibilityLabel={texts.addButton.accessibilityLabel(product.name)}
          onTap={() => onTap(product)}
          style={{ marginTop: 8 }}
          testID={`${id}-add-button`}
        />
      </View>
    </Row>
  );
});

const Row = styled(View)({
  flexDirection: 'row',
  columnGap: 16,
  paddingVertical: 12,
  paddingHorizontal: 16,
  borderBottomWidth: 1,
  borderBottomColor: tokens.colorBackground300,
});
/**
 * Laid over the lower edge of the image and centred on it: 66 on an image 90 wide leaves 12 on
 * each side. Only the upper corners are round, as the lower edge is flush with the image.
 */
const Badge = styled(View)({
  position: 'absolute',
  bottom: 0,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  width: 66,
  height: 22,
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  backgroundColor: hues.subscriptionTag,
});
