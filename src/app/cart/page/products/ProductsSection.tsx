/*
 * Lays out the cart by seller: a title, the rows and the freight of each, with one removal dialog
 * for all rows. A tap on a bin stores the product in removed, which opens the dialog; confirming
 * empties it and hands the product to CartLinesProvider, whose marks the rows then follow.
 * SellerFreight joins the quotes, the pick-up answer and the customer's memberships, and picks the
 * freight section to show.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { VBox, VSeparator } from '~/app/components/layout';
import { LazySection } from '~/app/components/lazy-section';
import { useRowFocus } from '~/app/components/row-focus';
import { PrimeProvider, sellerIsZQ } from '~/app/core/address';
import { CartProvider, type CartRecord } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useQuery } from '~/app/core/query';
import { PlaceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { mapSellersMarketplaceSorted, type SellerGroup } from '~/app/payment/shared';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { AccessAvailabilityProvider } from '../../region';
import { canDeliver, useDisabledDelivery } from '../../shipping';
import { CartPageProvider } from '../CartPageProvider';
import { type CartProduct, codeOf } from '../CartProduct';
import { cartEvents } from '../cartEvents';
import { accessAvailabilityDeliverySorter } from '../freight/accessAvailabilityDeliverySorter';
import { CartQuotesProvider } from '../freight/CartQuotesProvider';
import { FreightSection, FreightSectionPrime } from '../freight/FreightSection';
import { FreightTitle, type FreightTitleType } from '../freight/FreightTitle';
import { CartItem, type CartItemProps } from './CartItem';
import { CartLinesProvider } from './CartLinesProvider';
import { RemoveProductModal } from './RemoveProductModal';

type Seller = SellerGroup<CartProduct>;

/**
 * The own seller is settled first, so zqLog counts only for the others.
 */
function titleTypeOf({ id, zqLog }: Seller): FreightTitleType {
  if (sellerIsZQ(id)) return 'seller-section-1p';
  return zqLog ? 'zqLog-3p' : 'seller-section';
}

/** More rows than a screen has; the others are drawn when they come near. */
const ROWS_AT_ONCE = 8;
const ROW_HEIGHT = 180;

/**
 * Looks up both containers when it is called, so it asks for the products that the page holds at
 * that moment.
 */
const retryQuotes = () =>
  void Container.get(CartQuotesProvider).retry(Container.get(CartPageProvider).products);

/**
 * Whether a store near the customer hands these products out; not known while that is asked. Without a postal code or an
 * answer there may be one.
 */
function usePickUp(products: readonly CartProduct[]): boolean | undefined {
  const zipCode = useContainer(PlaceProvider, state => state.zipCode);
  const asked = products.map(({ sku, skuString, qty }) => ({ sku, skuString, qty }));
  // An empty list isn't sent either; null takes the place of the variables.
  const isAsked = Boolean(zipCode) && asked.length > 0;
  const { data, error, loading } = useQuery(
    'store-ids-by-location',
    isAsked ? { location: { zipCode }, products: asked } : null,
    { keepsLast: true },
  );
  // Unknown only until there is some data. Later loads go on with the data at hand, so the freight
  // doesn't return to its loading state each time.
  if (isAsked && loading && !data) return undefined;
  // No postal code gives true, and so does an error. With a postal code, an answer of two stores
  // gives true and one of none gives false.
  return !zipCode || Boolean(error) || Boolean(data?.storesByLocation.nearZipCodeStores.length);
}

interface SellerFreightProps extends Pick<ProductsSectionProps, 'hasSubscriptionsItems'> {
  seller: Seller;
  /**
   * Takes the place of the page's quotes; undefined falls back to them.
   */
  answer: ProductsSectionProps['shippings'];
  isHidden: boolean;
}

