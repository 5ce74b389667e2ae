/*
 * Draws the picture, name, facts, price and buy control of a product card, and builds the sentence
 * that screen readers hear for it. The list context decides first whether the programme's price
 * applies; that answer then goes to the price, the spoken text and the buy button alike, so that
 * they agree. What the sentence already says is hidden from screen readers, which leaves the name
 * and the buttons to find.
 */
import { View } from 'react-native';
import { Ratings } from '~/app/components/ratings';
import { Thumbnail, type ThumbnailProps } from '~/app/components/thumbnail';
import { BodyBold, BrandName, QuantityDescription } from '~/app/components/typography';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { addTestId, formatDecimal, keepUnits } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { type AddToCartProps, catalogueParts } from '../CatalogueParts';
import { isSellable } from '../Product';
import { describePrice, findShownPrice, PriceComponent } from '../price';
import { getBuyLabel, hasEnoughRatings, isPbmPriceShown, type ListContext } from './cardRules';
import { useCardColumns } from './ProductItemStyled';
import { ProductSponsoredLabel } from './ProductSponsoredLabel';
import type { CardTag } from './useCardTag';

interface CardContentProps extends ListContext {
  /** Absent where the card leads nowhere. */
  openProduct?: () => void;
  tag?: CardTag;
  hideBrand?: boolean;
  pictureSize?: ThumbnailProps['size'];
  /** Goes to the control that puts the product into the cart. */
  cart: AddToCartProps;
}

/**
 * All of a product card below its badges. Prices and buttons of a row stand at its foot, side by side. Screen readers hear
 * one thing, the name with all that the card says, and the buttons.
 */
export function CardContent({
  openProduct,
  tag,
  hideBrand,
  pictureSize,
  cart,
  ...context
}: CardContentProps) {
  const { product, isSponsored, screenName } = cart;
  const { productItem } = Localized.strings.automationTestId;
  // Both the user and the token data must be there; either one alone counts as logged out, which
  // changes the label of the buy button.
  const isLogged = useContainer(UserProvider, ({ user, tokenData }) => Boolean(user && tokenData));
  // The buy control is read from shared state instead of being imported, and it may be absent. The
  // card then shows its price without a button.
  const AddCartComplete = useContainer(catalogueParts, state => state.AddCartComplete);
  const isShowPbmPrice = isPbmPriceShown(product, context);
  const isForSale = isSellable(product);
  const isRegional = useContainer(catalogueParts, ({ availability }) =>
    availability.isProductEligible(product),
  );
  // This governs the spoken price only. PriceComponent below still draws for a product that can't
  // be sold or that the regional check picks out, and decides for itself what to show in place of
  // a price.
  const hasPrice = isForSale && !isRegional && !context.hidePrice;
  const shownPrice = hasPrice ? findShownPrice(product, { ...context, isShowPbmPrice }) : undefined;
  const isRated = hasEnoughRatings(product);
  // Parts that don't apply are undefined or false and drop out before the join, so a plain product
  // with a price reads "Name. Price" with no stray full stops. The order here is the order in
  // which they are heard.
  const spoken = [
    product.name,
    shownPrice && describePrice(shownPrice),
    tag?.spoken,
    isSponsored && Localized.strings.productDetail.sponsored,
    isRated && Localized.strings.catalogue.rated(formatDecimal(product.ratings?.average ?? 0)),
  ];
  // Two cards in a row are narrow, so a long name is cut after three lines. A card that has the
  // row to itself, as with large text, shows the whole name.
  const nameLines = useCardColumns() === 1 ? undefined : 3;
  return (
    <>
      <View aria-hidden>
        <Thumbnail img={{ uri: product.image }} size={pictureSize} style={{ alignSelf: 'center' }} />
        <ProductSponsoredLabel visible={isSponsored} />
      </View>
      <Texts>
        <BodyBold
          role={openProduct && 'link'}
          aria-label={spoken.filter(Boolean).join('. ')}
          numberOfLines={nameLines}
          onPress={openProduct}
          {...addTestId(productItem.productName)}
        >
          {keepUnits(product.name)}
        </BodyBold>
        <View aria-hidden style={{ gap: 2 }}>
          {isRated && <Ratings value={product.ratings?.average} hideText />}
          {!hideBrand && Boolean(product.brand) && <BrandName numberOfLines={3}>{product.brand}</BrandName>}
          {Boolean(product.packageQty) && (
            <QuantityDescription numberOfLines={2}>{product.packageQty}</QuantityDescription>
          )}
        </View>
      </Texts>
      {!context.hidePrice && (
        <Purchase>
          <View aria-hidden={shownPrice !== undefined} {...addTestId(productItem.productValue)}>
            <PriceComponent {...context} {...{ product, isShowPbmPrice, screenName }} />
          </View>
          {isForSale && AddCartComplete && (
            <AddCartComplete
              {...cart}
              noGutter
              title={getBuyLabel(isShowPbmPrice, isLogged)}
              isShowPbmPrice={isShowPbmPrice}
              pageOrigin={ANALYTICS_STRINGS.ZIVO.ZIVO_DETAIL.OPEN_SCREEN}
              handleTapProductShowingPbmPrice={openProduct}
              redirectToPdp={openProduct}
            />
          )}
        </Purchase>
      )}
    </>
  );
}

const Texts = styled(View)(theme => ({ gap: 2, marginTop: theme.spacing.small }));
/**
 * Growing into the height that is left and aligning to its end puts price and button at the card's
 * foot, however many lines the name above them takes.
 */
const Purchase = styled(View)(theme => ({
  flexGrow: 1,
  justifyContent: 'flex-end',
  gap: theme.spacing.small,
}));
