import { useEffect } from 'react';
import { Root, Scroll, VBox, VSeparator } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { productEvents } from '../productEvents';
import { descriptionRuns } from './descriptionRuns';
import { Description, Title } from './descriptionTexts';
import { ProductInfoSection } from './ProductInfoSection';

/** All that is written about a product. A link can't name the product, so it closes at once. */
export function ProductDescriptionPage({ route }: PageProps<'ProductDescriptionPage'>) {
  const product = route.params?.product;
  useEffect(() => {
    if (!product) Navigation.close(route.key);
  }, [product, route.key]);
  useVisitEffect(() => productEvents.descriptionViewed());
  if (!product) return null;
  return (
    <Root>
      <Scroll>
        <VBox>
          <VSeparator height={32} />
          <Description>
            {descriptionRuns(product.description ?? '').map(({ text, isBold }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two parts may say the same
              <Description key={index} isBold={isBold}>
                {text}
              </Description>
            ))}
          </Description>
          <VSeparator height={32} />
          <Title noGutter>{Localized.strings.productDetail.menu.info.title}</Title>
          <VSeparator />
          <ProductInfoSection product={product} />
          <VSeparator />
        </VBox>
      </Scroll>
    </Root>
  );
}
