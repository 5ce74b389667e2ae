/*
 * Puts a product card together from a frame, a place for badges and the shared content. The props
 * are split three ways: looks for the frame, list context for the price and discount rules, and
 * the remainder for the cart control. Badges wait until the card has stayed for a while, but the
 * content, with its spoken tag, is there from the first render.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BadgeEarnMoreZolt } from '../badges';
import type { AddToCartProps } from '../CatalogueParts';
import type { Product } from '../Product';
import { useElapsed } from '../useElapsed';
import { CardContent } from './CardContent';
import { getCardDiscount, type ListContext } from './cardRules';
import { DiscountTag } from './DiscountTag';
import { isSameCard } from './isSameCard';
import { type CardFrameProps, ProductItemStyled } from './ProductItemStyled';
import { earnsMore, useCardTag } from './useCardTag';

interface EarnMoreTagProps {
  sku: number;
  /** Products that earn more loyalty points. */
  productsZolt?: readonly number[];
}

const EarnMoreTag = ({ sku, productsZolt }: EarnMoreTagProps) =>
  earnsMore(sku, productsZolt) && <BadgeEarnMoreZolt text={Localized.strings.zolt.tag_zolt.winMore} />;

/** Cards that scroll by get their badges only when they stay. */
const BADGES_AFTER = 2000;

type ProductTap = (product: Product, index?: number, titleSection?: string) => void;

interface ProductItemProps extends CardFrameProps, ListContext, AddToCartProps {
  onTap?: ProductTap;
  hideBrand?: boolean;
  /** Products that earn more loyalty points. */
  productsZolt?: readonly number[];
}

/** The host's own product card. It redraws only when its own product or options change. */
export const ProductItem = memo(function ProductItem(props: ProductItemProps) {
  const { onTap, hideBrand, productsZolt, shadow, hasProductMargin, customItemWidth, expanded, ...rest } =
    props;
  // Only hidePrice is taken out. isZivo and pageOrigin stay in cart and are copied into the
  // context as well, because the cart control and the price rules both need them.
  const { hidePrice, ...cart } = rest;
  const { product, index, titleSection, isZivo, pageOrigin } = cart;
  const context = { hidePrice, isZivo, pageOrigin };
  // Zero until the first layout. The measured width is handed to DiscountTag, which passes it on
  // to the laboratory tag.
  const [cardWidth, setCardWidth] = useState(0);
  const showsBadges = useElapsed(BADGES_AFTER);
  // Separates the two badges: any discount other than 0 leads to DiscountTag, and only a card
  // without one may show the loyalty badge. With hidePrice the discount is 0, so no discount badge
  // appears.
  const hasDiscount = getCardDiscount(product, context) !== 0;
  const tag = useCardTag(product, context, productsZolt);
  // The frame gets this function even without onTap, and a tap then does nothing. CardContent gets
  // it only together with onTap, so that the name isn't announced as a link that leads nowhere.
  const openProduct = () => onTap?.(product, index, titleSection);
  return (
    <ProductItemStyled
      {...{ shadow, hasProductMargin, customItemWidth, expanded }}
      onPress={openProduct}
      onLayout={({ nativeEvent }) => setCardWidth(nativeEvent.layout.width)}
      {...addTestId(Localized.strings.automationTestId.productItem.cardClickableItem)}
    >
      <VSeparator small />
      <Badges aria-hidden>
        {!showsBadges && <Shimmer.Box dark height={26} />}
        {showsBadges && hasDiscount && <DiscountTag {...context} product={product} cardWidth={cardWidth} />}
        {showsBadges && !hasDiscount && <EarnMoreTag sku={product.sku} productsZolt={productsZolt} />}
      </Badges>
      <CardContent {...context} {...{ hideBrand, cart, tag }} openProduct={onTap && openProduct} />
      <VSeparator small />
    </ProductItemStyled>
  );
}, isSameCard);

/** As high as a badge from the start, so that nothing moves when one comes. */
const Badges = styled(View)({ minHeight: 34 });
