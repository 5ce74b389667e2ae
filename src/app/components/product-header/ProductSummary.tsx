import { asOldPrice } from '@zq-bc/design-system';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { addTestId, formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { BodySecondary, Bold, BrandName, H4 } from '../typography';

export interface ProductSummaryProps {
  title: string;
  brandName?: string;
  /** A line of its own, such as what the package holds. */
  description?: string | null;
  qty?: string | number;
  /** What all units cost, ready to be read. */
  price?: string;
  /** What one unit cost before its discount. */
  oldPrice?: { value: number } | null;
  showBenviraDiscount?: boolean;
}

export const CheckoutItemPriceOld = styled(Text)<{ color?: string }>((theme, { color }) => ({
  color: color ?? theme.color.grayXDark,
  fontFamily: theme.fontFamily.primary.regular,
  fontSize: 12,
  lineHeight: 16,
  textDecorationLine: 'line-through',
}));

/** What a product is called and, where it was bought, how many for how much. */
export const ProductSummary = memo(function ProductSummary(props: ProductSummaryProps) {
  const { title, brandName, description, qty, price, oldPrice, showBenviraDiscount } = props;
  const { productName, productQtd, productValue } = Localized.strings.automationTestId.productItem;
  return (
    <Texts>
      <H4 mb {...addTestId(productName)}>
        {title}
      </H4>
      {Boolean(brandName) && <BrandName>{brandName}</BrandName>}
      {Boolean(description) && <BodySecondary>{description}</BodySecondary>}
      {Boolean(qty || price) && (
        <Line>
          {showBenviraDiscount && (
            <>
              <AssetImage value="icon.custom.benviraCheckIcon" height={16} />
              <BodySecondary style={{ color: hues.benvira }}>
                <Bold>{Localized.strings.benvira.name}</Bold>
              </BodySecondary>
            </>
          )}
          {Boolean(qty) && (
            <BodySecondary {...addTestId(productQtd)}>
              {Localized.strings.components.amount(qty)}
            </BodySecondary>
          )}
          <Amounts>
            {oldPrice && (
              <CheckoutItemPriceOld
                {...asOldPrice(formatMoney(oldPrice.value * Math.trunc(Number(qty) || 0)))}
              />
            )}
            {Boolean(price) && <Bold {...addTestId(productValue)}>{price}</Bold>}
          </Amounts>
        </Line>
      )}
    </Texts>
  );
});

const Texts = styled(View)({ flex: 1, justifyContent: 'center' });
const Line = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 8,
  marginTop: 8,
});
const Amounts = styled(View)({
  flexGrow: 1,
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'flex-end',
  gap: 8,
});
