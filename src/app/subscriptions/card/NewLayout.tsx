import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { handleBenefitsDescription } from '~/app/benefits/shared';
import { Spared } from '~/app/components/lazy-section';
import { Touchable } from '~/app/components/touchable';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { Label } from '../components/Label';
import { SubscriptionBenefitsItem } from '../components/SubscriptionBenefitsItem';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { ExclusiveDiscountBanner } from './ExclusiveDiscountBanner';
import type { SignableProduct } from './SignableProduct';

interface NewLayoutProps {
  product: SignableProduct;
  isBenvira: boolean;
  /** Without it the banner only tells. */
  onBannerTap?: () => void;
}

export function NewLayout({ product, isBenvira, onBannerTap }: NewLayoutProps) {
  const { subscriptionDiscountPercent, subscriptionDiscountExpirationDate, pbm } = product;
  const isDiscountShown = useContainer(SubscriptionFlags, state => state.showPdpSubscriptionDiscount);
  const { brand, benefitsDescription: texts } = Localized.strings.subscriptions;
  const discount =
    isDiscountShown && subscriptionDiscountPercent && subscriptionDiscountExpirationDate
      ? { subscriptionDiscountPercent, subscriptionDiscountExpirationDate }
      : undefined;
  const benefits = handleBenefitsDescription({
    texts,
    isPbm: Boolean(pbm),
    isBenvira,
    hasDiscount: Boolean(discount),
    origin: 'PDP',
  });
  return (
    <>
      <Label
        role="heading"
        testID="label_assinatura"
        fontWeight={tokens.fontWeightBold}
        fontSize={tokens.fontSizeSmall}
        fontColor={tokens.colorSubscription500}
      >
        {brand.title}
      </Label>
      {discount && (
        <Spared>
          <Touchable
            accessibilityRole={onBannerTap ? 'button' : 'none'}
            disabled={!onBannerTap}
            onPress={onBannerTap}
          >
            <ExclusiveDiscountBanner {...discount} />
          </Touchable>
        </Spared>
      )}
      <Spared>
        {benefits.map(benefit => (
          <SubscriptionBenefitsItem key={benefit.accessibilityLabel} {...benefit} />
        ))}
      </Spared>
    </>
  );
}
