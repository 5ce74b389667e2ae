import { Disclaimer } from '~/app/components/disclaimer';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ListFooter, type ProductPages } from '../../product-list';
import type { SearchResult } from './loadResults';

/** The end of the results: the next page, or the legal notice after the last one. */
export function ResultsFooter({ pages }: { pages: ProductPages<SearchResult> }) {
  const isLoadingMore = useContainer(pages, state => state.isLoadingMore);
  const hasMoreFailed = useContainer(pages, state => state.hasMoreFailed);
  const hasNextPage = useContainer(pages, state => state.last?.pagination.hasNextPage);
  return (
    <ListFooter {...{ isLoadingMore, hasMoreFailed, hasNextPage }} onLoadMore={pages.loadMore}>
      <Disclaimer string={Localized.strings.searchResult.appDisclaimer} />
    </ListFooter>
  );
}
