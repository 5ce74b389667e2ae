import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from './Label';

interface SubscribeBenefitsBannerProps {
  testID?: string;
  benefitsTitle: string;
  /** A laboratory's programme, or a benefit, also lowers the subscription's price. */
  isPBM?: boolean;
  isBenvira?: boolean;
  isBuyAndPickupEnabled?: boolean;
}

type Benefit = keyof typeof Localized.strings.subscriptions.benefitsBanners.accessibility;

const testIDs: Record<Benefit, string> = {
  discountOnSignedPrice: 'banner_discount_on_signed_price',
  discountOnBenviraActivated: 'banner_discount_on_signed_price',
  buyAndPickup: 'banner_buy_and_pick_up',
  guarantee: 'banner_guarantee',
  customSubscription: 'banner_custom_subscription',
  pharmaceutical: 'banner_pharmaceutical',
  practicality: 'banner_practicality',
  exclusiveSupport: 'banner_exclusive_support',
};

function listBenefits({ isPBM, isBenvira, isBuyAndPickupEnabled }: Partial<SubscribeBenefitsBannerProps>) {
  const benefits: Benefit[] = [
    isBuyAndPickupEnabled ? 'buyAndPickup' : 'guarantee',
    'customSubscription',
    'pharmaceutical',
    'practicality',
    'exclusiveSupport',
  ];
  if (isPBM) benefits.unshift('discountOnSignedPrice');
  if (isBenvira) benefits.unshift('discountOnBenviraActivated');
  return benefits;
}

/** What speaks for subscriptions, in pictures. */
export const SubscribeBenefitsBanner = memo(function SubscribeBenefitsBanner({
  testID = 'subscribe-benefits-banner',
  benefitsTitle,
  ...offer
}: SubscribeBenefitsBannerProps) {
  const texts = Localized.strings.subscriptions.benefitsBanners.accessibility;
  return (
    <View testID={`${testID}-container`}>
      <Title role="heading" accessibilityLabel={benefitsTitle} testID={`${testID}-title`}>
        {benefitsTitle}
      </Title>
      <ScrollView
        horizontal
        tabIndex={0}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ columnGap: 12, paddingHorizontal: 16 }}
        testID={`${testID}-scroll`}
      >
        {listBenefits(offer).map(benefit => (
          <Tile
            key={benefit}
            accessible
            role="img"
            accessibilityLabel={texts[benefit]}
            testID={testIDs[benefit]}
          >
            <AssetImage value={`image.subscription.benefitsBanners.${benefit}`} style={{ width: 120 }} />
            <Caption>{texts[benefit]}</Caption>
          </Tile>
        ))}
      </ScrollView>
    </View>
  );
});

const Title = styled(Label)({
  marginBottom: 16,
  paddingHorizontal: 16,
  fontSize: tokens.fontSizeTiny,
  fontWeight: tokens.fontWeightBold,
});
const Tile = styled(View)({
  alignItems: 'center',
  rowGap: 8,
  width: 152,
  padding: 16,
  borderRadius: 8,
  backgroundColor: tokens.colorSubscription100,
});
const Caption = styled(Label)({
  textAlign: 'center',
  fontSize: tokens.fontSizeNano,
  lineHeight: 16,
  fontWeight: tokens.fontWeightMedium,
});
