import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { Disclaimer } from '~/app/components/disclaimer';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';
import { ListFooter, ProductGrid, ProductPages } from '../product-list';
import { ResultsShimmer } from '../search/results/ResultsShimmer';
import { useProductsZolt } from '../showcase/useProductsZolt';
import { loadSelection, type Selection, type SelectionQuestion } from './loadSelection';

interface SearchResultsListZoltProps {
  /** What is searched; another question starts the list anew. */
  question: SelectionQuestion;
  isBlackFriday?: boolean;
  hidePrice?: boolean;
  screenName: string;
  /** Called with each page that comes. */
  onSuccess: (page: Selection) => void;
  onProductTap?: (product: Product, index?: number) => void;
  onLinkTapFlashMessage: () => void;
}

const inSeason = (page: Selection): Selection => ({
  ...page,
  products: page.products.map(product => ({ ...product, isBlackFriday: true })),
});

/** The products that earn an accelerator's points. */
export function SearchResultsListZolt({
  question,
  isBlackFriday,
  onSuccess,
  ...props
}: SearchResultsListZoltProps) {
  const [pages] = useState(() => new ProductPages<Selection>());
  const { products, last, loading, error, isLoadingMore, hasMoreFailed } = useContainer(
    pages,
    state => state,
  );
  const productsZolt = useProductsZolt(products.map(({ sku }) => sku));

  useEffect(() => {
    void pages.start(async page => {
      const answer = await loadSelection(question, page);
      return answer && isBlackFriday ? inSeason(answer) : answer;
    });
    return pages.stop;
  }, [pages, question, isBlackFriday]);

  const reportPage = useEffectEvent(onSuccess);
  useEffect(() => {
    if (last) reportPage(last);
  }, [last]);

  return (
    <LoadingState loading={loading} error={error} data={products.length > 0}>
      <LoadingState.Shimmer>
        <ResultsShimmer />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={pages.retry} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder type={Placeholder.Type.EmptySearch} />
      </LoadingState.EmptyState>
      <ProductGrid
        data={products}
        card={{
          hideBrand: true,
          hidePrice: props.hidePrice,
          screenName: props.screenName,
          pageOrigin: ANALYTICS_STRINGS.ZOLT.MECHANIC_1.ACCELERATOR_DETAIL.OPEN_SCREEN,
          productsZolt,
          onTap: props.onProductTap,
          onLinkTapFlashMessage: props.onLinkTapFlashMessage,
        }}
        onEndReached={pages.handleEndReached}
        onEndReachedThreshold={Platform.OS === 'ios' ? 0 : 1}
        contentContainerStyle={{ paddingTop: 24 }}
        ListFooterComponent={
          <ListFooter
            {...{ isLoadingMore, hasMoreFailed }}
            hasNextPage={last?.pagination.hasNextPage}
            onLoadMore={pages.loadMore}
          >
            <Disclaimer string={Localized.strings.searchResult.appDisclaimer} />
          </ListFooter>
        }
      />
    </LoadingState>
  );
}
