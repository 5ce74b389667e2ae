import { type ReactNode, useEffect, useState } from 'react';
import {
  AnalyticsSendModalErrorAtivarBeneficioOnPDP,
  ProductDetailBenviraError,
} from '~/app/benefits/shared';
import { HeaderSearch } from '~/app/components/header/HeaderSearch';
import { Root } from '~/app/components/layout';
import { usePageStart } from '~/app/components/stable-place';
import { SendEventScreen } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { ZivoProvider } from '~/app/offers';
import { productEvents } from '../productEvents';
import { ProductDetailContent } from './ProductDetailContent';
import { ProductDetailFailure } from './ProductDetailFailure';
import { ProductDetailShimmer } from './ProductDetailShimmer';
import { type ProductDetailParams, ProductDetailStore } from './ProductDetailStore';

const sendAnalyticsHandleCart = () => productEvents.cartOpened();

/** The offer that led here stands above the ways to buy, and would push them down if it came after them. */
function AfterOffer({ zivoCode, children }: { zivoCode: string; children: ReactNode }) {
  const offers = Container.get(ZivoProvider);
  const isKnown = useContainer(offers, ({ fetch }) => !fetch.loading || Boolean(offers.getByCode(zivoCode)));
  return usePageStart(isKnown) ? <ProductDetailShimmer /> : children;
}

function ProductDetailScreen({ store }: { store: ProductDetailStore }) {
  const { product, failure, showSearchInput, hasActivationFailed, isBenefitUnknown } = useContainer(
    store,
    state => state,
  );
  useRetryOnReturn(isBenefitUnknown && store.askForBenefits);
  useRetryOnReturn(failure !== undefined && failure !== 'notFound' && store.productQuery);
  const { zivoCode } = store.params;
  const content = (
    <>
      {product && <ProductDetailContent store={store} product={product} />}
      {!product && failure && <ProductDetailFailure failure={failure} onRetry={store.productQuery} />}
      {!product && !failure && <ProductDetailShimmer />}
    </>
  );
  return (
    <Root bgColor>
      <HeaderSearch enableBackButton showSearch={showSearchInput} onPressCart={sendAnalyticsHandleCart} />
      {product && <SendEventScreen eventScreen={`/product/${product.sku}`} />}
      {zivoCode ? <AfterOffer zivoCode={zivoCode}>{content}</AfterOffer> : content}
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

ProductDetailPage.prepare = (params: ProductDetailParams = {}) => new ProductDetailStore(params).prepare();
