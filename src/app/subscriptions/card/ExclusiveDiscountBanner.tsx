import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { replaceSpecial } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { Label } from '../components/Label';

interface ExclusiveDiscountBannerProps {
  /** In percent */
  subscriptionDiscountPercent: number;
  /** Until when, ready to be read */
  subscriptionDiscountExpirationDate: string;
}

/** Announces the discount that only subscriptions have. */
export function ExclusiveDiscountBanner(props: ExclusiveDiscountBannerProps) {
  const { subscriptionDiscountPercent, subscriptionDiscountExpirationDate: date } = props;
  const texts = Localized.strings.subscriptions.exclusiveDiscountBanner;
  const discount = replaceSpecial(texts.discountText, subscriptionDiscountPercent);
  return (
    <Ground>
      <AssetImage value="image.subscription.exclusiveDiscount" size="medium" type="white" />
      <Texts>
        <Label
          accessibilityLabel={discount}
          fontWeight={tokens.fontWeightBold}
          fontSize={tokens.fontSizeSmall}
          fontColor={tokens.colorContentWhite}
        >
          {discount}
        </Label>
        <Label
          accessibilityLabel={replaceSpecial(texts.accessibilityExpirationDateAndFreeShipping, date)}
          fontColor={tokens.colorContentWhite}
        >
          {replaceSpecial(texts.expirationDateAndFreeShipping, date)
            .split(/<\/?b>/)
            .map((part, index) => (
              <Label
                key={part}
                fontColor={tokens.colorContentWhite}
                fontWeight={index % 2 ? tokens.fontWeightBold : undefined}
              >
                {part}
              </Label>
            ))}
        </Label>
      </Texts>
    </Ground>
  );
}

const Ground = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 16,
  minHeight: 112,
  padding: 16,
  borderRadius: tokens.borderRadiusRounded,
  backgroundColor: hues.exclusiveDiscount.from,
  backgroundImage: `linear-gradient(135deg, ${hues.exclusiveDiscount.from}, ${hues.exclusiveDiscount.middle}, ${tokens.colorFeedbackNegativeAlternative500})`,
});
const Texts = styled(View)({ flex: 1, rowGap: 4 });
