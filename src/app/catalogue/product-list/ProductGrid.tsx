import type { FlashListProps, ListRenderItemInfo } from '@shopify/flash-list';
import { View } from 'react-native';
import { LongList } from '~/app/components/long-list';
import { styled } from '~/app/core/theme';
import { keysOf, type Product } from '../Product';
import { ProductItemVatro, type ProductItemVatroProps, useCardColumns } from '../product-card';

interface ProductGridProps
  extends Omit<FlashListProps<Product>, 'renderItem' | 'numColumns' | 'keyExtractor'> {
  /** Goes to every card. */
  card: Omit<ProductItemVatroProps, 'product' | 'index'>;
}

/** Columns of products. Cards redraw only when their own product changes. */
export function ProductGrid({ card, ...list }: ProductGridProps) {
  const renderItem = ({ item, index }: ListRenderItemInfo<Product>) => (
    <Cell>
      <ProductItemVatro {...card} expanded customItemWidth="100%" product={item} index={index} />
    </Cell>
  );
  const columns = useCardColumns();
  const keys = keysOf(list.data ?? []);
  return (
    <LongList
      onEndReachedThreshold={0.6}
      {...list}
      numColumns={columns}
      keyExtractor={(_product, index) => keys[index] ?? ''}
      renderItem={renderItem}
    />
  );
}

const Cell = styled(View)(theme => ({
  flexGrow: 1,
  alignItems: 'center',
  paddingBottom: theme.spacing.small,
}));
