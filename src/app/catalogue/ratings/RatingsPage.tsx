import { useEffect } from 'react';
import { Root } from '~/app/components/layout';
import { RatingsBox } from '~/app/components/ratings';
import { TabPages } from '~/app/components/tab-pages';
import { ratingStars } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { catalogueEvents } from '../catalogueEvents';
import type { Product } from '../Product';
import { RatingsList } from './RatingsList';
import { ratingsTabs } from './RatingsProvider';
import { RatingsTabBar } from './RatingsTabBar';

export interface RatingsParams {
  product?: Pick<Product, 'skuString' | 'ratings' | 'ratingsHistogram'>;
}

/** All that customers say of one product. A link to it can't name the product, so it closes at once. */
export function RatingsPage({ route }: PageProps<'RatingsPage'>) {
  const product = route.params?.product;
  useEffect(() => {
    if (!product) Navigation.close(route.key);
  }, [product, route.key]);
  if (!product) return null;

  const labels = Localized.strings.ratings.tab;
  return (
    <Root>
      <RatingsBox
        compact
        value={product.ratings?.average}
        count={product.ratings?.count}
        stars={ratingStars(product.ratingsHistogram)}
      />
      <TabPages
        tabs={ratingsTabs().map(name => ({ name, label: labels[name] }))}
        bar={RatingsTabBar}
        onChange={catalogueEvents.ratingsFiltered}
      >
        {(tab, isVisible) => <RatingsList tabName={tab} sku={product.skuString} isVisible={isVisible} />}
      </TabPages>
    </Root>
  );
}
