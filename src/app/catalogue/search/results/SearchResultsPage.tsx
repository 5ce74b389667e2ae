import { useEffect, useRef, useState } from 'react';
import { HeaderSimple } from '~/app/components/header-simple';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { SearchProvider } from '~/app/core/search';
import { getResultsScreenName } from '../../list-analytics';
import type { Product } from '../../Product';
import { SearchHistoryService } from '../history/SearchHistoryService';
import { searchEvents } from '../searchEvents';
import type { SearchResult } from './loadResults';
import { ResultReports } from './ResultReports';
import { ResultsScreen } from './ResultsScreen';
import { SearchResultsStore } from './SearchResultsStore';

/** Lists the products of a term, a category, a campaign, a programme or an offer. */
export function SearchResultsPage({ route }: PageProps<'SearchResultsPage'>) {
  const { key, params } = route;
  const [store] = useState(() => new SearchResultsStore(params ?? {}));
  const [reports] = useState(() => new ResultReports(store));
  const isVisible = useRef(false);
  const isRedirected = useRef(false);

  useVisitEffect(() => {
    isVisible.current = true;
    store.share();
    reports.handleVisit();
    return () => {
      isVisible.current = false;
    };
  });
  useEffect(() => void store.prepare(), [store]);
  useEffect(() => store.follow(params ?? {}), [store, params]);

  /** Some terms lead to a page of their own, which then takes this one's place. */
  const redirect = async ({ customData }: SearchResult) => {
    if (!customData?.urlRedirectApp || customData.originProductsV2) return;
    const isOn = await Container.get(SearchProvider).getEnableSearchRedirect();
    if (!isOn || isRedirected.current || !isVisible.current) return;
    isRedirected.current = true;
    searchEvents.redirected();
    const page = { name: customData.urlRedirectApp };
    await Navigation.openInPlaceOf(key, () => Navigation.navigate(page));
  };
  const handleSearchSuccess = (result: SearchResult) => {
    void reports.handleResult(result, isVisible.current);
    store.setFilterResults(result);
    Container.get(SearchProvider).setState({ originProductsV2BF: result.customData?.originProductsV2 });
    void Container.get(SearchHistoryService).termUsed(store.state.term);
    void redirect(result);
  };
  const handleOpenProductDetail = (product: Product, position?: number) => {
    const { onTapGoToReminder, expiration } = store.params;
    if (onTapGoToReminder) {
      store.createReminder(product);
      return;
    }
    reports.handleProductTap(product, position);
    const { sku, skuString, nrp, clickUrl } = product;
    const { deviceId } = store.state;
    Navigation.push('ProductDetailPage', { sku, skuString, nrp, clickUrl, deviceId, expiration });
  };

  return (
    <>
      {params?.hasSimpleHeader && (
        <HeaderSimple
          navigation={{ goBack: () => Navigation.close(key) }}
          route={route}
          options={{}}
          headerOptions={{ isVisibleCartButton: true }}
          pageComponent={SearchResultsPage}
        />
      )}
      <ResultsScreen
        store={store}
        screenName={getResultsScreenName(params?.fatherCategoryName ?? params?.categoryName)}
        onSuccess={handleSearchSuccess}
        onProductTap={handleOpenProductDetail}
      />
    </>
  );
}
