import { BRAND_TOKENS, Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import type { CartProduct } from '~/app/cart/shared';
import { BodyBold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { stockOf } from '../choice/stock';
import type { PickUpStore } from '../PickUpStore';
import { BuyAndPickUpStoreItemPartialStock } from './BuyAndPickUpStoreItemPartialStock';

interface BuyAndPickUpStoreWarningPartialStockProps {
  store: PickUpStore;
  partialProducts: readonly CartProduct[];
}

/** The scarcest first, and last what isn't there at all. */
const rank = (quantity: number) => quantity || Number.POSITIVE_INFINITY;
const byStock = (one: { quantity: number }, other: { quantity: number }) =>
  rank(one.quantity) === rank(other.quantity) ? 0 : rank(one.quantity) - rank(other.quantity);

/** The products that a store is short of. */
export function BuyAndPickUpStoreWarningPartialStock(props: BuyAndPickUpStoreWarningPartialStockProps) {
  const { store, partialProducts } = props;
  const { someProductMissing, partialStock, unvailableBuyAndPickUp } = Localized.strings.buyAndPickUp;
  const items = partialProducts
    .map(product => ({ product, quantity: stockOf(store, product.sku) ?? 0 }))
    .sort(byStock);
  return (
    <Frame>
      <Header>
        <Mark>
          <Icon symbol="zqicon-warning" size="medium" color={hues.missingProducts} />
        </Mark>
        <BodyBold style={{ flex: 1, color: BRAND_TOKENS.colorContentWhite }}>{someProductMissing}</BodyBold>
      </Header>
      <View style={{ paddingHorizontal: 12 }}>
        {items.map(({ product, quantity }) => (
          <BuyAndPickUpStoreItemPartialStock
            key={product.skuString}
            image={product.image}
            title={product.name}
            subtitle={quantity > 0 ? partialStock(quantity) : unvailableBuyAndPickUp}
            hasSubtitleRed
            hasSpacingTop
            showOverlay={quantity === 0 || store.listIdItemsWithoutStock?.includes(product.sku)}
          />
        ))}
      </View>
    </Frame>
  );
}

const Frame = styled(View)(({ color }) => ({
  marginTop: 16,
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: color.buyAndPickUp.warningColor,
  borderRadius: 8,
  backgroundColor: color.white,
}));
const Header = styled(View)(({ color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 8,
  padding: 8,
  backgroundColor: color.buyAndPickUp.warningColor,
}));
const Mark = styled(View)(({ color }) => ({ padding: 4, borderRadius: 16, backgroundColor: color.white }));
