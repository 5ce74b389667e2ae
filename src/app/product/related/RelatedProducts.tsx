import { useEffect } from 'react';
import { View } from 'react-native';
import { HorizontalCarouselProduct, ProductItemVatro } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { LazySection } from '~/app/components/lazy-section';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { useQuery } from '~/app/core/query';
import { useRegion } from '~/app/core/region';
import type { ProductDetail } from '../ProductDetail';
import { handleRelatedProductTap } from './handleRelatedProductTap';

const ROW_HEIGHT = 465;

interface RelatedProductsProps {
  product: ProductDetail;
  onResult: (skus: number[]) => void;
}

/** Other products that fit the one on the page. Where there are none, or they don't come, nothing stands here. */
export function RelatedProducts({ product: { skuString }, onResult }: RelatedProductsProps) {
  const branchIdBranchStockId = useRegion();
  // biome-ignore lint/plugin: nobody misses them
  const { data, loading } = useQuery(
    'related-products',
    { skuString, branchIdBranchStockId },
    { keepsLast: true },
  );
  const sections = data?.relatedProducts.relatedSections;
  useEffect(() => {
    if (!loading) onResult((sections ?? []).flatMap(({ products }) => products.map(({ sku }) => sku)));
  }, [loading, sections, onResult]);

  return sections?.map(({ title, products }) => (
    <LazySection key={title} height={ROW_HEIGHT}>
      <VSeparator />
      <HorizontalCarouselProduct
        title={{ text: title }}
        data={products}
        ItemSeparatorComponent={Gap}
        renderItem={({ item, index }) => (
          <ProductItemVatro
            shadow
            hasProductMargin
            product={item}
            index={index}
            screenName={ANALYTICS_STRINGS.BUY.PRODUCT.DETAIL.RELATED_PRODUCTS.SCREEN_NAME}
            titleSection={title}
            stepperWidth={128}
            onTap={() => handleRelatedProductTap(item, index, title)}
          />
        )}
      />
    </LazySection>
  ));
}

const Gap = () => <View style={{ width: 8 }} />;
