import { View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { LazySection } from '~/app/components/lazy-section';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';
import { ProductProvider } from '../ProductProvider';
import { ProductItem, ProductItemVatro, ProductsShimmer } from '../product-card';
import { HorizontalCarouselProduct } from './HorizontalCarouselProduct';
import { ProductsProvider, type Showcase } from './ProductsProvider';
import { useProductsZolt } from './useProductsZolt';

const ROW_HEIGHT = 465;

function openProduct({ sku, skuString }: Product): void {
  Navigation.push('ProductDetailPage', { sku, skuString });
}

interface ShowcaseRowProps {
  showcase: Showcase;
  productsZolt: readonly number[];
}

function ShowcaseRow({ showcase, productsZolt }: ShowcaseRowProps) {
  const { title, products } = showcase;
  const { showCase, automationTestId } = Localized.strings;
  const Card = useContainer(ProductProvider, state => state.enableCarouselProduct)
    ? ProductItemVatro
    : ProductItem;
  const handleTap = (product: Product, index?: number) => {
    Container.get(ProductsProvider).handleProductTap(product, index, undefined, title);
    openProduct(product);
  };
  return (
    <HorizontalCarouselProduct
      title={{
        text: title,
        linkText: showCase.seeMore,
        onTap: Container.get(ProductsProvider).handleProductsSeeMoreTap(showcase),
        ...addTestId(automationTestId.newHomePage.links.showcaseMore(title)),
      }}
      data={products}
      ItemSeparatorComponent={Gap}
      renderItem={({ item, index }) => (
        <Card
          shadow
          hasProductMargin
          product={item}
          index={index}
          productsZolt={productsZolt}
          screenName="/compra"
          showCaseTitle={title}
          onTap={handleTap}
        />
      )}
    />
  );
}

/** The rows of products that the back end chooses for the customer's region. */
export function Showcases() {
  const showcases = useContainer(ProductsProvider, state => state.showcases);
  const loading = useContainer(ProductsProvider, state => state.loading);
  const hasFailed = useContainer(ProductsProvider, state => state.hasFailed);
  useRetryOnReturn(hasFailed && Container.get(ProductsProvider).refresh);
  const productsZolt = useProductsZolt(showcases.flatMap(({ products }) => products.map(({ sku }) => sku)));
  if (loading && showcases.length === 0) {
    return (
      <>
        <VSeparator height={48} />
        <ProductsShimmer />
      </>
    );
  }
  return showcases.map((showcase, position) => (
    <LazySection key={showcase.id} atOnce={position === 0} height={ROW_HEIGHT}>
      <ShowcaseRow showcase={showcase} productsZolt={productsZolt} />
    </LazySection>
  ));
}

const Gap = () => <View style={{ width: 8 }} />;
