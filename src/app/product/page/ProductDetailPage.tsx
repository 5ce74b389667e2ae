import { useEffect, useState } from 'react';
import {
  AnalyticsSendModalErrorAtivarBeneficioOnPDP,
  ProductDetailBenviraError,
} from '~/app/benefits/shared';
import { HeaderSearch } from '~/app/components/header';
import { Root } from '~/app/components/layout';
import { SendEventScreen } from '~/app/core/analytics';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { productEvents } from '../productEvents';
import { ProductDetailContent } from './ProductDetailContent';
import { ProductDetailFailure } from './ProductDetailFailure';
import { ProductDetailShimmer } from './ProductDetailShimmer';
import { type ProductDetailParams, ProductDetailStore } from './ProductDetailStore';

const sendAnalyticsHandleCart = () => productEvents.cartOpened();

function ProductDetailScreen({ store }: { store: ProductDetailStore }) {
  const { product, failure, showSearchInput, hasActivationFailed, isBenefitUnknown } = useContainer(
    store,
    state => state,
  );
  useRetryOnReturn(isBenefitUnknown && store.askForBenefits);
  useRetryOnReturn(failure !== undefined && failure !== 'notFound' && store.productQuery);
  return (
    <Root bgColor>
      <HeaderSearch enableBackButton showSearch={showSearchInput} onPressCart={sendAnalyticsHandleCart} />
      {product && <SendEventScreen eventScreen={`/product/${product.sku}`} />}
      {product && <ProductDetailContent store={store} product={product} />}
      {!product && failure && <ProductDetailFailure failure={failure} onRetry={store.productQuery} />}
      {!product && !failure && <ProductDetailShimmer />}
      <ProductDetailBenviraError
        open={hasActivationFailed}
        onClickPrimary={() => {
          AnalyticsSendModalErrorAtivarBeneficioOnPDP();
          store.leaveActivationFailure();
        }}
      />
    </Root>
  );
}

const namesOf = ({ sku, skuString, ean }: ProductDetailParams = {}) => [sku, skuString, ean].join();

/** One product of the catalogue, by its SKU or its bar code. Opened again for another product, it begins anew. */
export function ProductDetailPage({ route: { params } }: PageProps<'ProductDetailPage'>) {
  const [store, setStore] = useState(() => new ProductDetailStore(params ?? {}));
  const names = namesOf(params);
  const [openedFor, setOpenedFor] = useState(names);
  if (names !== openedFor) {
    setOpenedFor(names);
    if (!store.shows(params ?? {})) setStore(new ProductDetailStore(params ?? {}));
  }
  useVisitEffect(() => {
    store.handleVisit();
    return store.handleLeave;
  }, [store]);
  useEffect(() => void store.open(), [store]);
  return <ProductDetailScreen key={namesOf(store.params)} store={store} />;
}
