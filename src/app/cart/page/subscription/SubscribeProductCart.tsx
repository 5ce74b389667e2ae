import { BRAND_TOKENS } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { handleBenefitsDescription } from '~/app/benefits/shared';
import { AssetImage } from '~/app/components/asset-image';
import { SubscriptionBrand } from '~/app/components/product-header';
import { Touchable, TouchableOpacityIcon } from '~/app/components/touchable';
import { Body, styledText } from '~/app/components/typography';
import { replaceSpecial } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionBenefitsItem } from '~/app/subscriptions/shared';

const { colorSubscription500 } = BRAND_TOKENS;

interface SubscribeProductCartProps {
  productName: string;
  onTap: () => void;
  /** A laboratory's programme, or a benefit, also counts for the subscription. */
  isPbm: boolean;
  isBenvira: boolean;
  /** In percent, and until when. */
  subscriptionDiscount?: number | null;
  subscriptionDiscountExpirationDate?: string | null;
  isBuyAndPickUpEnabled: boolean;
}

/** What speaks for a subscription. */
function Advantages({
  isBuyAndPickUpEnabled,
  ...props
}: Omit<SubscribeProductCartProps, 'onTap' | 'productName'>) {
  const { cart, benefitsDescription } = Localized.strings.subscriptions;
  const { isPbm, isBenvira, subscriptionDiscount, subscriptionDiscountExpirationDate } = props;
  const discount =
    subscriptionDiscount && subscriptionDiscountExpirationDate
      ? { percentage: subscriptionDiscount, date: subscriptionDiscountExpirationDate }
      : undefined;
  const advantages = isBuyAndPickUpEnabled ? [...cart.advantages, cart.pickUpAdvantage] : cart.advantages;
  const benefits = handleBenefitsDescription({
    texts: benefitsDescription,
    isPbm,
    isBenvira,
    hasDiscount: Boolean(discount),
    origin: 'CartPage',
    discount,
  });
  return (
    <Tooltip>
      <SubscriptionBrand />
      {advantages.map(advantage => (
        <Body key={advantage}>{`• ${advantage}`}</Body>
      ))}
      <Benefits>
        {benefits.map(benefit => (
          <SubscriptionBenefitsItem key={benefit.accessibilityLabel} {...benefit} />
        ))}
      </Benefits>
    </Tooltip>
  );
}

/** Offers to have the product come again every month. */
export function SubscribeProductCart({ productName, onTap, ...offer }: SubscribeProductCartProps) {
  const [isExplained, setExplained] = useState(false);
  const { subscribe, subscribeWithDiscount, help } = Localized.strings.subscriptions.cart;
  const { subscriptionDiscount: percentage } = offer;
  const label = percentage ? replaceSpecial(subscribeWithDiscount, percentage) : subscribe;
  return (
    <View>
      <Row>
        <Offer accessibilityLabel={`${label}: ${productName}`} onPress={onTap}>
          <Label>{label}</Label>
        </Offer>
        <TouchableOpacityIcon
          accessibilityLabel={`${help}: ${productName}`}
          aria-expanded={isExplained}
          onPress={() => setExplained(!isExplained)}
        >
          <AssetImage value="icon.custom.help" size="xsmall" type={colorSubscription500} />
        </TouchableOpacityIcon>
      </Row>
      {isExplained && <Advantages {...offer} />}
    </View>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' });
const Offer = styled(Touchable)({ flexShrink: 1, minHeight: 44, justifyContent: 'center' });

const Label = styledText('small', 'bold', () => ({ color: colorSubscription500 }));

const Tooltip = styled(View)(({ border, color, spacing }) => ({
  padding: spacing.medium,
  borderRadius: border.radius,
  backgroundColor: color.white,
  boxShadow: `0px 0px 8px ${colorSubscription500}66`,
}));

const Benefits = styled(View)(({ spacing }) => ({ marginTop: spacing.small }));
