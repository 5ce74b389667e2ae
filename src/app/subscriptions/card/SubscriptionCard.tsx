import { Button, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { hasBenefit } from '../subscribe';
import { ClassicLayout } from './ClassicLayout';
import { NewLayout } from './NewLayout';
import { openOnboarding } from './openOnboarding';
import type { SignableProduct } from './SignableProduct';

interface SubscriptionCardProps {
  product: SignableProduct;
  /** The page lists every way to buy, each in a frame of its own. */
  newPDP?: boolean;
}

/** Tells that the product comes again already. */
function InCart({ isNewLayout }: { isNewLayout: boolean }) {
  const { message, alternativeMessage } = Localized.strings.subscriptions.productDetailPage.subscriptionCard;
  const shown = isNewLayout ? alternativeMessage : message;
  return (
    <InformativeMessage
      centralized
      testID="product-signable-in-cart"
      icon={isNewLayout ? 'zqicon-checkmark-circle-filled' : 'zqicon-box-checkmark'}
      iconColor={tokens.colorSubscription500}
      backgroundColor={tokens.colorSubscription100}
    >
      <Label accessible accessibilityLabel={`${message.label} ${message.highlightedLabel}`}>
        {shown.label}
        <Label fontWeight={tokens.fontWeightBold}>{shown.highlightedLabel}</Label>
      </Label>
    </InformativeMessage>
  );
}

/** Offers a product as a recurring purchase. */
export function SubscriptionCard({ product, newPDP = true }: SubscriptionCardProps) {
  const flags = useContainer(SubscriptionFlags, state => state);
  const isInCart = useContainer(SubscriptionCartProvider, ({ items }) =>
    items.some(({ sku }) => sku === String(product.sku)),
  );
  const isBenvira = useContainer(Container.get(BenviraProvider), () => hasBenefit(product));
  const [quantity, setQuantity] = useState(() => {
    if (flags.showPdpSubscriptionPrice) return 1;
    const { simpleProductList } = Container.get(CartProvider).state;
    return simpleProductList.find(({ sku }) => sku === product.sku)?.qty ?? 1;
  });
  const { subscribeAndToSaveMoney, accessibility } =
    Localized.strings.subscriptions.productDetailPage.subscriptionCard;

  const handleNavigationSubscriptionOnboarding = () => openOnboarding({ product, quantity, isBenvira });
  return (
    <Wrapper newPDP={newPDP} testID="subscription-card-container">
      {flags.newSubscriptionCardLayout ? (
        <NewLayout
          product={product}
          isBenvira={isBenvira}
          onBannerTap={isInCart ? undefined : handleNavigationSubscriptionOnboarding}
        />
      ) : (
        <ClassicLayout
          product={product}
          isBenvira={isBenvira}
          onQuantityChange={isInCart ? undefined : setQuantity}
        />
      )}
      {isInCart ? (
        <InCart isNewLayout={flags.newSubscriptionCardLayout} />
      ) : (
        <Button
          fullWidth
          styleType="subscription"
          label={subscribeAndToSaveMoney}
          accessibilityLabel={accessibility.subscribeAndToSaveMoney}
          testID="subscription-card-button-subscribe-and-to-save-money"
          onPress={handleNavigationSubscriptionOnboarding}
        />
      )}
    </Wrapper>
  );
}

const Wrapper = styled(View)<{ newPDP: boolean }>(({ color }, { newPDP }) => ({
  rowGap: 16,
  padding: 16,
  backgroundColor: color.white,
  ...(newPDP && { borderTopWidth: 1, borderColor: tokens.colorBackground300 }),
}));
