/*
 * Draws one product of the cart and chooses how much of its row to show. A product that the region
 * can get has the full row; one that it can't has a faded header, a remove button and a short
 * footer; and a row that is being removed or checked lies hidden under an outline. Two hooks make
 * these choices from shared containers, so a row follows their state even though memo compares
 * nothing but its props. Taps on the product or on the bin go up to the parent through callbacks.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { ProductHeader } from '~/app/components/product-header';
import { Touchable, TouchableOpacityIcon } from '~/app/components/touchable';
import { Container } from '~/app/core/container';
import { addTestId, keepUnits } from '~/app/core/format';
import type { QueryData } from '~/app/core/graphql';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { useSubscriptionMark } from '~/app/subscriptions';
import { AccessAvailabilityProvider } from '../../region';
import { type CartProduct, codeOf, nameId } from '../CartProduct';
import { CartQuotesProvider } from '../freight/CartQuotesProvider';
import { SubscriptionOffer } from '../subscription/SubscriptionOffer';
import { CartItemDiscountMessageComponent } from './CartItemDiscountMessage';
import { CartItemQtyAndPrice, type CartItemQtyAndPriceProps } from './CartItemQtyAndPrice';
import { CartItemShimmer } from './CartItemShimmer';
import { CartLinesProvider } from './CartLinesProvider';
import { UnavailableFooter, UnavailableHeader } from './UnavailableItem';

export interface CartItemProps extends CartItemQtyAndPriceProps {
  /**
   * Never called from a row without a price: it shows UnavailableHeader, which has no press
   * handler.
   */
  onProductTap: (product: CartProduct) => void;
  /** The quotes for the cart, where they aren't those of its page. */
  shippings?: QueryData<'list-shipping'>;
}

/** Whether the customer's region can't get the product: not at all, or not at a price. */
function useUnavailability({ product, shippings }: Pick<CartItemProps, 'product' | 'shippings'>) {
  // The container itself is needed, not just its state, because isProductAvailable is a method of
  // it.
  const region = Container.get(AccessAvailabilityProvider);
  // Quotes that haven't come count as options, since undefined !== 0 holds. Only an answer with an
  // empty list makes this false, so a row isn't marked unavailable while its quotes load.
  const hasOptions = useContainer(
    CartQuotesProvider,
    state => (shippings ?? state.shippings)?.listShipping.length !== 0,
  );
  const isUnavailable = (needsPrice: boolean) => {
    const { shouldValidateCart, productsAvailabilityList } = region.state;
    // This comes first: without accessAvailability on the product, or with validation off, not
    // even an empty list of quotes makes it unavailable.
    if (!product.accessAvailability || !shouldValidateCart) return false;
    const hasAnswer = productsAvailabilityList.some(({ sku }) => sku === product.skuString);
    // An empty list of quotes is enough on its own. Otherwise the region must have answered for
    // this very sku, so a product that is missing from the list still counts as available.
    return !hasOptions || (hasAnswer && !region.isProductAvailable(product, needsPrice));
  };
  // The two can differ. When only isWithoutPrice is true, the header is faded and can't be tapped,
  // but the quantity, price and offers below it stay in place of the footer.
  return {
    isUnavailable: useContainer(region, () => isUnavailable(false)),
    isWithoutPrice: useContainer(region, () => isUnavailable(true)),
  };
}

/** Its outline stands for a product whose removal or region check is under way. */
function useIsWaiting(product: CartProduct): boolean {
  // One flag for the whole list, so all the rows show their outlines together during a region
  // check.
  const isChecking = useContainer(AccessAvailabilityProvider, state => state.loadingProductList);
  // A change of 'quantity' doesn't hide the row; it only makes CartItemQtyAndPrice put a shimmer
  // where the price is.
  const isLeaving = useContainer(CartLinesProvider, ({ changes }) => changes[codeOf(product)] === 'removal');
  return isChecking || isLeaving;
}

/** A product of the cart. Its row is drawn anew only when the product has changed. */
export const CartItem = memo(function CartItem({ onProductTap, shippings, ...row }: CartItemProps) {
  // Both are read from row instead of being taken out of it, because CartItemQtyAndPrice gets row
  // whole and needs them too.
  const { product, onRemoveTap } = row;
  const { isUnavailable, isWithoutPrice } = useUnavailability({ product, shippings });
  const isWaiting = useIsWaiting(product);
  // The name comes from the default card, but only while some card is active. Otherwise it is
  // undefined and the discount message leaves it out.
  const companyName = useContainer(BenviraProvider, ({ activeCard, cards }) =>
    activeCard ? cards?.find(({ cardDefault }) => cardDefault)?.companyName : undefined,
  );
  const subscriptionMark = useSubscriptionMark(product);
  const { cardClickableItem, buttonRemoveProduct } = Localized.strings.automationTestId.cartPage;
  return (
    <Ground>
      <Row isHidden={isWaiting} aria-hidden={isWaiting}>
        <Header>
          <View style={{ flex: 1 }}>
            {isWithoutPrice ? (
              <UnavailableHeader product={product} />
            ) : (
              <Touchable
                id={nameId(product)}
                {...addTestId(cardClickableItem)}
                onPress={() => onProductTap(product)}
              >
                <ProductHeader
                  title={keepUnits(product.name)}
                  description={product.packageQty}
                  brandName={product.brand}
                  imgUrl={product.image}
                  {...subscriptionMark}
                />
              </Touchable>
            )}
          </View>
          {isUnavailable && (
            <TouchableOpacityIcon
              accessibilityLabel={`${buttonRemoveProduct}: ${product.name}`}
              onPress={() => onRemoveTap(product)}
              {...addTestId(buttonRemoveProduct)}
            >
              <AssetImage value="icon.custom.remove" size="xsmall" />
            </TouchableOpacityIcon>
          )}
        </Header>
        {isUnavailable ? (
          <UnavailableFooter />
        ) : (
          <>
            <CartItemQtyAndPrice {...row} />
            <SubscriptionOffer product={product} />
            <VSeparator small />
            <CartItemDiscountMessageComponent product={product} companyName={companyName ?? undefined} />
          </>
        )}
      </Row>
      {isWaiting && (
        <Cover>
          <CartItemShimmer />
        </Cover>
      )}
    </Ground>
  );
});

/**
 * The outline is placed against the edges of this view, so it must go on holding both the row and
 * its cover.
 */
const Ground = styled(View)(({ color }) => ({ backgroundColor: color.white }));

/** Keeps its height while its outline is shown, so that nothing below it moves. */
const Row = styled(View)<{ isHidden: boolean }>(({ spacing }, { isHidden }) => ({
  padding: spacing.gutter,
  opacity: isHidden ? 0 : 1,
  pointerEvents: isHidden ? 'none' : undefined,
}));
/**
 * Taken out of the layout, so the outline adds no height to that of the hidden row beneath it.
 */
const Cover = styled(View)({ position: 'absolute', top: 0, left: 0, right: 0 });
const Header = styled(View)({ flexDirection: 'row', alignItems: 'flex-start', columnGap: 8 });
