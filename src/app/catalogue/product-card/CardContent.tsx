import { View } from 'react-native';
import { Ratings } from '~/app/components/ratings';
import { Thumbnail, type ThumbnailProps } from '~/app/components/thumbnail';
import { BodyBold, BrandName, QuantityDescription } from '~/app/components/typography';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { addTestId, keepUnits } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { type AddToCartProps, catalogueParts } from '../CatalogueParts';
import { isSellable } from '../Product';
import { PriceComponent } from '../price';
import { getBuyLabel, hasEnoughRatings, isPbmPriceShown, type ListContext } from './cardRules';
import { useCardColumns } from './ProductItemStyled';
import { ProductSponsoredLabel } from './ProductSponsoredLabel';

interface CardContentProps extends ListContext {
  openProduct: () => void;
  hideBrand?: boolean;
  pictureSize?: ThumbnailProps['size'];
  /** Goes to the control that puts the product into the cart. */
  cart: AddToCartProps;
}

/** All of a product card below its badges. Prices and buttons of a row stand at its foot, side by side. */
export function CardContent({ openProduct, hideBrand, pictureSize, cart, ...context }: CardContentProps) {
  const { product, isSponsored, screenName } = cart;
  const { productItem } = Localized.strings.automationTestId;
  const isLogged = useContainer(UserProvider, ({ user, tokenData }) => Boolean(user && tokenData));
  const AddCartComplete = useContainer(catalogueParts, state => state.AddCartComplete);
  const isShowPbmPrice = isPbmPriceShown(product, context);
  const nameLines = useCardColumns() === 1 ? undefined : 3;
  return (
    <>
      <Thumbnail img={{ uri: product.image }} size={pictureSize} style={{ alignSelf: 'center' }} />
      <ProductSponsoredLabel visible={isSponsored} />
      <Texts>
        <BodyBold
          role="link"
          numberOfLines={nameLines}
          onPress={openProduct}
          {...addTestId(productItem.productName)}
        >
          {keepUnits(product.name)}
        </BodyBold>
        {hasEnoughRatings(product) && <Ratings value={product.ratings?.average} hideText />}
        {!hideBrand && Boolean(product.brand) && <BrandName numberOfLines={3}>{product.brand}</BrandName>}
        {Boolean(product.packageQty) && (
          <QuantityDescription numberOfLines={2}>{product.packageQty}</QuantityDescription>
        )}
      </Texts>
      {!context.hidePrice && (
        <Purchase>
          <View {...addTestId(productItem.productValue)}>
            <PriceComponent {...context} {...{ product, isShowPbmPrice, screenName }} />
          </View>
          {isSellable(product) && AddCartComplete && (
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
const Purchase = styled(View)(theme => ({
  flexGrow: 1,
  justifyContent: 'flex-end',
  gap: theme.spacing.small,
}));
