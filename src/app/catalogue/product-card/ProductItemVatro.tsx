/*
 * Draws a product card with its tag above the shared content, and tells analytics when a sponsored
 * card appears and when a card is opened. One tag, worked out once, feeds both the badge and the
 * spoken text. The list context goes to the tag, the content and the tap alike, so the reported
 * price is the one on the card.
 */
import { memo, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { AddToCartProps } from '../CatalogueParts';
import type { Product } from '../Product';
import { CardContent } from './CardContent';
import { type CardPlace, cardEvents, eventSelectItemTrade } from './cardEvents';
import { isPbmPriceShown, type ListContext } from './cardRules';
import { isSameCard } from './isSameCard';
import { MechanicTag } from './MechanicTag';
import { type CardFrameProps, ProductItemStyled } from './ProductItemStyled';
import { useCardTag } from './useCardTag';

export interface ProductItemVatroProps extends CardFrameProps, CardPlace, ListContext, AddToCartProps {
  onTap?: (product: Product, index?: number) => void;
  hideBrand?: boolean;
  /** Products that earn more loyalty points. */
  productsZolt?: readonly number[];
}

/** The design system's product card, which all lists show. It redraws only when its own product or options change. */
export const ProductItemVatro = memo(function ProductItemVatro(props: ProductItemVatroProps) {
  const { onTap, hideBrand, productsZolt, shadow, hasProductMargin, customItemWidth, expanded, ...rest } =
    props;
  const { hidePrice, sponsoredLength, ...cart } = rest;
  const { product, index = 0, isZivo, pageOrigin, isSponsored } = cart;
  const context = { hidePrice, isZivo, pageOrigin };

  const tag = useCardTag(product, context, productsZolt);

  // An effect event reads the latest props when it runs, so the effect needn't list them and
  // doesn't report again when some other prop changes.
  const reportView = useEffectEvent(() => cardEvents.sponsoredSeen(product, props));
  // Holds the sku, not just a yes: when a mounted card is given another sponsored product, the
  // value changes and the new product is reported too.
  const advertised = isSponsored && product.sku;
  useEffect(() => {
    if (advertised) reportView();
  }, [advertised]);

  const openProduct = () => {
    // The frame can be pressed even where the card leads nowhere. Leaving here keeps such a tap
    // out of analytics.
    if (!onTap) return;
    eventSelectItemTrade(product, props, isPbmPriceShown(product, context));
    onTap(product, index);
  };
  return (
    <ProductItemStyled
      {...{ shadow, hasProductMargin, customItemWidth, expanded }}
      onPress={openProduct}
      {...addTestId(Localized.strings.automationTestId.productItem.cardClickableItem)}
    >
      <Tags aria-hidden>
        <MechanicTag {...context} {...{ product, tag }} />
      </Tags>
      <CardContent
        {...context}
        {...{ hideBrand, tag }}
        openProduct={onTap && openProduct}
        pictureSize="large"
        cart={{ ...cart, indexTagify: index + 1 - (sponsoredLength ?? 0) }}
      />
    </ProductItemStyled>
  );
}, isSameCard);

/** Pictures of a row stand side by side, with and without a tag. */
const Tags = styled(View)({ minHeight: 32 });
