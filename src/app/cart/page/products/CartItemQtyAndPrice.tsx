import { asOldPrice, describedBy } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { CartItemQtySelectField } from '~/app/components/quantity-field';
import { Shimmer } from '~/app/components/shimmer';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Price, PriceOld } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { formatMoney, keepUnits, sumReais } from '~/app/core/format';
import { LogService } from '~/app/core/logging';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { type CartProduct, codeOf, nameId } from '../CartProduct';
import { CartLinesProvider } from './CartLinesProvider';

export interface CartItemQtyAndPriceProps {
  product: CartProduct;
  onRemoveTap: (product: CartProduct) => void;
  /** Shows what came of another quantity. */
  onProductUpdate: () => Promise<void>;
  /** Prices are on their way; as a rule while the cart's record is. */
  isLoadingPrice?: boolean;
}

/** What a product's units cost, how many they are, and the way to be rid of them. */
export function CartItemQtyAndPrice(props: CartItemQtyAndPriceProps) {
  const { product, onRemoveTap, onProductUpdate } = props;
  const lines = Container.get(CartLinesProvider);
  const isChanging = useContainer(lines, ({ changes }) => codeOf(product) in changes);
  const isSomeChanging = useContainer(lines, ({ changes }) => Object.keys(changes).length > 0);
  // A change of one row leaves the others' prices as they are.
  const isStale = useContainer(CartProvider, state => state.isCartStale) && !isSomeChanging;
  const { isLoadingPrice = isStale } = props;
  const isLoading = isChanging || isLoadingPrice;
  const { qty, oldPrice, totalPrice, maxQty } = product;

  const named = describedBy(nameId(product), product.name);

  const handleQtyChange = (quantity: number) => {
    if (quantity > 0) void lines.changeQuantity(product, quantity, onProductUpdate);
    if (quantity === 0) onRemoveTap(product);
  };
  return (
    <Row>
      <Prices>
        {isLoading ? (
          <Shimmer.Text width={72} height={20} />
        ) : (
          <>
            {oldPrice && <PriceOld {...asOldPrice(formatMoney(sumReais([oldPrice.value * qty])))} />}
            <Price>{keepUnits(totalPrice?.label)}</Price>
          </>
        )}
      </Prices>
      <Changes>
        <CartItemQtySelectField
          value={qty}
          loading={isLoading}
          max={maxQty}
          canOpen={() => !lines.isBusy()}
          testID="qty-stepper"
          accessibilityLabel={Localized.strings.cart.item.quantity}
          described={named}
          shouldAllowQtyChange={quantity => lines.shouldAllowQtyChange(product, quantity)}
          onValueChange={handleQtyChange}
        />
        <TouchableOpacityIcon
          accessibilityLabel={Localized.strings.cart.item.remove}
          {...named}
          actionName={Container.get(LogService).getActionName({ action: 'lixeira' })}
          onPress={() => onRemoveTap(product)}
        >
          <AssetImage value="icon.custom.remove" size="xsmall" />
        </TouchableOpacityIcon>
      </Changes>
    </Row>
  );
}

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  columnGap: spacing.small,
  marginTop: spacing.small,
}));

/** They go below a price that leaves no room beside it. */
const Changes = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  columnGap: spacing.small,
  marginLeft: 'auto',
}));

/** As high as two prices, so that the row stays as it is while they load. */
const Prices = styled(View)({ flexGrow: 1, minHeight: 44, justifyContent: 'flex-end' });
