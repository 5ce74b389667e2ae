import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { Disclaimer } from '~/app/components/disclaimer';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ViewItemListWrapper } from '../list-analytics';
import type { Product } from '../Product';
import { ListFooter, ProductGrid, ProductPages } from '../product-list';
import { ResultsShimmer } from '../search/results/ResultsShimmer';
import { type CollectionProducts, CollectionProvider } from './CollectionProvider';
import { ProgressSQAResult } from './ProgressSQAResult';
import { TextLegalSQA } from './TextLegalSQA';

interface SearchResultsListCollectionProps {
  collectionId: number;
  /** When the collection's offer ends. */
  expiration?: string;
  /** The customer builds a combo of the products. */
  isSQA?: boolean;
}

type Page = Pick<CollectionProducts, 'title' | 'products' | 'pagination'> & { legalText?: string | null };

const unknown: Page = {
  title: '',
  products: [],
  pagination: { page: 0, window: 0, total: 0, hasNextPage: false },
};

async function loadPage(collectionId: number, page: number): Promise<Page | undefined> {
  const pagination = Container.get(PaginationToGraphQLMapper).map(page);
  try {
    return (
      (await Container.get(CollectionProvider).searchProductsByCollection(collectionId, pagination)) ??
      unknown
    );
  } catch {
    return undefined;
  }
}

function openProduct({ sku, skuString }: Product): void {
  Navigation.push('ProductDetailPage', { sku, skuString });
}

/** The products of a collection. */
export function SearchResultsListCollection({
  collectionId,
  expiration,
  isSQA,
}: SearchResultsListCollectionProps) {
  const [pages] = useState(() => new ProductPages<Page>());
  const { products, last, loading, error, isLoadingMore, hasMoreFailed } = useContainer(
    pages,
    state => state,
  );
  useEffect(() => {
    void pages.start(page => loadPage(collectionId, page));
    return pages.stop;
  }, [pages, collectionId]);

  const title = last?.title;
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
      {isSQA && <ProgressSQAResult collectionId={collectionId} />}
      <ViewItemListWrapper data={products} item_list_name={title} item_list_id="colecao">
        {observer => (
          <ProductGrid
            {...observer}
            data={products}
            card={{ screenName: '/colecao', onTap: openProduct }}
            onEndReached={pages.handleEndReached}
            ListHeaderComponent={
              <Heading>
                {expiration ? <CountDownTimer showOnlyCountDown date={expiration} /> : null}
                {Boolean(title) && <H2>{title}</H2>}
              </Heading>
            }
            ListFooterComponent={
              <ListFooter
                {...{ isLoadingMore, hasMoreFailed }}
                hasNextPage={last?.pagination.hasNextPage}
                onLoadMore={pages.loadMore}
              >
                {isSQA && <TextLegalSQA text={last?.legalText} />}
                <Disclaimer string={Localized.strings.searchResult.appDisclaimer} />
              </ListFooter>
            }
          />
        )}
      </ViewItemListWrapper>
    </LoadingState>
  );
}

const Heading = styled(View)(theme => ({ gap: theme.spacing.medium, padding: theme.spacing.gutter }));
