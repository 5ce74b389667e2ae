import { useCallback, useEffect, useState } from 'react';
import { useCartLines } from '~/app/components/header';
import { Root, VSeparator } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import type { Product } from '../Product';
import { ListFooter, ProductGrid } from '../product-list';
import { ComboHeader } from './ComboHeader';
import { CompactComboHeader } from './CompactComboHeader';
import { countComboUnits, getComboScreenName } from './combo';
import { comboEvents } from './comboEvents';
import { DiscountComboProvider } from './DiscountComboProvider';
import { useCombo } from './useCombo';

/** From this scroll offset on the compact header stands in for the large one. */
const COMPACT_FROM = 592;

const noProducts: readonly Product[] = [];

/** Products that earn a discount once the cart holds enough of them. */
export function DiscountComboPage({ route }: PageProps<'DiscountComboPage'>) {
  const combo = useCombo(route.params ?? {});
  const provider = Container.get(DiscountComboProvider);
  const {
    isLoadingFetchCombo,
    isLoadingFetchMoreCombo,
    error,
    combo: loaded,
  } = useContainer(provider, state => state.discountCombo);
  const products = loaded?.products ?? noProducts;
  const units = countComboUnits(combo, useCartLines());
  const isComplete = units >= (combo.quantity ?? Number.POSITIVE_INFINITY);
  const [isScrolled, setScrolled] = useState(false);
  const screenName = getComboScreenName(combo);

  const skus = combo.sku?.join();
  const loadProducts = useCallback(() => {
    if (skus)
      void provider.fetchComboProductsWithPagination(
        provider.mapQueryVariables(0, skus.split(',').map(Number)),
      );
  }, [provider, skus]);
  useEffect(loadProducts, [loadProducts]);
  useEffect(() => provider.leaveCombo, [provider]);

  useVisitEffect(() => comboEvents.viewed(screenName), [screenName]);
  useEffect(() => {
    if (products.length > 0) comboEvents.productsSeen(screenName, products);
  }, [screenName, products]);
  useEffect(() => {
    if (isComplete) comboEvents.comboCompleted(screenName);
  }, [screenName, isComplete]);

  if (isLoadingFetchCombo) return <OverlayLoading />;

  const openCart = () => {
    comboEvents.cartOpened(screenName);
    Navigation.showModal('CartPage');
  };
  const openProduct = (product: Product, index = 0) => {
    comboEvents.productOpened(screenName, product, index);
    Navigation.push('ProductDetailPage', { sku: product.sku || product.skuString });
  };
  const loadMore = () => void provider.fetchComboProductsWithPaginationAndNextPage(combo.sku ?? []);
  const header = { combo, units, onOpenCart: openCart };
  const { EmptyComboProduct, Generic } = Placeholder.Type;
  return (
    <Root>
      <SendEventScreen eventScreen={screenName} />
      {isScrolled && <CompactComboHeader {...header} />}
      <ProductGrid
        data={products}
        card={{ screenName, onTap: openProduct }}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          if (y !== COMPACT_FROM) setScrolled(y > COMPACT_FROM);
        }}
        onEndReached={error ? undefined : loadMore}
        ListHeaderComponent={
          <>
            <ComboHeader {...header} />
            <VSeparator height={24} />
          </>
        }
        ListEmptyComponent={
          error ? (
            <Placeholder type={Generic} onTap={loadProducts} />
          ) : (
            <Placeholder type={EmptyComboProduct} />
          )
        }
        ListFooterComponent={
          <ListFooter
            isLoadingMore={isLoadingFetchMoreCombo}
            hasMoreFailed={error && products.length > 0}
            onLoadMore={loadMore}
          />
        }
      />
    </Root>
  );
}