/** The seller's way to the customer, at the conditions that the customer's memberships give. */
function SellerFreight({ seller, isHidden, ...props }: SellerFreightProps) {
  const quotes = useContainer(CartQuotesProvider, state => state);
  const isStale = useContainer(CartProvider, state => state.isCartStale);
  const { loadingCep, hasFailed } = quotes;
  const isMember = useContainer(PrimeProvider, state => state.isPrime);
  const canShowFreeShipping = useContainer(BenviraProvider, state => state.canShowFreeShipping);
  const canPickUpSubscriptions = useContainer(SubscriptionFlags, state => state.subscriptionBuyAndPick);
  const hasSubscriptions = useContainer(SubscriptionCartProvider, state => state.items.length > 0);
  // The defaults step in only for undefined, so a false from the parent holds even when the cart
  // has subscription items.
  const { answer = quotes.shippings, hasSubscriptionsItems = hasSubscriptions } = props;
  const isOwn = sellerIsZQ(seller.id);
  const isDelivered = canDeliver(seller.id, useDisabledDelivery());
  // A hook can't be skipped, so for other sellers it gets an empty list, which asks nothing and
  // never leaves isAsking true.
  const canPickUp = usePickUp(isOwn ? seller.products : []);
  const isAsking = canPickUp === undefined;
  // A seller who can't deliver gets an empty list, which says that there are no quotes; undefined
  // says that they aren't known.
  const quoted = isDelivered ? answer?.listShipping.filter(({ sellerId }) => sellerId === seller.id) : [];
  const shippings = isHidden || isAsking ? undefined : quoted;
  // Members see their own section for the own seller even before quotes arrive, but for another
  // seller only when it has at least one quote.
  const isForMembers = isMember && !isHidden && (isOwn || Boolean(shippings?.length));
  // While the stores are being asked, buyAndPickup is undefined for the own seller, or false if
  // the freight is hidden. Hidden freight neither loads nor offers a retry, and the same goes for
  // a seller who can't deliver.
  const freight = {
    seller: { name: seller.name, shippings },
    isDelivered,
    buyAndPickup: isAsking && isHidden ? false : isOwn && canPickUp,
    isLoading: (loadingCep || isStale || isAsking) && !isHidden && isDelivered,
    hasSubscriptionsItems,
    subscriptionBuyAndPickupToggle: canPickUpSubscriptions,
    onRetry: hasFailed && !isHidden && isDelivered ? retryQuotes : undefined,
  };
  // Membership picks the section; whether this seller's freight is free for the member is a
  // separate question, put to the container.
  return isForMembers ? (
    <FreightSectionPrime {...freight} isPrime={Container.get(PrimeProvider).isFreeFreight(seller)} />
  ) : (
    <FreightSection {...freight} isPrime={false} showFreeShipping={canShowFreeShipping} />
  );
}

/** What is left out is the cart's own. */
interface ProductsSectionProps extends Omit<CartItemProps, 'product' | 'onRemoveTap'> {
  /**
   * Without it the section shows the cart that CartProvider holds, or no rows while there is none.
   */
  cart?: Pick<CartRecord, 'products'>;
  hasSubscriptionsItems?: boolean;
  /** Shows what is left. */
  onProductRemove: (removed: CartProduct) => Promise<void>;
  /** A postal code that doesn't exist has no freight. */
  hideFreightSection: boolean;
}

/** The cart's products by seller, and how each seller delivers them. */
export function ProductsSection({ cart, onProductRemove, ...props }: ProductsSectionProps) {
  // shippings stays in row, so the rows and the freight work from the same quotes.
  const { hideFreightSection, hasSubscriptionsItems, ...row } = props;
  const own = useContainer(CartProvider, state => state.cart);
  const { products = [] } = cart ?? own ?? {};
  const answers = useContainer(AccessAvailabilityProvider, state => state.productsAvailabilityList);
  // The product that the dialog asks about; undefined keeps it closed.
  const [removed, setRemoved] = useState<CartProduct>();

  const askRemoval = (product: CartProduct) => {
    cartEvents.removalAsked(product);
    setRemoved(product);
  };
  const sellers = mapSellersMarketplaceSorted(accessAvailabilityDeliverySorter(products, answers));
  const shown = sellers.flatMap(seller => seller.products);
  // Counted across sellers in the order on screen: with groups of 5 and 6 products, the whole
  // first group and 3 rows of the second are drawn at once.
  const first = shown.slice(0, ROWS_AT_ONCE);
  const { rowOf, noteRemoval } = useRowFocus(shown.map(codeOf));
  const remove = () => {
    // This closes the dialog, while the removed of this render keeps its value for the lines
    // below.
    setRemoved(undefined);
    if (!removed) return;
    // Noted before the removal begins, while the row is still in the list given to useRowFocus.
    noteRemoval(codeOf(removed));
    void Container.get(CartLinesProvider).remove(removed, onProductRemove);
  };
  return (
    <>
      {sellers.map(seller => (
        <View key={seller.name}>
          <VBox>
            <FreightTitle type={titleTypeOf(seller)} seller={seller.name} />
          </VBox>
          {seller.products.map(product => (
            <View key={codeOf(product)} {...rowOf(codeOf(product))}>
              <LazySection atOnce={first.includes(product)} height={ROW_HEIGHT}>
                <CartItem product={product} onRemoveTap={askRemoval} {...row} />
              </LazySection>
            </View>
          ))}
          <SellerFreight
            seller={seller}
            answer={row.shippings}
            isHidden={hideFreightSection}
            hasSubscriptionsItems={hasSubscriptionsItems}
          />
          <VSeparator />
        </View>
      ))}
      <RemoveProductModal product={removed?.name} onCancel={() => setRemoved(undefined)} onRemove={remove} />
    </>
  );
}
