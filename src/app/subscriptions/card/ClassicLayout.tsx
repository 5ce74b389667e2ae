import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SubscriptionBrand } from '~/app/components/product-header';
import { addTestId, formatDecimal, replaceSpecial } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { DropDown } from './DropDown';
import type { SignableProduct } from './SignableProduct';

interface ClassicLayoutProps {
  product: SignableProduct;
  isBenvira: boolean;
  /** Without it no quantity can be chosen. */
  onQuantityChange?: (quantity: number) => void;
}

const MOST_UNITS = 30;

const Line = ({ children }: { children: ReactNode }) => (
  <Row>
    <Label>•</Label>
    {children}
  </Row>
);

const Strong = styled(Label)({ color: tokens.colorSubscription500, fontWeight: tokens.fontWeightBold });

/** What the subscription saves first of all. */
function useFirstBenefit(product: SignableProduct): string {
  const { subscriptionDiscountPercent: percent, subscriptionDiscountExpirationDate: date } = product;
  const flags = useContainer(SubscriptionFlags, state => state);
  const texts = Localized.strings.subscriptions.productDetailPage.subscriptionCard;
  if (!percent) return flags.subscriptionBuyAndPick ? texts.freeShippingSecondOrder : texts.freeShipping;
  if (!flags.showPdpSubscriptionDiscount) return texts.subscriptionDiscount;
  return replaceSpecial(texts.subscriptionDiscountWithPercent, Math.round(percent), date ?? '');
}

function Discount({ product }: { product: SignableProduct }) {
  const { accessibility } = Localized.strings.subscriptions.productDetailPage.subscriptionCard;
  const text = `${formatDecimal(product.savingPercentage?.value ?? 0)}%`;
  if (text === '0%') return null;
  return (
    <Badge accessible accessibilityLabel={accessibility.discount(text)}>
      <Icon symbol="zqicon-arrow-down" size="small" color={tokens.colorFeedbackPositive500} />
      <Label fontColor={tokens.colorFeedbackPositive500} fontWeight={tokens.fontWeightBold}>
        {text}
      </Label>
    </Badge>
  );
}

export function ClassicLayout({ product, isBenvira, onQuantityChange }: ClassicLayoutProps) {
  const isPriceShown = useContainer(SubscriptionFlags, state => state.showPdpSubscriptionPrice);
  const texts = Localized.strings.subscriptions.productDetailPage.subscriptionCard;
  const { laboratoryDiscount, priceBenviraReduction, freeCancel, accessibility } = texts;
  const first = useFirstBenefit(product);
  const price = product.price?.label;
  return (
    <>
      <SubscriptionBrand />
      <View>
        <Line>
          <Strong {...addTestId(first)}>{first}</Strong>
        </Line>
        {product.pbm && (
          <Line>
            <Label {...addTestId(laboratoryDiscount)}>{laboratoryDiscount}</Label>
          </Line>
        )}
        {isBenvira && (
          <Line>
            <Label>
              {priceBenviraReduction.label}
              <Strong>{priceBenviraReduction.highlightedLabel}</Strong>
            </Label>
          </Line>
        )}
        <Line>
          <Label {...addTestId(freeCancel)}>{freeCancel}</Label>
        </Line>
      </View>
      {isPriceShown && (
        <PriceRow>
          {price && (
            <Label
              accessible
              accessibilityLabel={accessibility.price(price)}
              fontSize={tokens.fontSizeSmall}
              fontWeight={tokens.fontWeightBold}
            >
              {price}
            </Label>
          )}
          <Discount product={product} />
          <View style={{ flex: 1 }} />
          {onQuantityChange && (
            <DropDown
              testID="qty-stepper"
              max={MOST_UNITS}
              disabled={false}
              onValueChange={onQuantityChange}
            />
          )}
        </PriceRow>
      )}
    </>
  );
}

const Row = styled(View)({ flexDirection: 'row', columnGap: 8, paddingVertical: 2 });
const PriceRow = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 44 });
const Badge = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 2 });
