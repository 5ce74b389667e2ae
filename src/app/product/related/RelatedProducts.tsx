import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { HorizontalCarouselProduct, ProductItemVatro } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { type QueryData, query } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import type { ProductDetail } from '../ProductDetail';
import { handleRelatedProductTap } from './handleRelatedProductTap';

type Section = QueryData<'related-products'>['relatedProducts']['relatedSections'][number];

interface RelatedProductsProps {
  product: ProductDetail;
  onResult: (skus: number[]) => void;
}

/** Other products that fit the one on the page. Where there are none, or they don't come, nothing stands here. */
export function RelatedProducts({ product: { skuString }, onResult }: RelatedProductsProps) {
  const [sections, setSections] = useState<readonly Section[]>([]);

  useEffect(() => {
    let isOpen = true;
    const { branchIdBranchStockIdWhenUserOpenApp: branchIdBranchStockId } =
      Container.get(PriceProvider).state;
    void query('related-products', { skuString, branchIdBranchStockId }).then(answer => {
      if (!isOpen) return;
      const found = answer?.relatedProducts.relatedSections ?? [];
      setSections(found);
      onResult(found.flatMap(({ products }) => products.map(({ sku }) => sku)));
    });
    return () => {
      isOpen = false;
    };
  }, [skuString, onResult]);

  return sections.map(({ title, products }) => (
    <View key={title}>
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
    </View>
  ));
}

const Gap = () => <View style={{ width: 8 }} />;
