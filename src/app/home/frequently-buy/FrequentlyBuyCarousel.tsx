import { useEffect } from 'react';
import { View } from 'react-native';
import type { Product } from '~/app/catalogue';
import {
  HorizontalCarouselProduct,
  ProductItemVatro,
  ProductsShimmer,
  stringTitleFrequentlyBuyCarousel,
} from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { FrequentlyBuyCarouselProvider } from './FrequentlyBuyCarouselProvider';
import { frequentlyBuyEvents } from './frequentlyBuyEvents';

/** Fewer products make no row. */
const FEWEST = 4;

function seeAll(): void {
  frequentlyBuyEvents.allPressed();
  Navigation.navigate('FrequentlyBuyPage');
}

function open(product: Product): void {
  frequentlyBuyEvents.openedInRow(product);
  Navigation.showModal('ProductDetailPage', { sku: product.sku, skuString: product.skuString });
}

/** A row of what the customer buys often, where it is switched on. */
export const FrequentlyBuyCarousel = () => (isOn('enable_frequently_buy_carousel') ? <Carousel /> : null);

function Carousel() {
  const customer = useCustomer()?.id;
  const { carouselIsLoading, hasFailed, carouselProductsList, vucCode } = useContainer(
    FrequentlyBuyCarouselProvider,
    state => state,
  );
  const { carouselListProducts } = Container.get(FrequentlyBuyCarouselProvider);
  useEffect(() => {
    if (customer) void carouselListProducts();
  }, [customer, carouselListProducts]);
  useRetryOnReturn(hasFailed && carouselListProducts);

  if (!customer) return null;
  if (carouselIsLoading && !vucCode) {
    return (
      <>
        <VSeparator />
        <ProductsShimmer />
      </>
    );
  }
  if (carouselProductsList.length < FEWEST) return null;
  return (
    <HorizontalCarouselProduct
      title={{
        text: stringTitleFrequentlyBuyCarousel(),
        linkText: Localized.strings.components.cardFrequentlyBuy.seeMore,
        onTap: seeAll,
      }}
      data={carouselProductsList}
      ItemSeparatorComponent={Gap}
      renderItem={({ item, index }) => (
        <ProductItemVatro
          shadow
          hasProductMargin
          product={item}
          index={index}
          screenName={ANALYTICS_STRINGS.FREQUENTLY_BUY.SCREEN_NAME}
          onTap={open}
        />
      )}
    />
  );
}

const Gap = () => <View style={{ width: 8 }} />;
