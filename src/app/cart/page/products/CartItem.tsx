import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { ProductHeader } from '~/app/components/product-header';
import { Touchable, TouchableOpacityIcon } from '~/app/components/touchable';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { AccessAvailabilityProvider } from '../../region';
import { type CartProduct, codeOf } from '../CartProduct';
import { cartEvents } from '../cartEvents';
import { CartQuotesProvider } from '../freight/CartQuotesProvider';
import { CartItemDiscountMessageComponent } from './CartItemDiscountMessage';
import { CartItemQtyAndPrice } from './CartItemQtyAndPrice';
import { CartItemShimmer } from './CartItemShimmer';
import { CartLinesProvider } from './CartLinesProvider';
import { lineEvents } from './lineEvents';
import { UnavailableFooter, UnavailableHeader } from './UnavailableItem';

interface CartItemProps {
  product: CartProduct;
  /** Asks for the product's removal. */
  onRemoveTap: (product: CartProduct) => void;
}

/** Whether the customer's region can't get the product: not at all, or not at a price. */
function useUnavailability(product: CartProduct) {
  const region = Container.get(AccessAvailabilityProvider);
  const hasOptions = useContainer(
    CartQuotesProvider,
    ({ shippings }) => shippings?.listShipping.length !== 0,
  );
  const isUnavailable = (needsPrice: boolean) =>
    product.accessAvailability &&
    region.state.shouldValidateCart &&
    !(hasOptions && region.isProductAvailable(product, needsPrice));
  return {
    isUnavailable: useContainer(region, () => isUnavailable(false)),
    isWithoutPrice: useContainer(region, () => isUnavailable(true)),
  };
}

function openProduct(product: CartProduct): void {
  lineEvents.tapped(product);
  cartEvents.selectProductEvent(product);
  Navigation.push('ProductDetailPage', { sku: codeOf(product) });
}

/** A product of the cart. */
export function CartItem({ product, onRemoveTap }: CartItemProps) {
  const { isUnavailable, isWithoutPrice } = useUnavailability(product);
  const isChecking = useContainer(AccessAvailabilityProvider, state => state.loadingProductList);
  const isLeaving = useContainer(CartLinesProvider, ({ changes }) => changes[codeOf(product)] === 'removal');
  const companyName = useContainer(BenviraProvider, ({ activeCard, cards }) =>
    activeCard ? cards.find(({ cardDefault }) => cardDefault)?.companyName : undefined,
  );
  if (isLeaving || isChecking) return <CartItemShimmer />;

  const { cardClickableItem, buttonRemoveProduct } = Localized.strings.automationTestId.cartPage;
  return (
    <Row>
      <Header>
        <View style={{ flex: 1 }}>
          {isWithoutPrice ? (
            <UnavailableHeader product={product} />
          ) : (
            <Touchable {...addTestId(cardClickableItem)} onPress={() => openProduct(product)}>
              <ProductHeader
                title={product.name}
                description={product.packageQty}
                brandName={product.brand}
                imgUrl={product.image}
              />
            </Touchable>
          )}
        </View>
        {isUnavailable && (
          <TouchableOpacityIcon accessibilityLabel={buttonRemoveProduct} onPress={() => onRemoveTap(product)}>
            <AssetImage value="icon.custom.remove" size="xsmall" />
          </TouchableOpacityIcon>
        )}
      </Header>
      {isUnavailable ? (
        <UnavailableFooter />
      ) : (
        <>
          <CartItemQtyAndPrice product={product} onRemoveTap={onRemoveTap} />
          <VSeparator small />
          <CartItemDiscountMessageComponent product={product} companyName={companyName} />
        </>
      )}
    </Row>
  );
}

const Row = styled(View)(({ color, spacing }) => ({ padding: spacing.gutter, backgroundColor: color.white }));
const Header = styled(View)({ flexDirection: 'row', alignItems: 'flex-start', columnGap: 8 });
